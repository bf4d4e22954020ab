/** The measures of the chat's column, in pixels. */
export const WIDEST_COLUMN = 820;
export const ROOM_FOR_SIDE_BUTTONS = 90;
const NARROWEST_CENTRED = 500;

/** The side buttons get their room. The same is left free opposite, unless the window is too narrow for that. */
export const besideSideButtons = {
  paddingRight: `${ROOM_FOR_SIDE_BUTTONS}px`,
  paddingLeft: `clamp(0px, 100% - ${NARROWEST_CENTRED + ROOM_FOR_SIDE_BUTTONS}px, ${ROOM_FOR_SIDE_BUTTONS}px)`,
};
