import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { refuse } from './refuse';

export const SHORTEST_PASSWORD = 6;

/** About two milliseconds a hash. Far too cheap for real passwords, but every test loads a few accounts. */
const derive = (password: string, salt: string) => scryptSync(password, salt, 32, { N: 1024 });

export function hashPassword(password: string | undefined) {
  if (!password) refuse('MISSING_PASSWORD');
  if (password.length < SHORTEST_PASSWORD) {
    refuse(`WEAK_PASSWORD : Password should be at least ${SHORTEST_PASSWORD} characters`);
  }
  const salt = randomBytes(12).toString('hex');
  return `${salt}:${derive(password, salt).toString('hex')}`;
}

export function isPassword(password: string, passwordHash = '') {
  const [salt, hash] = passwordHash.split(':');
  return !!salt && !!hash && timingSafeEqual(derive(password, salt), Buffer.from(hash, 'hex'));
}

/** The address as accounts hold it. */
export function checkedEmail(email: string | undefined) {
  if (email === undefined) refuse('MISSING_EMAIL');
  if (!/^[^@\s]+@[^@\s.]+(\.[^@\s.]+)*$/.test(email)) refuse('INVALID_EMAIL');
  return email.toLowerCase();
}
