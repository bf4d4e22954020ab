/*
 * Draws a program's brand from a stored set of fields, leaving out the parts whose fields are
 * empty or hold no usable address. A set without a title gets an invitation to add a brand instead
 * of the title block, so an empty object is a valid input. The description and the company button
 * follow unless the card is short, and the company part may still decide to draw nothing.
 */
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Typography from '@mui/material/Typography';
import type { DefaultSet } from '@/core/data/records/signupCode';
import { isAddress } from '@/core/data/storedText';
import { lifeStagesLabel } from '@/core/data/user/lifeStages';
import { openExternal } from '@/core/platform/openExternal';
import { placeholderImage } from '@/core/widgets/media';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';
import { SafeHtml } from '@/core/widgets/text/SafeHtml';

const PICTURE_NAME = 'AI Coaching Chatbot';

/** A program's brand as its users see it. The short card is the title block alone. */
export function ProgramBrandCard({ defaultSet, short }: { defaultSet: DefaultSet; short?: boolean }) {
  return (
    <Box sx={{ display: 'grid', gap: 2 }}>
      {defaultSet.programTitle ? (
        <TitleBlock {...defaultSet} />
      ) : (
        <Typography align="center" sx={{ fontWeight: 700 }}>
          Add your own brand and customize the app in the 'Creator Tool'
        </Typography>
      )}
      {!short && defaultSet.programDescription && <SafeHtml html={defaultSet.programDescription} />}
      {!short && <Company {...defaultSet} />}
    </Box>
  );
}

/**
 * Both pictures need a field that passes `isAddress`. The logo has a placeholder to fall back on,
 * the large picture has none.
 */
function TitleBlock({
  programLogo,
  programTitle,
  programSubTitle,
  programImage,
  programLifeStages,
}: DefaultSet) {
  // Without life stages this stays falsy, and the last line of the block is left out.
  const bestFor = programLifeStages && lifeStagesLabel(undefined, { programLifeStages });
  return (
    <>
      <Typography variant="h4" component="h3" sx={{ display: 'flex', alignItems: 'center', gap: 2 }}>
        {isAddress(programLogo) && (
          <OutsidePicture
            src={programLogo}
            fallback={placeholderImage}
            alt="Orvana"
            sx={{ maxWidth: 60, maxHeight: 60, borderRadius: 3 }}
          />
        )}
        {programTitle}
      </Typography>
      {programSubTitle && (
        <Typography variant="h6" component="h4">
          {programSubTitle}
        </Typography>
      )}
      {isAddress(programImage) && (
        <OutsidePicture
          src={programImage}
          alt={PICTURE_NAME}
          sx={{ width: '100%', maxWidth: 600, mx: 'auto', borderRadius: 3 }}
        />
      )}
      {bestFor && <Typography sx={{ color: 'supportText' }}>{bestFor}</Typography>}
    </>
  );
}

function Company({ programBrand, programCompany = '', programSupportURL = '' }: DefaultSet) {
  // A name of 10 characters is left out, one of 11 is shown. The empty defaults above let `length`
  // work on absent fields.
  const hasName = programCompany.length > 10;
  // A support address alone draws nothing: the button needs a logo or a name as its content.
  if (!isAddress(programBrand) && !hasName) return null;
  // With a support address of 10 characters or fewer the brand stays visible, but the button is
  // disabled and opens nothing.
  return (
    <ButtonBase
      disabled={programSupportURL.length <= 10}
      onClick={() => openExternal(programSupportURL)}
      sx={{ justifyContent: 'start', gap: 2, borderRadius: 3, textAlign: 'start' }}
    >
      {isAddress(programBrand) && (
        <OutsidePicture src={programBrand} alt={PICTURE_NAME} sx={(theme) => theme.styles.logo} />
      )}
      {hasName && <Typography component="span">{programCompany}</Typography>}
    </ButtonBase>
  );
}
