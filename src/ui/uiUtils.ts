import * as cells from './uiUtils/cells';
import * as chance from './uiUtils/chance';
import * as effects from './uiUtils/effects';
import * as labels from './uiUtils/labels';
import * as nodes from './uiUtils/nodes';
import * as pictures from './uiUtils/pictures';
import * as rewards from './uiUtils/rewards';
import * as texts from './uiUtils/texts';

/** What nearly every panel calls: label styles, pictures, numbers, nodes, rewards, texts. */
const uiUtils = { ...labels, ...nodes, ...pictures, ...rewards, ...texts, ...chance, ...cells, ...effects };
export default uiUtils;
