// The parts that panels are made of, as frames of the atlas "ui".
import { type Recipe, recipe } from '../provider/recipes';
import { buttons } from './buttons';
import { cells } from './cells';
import { marks } from './marks';
import { SKIN, type SkinName } from './names';
import { panels } from './panels';
import { stage } from './stage';

const parts: Record<SkinName, Recipe> = { ...panels, ...buttons, ...marks, ...cells, ...stage };

for (const name of SKIN) recipe(`ui/${name}`, parts[name]);
