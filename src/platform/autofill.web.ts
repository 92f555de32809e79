/**
 * The browser's autocomplete token for the city in an address.
 */
export const cityField = 'address-level2';
