/*
 * Collects what a new team needs and creates it: a name, a coach-code and either settings to
 * inherit or a primary pool. The code and the decision to inherit are not stored as such but
 * derived on each render from what was typed, the coach and the props. Submitting passes a draft
 * through save to createTeam, and only a successful save tells the parent the code. Until then the
 * form keeps its input and shows the state of the save.
 */
import AddIcon from '@mui/icons-material/Add';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import FormControlLabel from '@mui/material/FormControlLabel';
import MenuItem from '@mui/material/MenuItem';
import Radio from '@mui/material/Radio';
import RadioGroup from '@mui/material/RadioGroup';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { type SyntheticEvent, useState } from 'react';
import { useBrand } from '@/core/data/brand/useBrand';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { codeFrom } from '@/core/data/codeFrom';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { countsAsFilled } from '@/core/data/storedText';
import { useSave } from '@/core/data/useSave';
import { WhileSaving } from '@/core/widgets/dialogs/WhileSaving';
import { RuledTextField } from '@/core/widgets/fields/RuledTextField';
import { SaveStatus } from '@/core/widgets/status/SaveStatus';
import { COLUMN } from '../layout';
import { Help, Strong } from '../texts';
import { createTeam, firstPool, typedCode } from './newTeam';
import { teamPoolOptions } from './teamOptions';

/**
 * partnerProgram changes the wording and also travels in the draft to createTeam. Setting
 * allowInherit to false removes the choice to inherit, whatever the coach's own program is.
 * onCreated gets the code as it was submitted.
 */
interface Props {
  partnerProgram?: boolean;
  allowInherit?: boolean;
  onCreated(code: string): void;
}

/**
 * Both sets of texts need the same keys, since the form picks one of them and reads heading, help
 * and label from it.
 */
const TEAM_TEXTS = {
  heading: 'Team Name (Only internal)',
  help: 'Give your team a name, so that you can keep an overview of your groups and teams.',
  label: 'Team Name',
};
const BRAND_TEXTS = {
  heading: 'Brand and App Name',
  help: 'Define the name of your brand or AI coaching program.',
  label: 'Brand Name',
};

/**
 * ownCode stays undefined until the code field reports a change, and only then does the proposal
 * give way. Before that an empty name leads to a code from the coach's username, and any other
 * name goes through typedCode, the same function that the code field uses as its rule. An empty
 * string in ownCode still counts as typed, because ?? falls back only on null and undefined.
 */
export function NewTeamForm({ partnerProgram, allowInherit = true, onCreated }: Props) {
  // The first pool is worked out in an initializer, so it is fixed at mount and later changes to
  // the coach don't overwrite a choice.
  const gateway = useGateway();
  const coach = useSessionUser();
  const pools = teamPoolOptions(useCatalogue().leadershipCategories, coach.programs, useBrand());
  const [name, setName] = useState('');
  const [ownCode, setOwnCode] = useState<string>();
  const [pool, setPool] = useState(() => firstPool(coach));
  const [wantsToInherit, setWantsToInherit] = useState(true);
  const { state, busy, save } = useSave();

  // The name proposes a code, but never replaces one that was typed: no code can be changed later.
  const code = ownCode ?? (name ? typedCode(name, coach) : codeFrom(coach.username));
  // Inheriting needs a coach who has a program code of his own. As the wish starts out true, such
  // a coach begins with "Inherit" and sees no pool field. Without a code, inherits is false
  // whatever the wish says, and the pool field takes the place of the radio buttons. Only staff
  // are offered "New", so for others with a code the wish stays true.
  const mayInherit = allowInherit && countsAsFilled(coach.programCode);
  const inherits = mayInherit && wantsToInherit;
  const texts = partnerProgram ? BRAND_TEXTS : TEAM_TEXTS;

  // preventDefault keeps the browser from submitting the form itself, which would reload the page
  // and drop the input. The name is trimmed here and not while typing, so that spaces between
  // words can be typed. The pool goes along even when the team inherits, so createTeam has to go
  // by inherits to tell which of the two counts. The code in the closure is the one in the draft,
  // even if the state changes during the save.
  async function submit(event: SyntheticEvent) {
    event.preventDefault();
    const draft = { name: name.trim(), code, pool, partnerProgram, inherits };
    if (await save(() => createTeam(gateway, coach, draft))) onCreated(code);
  }

  // noValidate turns off the browser's own checks. The submit button stands outside WhileSaving
  // and is held by its own loading flag, which disables it in MUI, so a second click can't start
  // another creation while the first one runs.
  return (
    <Box component="form" noValidate onSubmit={submit} sx={{ ...COLUMN, gap: 2 }}>
      <div>
        <Strong>{texts.heading}</Strong>
        <Help>{texts.help}</Help>
      </div>
      <WhileSaving busy={busy}>
        <TextField label={texts.label} value={name} onChange={({ target }) => setName(target.value)} />
        <div>
          <Strong>Define your personal coach-code with min. 8 characters.</Strong>
          <Help>For example: #HAPPINESSCOACH</Help>
          <Help>The coach-code is necessary to link another user account to you and your programs.</Help>
          <Help>
            <b>The coach-code cannot be modified afterwards!</b>
          </Help>
        </div>
        <RuledTextField
          label="Coach-Code for User Access"
          value={code}
          rule={(typed) => typedCode(typed, coach)}
          onChange={setOwnCode}
        />
        {mayInherit && (
          <div>
            <Typography>
              Inherit Team from Default Program: <b>{coach.programCode}</b>
            </Typography>
            <Help>The initial settings will be taken from the settings of that program.</Help>
            <RadioGroup
              row
              aria-label="Initial settings"
              value={inherits ? 'Inherit' : 'New'}
              onChange={(_, chosen) => setWantsToInherit(chosen === 'Inherit')}
            >
              {(isStaff(coach) ? ['Inherit', 'New'] : ['Inherit']).map((choice) => (
                <FormControlLabel
                  key={choice}
                  value={choice}
                  label={choice}
                  control={<Radio color="secondary" />}
                />
              ))}
            </RadioGroup>
          </div>
        )}
        {!inherits && (
          <>
            <div>
              <Strong>Choose the primary program pool:</Strong>
              <Help>
                If you want to make premium content available for your teams, you have to have access to those
                programs first.
              </Help>
            </div>
            <TextField
              select
              label="Program pool"
              value={pool}
              onChange={({ target }) => setPool(target.value)}
            >
              {pools.map(({ value, text }) => (
                <MenuItem key={value} value={value}>
                  {text}
                </MenuItem>
              ))}
            </TextField>
          </>
        )}
      </WhileSaving>
      <SaveStatus state={state} />
      <Button type="submit" startIcon={<AddIcon />} loading={busy} sx={{ justifySelf: 'start' }}>
        Create
      </Button>
    </Box>
  );
}
