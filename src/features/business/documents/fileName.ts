/** The name of a picked document, short enough for its line: "my-very-long-certific.pdf". */
export function shortName(name: string) {
  const [base = '', extension] = name.split('.')
  const short = base.slice(0, 21)
  return extension === undefined ? short : `${short}.${extension}`
}

/** Some file pickers return "file:/" with one slash; a form can only read "file:///". */
export const readable = (path: string) => path.replace(/^file:\/(?!\/)/, 'file:///')
