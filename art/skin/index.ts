// The parts that panels are made of, as frames of the atlas "ui".
import { type Recipe, recipe } from '../provider/recipes';
import { SKIN, type SkinName } from './names';
import { plain } from './plain';
import { stage } from './stage';

const parts: Record<SkinName, Recipe> = { ...plain, ...stage };

for (const name of SKIN) recipe(`ui/${name}`, parts[name]);
