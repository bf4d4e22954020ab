/*
 * Gives the first table entry that matches, otherwise the home route.
 */
import { matchPath } from 'react-router';
import { type AppRoute, HOME_ROUTE, ROUTE_TABLE } from './routeTable';

export const findRoute = (pathname: string): AppRoute =>
  ROUTE_TABLE.find(({ path }) => matchPath(path, pathname)) ?? HOME_ROUTE;
