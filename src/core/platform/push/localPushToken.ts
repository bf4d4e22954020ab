import { showPushMessage } from './serviceWorker';

const DEVICE_KEY = 'localPushDevice';
const RECONNECT_AFTER_MS = 3000;

let token: Promise<string> | undefined;

/** The local cloud stands in for the push service: one WebSocket brings the token, and then the messages. */
export function localPushToken(localCloud: string): Promise<string> {
  token ??= new Promise((resolve) =>
    listen(`${localCloud.replace(/^http/, 'ws')}/local/push?device=${deviceId()}`, resolve),
  );
  return token;
}

function listen(address: string, onToken: (token: string) => void) {
  const socket = new WebSocket(address);
  socket.onmessage = ({ data }) => {
    const frame: { token?: string; message?: unknown } = JSON.parse(data);
    if (frame.token) onToken(frame.token);
    if (frame.message) void showPushMessage(frame.message);
  };
  socket.onclose = () => setTimeout(() => listen(address, onToken), RECONNECT_AFTER_MS);
}

function deviceId() {
  const id = localStorage.getItem(DEVICE_KEY) ?? crypto.randomUUID();
  localStorage.setItem(DEVICE_KEY, id);
  return id;
}
