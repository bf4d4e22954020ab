/*
 * Swaps its children for an alert with the error message and a sign-in link when drawing them
 * fails. React calls getDerivedStateFromError to store the message, and componentDidCatch to log
 * it. A new path clears the message, so the next screen gets its chance without a reload.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { Component, type ReactNode } from 'react';
import { Link } from 'react-router';
import { logError } from '@/core/data/errors/logError';
import { messageOf } from '@/core/data/errors/messageOf';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import { ROUTES } from '@/core/routes';

interface Props {
  gateway: FirebaseGateway;
  /** The error text goes when this changes. */
  path: string;
  children: ReactNode;
}

interface State {
  /**
   * The path last seen, kept here because getDerivedStateFromProps is not given the previous
   * props.
   */
  path?: string;
  problem?: string;
}

/** Logs what a screen throws while it is drawn, and says so in its place. */
export class ScreenBoundary extends Component<Props, State> {
  override state: State = { path: this.props.path };

  /**
   * Also runs for the render after an error; the path is unchanged then, so null keeps the
   * message.
   */
  static getDerivedStateFromProps({ path }: Props, state: State): State | null {
    return path === state.path ? null : { path, problem: undefined };
  }

  static getDerivedStateFromError(error: unknown): State {
    return { problem: messageOf(error) };
  }

  override componentDidCatch(error: unknown) {
    void logError(this.props.gateway, messageOf(error), 'MainLayout', 'renderMain', 'Execution');
  }

  override render() {
    // Compared with undefined, so that an error with an empty message still shows the alert.
    if (this.state.problem === undefined) return this.props.children;
    return (
      <Box role="alert" sx={(theme) => ({ ...theme.styles.loadingCenterPadding, pt: 8 })}>
        <Typography sx={{ fontSize: 18, fontWeight: 700 }}>Sorry we have a technical problem</Typography>
        <Typography sx={{ color: 'errorText' }}>{this.state.problem}</Typography>
        <Link to={ROUTES.SIGN_IN}>Sign in again</Link>
      </Box>
    );
  }
}
