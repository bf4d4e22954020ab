import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { Link } from 'react-router';
import { useBrand } from '@/core/data/brand/useBrand';
import { animatedLogo } from '@/core/widgets/media';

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
  const { programLogo = '' } = useBrand();
  const picture = (
    <Box
      component="img"
      src={logo ?? (programLogo.length > 5 ? programLogo : animatedLogo)}
      alt={logoText}
      sx={{ display: 'block', height: 76, maxWidth: '100%', borderRadius: '16px', objectFit: 'contain' }}
    />
  );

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
