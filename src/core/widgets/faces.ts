import Unhappy from '@mui/icons-material/SentimentDissatisfiedRounded';
import Neutral from '@mui/icons-material/SentimentNeutralRounded';
import Happy from '@mui/icons-material/SentimentSatisfiedAltRounded';
import VeryUnhappy from '@mui/icons-material/SentimentVeryDissatisfiedRounded';
import VeryHappy from '@mui/icons-material/SentimentVerySatisfiedRounded';

export const FACES = [
  { rating: 1, Face: VeryUnhappy, color: 'errorText' },
  { rating: 2, Face: Unhappy, color: 'themeAlertOrange' },
  { rating: 3, Face: Neutral, color: 'accentText' },
  { rating: 4, Face: Happy, color: 'supportText' },
  { rating: 5, Face: VeryHappy, color: 'themeAlertGreen' },
] as const;
