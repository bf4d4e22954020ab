import Button from '@mui/material/Button';
import { useNavigate } from 'react-router';
import { ROUTES } from '@/core/routes';
import { AUTH_TEXTS } from '../authTexts';
import { Separator } from './Separator';

/** The way to the sign-in, under a line with the question that leads to it. */
export function LogInOffer({ question, onClick }: { question: string; onClick?: () => void }) {
  const navigate = useNavigate();
  const logIn = () => navigate(ROUTES.SIGN_IN);
  return (
    <>
      <Separator>{question}</Separator>
      <Button size="large" variant="outlined" color="secondary" onClick={onClick ?? logIn}>
        {AUTH_TEXTS.linkLogin}
      </Button>
    </>
  );
}
