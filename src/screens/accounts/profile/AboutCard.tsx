/*
 * Draws the links and the version shown in the about section. A filled company name in the brand
 * gives two opening rows, one for that company and one for the maker of the app; otherwise a
 * single row shows the bare host of the website. The other targets come from the settings, with
 * the brand's support address going before the general one.
 */
import CompanyIcon from '@mui/icons-material/BusinessOutlined';
import TermsIcon from '@mui/icons-material/DescriptionOutlined';
import WebsiteIcon from '@mui/icons-material/Language';
import PrivacyIcon from '@mui/icons-material/PrivacyTipOutlined';
import SupportIcon from '@mui/icons-material/SupportAgent';
import { type ReactNode, useEffect, useState } from 'react';
import { useBrand } from '@/core/data/brand/useBrand';
import { countsAsFilled } from '@/core/data/storedText';
import { readAppVersion } from '@/core/platform/phone/readAppVersion';
import { settings } from '@/core/settings';
import { AppGlyphIcon } from '@/core/widgets/pictures/AppGlyphIcon';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { SettingsRow } from '@/core/widgets/settings/SettingsRow';
import { OutsideLink } from '../pages/OutsideLink';

export function AboutCard() {
  const { programCompany, programSupportURL } = useBrand();
  const { website, support, privacy, terms } = settings.links;
  // `??` passes over only null and undefined, so a text that does not count as filled has to
  // become undefined here first. The company row then falls back to the website, the support row
  // to the general support link.
  const ownSupport = countsAsFilled(programSupportURL) ? programSupportURL : undefined;
  const [version, setVersion] = useState<string>();
  // `void` keeps the promise from being returned to React, which expects a clean-up function or
  // nothing. Until the version is read, its row is left out.
  useEffect(() => void readAppVersion().then(setVersion), []);

  return (
    <SettingsCard>
      {countsAsFilled(programCompany) ? (
        <>
          <LinkRow href={ownSupport ?? website} label={programCompany} icon={<CompanyIcon />} />
          <LinkRow href={website} label="Powered by Velmo" icon={<AppGlyphIcon />} />
        </>
      ) : (
        <LinkRow href={website} label={new URL(website).host} icon={<WebsiteIcon />} />
      )}
      <LinkRow href={ownSupport ?? support} label="Service & Support" icon={<SupportIcon />} />
      <LinkRow href={privacy} label="Privacy Policy" icon={<PrivacyIcon />} />
      <LinkRow href={terms} label="Terms & Conditions" icon={<TermsIcon />} />
      {version && <SettingsRow label={`Version \u00a0${version}`} />}
    </SettingsCard>
  );
}

const linkRow = { display: 'flex', alignItems: 'center', justifyContent: 'space-between', minHeight: 48 };

function LinkRow({ href, label, icon }: { href: string; label: string; icon: ReactNode }) {
  return (
    <OutsideLink href={href} variant="body1" sx={linkRow}>
      {label}
      {icon}
    </OutsideLink>
  );
}
