import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { type ReactNode, useId } from 'react';

interface Props {
  title?: ReactNode;
  icon?: ReactNode;
  isTitleCentred?: boolean;
  /** One of many on a page: a small title, and less room around it. */
  isCompact?: boolean;
  /** A button at the title's end. */
  action?: ReactNode;
  children: ReactNode;
}

/** A group of `SettingsRow`s. Cards that follow each other keep their own distance. */
export function SettingsCard({ title, icon, isTitleCentred, isCompact, action, children }: Props) {
  const { iconDesign, ...card } = useTheme().styles.cardSettings;
  const titleId = useId();
  return (
    <Card
      component="section"
      aria-labelledby={title ? titleId : undefined}
      sx={{ ...card, paddingBlock: 1, ...(isCompact ? { marginBlock: 1.5 } : { '& + &': { marginTop: 2 } }) }}
    >
      {title && (
        <Box
          sx={{
            display: 'flex',
            alignItems: 'center',
            justifyContent: isTitleCentred ? 'center' : 'start',
            gap: 1,
            ...(isCompact ? { minHeight: 36 } : { paddingBlock: 1 }),
            '& > svg': iconDesign,
          }}
        >
          {icon}
          <Typography
            id={titleId}
            variant={isCompact ? 'body1' : 'h5'}
            component="h2"
            sx={isCompact ? { fontWeight: 700 } : undefined}
          >
            {title}
          </Typography>
          {action && <Box sx={{ alignSelf: 'start', marginLeft: 'auto', marginRight: -1 }}>{action}</Box>}
        </Box>
      )}
      {children}
    </Card>
  );
}
