import Box from '@mui/material/Box';
import { reasonOf } from '@/core/data/errors/reasonOf';
import { tellRefusal } from '@/core/data/errors/tellRefusal';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import { giveToIntent, type IntentTarget } from '../assigning/giveToIntent';
import { deleteText, markFalse, retrain, type TrainingText } from './trainingData';

/** What a table of training texts can do, with the line that tells of it. `onGone` follows the texts that have left. */
export function useTextDeeds(onGone: (texts: TrainingText[]) => void) {
  const gateway = useGateway();
  const { run, busy, statusLine } = useDeed();
  return {
    busy,
    // Its height never changes: a table that jumps puts another text's "DEL" under the pointer.
    statusLine: <Box sx={{ height: 32, overflowY: 'auto' }}>{statusLine}</Box>,
    remove: (text: TrainingText) => deleteText(gateway, text).then(() => onGone([text]), tellRefusal),
    markFalse: (text: TrainingText) => markFalse(gateway, text).catch(tellRefusal),

    give(texts: TrainingText[], target: IntentTarget) {
      const gifts = texts.map(({ text = '' }) => ({ text }));
      const trainingIds = texts.map(({ id }) => id);
      return run(async () => {
        const line = await giveToIntent(gateway, target, gifts, { origin: { trainingIds } });
        onGone(texts);
        return line;
      }, trainingIds.join());
    },

    retrain: (texts: TrainingText[]) =>
      run(async () => {
        const { understood, kept, failures } = await retrain(gateway, texts);
        onGone(understood);
        const line = `Understood now: ${understood.length}. Still unsure: ${kept}.`;
        if (failures.length > 0)
          throw new Error(`${line} Failed: ${failures.length}. ${reasonOf(failures[0])}`);
        return line;
      }),
  };
}
