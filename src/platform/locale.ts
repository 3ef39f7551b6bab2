/** Systems write the Indonesian locale as "id-ID", "id_ID", "in_ID" or "id"; the app always uses "in_ID". */
export const toLocale = (tag: string) =>
  /^(id|in)\b/i.test(tag.replace('_', '-')) ? 'in_ID' : tag.replaceAll('-', '_')
