/** State of a log on the screen. */
const logUtil = { log: '', logNode: null, label: null, msgIndex: 1, isOpen: false };
export default logUtil;
