import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { Link } from 'react-router';
import { animatedLogo } from '@/core/widgets/media';
import { BrandLogo } from '@/core/widgets/pictures/BrandLogo';
import { OutsidePicture } from '@/core/widgets/pictures/OutsidePicture';

const LOGO = { display: 'block', height: 76, maxWidth: '100%', borderRadius: '16px', objectFit: 'contain' };

interface Props {
  title: ReactNode;
  /** In place of the logo of the edition or, without one, of the product. */
  logo?: string;
  logoText?: string;
  /** Makes the logo a link. */
  logoLeadsTo?: string;
  children?: ReactNode;
}

/** The logo, the title and a line under it. */
export function AccountHeading({
  title,
  logo,
  logoText = 'Velmo Logo Chatbot Journaling',
  logoLeadsTo,
  children,
}: Props) {
  const look = { fallback: animatedLogo, alt: logoText, sx: LOGO };
  const picture = logo ? <OutsidePicture src={logo} {...look} /> : <BrandLogo {...look} />;

  return (
    <Box component="header" sx={{ display: 'grid', justifyItems: 'center', gap: 1, textAlign: 'center' }}>
      {logoLeadsTo ? <Link to={logoLeadsTo}>{picture}</Link> : picture}
      <Typography variant="h2" component="h1" sx={{ marginTop: 1, textWrap: 'balance' }}>
        {title}
      </Typography>
      {children && (
        <Typography variant="subtitle1" component="div" sx={{ textWrap: 'pretty' }}>
          {children}
        </Typography>
      )}
    </Box>
  );
}
