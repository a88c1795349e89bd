/*
 * Makes the review gift window from the stage gift's layout, changing its words alone.
 */
import { gift } from './finshCheckpoint';

export default gift('评价有礼', '喜欢这段旅程吗？写一句评价，领一份谢礼');
