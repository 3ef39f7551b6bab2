/** Prints text messages and e-mails where the server runs, instead of sending them. Unit tests stay quiet. */
export function deliver(text: string) {
  if (!process.env.JEST_WORKER_ID) console.log(text)
}
