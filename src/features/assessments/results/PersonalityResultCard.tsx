/*
 * Draws a person's scores as a radar card, for one of the two built-in tests or for a custom
 * questionnaire. Custom scores are taken straight from the user record that is passed in. Built-in
 * ones come from the person's trait document, unless the user record already has them. Either way
 * the scores are turned into axes, and one shared card draws these.
 */
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import CardActionArea from '@mui/material/CardActionArea';
import Typography from '@mui/material/Typography';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import type { QuestionnaireRecord } from '@/core/data/records/questionnaire';
import type { Person } from '@/core/data/records/user';
import { scoresOf } from '@/core/data/traits';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { type Axis, bigFiveAxes, customAxes, permaAxes } from './radarAxes';

const TraitRadarChart = lazyComponent(
  () => import('./TraitRadarChart'),
  'TraitRadarChart',
  <LoadingProgress />,
);

interface Props {
  user: Person;
  /** Whose scores are drawn. For a custom questionnaire without any, there is no card. */
  of: 'OCEAN' | 'PERMA-V' | QuestionnaireRecord;
  /**
   * When given, the whole card becomes one tap target and shows a line that invites to it.
   */
  onClick?(): void;
}

/** A person's latest scores as a radar. */
export function PersonalityResultCard({ of, ...props }: Props) {
  if (typeof of === 'string') return <BuiltInCard of={of} {...props} />;
  const axes = customAxes(scoresOf(props.user.userAssessment), of.resultTexts);
  // Undefined axes mean no score at all, and no card. An empty list, from scored traits without
  // names, still gives a card with its title but no chart.
  return axes && <RadarCard title={of.title || 'Assessment'} axes={axes} {...props} />;
}

function BuiltInCard({ of, ...props }: Props) {
  const { uid, userAssessment } = props.user;
  // The pP score stands for the whole set: if the user record has it, the other scores are taken
  // from there too.
  const isAtHand = of === 'PERMA-V' && userAssessment?.pP !== undefined;
  const gateway = useGateway();
  // A hook may not be skipped, so scores at hand are signalled by passing undefined in place of a
  // document.
  const { data, status, retry } = useDocument(isAtHand ? undefined : gateway.personalityTrait(uid));
  const scores = scoresOf(isAtHand ? userAssessment : data?.userAssessment);
  // Both builders put 50 where a score is missing. The axes are therefore complete even before the
  // document has arrived.
  const [title, axes] =
    of === 'OCEAN' ? ['Personality Factors', bigFiveAxes(scores)] : ['Thriving Factors', permaAxes(scores)];

  if (status === 'failed') {
    return (
      <Card sx={{ padding: 2 }}>
        <LoadFailure inline what={`The ${title}`} onRetry={retry} />
      </Card>
    );
  }
  // Without isLoading, a person would briefly see a radar of averages as if it were their own. The
  // document's status has no say when the scores came from the user record.
  return <RadarCard title={title} axes={axes} isLoading={!isAtHand && status === 'loading'} {...props} />;
}

interface RadarCardProps extends Omit<Props, 'of'> {
  title: string;
  axes: Axis[];
  isLoading?: boolean;
}

/**
 * The chart is hidden from screen readers, so the box around it carries the values as its label,
 * such as one name and number after the other. While loading, the label must not read out the
 * placeholder averages.
 */
function RadarCard({ user, title, axes, isLoading, onClick }: RadarCardProps) {
  const content = (
    <Box sx={{ padding: 2, paddingInline: 1, textAlign: 'center' }}>
      <Typography sx={{ fontWeight: 700 }}>{title}</Typography>
      {axes.length > 0 && (
        <Box
          role="img"
          aria-label={isLoading ? 'Loading' : axes.map(({ label, value }) => `${label} ${value}`).join(', ')}
          sx={{ height: { xs: 230, sm: 280 } }}
        >
          {isLoading ? <LoadingProgress /> : <TraitRadarChart axes={axes} />}
        </Box>
      )}
      {onClick && (
        <Typography variant="body2" sx={{ color: 'accentText', fontWeight: 700 }}>
          {user.currentAssessment ? 'Show personality assessments' : 'Assess your personality'}
        </Typography>
      )}
    </Box>
  );
  // The callback is wrapped so that it does not receive the click event.
  return (
    <Card component="section" aria-label={title}>
      {onClick ? <CardActionArea onClick={() => onClick()}>{content}</CardActionArea> : content}
    </Card>
  );
}
