import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { useStore } from 'zustand';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionStore } from '@/core/data/session/SessionContext';
import type { Entrance } from '../entry/enter';
import { entryProgress, type Problem } from '../entry/entryProgress';
import type { LoginType } from '../entry/routeAfterSignIn';

/** What the steps of a sign-in or sign-up need of the page that starts them. */
export function useEntrance(loginType: LoginType): Entrance {
  return { gateway: useGateway(), session: useSessionStore(), navigate: useNavigate(), loginType };
}

/** Why the last try failed, for the form to show once the dialog no longer does. It is forgotten with the form. */
export function useEntryProblem(): Problem | undefined {
  useEffect(
    () => () => entryProgress.setState(({ isDialogOpen }) => (isDialogOpen ? {} : { problem: undefined })),
    [],
  );
  return useStore(entryProgress, ({ problem, isDialogOpen }) => (isDialogOpen ? undefined : problem));
}

/** Why somebody who had just come in was signed out again. */
export const useRefusal = (): string | undefined => useStore(entryProgress, ({ refusal }) => refusal);
