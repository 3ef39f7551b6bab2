/**
 * A record as the form that some requests are sent as, or as further parts of one. A list is one part for each of its
 * items; what is not given is left out.
 */
export function formOf(fields: object, form = new FormData()) {
  for (const [name, value] of Object.entries(fields))
    for (const item of [value].flat())
      if (item !== undefined) form.append(name, item instanceof Blob ? item : String(item))
  return form
}

/** How the server reads the records of a list that is sent: each is a JSON text within JSON. */
export const twice = (record: unknown) => JSON.stringify(JSON.stringify(record))
