/*
 * Stores new programs and modules, stamped with author and creation time, and turns a failed write
 * into an error that says what was not created.
 */
import { sayingWhy } from '@/core/data/errors/sayingWhy';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { add, batch, documentIn, serverTimestamp } from '@/core/data/gateway/database';
import type { ModuleRecord, ProgramRecord } from '@/core/data/records/catalogue';

/**
 * Spread after the record by both writers, so it overrides an `author` or `createdAt` that a
 * copied record brings along.
 */
const madeBy = (uid: string) => ({ author: [uid], createdAt: serverTimestamp() });

export const createProgram = (gateway: FirebaseGateway, uid: string, program: ProgramRecord) =>
  sayingWhy(
    'The program was not created.',
    add(gateway.leadershipCategories(), { ...program, ...madeBy(uid) }),
  );

/** A program starts with its first module. */
export const createModule = (
  gateway: FirebaseGateway,
  uid: string,
  module: ModuleRecord,
  programId: string,
) =>
  sayingWhy(
    'The module was not created.',
    batch(gateway, (writes) => {
      // Without an id, `documentIn` refers to a new document.
      writes.set(documentIn(gateway.leadershipQualities()), { ...module, ...madeBy(uid) });
      if (module.level !== 1) return;
      // An update fails where the program's document does not exist, and the batch then stores no
      // module either.
      writes.update(documentIn(gateway.leadershipCategories(), programId), {
        initialLevelQuality: module.valueID,
      });
    }),
  );
