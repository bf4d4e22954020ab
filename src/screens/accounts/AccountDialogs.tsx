import { EntryDialog } from './pages/EntryDialog';
import { SignOutDialog } from './SignOutDialog';
import { TeamsQuestion } from './TeamsQuestion';

/** The dialogs of signing in and out. They stand beside the routes, since both take screens away. */
export function AccountDialogs() {
  return (
    <>
      <EntryDialog />
      <SignOutDialog />
      <TeamsQuestion />
    </>
  );
}
