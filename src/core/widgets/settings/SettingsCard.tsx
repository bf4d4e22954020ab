import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { type ReactNode, useId } from 'react';

interface Props {
  title?: ReactNode;
  icon?: ReactNode;
  isTitleCentred?: boolean;
  children: ReactNode;
}

/** A group of `SettingsRow`s. Cards that follow each other keep their own distance. */
export function SettingsCard({ title, icon, isTitleCentred, children }: Props) {
  const { iconDesign, ...card } = useTheme().styles.cardSettings;
  const titleId = useId();
  return (
    <Card
      component="section"
      aria-labelledby={title ? titleId : undefined}
      sx={{ ...card, paddingBlock: 1, '& + &': { marginTop: 2 } }}
    >
      {title && (
        <Box
          sx={{
            display: 'flex',
            alignItems: 'center',
            justifyContent: isTitleCentred ? 'center' : 'start',
            gap: 1,
            paddingBlock: 1,
            '& svg': iconDesign,
          }}
        >
          {icon}
          <Typography id={titleId} variant="h5" component="h2">
            {title}
          </Typography>
        </Box>
      )}
      {children}
    </Card>
  );
}
