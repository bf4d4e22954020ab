import type { Backend } from '@cloud/backend/Backend';
import type { Duty, TimeDuty } from '@cloud/backend/Duty';
import dayjs from 'dayjs';
import type { PlainChange } from '../firestore/Documents';
import { readJson } from '../http/body';
import { HttpError } from '../http/HttpError';
import { json } from '../http/Reply';
import type { Handler } from '../http/router';
import { runDuty, type Surroundings } from './runDuty';

const TICK_MILLISECONDS = 15_000;
/** They take almost three days. */
const MOST_TRIES = 12;

/** Starts each duty when its document is written, its time has come, or its function is called. */
export function startDuties(
  duties: Record<string, Duty>,
  surroundings: Surroundings,
  uidOf: (bearer: string) => string | undefined,
  onCall: (name: string, body: unknown) => void,
) {
  const table = Object.entries(duties);

  function attempt<Result>(name: string, work: (backend: Backend) => Result) {
    try {
      return runDuty(surroundings, work);
    } catch (error) {
      console.error(`The duty ${name} failed and has changed nothing.`, error);
      return undefined;
    }
  }

  function runWriteDuties(changes: PlainChange[]) {
    for (const change of changes) {
      for (const [name, duty] of table) {
        if (duty.on !== 'write') continue;
        const params = matchPath(duty.path, change.path);
        if (!params) continue;
        const subject = `${name} for ${change.path}`;
        for (const step of attempt(subject, (backend) => duty.run(backend, { ...change, params })) ?? [])
          attempt(subject, step);
      }
    }
  }

  /** How often a document's run has failed, until it succeeds. */
  const failures = new Map<string, number>();

  /** What has failed waits twice as long each time, so an outage loses nothing. In the end it loses its time. */
  function runWhenDue(name: string, duty: TimeDuty, path: string) {
    const isDone = attempt(name, (backend) => {
      duty.run(backend, path);
      return true;
    });
    if (isDone) return failures.delete(path);
    const tries = (failures.get(path) ?? 0) + 1;
    failures.set(path, tries);
    const next = dayjs(surroundings.clock.now()).add(2 ** tries, 'minute');
    attempt(name, (backend) =>
      backend.update(path, { scheduledAt: tries < MOST_TRIES ? next.toDate() : undefined }),
    );
  }

  function runTimedDuties() {
    for (const [name, duty] of table) {
      if (duty.on !== 'time') continue;
      for (const path of attempt(name, duty.findDue) ?? []) {
        runWhenDue(`${name} for ${path}`, duty, path);
      }
    }
  }

  const callFunction: Handler = async ({ request, url, rest: name }) => {
    const duty = duties[name];
    if (duty?.on !== 'call') throw new HttpError(404, `There is no function ${name}.`);
    const call = {
      uid: uidOf(request.headers.authorization ?? ''),
      query: Object.fromEntries(url.searchParams),
      body: await readJson(request),
    };
    onCall(name, call.body);
    const answer = attempt(name, (backend) => duty.run(backend, call));
    if (!answer) throw new HttpError(500, `The function ${name} failed.`);
    return json(answer.body, answer.status);
  };

  const listen = () => surroundings.documents.onChange(runWriteDuties);
  let stopListening = listen();
  const ticks = setInterval(runTimedDuties, TICK_MILLISECONDS).unref();

  return {
    callFunction,
    runTimedDuties,
    /** What `write` commits starts no duty. */
    unnoticed(write: () => void) {
      stopListening();
      try {
        write();
      } finally {
        stopListening = listen();
      }
    },
    stop() {
      stopListening();
      clearInterval(ticks);
    },
  };
}

/** Gives what the pattern's `{names}` stand for, or nothing if the path does not fit. */
export function matchPath(pattern: string, path: string) {
  const wanted = pattern.split('/');
  const given = path.split('/');
  if (wanted.length !== given.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, segment] of given.entries()) {
    const name = wanted[index]?.match(/^\{(\w+)\}$/)?.[1];
    if (name) params[name] = segment;
    else if (wanted[index] !== segment) return undefined;
  }
  return params;
}
