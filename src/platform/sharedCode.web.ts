/** The build names here the script that the later screens share; the first screen doesn't wait for it. */
const address = () => document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;

function load(src: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = src;
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      reject(new Error('The app could not be loaded further.'));
    };
    document.head.append(script);
  });
}

let loading: Promise<void> | undefined;

/** Has to be there before any later screen's own code. After a failure the next call tries again. */
export function sharedCode(): Promise<void> {
  const src = address();
  if (!src) return Promise.resolve();
  loading ??= load(src).catch((error) => {
    loading = undefined;
    throw error;
  });
  return loading;
}
