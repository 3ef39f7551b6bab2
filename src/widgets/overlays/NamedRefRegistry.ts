const refs: { [name: string]: object } = {}

/** Component instances by name, for code that can't hold a ref of its own. Not used at present. */
export const NamedRefRegistry = {
  getRef: refs as { readonly [name: string]: object | undefined },
  callRef: (name: string) => refs[name],
  setRef(name: string, value: object | null) {
    if (value) refs[name] = value
    else delete refs[name]
  },
}
