const STILL_MS = 400;

/** For the page to evaluate: a promise that the screen has stopped changing, with all that its queries bring. */
export const STANDS_STILL = `new Promise((resolve) => {
  let timer;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(() => resolve(observer.disconnect()), ${STILL_MS});
  };
  const observer = new MutationObserver(wait);
  observer.observe(document.querySelector('main'), { childList: true, subtree: true });
  wait();
})`;
