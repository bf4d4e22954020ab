import { showPushMessage } from './serviceWorker';

const DEVICE_KEY = 'localPushDevice';
const RECONNECT_AFTER_MS = 3000;

let token: Promise<string> | undefined;
let socket: WebSocket | undefined;

/** The local cloud stands in for the push service: one WebSocket brings the token, and then the messages. */
export function localPushToken(localCloud: string): Promise<string> {
  token ??= new Promise((resolve) => listen(localCloud, deviceId(), resolve));
  return token;
}

/** From now on the device counts as another one. */
export function endLocalPushToken(): void {
  localStorage.removeItem(DEVICE_KEY);
  token = undefined;
  socket?.close();
}

function listen(localCloud: string, device: string, onToken: (token: string) => void) {
  socket = new WebSocket(`${localCloud.replace(/^http/, 'ws')}/local/push?device=${device}`);
  socket.onmessage = ({ data }) => {
    const frame: { token?: string; message?: unknown } = JSON.parse(data);
    if (frame.token) onToken(frame.token);
    if (frame.message) void showPushMessage(frame.message);
  };
  const reconnect = () => localStorage.getItem(DEVICE_KEY) === device && listen(localCloud, device, onToken);
  socket.onclose = () => setTimeout(reconnect, RECONNECT_AFTER_MS);
}

function deviceId() {
  const id = localStorage.getItem(DEVICE_KEY) ?? crypto.randomUUID();
  localStorage.setItem(DEVICE_KEY, id);
  return id;
}
