/** A picture for a style. Quoted, so that an address from a record cannot end the value. */
export const cssUrl = (address: string): string => `url(${JSON.stringify(address)})`;
