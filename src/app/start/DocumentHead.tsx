import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { useStore } from 'zustand';
import { useBrand } from '@/core/data/brand/useBrand';
import { pageHead } from './pageHead';
import { chosenEdition } from './startEdition';
import { APP_TITLE, PANEL_TITLE } from './titles';

/** The one place that sets the page's title, icon and head entries. */
export function DocumentHead() {
  const editionTitle = useStore(chosenEdition).title;
  const isPanel = /^\/(admin|coach)/.test(useLocation().pathname);
  const { title, favicon, entries } = pageHead(
    useBrand(),
    editionTitle ?? (isPanel ? PANEL_TITLE : APP_TITLE),
  );

  useEffect(() => {
    document.title = title;
  }, [title]);

  useEffect(() => {
    const link = document.getElementById('favicon');
    if (!favicon || !(link instanceof HTMLLinkElement)) return;
    const own = link.href;
    const restore = () => {
      link.href = own;
    };
    link.href = favicon;
    // An icon link does not report a dead address; a picture does.
    const probe = new Image();
    probe.onerror = restore;
    probe.src = favicon;
    return () => {
      probe.onerror = null;
      restore();
    };
  }, [favicon]);

  // React lifts these into the head.
  return entries.map(({ attribute, key, content }) => (
    <meta key={key} {...{ [attribute]: key }} content={content} />
  ));
}
