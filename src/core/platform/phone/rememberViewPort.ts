const SCALE =
  'minimum-scale=0.99, initial-scale=1.0, maximum-scale=1.0, user-scalable=no, viewport-fit=cover';

/** A native screen can leave the web view at another size. Call this before it opens, and the result afterwards. */
export function rememberViewPort(): () => void {
  const { innerWidth: width, innerHeight: height } = globalThis;

  return () => {
    if (!width || !height) return;
    try {
      document.documentElement.style.setProperty('--vh', `${height}px`);
      document.documentElement.style.setProperty('--vw', `${width}px`);
      document
        .querySelector('meta[name="viewport"]')
        ?.setAttribute('content', `width=${width}, height=${height}, ${SCALE}`);
      if (innerHeight !== height) document.body.style.height = `${height}px`;
      if (innerWidth !== width) document.body.style.width = `${width}px`;
      if (innerHeight !== height || innerWidth !== width) resizeTo(width, height);
    } catch (error) {
      console.error('focus error', error);
    }
  };
}
