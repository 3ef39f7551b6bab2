const refs: { [name: string]: object } = {}

/** Instances under a name, for code that can't hold a reference of its own. Nothing needs it at present. */
export const NamedRefRegistry = {
  getRef: refs as { readonly [name: string]: object | undefined },
  callRef: (name: string) => refs[name],
  setRef(name: string, value: object | null) {
    if (value) refs[name] = value
    else delete refs[name]
  },
}
