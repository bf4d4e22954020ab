import LinearProgress from '@mui/material/LinearProgress';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { orderBy, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { inBackground } from '@/core/data/inBackground';
import { useQueryOnce } from '@/core/data/live/useQueryOnce';
import type { AccountLinkItemRecord } from '@/core/data/records/accountLinkItem';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { openExternal } from '@/core/platform/openExternal';
import { logoImage } from '@/core/widgets/media';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { useAlert } from '@/core/widgets/status/useAlert';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { requestSkillLink } from './skillLink';

export function AlexaLinkCard() {
  const gateway = useGateway();
  const { data, status, retry } = useQueryOnce(
    query(
      gateway.purchaseArticles(),
      where('active', '==', true),
      where('store', '==', 'accountLinking'),
      where('production', '==', false),
      where('category', '==', 'enduser'),
      orderBy('price'),
    ),
  );
  const skills = data.filter(({ groupId }) => groupId === 'alexaSkills');

  return (
    <SettingsCard title="Connect to Amazon Alexa">
      {status === 'loading' && <LinearProgress aria-label="Loading skills" sx={{ marginBlock: 2 }} />}
      {status === 'failed' && <LoadFailure inline what="The skills" onRetry={retry} />}
      {status === 'ready' && skills.length === 0 && (
        <Typography color="textSecondary">There is no skill to connect at the moment.</Typography>
      )}
      {skills.map((skill) => (
        <SkillTile key={skill.id ?? skill.description} item={skill} />
      ))}
    </SettingsCard>
  );
}

function SkillTile({ item }: { item: AccountLinkItemRecord }) {
  const gateway = useGateway();
  const { uid, linkedAccounts } = useSessionUser();
  const [offersReconnect, setOffersReconnect] = useState(false);
  const { tell, alert } = useAlert();
  const isLinked = linkedAccounts?.alexa?.some(
    ({ skillId, status }) => skillId === item.id && status === 'LINKED',
  );

  function link() {
    const { address, stored } = requestSkillLink(gateway, uid, item);
    inBackground(gateway, stored, 'requestSkillLink');
    openExternal(address);
  }

  function explainUnlinking() {
    tell('Alexa skill can be unlinked with your Amazon Alexa app!');
    setOffersReconnect(true);
  }

  const action =
    isLinked && !offersReconnect
      ? { button: 'linked ✓', buttonClick: explainUnlinking }
      : { button: isLinked ? 'Reconnect' : item.button || 'Link', buttonClick: link };
  return (
    <>
      <ImageTile
        backgroundColor="transparent"
        image={item.imageUrl || logoImage}
        subtitle={item.description}
        {...action}
      />
      {alert}
    </>
  );
}
