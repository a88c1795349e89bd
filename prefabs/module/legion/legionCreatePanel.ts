/*
 * Builds the legion creation panel from the shared naming form, which legionReNamePanel uses as
 * well.
 */
import { prefab } from '~/engine';
import LegionCreatePanel from '~/legion/home/LegionCreatePanel';
import { naming } from '~/legion/home/naming';
import Lang from '~/words/Lang';

/**
 * Unlike the renaming panel, this one passes hasColors to the form.
 */
export default prefab(
  LegionCreatePanel,
  naming({ title: Lang[101659], hint: Lang[101687], sure: Lang[101684], hasColors: true }),
);
