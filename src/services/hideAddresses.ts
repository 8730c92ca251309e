const ADDRESS = /\b([a-z][\w+.-]*:\/\/|www\.|mailto:|tel:|sms:)[^\s'"]+/gi;

/**
 * Removes addresses from logs and reports before they leave the device. Errors often name an address that failed, which
 * may come from a chat message, belong to a private photo, or contain a pairing code.
 */
export const hideAddresses = <Data extends string | object>(data: Data): Data =>
  JSON.parse(JSON.stringify(data), (_, value: unknown) =>
    typeof value === 'string' ? value.replace(ADDRESS, '$1…') : value,
  );
