/*
 * Shows a coach the brand of her edition, the settings to change it and, if she leads an edition,
 * the address of its web app. What appears depends on the session user and the brand now in force.
 * A brand she has just created is remembered here until her user record names it.
 */
import Box from '@mui/material/Box';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import { useBrand } from '@/core/data/brand/useBrand';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { ProgramBrandCard } from '@/features/support/brand/ProgramBrandCard';
import { TeamBrandSettingsDialog } from '@/screens/coach/teamSettings/TeamBrandSettingsDialog';
import { BRAND, leadsEdition } from './creatorTabs';
import { Framed } from './Framed';
import { hasOwnBrand } from './ownCatalogue';
import { WebAppAddress } from './WebAppAddress';

export function BrandPanel() {
  const user = useSessionUser();
  const brand = useBrand();
  // Her record names it a moment later.
  const [created, setCreated] = useState<string>();
  // The preview appears when the brand in force covers an edition she administers: with
  // adminPrograms a and b and programMinPrograms b it does. If either list is missing the result
  // is falsy, and she sees the settings alone.
  const isHers = user.adminPrograms?.some((code) => brand.programMinPrograms?.includes(code));
  return (
    <>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'start', gap: 2 }}>
        {isHers && (
          <Half title="Brand Preview">
            <ProgramBrandCard defaultSet={brand} />
          </Half>
        )}
        <Half title={BRAND}>
          <TeamBrandSettingsDialog
            groupId={hasOwnBrand(user) ? user.programCode : created}
            partnerProgram
            allowInherit={false}
            onCreated={setCreated}
          />
        </Half>
      </Box>
      {leadsEdition(user) && <WebAppAddress />}
    </>
  );
}

/**
 * Two halves stand side by side while each finds 360px, and wrap below one another otherwise. The
 * zero minimum width lets wide content shrink instead of pushing the row apart.
 */
function Half({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Stack sx={{ flex: '1 1 360px', minWidth: 0, gap: 1.5 }}>
      <Typography variant="h5" component="h2">
        {title}
      </Typography>
      <Framed>{children}</Framed>
    </Stack>
  );
}
