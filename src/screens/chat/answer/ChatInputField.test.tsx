// @vitest-environment jsdom
import { draw, press } from '@testing/draw';
import { phoneShell } from '@testing/phoneShell';
import { expect, test } from 'vitest';
import { createStore } from 'zustand';
import { ChatContext } from '../screen/ChatContext';
import type { Chat, ChatState } from '../session/Chat';
import { showsAtOnce } from '../session/chatView';
import { ChatInputField } from './ChatInputField';

/**
 * Holds the answers that the test gives in place of the phone's own plugins.
 */
const phone = phoneShell();

test('who begins to dictate silences the coach, whose words would be taken down too', async () => {
  phone.answers = {
    'Device.getInfo': { platform: 'android' },
    'SpeechRecognition.available': { available: true },
    'SpeechRecognition.checkPermissions': { speechRecognition: 'granted' },
    'SpeechRecognition.start': {},
  };
  // The cast lets a partial state pass as a whole one, so a field left out here reads as undefined
  // in the component.
  const state = { user: { uid: 'ulla' }, tab: 'Coach', draft: '', hurried: false } as ChatState;
  const chat = createStore(() => state) as Chat;
  draw(
    <ChatContext value={chat}>
      <ChatInputField />
    </ChatContext>,
  );
  // Polls because the toggle need not be there at the first drawing; pressing sooner could find no
  // button.
  await expect.poll(() => document.querySelector('[aria-pressed]')).not.toBeNull();
  press('Record Voice');
  // Asks the store again, since zustand replaces its state object on a change and `state` would
  // still hold the old values.
  expect(showsAtOnce(chat.getState())).toBe(true);
});
