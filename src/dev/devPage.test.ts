/*
 * Checks how readCall turns the text of a call into arguments, with a made-up module package
 * standing where the held values are looked up.
 */
import { expect, test, vi } from 'vitest';
import { addPackage, loadPackage } from '~/boot/packages';
import { readCall } from './devPage';

test('the address names what is shown: texts, numbers, and what modules hold', async () => {
  const equipList = [{ id: 7 }];
  const modules = { request: () => ({ equipList }) };
  addPackage('module', async () => ({ modules }) as never);
  await new Promise<void>(done => loadPackage('module', done));
  const args = (text: string) => readCall(text)?.args;
  expect(args('createBag')).toEqual([]);
  expect(args(`showToast('it\\'s 1.5 a.b', "packageData.equipList.0")`)).toEqual([
    "it's 1.5 a.b",
    'packageData.equipList.0',
  ]);
  expect(args('createEquipment(packageData.equipList.0, true, [1.5])')).toEqual([equipList[0], true, [1.5]]);
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  // The reviver gives undefined for the missing path, which deletes that element but keeps the
  // array's length, so true stays the second argument.
  expect(args('createEquipment(packageData.equipLists.0, true)')).toHaveLength(2);
  expect(told).toHaveBeenCalledWith('there is no packageData.equipLists.0');
  told.mockRestore();
  // Registered packages outlive the test, so the real loader is put back.
  addPackage('module', () => import('~/boot/modulePackage'));
});
