/*
 * Shows an edition's title, picture, description and maker, leaving out what is not filled in. The
 * maker's logo and company name are built once as a single block, which is then shown plain or
 * wrapped in a link to the support page.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { DefaultSet } from '@/core/data/records/signupCode';
import { isAddress } from '@/core/data/storedText';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { SafeHtml } from '@/core/widgets/text/SafeHtml';
import { OutsideLink } from './OutsideLink';

const PICTURE_TEXT = 'AI Coaching Chatbot';

/** An edition presents itself. */
export function ProgramPanel({ program }: { program: DefaultSet }) {
  // The defaults let the length checks below run on fields that are not set.
  const { programImage, programBrand = '', programCompany = '', programSupportURL = '' } = program;
  // Made of spans, because it may end up inside a link. A text counts as filled in only above 10
  // characters: one of exactly 10 is left out, one of 11 is shown.
  const maker = (
    <Box component="span" sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 2 }}>
      {programBrand.length > 10 && (
        <OutsidePicture src={programBrand} alt={PICTURE_TEXT} sx={{ maxWidth: 200, maxHeight: 48 }} />
      )}
      {programCompany.length > 10 && <Typography component="span">{programCompany}</Typography>}
    </Box>
  );
  // Needs an address and at least one visible part, as a link around an empty block would give
  // nothing to see or click.
  const isMakerLinked =
    programSupportURL.length > 10 && (programBrand.length > 10 || programCompany.length > 10);

  return (
    <>
      <div>
        <Typography variant="h2">{program.programTitle}</Typography>
        <Typography variant="subtitle1">{program.programSubTitle}</Typography>
      </div>
      {isAddress(programImage) && (
        <OutsidePicture
          src={programImage}
          alt={PICTURE_TEXT}
          sx={{ width: '100%', maxWidth: 600, borderRadius: '12px' }}
        />
      )}
      <SafeHtml html={program.programDescription} />
      {isMakerLinked ? <OutsideLink href={programSupportURL}>{maker}</OutsideLink> : maker}
    </>
  );
}
