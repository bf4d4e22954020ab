import Typography from '@mui/material/Typography';
import { Component, type ReactNode } from 'react';

/** For cards that trust a record more than a coach or staff can: one that breaks takes only itself down. */
export class Contained extends Component<{ children: ReactNode }, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  override render() {
    if (!this.state.isBroken) return this.props.children;
    return (
      <Typography role="alert" color="error" sx={{ paddingBlock: 1 }}>
        This part cannot be shown: its record holds something unexpected.
      </Typography>
    );
  }
}
