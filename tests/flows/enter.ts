import type { Flow } from '../play';

/** A sample player signs in, stands in the city, and is there again after a reload. */
const enter: Flow = async play => {
  await play.signIn('mid');
  await play.see('挑战');
  await play.page.reload();
  await play.tap('enterBtn');
  await play.see('挑战');
};

export default enter;
