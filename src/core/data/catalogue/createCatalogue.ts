import { createStore } from 'zustand/vanilla';
import { now } from '@/core/platform/clock';
import type { FirebaseGateway } from '../gateway/createGateway';
import type { Status } from '../live/useLive';
import type { UserRecord } from '../records/user';
import { MODULES_MINUTES, readCachedCatalogue, writeCachedCatalogue } from './cachedCatalogue';
import { audienceOf, type CatalogueRequest, catalogueRequest, missingFrom } from './catalogueRequest';
import type { CatalogueLists } from './entries';
import { fetchCategoriesAndQualities } from './fetchCategoriesAndQualities';

export interface Catalogue extends CatalogueLists {
  /** Old lists are better than none: with them it stays "ready" while new ones load, or fail to. */
  status: Status;
  /** Loads anew, whatever the cache holds. Never fails. */
  refresh(): Promise<void>;
}

interface Demand {
  request: CatalogueRequest;
  /** A failed load is tried again when this count has moved on. */
  connections: number;
}

/** One person's catalogue. It starts from the cache, and runs one load at a time. */
export function createCatalogue(gateway: FirebaseGateway, uid: string) {
  let loaded = readCachedCatalogue(uid);
  /** What the last load did not bring, so that asking again would not either. */
  let absent: string[] = [];
  let demand: Demand | undefined;
  let failedDemand: string | undefined;
  let running: Promise<void> | undefined;

  const store = createStore<Catalogue>(() => ({
    leadershipCategories: [],
    leadershipQualities: [],
    ...loaded?.lists,
    status: loaded ? 'ready' : 'loading',
    refresh,
  }));

  const freshLists = (request: CatalogueRequest) =>
    loaded?.audience === audienceOf(request) && now().getTime() < loaded.freshUntil
      ? loaded.lists
      : undefined;

  function needsLoad(wanted: Demand) {
    if (failedDemand) return failedDemand !== JSON.stringify(wanted);
    const lists = freshLists(wanted.request);
    return !lists || missingFrom(lists, wanted.request).some((name) => !absent.includes(name));
  }

  async function load(wanted: Demand) {
    const { request } = wanted;
    if (!loaded) store.setState({ status: 'loading' });
    try {
      const lists = await fetchCategoriesAndQualities(gateway, request, {
        earlier: freshLists(request),
        showFirst: loaded ? undefined : store.setState,
      });
      loaded = {
        lists,
        audience: audienceOf(request),
        freshUntil: now().getTime() + MODULES_MINUTES * 60_000,
      };
      absent = missingFrom(lists, request);
      failedDemand = undefined;
      // A sign-out in the meantime has emptied the device's storage, which must stay so.
      if (gateway.auth.currentUser?.uid === uid) writeCachedCatalogue(uid, loaded);
      store.setState({ ...lists, status: 'ready' });
    } catch (error) {
      console.warn('Could not load the catalogue', error);
      failedDemand = JSON.stringify(wanted);
      if (!loaded) store.setState({ status: 'failed' });
    }
  }

  function start(wanted: Demand) {
    running = load(wanted).then(() => {
      running = undefined;
      return catchUp();
    });
    return running;
  }

  const catchUp = (): Promise<void> | undefined =>
    running ?? (demand && needsLoad(demand) ? start(demand) : undefined);

  async function refresh() {
    // A load that is under way may have read before the change that the caller wants to see.
    await running;
    await (running ?? (demand && start(demand)));
  }

  /** Loads if the lists do not serve this record. Cheap to call again and again. */
  async function serve(user: UserRecord, connections = 0) {
    demand = { request: catalogueRequest(user), connections };
    await catchUp();
  }

  return { uid, store, serve };
}
