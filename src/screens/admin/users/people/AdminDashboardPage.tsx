/*
 * Draws a grid of six equal rings, two in a row on narrow screens and three on wider ones. It
 * loads no data.
 */
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import { PercentDoughnut } from '@/core/widgets/tiles/PercentDoughnut';
import { StaffPage } from '@/screens/admin/frames/list/StaffPage';

/** The rings measure nothing. The real figures stand on the users page. */
const FIXED_PERCENTAGE = 82;
/**
 * The numbers serve only as keys; the length of the list decides how many rings there are.
 */
const RINGS = [1, 2, 3, 4, 5, 6];

export function AdminDashboardPage() {
  return (
    <StaffPage title="Velmo Dashboard">
      <Box
        sx={{ display: 'grid', gridTemplateColumns: { xs: '1fr 1fr', md: '1fr 1fr 1fr' }, gap: 2, margin: 1 }}
      >
        {RINGS.map((ring) => (
          <Card key={ring} sx={{ padding: 3, '& svg': { maxWidth: 220, marginInline: 'auto' } }}>
            <PercentDoughnut percentage={FIXED_PERCENTAGE} />
          </Card>
        ))}
      </Box>
    </StaffPage>
  );
}
