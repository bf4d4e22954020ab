import { builtIn } from './builtIn';
import { fail } from './RulesError';
import { LatLng } from './values';

const EARTH_RADIUS_METRES = 6_371_000;

export const NUMBER_FUNCTIONS = [
  builtIn('int', ['int'], (value) => value),
  builtIn('int', ['float'], truncate),
  builtIn('int', ['string'], (text) => (/^[+-]?\d+$/.test(text) ? BigInt(text) : fail(`${text} is no int`))),
  builtIn('float', ['number'], Number),
  builtIn('float', ['string'], (text) =>
    text.trim() && !Number.isNaN(Number(text)) ? Number(text) : fail(`${text} is no float`),
  ),
  builtIn('math.abs', ['number'], (value) => (value < 0 ? -value : value)),
  builtIn('math.ceil', ['number'], (value) => Math.ceil(Number(value))),
  builtIn('math.floor', ['number'], (value) => Math.floor(Number(value))),
  builtIn('math.round', ['number'], (value) => truncate(Math.round(Number(value)))),
  builtIn('math.sqrt', ['number'], (value) => Math.sqrt(Number(value))),
  builtIn('math.pow', ['number', 'number'], (base, exponent) => Number(base) ** Number(exponent)),
  builtIn('math.isNaN', ['number'], Number.isNaN),
  builtIn('latlng.value', ['float', 'float'], (latitude, longitude) => new LatLng(latitude, longitude)),
];

export const LATLNG_METHODS = [
  builtIn('latitude', ['latlng'], (point) => point.latitude),
  builtIn('longitude', ['latlng'], (point) => point.longitude),
  builtIn('distance', ['latlng', 'latlng'], distanceInMetres),
];

function truncate(value: number): bigint {
  return Number.isFinite(value) ? BigInt(Math.trunc(value)) : fail(`${value} is no int`);
}

function distanceInMetres(from: LatLng, to: LatLng): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const haversine = (degrees: number) => Math.sin(radians(degrees) / 2) ** 2;
  const northward = haversine(to.latitude - from.latitude);
  const eastward =
    Math.cos(radians(from.latitude)) *
    Math.cos(radians(to.latitude)) *
    haversine(to.longitude - from.longitude);
  return 2 * EARTH_RADIUS_METRES * Math.asin(Math.sqrt(northward + eastward));
}
