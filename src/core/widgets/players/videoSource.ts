export type Provider = 'vimeo' | 'youtube';

/** A video's number, which is not that of its showcase or channel, and the key that may follow it. */
const VIMEO_VIDEO =
  /imeo\.com\/(?:[\w-]+\/)*?(?<!(?:showcase|album|channels|groups|ondemand)\/)(\d+)\b(?:\/([\da-f]{8,})\b)?/;

/**
 * Who plays a stored address. Of a service's address only the video's id is kept, if it holds one. An unlisted video
 * at Vimeo plays only by its key, which then is part of the id: "76979871/8272103f6e".
 */
export function videoSource(address: string): { provider?: Provider; id?: string } {
  if (address.includes('imeo.com/')) {
    const [, number, key = /[?&;]h=(\w+)/.exec(address)?.[1]] = VIMEO_VIDEO.exec(address) ?? [];
    return { provider: 'vimeo', id: number && key ? `${number}/${key}` : number };
  }
  if (address.includes('outube.com/'))
    return {
      provider: 'youtube',
      id: /(?:[?&]v=|\/(?:embed|shorts|live|v)\/)([\w-]{11})(?![\w-])/.exec(address)?.[1],
    };
  return {};
}

export function frameAddress(provider: Provider, id: string): string {
  if (provider === 'youtube')
    return `https://www.youtube-nocookie.com/embed/${encodeURIComponent(id)}?autoplay=1&rel=0&playsinline=1`;
  const [number, key] = id.split('/');
  return `https://player.vimeo.com/video/${number}?autoplay=1&dnt=1&playsinline=1${key ? `&h=${key}` : ''}`;
}

export const watchAddress = (youtubeId: string): string =>
  `https://www.youtube.com/watch?v=${encodeURIComponent(youtubeId)}`;
