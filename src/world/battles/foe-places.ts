// Where foes are met beside maps, stories and domains. Modes with foes of their own enter themselves.
export const FOE_PLACES: { readonly name: string; foes(): ReadonlySet<string> }[] = []
