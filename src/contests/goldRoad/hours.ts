import { dateAt } from '~/data/kit/days';
import modelData from '~/data/modelData';

/** Row of `Configs` with the hours in which voyages pay double. */
const DOUBLE = 10_216;

const minutes = (time: string): number => {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  return 60 * hour + minute;
};

/** Whether a moment lies in one of the windows "11:00_13:00,23:00_23:59", whose ends belong to them. None crosses midnight. */
export function isWithin(windows: string, at: number): boolean {
  const { hour, minute } = dateAt(at);
  const now = 60 * hour + minute;
  return windows.split(',').some(window => {
    const [from = '', to = ''] = window.split('_');
    return !!to && now >= minutes(from) && now <= minutes(to);
  });
}

/** Who sails at this second earns double. */
export const isDoubleHour = (at: number): boolean =>
  isWithin(String(modelData.getConfigById(DOUBLE)?.value ?? ''), at);
