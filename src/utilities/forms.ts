/**
 * Makes a form of a record, for requests that are sent as one, or adds it to a given form. A list becomes one
 * part for each of its items; undefined fields are left out.
 */
export function formOf(fields: object, form = new FormData()) {
  for (const [name, value] of Object.entries(fields))
    for (const item of [value].flat())
      if (item !== undefined) form.append(name, item instanceof Blob ? item : String(item))
  return form
}

/** The server expects each record of a sent list like this: as a JSON text within JSON. */
export const doubleJson = (record: unknown) => JSON.stringify(JSON.stringify(record))
