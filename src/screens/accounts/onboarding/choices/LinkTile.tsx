import { useState } from 'react';
import { useNavigate } from 'react-router';
import type { PageButton } from '@/core/data/records/onboardingPage';
import { ROUTES, type RoutePath } from '@/core/routes';
import { contentLogoSquare } from '@/core/widgets/media';
import { BrandLogo } from '@/core/widgets/pictures/BrandLogo';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { TutorialsDialog } from '@/features/tutorials/TutorialsDialog';

export interface Target {
  /** Without one the tile wears the logo. */
  image?: string;
  /** Without one the tile opens the tutorials. */
  route?: RoutePath;
}

interface Props {
  button: PageButton;
  /** In place of the screen that the button's feature names. */
  target?: Target;
  onClick?: () => void;
}

/** A page's button that leads to another screen or to the tutorials; nothing for any other kind. */
export function LinkTile({ button, target, onClick }: Props) {
  const navigate = useNavigate();
  const [showsTutorials, setShowsTutorials] = useState(false);
  const screens: Partial<Record<string, Target>> = {
    ROUTINE: { route: ROUTES.ROUTINE },
    CONTENT: { image: contentLogoSquare, route: ROUTES.CONTENT },
    TUTORIAL: { image: contentLogoSquare },
  };
  const shown = target ?? screens[button.feature ?? ''];
  if (!shown) return null;
  const { image, route } = shown;

  function follow() {
    onClick?.();
    if (route) navigate(route);
    else setShowsTutorials(true);
  }

  return (
    <>
      <ImageTile
        image={image}
        avatarImage={<BrandLogo alt="" />}
        title={button.title}
        subtitle={button.text}
        clickText={button.button && `${button.button} ›`}
        onClick={follow}
      />
      <TutorialsDialog open={showsTutorials} onClose={() => setShowsTutorials(false)} />
    </>
  );
}
