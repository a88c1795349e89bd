// Runs before all else of the first script: what comes next is on its way while the rest of it still starts.
const fonts = [
  new URL('../../build/fonts/text-start.woff2', import.meta.url).href,
  new URL('../../build/fonts/title-start.woff2', import.meta.url).href,
];
for (const href of fonts) {
  const link = document.createElement('link');
  document.head.append(Object.assign(link, { rel: 'preload', as: 'font', crossOrigin: 'anonymous', href }));
}
// Who needs it asks again
import('./gamePackage').catch(() => {});
