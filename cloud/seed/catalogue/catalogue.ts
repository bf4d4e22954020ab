/*
 * Joins the themed program lists into one catalogue, then splits it into program records and a
 * flat module list.
 */
import { ACCOMPLISHMENT } from './accomplishment';
import { BALANCE } from './balance';
import { ENGAGEMENT } from './engagement';
import { MEANING } from './meaning';
import { NORTHLIGHT } from './northlight';
import { POSITIVITY } from './positivity';
import { RELATIONSHIPS } from './relationships';

/**
 * NORTHLIGHT is one entry, not a list, so it isn't spread.
 */
const CATALOGUE = [
  ...POSITIVITY,
  ...ENGAGEMENT,
  ...RELATIONSHIPS,
  ...MEANING,
  ...ACCOMPLISHMENT,
  ...BALANCE,
  NORTHLIGHT,
];

export const PROGRAMS = CATALOGUE.map(({ program }) => program);
export const MODULES = CATALOGUE.flatMap(({ modules }) => modules);
