/** What would go to a phone or a mailbox is read where the server runs. Tests have other ways to know it. */
export function deliver(text: string) {
  if (!process.env.JEST_WORKER_ID) console.log(text)
}
