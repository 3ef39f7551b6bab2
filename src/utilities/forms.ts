/** A record as the form that some requests are sent as. What is not given is left out. */
export function formOf(fields: object) {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields))
    if (value !== undefined) form.append(name, value instanceof Blob ? value : String(value))
  return form
}
