/*
 * Derives an edition from the host name the app was opened under. The checks run from exact hosts
 * to patterns to the subdomain, and the first that matches decides, so a listed host is never read
 * as a brand.
 */
import type { BrandedEdition } from '@/core/settings';
import { type EditionChoice, findEdition } from './findEdition';
import { APP_TITLE, PANEL_TITLE } from './titles';

interface Deployment {
  mainHosts: string[];
  coachHosts: string[];
  brandedEditions: Record<string, BrandedEdition>;
}

const UNBRANDED_SUBDOMAINS = ['app', 'coach', 'admin'];
/** Numeric addresses, and the hosts that Firebase gives every project. */
const TECHNICAL_HOST = /^[\d.]+$|^\[.*\]$|\.web\.app$|\.firebaseapp\.com$/;

export function readHost(hostname: string, deployment: Deployment): EditionChoice {
  const host = hostname.toLowerCase();
  if (deployment.mainHosts.includes(host)) return { title: APP_TITLE };
  if (deployment.coachHosts.includes(host)) return { title: PANEL_TITLE };
  if (TECHNICAL_HOST.test(host)) return { title: APP_TITLE };

  // Drops the last two labels, or one for localhost: 'north.localhost' gives 'north'.
  const subdomain = host
    .split('.')
    .slice(0, host.includes('localhost') ? -1 : -2)
    .join('.');
  if (subdomain === 'velmo') return { code: '#VELMO' };
  if (UNBRANDED_SUBDOMAINS.includes(subdomain)) return {};
  // `Object.hasOwn` keeps a subdomain such as 'constructor' from passing as an edition through the
  // prototype.
  if (subdomain === '' || Object.hasOwn(deployment.brandedEditions, subdomain)) {
    return findEdition(deployment.brandedEditions, (key) => host.includes(`${key}.`));
  }
  return { code: `#${subdomain.toUpperCase()}` };
}
