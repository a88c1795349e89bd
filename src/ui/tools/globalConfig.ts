import Lang from '~/words/Lang';

/** Fixed settings of the game. */
const globalConfig = {
  verString: Lang[100134],
  aboutString: '',
  serviceTel: '',
  privacyUrl: '',
  pubNum: '',
  /** Key under which the channel's number is kept. */
  login_platform_type: 'login_platform_type',
};
export default globalConfig;
