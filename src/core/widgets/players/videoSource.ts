export type Provider = 'vimeo' | 'youtube';

/** Who plays a stored address. Of a service's address only the video's id is kept, if it holds one. */
export function videoSource(address: string): { provider?: Provider; id?: string } {
  if (address.includes('imeo.com/'))
    return { provider: 'vimeo', id: /imeo\.com\/(?:[\w-]+\/)*?(\d+)\b/.exec(address)?.[1] };
  if (address.includes('outube.com/'))
    return {
      provider: 'youtube',
      id: /(?:[?&]v=|\/(?:embed|shorts|live|v)\/)([\w-]{11})(?![\w-])/.exec(address)?.[1],
    };
  return {};
}

export function frameAddress(provider: Provider, id: string): string {
  const video = encodeURIComponent(id);
  return provider === 'vimeo'
    ? `https://player.vimeo.com/video/${video}?autoplay=1&dnt=1&playsinline=1`
    : `https://www.youtube-nocookie.com/embed/${video}?autoplay=1&rel=0&playsinline=1`;
}

export const watchAddress = (youtubeId: string): string =>
  `https://www.youtube.com/watch?v=${encodeURIComponent(youtubeId)}`;
