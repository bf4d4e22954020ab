/** What a screen says while the cloud is out of reach: before the first connection, and after one was lost. */
export const CONNECTING_TEXT = 'Connecting with you ...';
export const RECONNECTING_TEXT = 'Trying to connect with the internet!';
