import Button from '@mui/material/Button';
import { createContext, type ReactNode, use } from 'react';

/** One switch for all sections of the team settings. */
export const AdvancedContext = createContext({ isAdvanced: false, setAdvanced(_: boolean) {} });

/** The switch, and below it what shows only while it is on. */
export function Advanced({ children }: { children: ReactNode }) {
  const { isAdvanced, setAdvanced } = use(AdvancedContext);

  return (
    <>
      <div style={{ textAlign: 'right' }}>
        <Button variant="outlined" size="small" onClick={() => setAdvanced(!isAdvanced)}>
          {isAdvanced ? 'Hide' : 'Show'} Advanced Settings
        </Button>
      </div>
      {isAdvanced && children}
    </>
  );
}
