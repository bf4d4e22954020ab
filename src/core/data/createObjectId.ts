import { randomCode } from '@/core/platform/chance';
import { now } from '@/core/platform/clock';

/** 24 hexadecimal digits: the time in seconds, then 16 random ones. */
export const createObjectId = (): string =>
  Math.floor(now().getTime() / 1000).toString(16) + randomCode().slice(0, 16);
