import * as labels from './uiUtils/labels';
import * as nodes from './uiUtils/nodes';
import * as pictures from './uiUtils/pictures';

/** What nearly every panel calls: label styles, pictures, numbers, nodes. */
const uiUtils = { ...labels, ...nodes, ...pictures };
export default uiUtils;
