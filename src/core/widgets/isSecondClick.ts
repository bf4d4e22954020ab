/** The second click of a double click lands on whatever the first one brought up, such as a dialog's backdrop. */
export const isSecondClick = (event: object) => 'detail' in event && Number(event.detail) > 1;
