// How features add to the shared classes and kits: `extend` adds operations, `wrap` puts one around an earlier one.

interface Owner<T> {
  readonly prototype: T
}

/** The operation `K` of `T` as a function that is called with its owner as `this`. */
export type OperationOf<T, K extends keyof T> =
  NonNullable<T[K]> extends (...args: infer Args) => infer Result ? (this: T, ...args: Args) => Result : never

/** Adds operations to a class. A name that is taken is refused: use `wrap` to change an operation. */
export function extend<T, Ops extends object>({ prototype }: Owner<T>, operations: Ops & ThisType<T>): Ops {
  // One by one is twice as fast as all at once, and the game starts with thousands of them.
  for (const name of Object.keys(operations)) {
    if (name in (prototype as object)) throw new Error(`${name} exists already: wrap it`)
    Object.defineProperty(prototype, name, Object.getOwnPropertyDescriptor(operations, name)!)
  }
  return operations
}

/** Replaces an operation by one that knows the previous one and calls it with `previous.call(this, …)`. */
export function wrap<T, K extends keyof T>(
  { prototype }: Owner<T>,
  name: K,
  around: (previous: OperationOf<T, K>) => OperationOf<T, K>,
): void {
  const previous = prototype[name]
  if (typeof previous !== 'function') throw new Error(`${String(name)} does not exist yet: extend first`)
  Object.defineProperty(prototype, name, {
    value: around(previous as OperationOf<T, K>),
    configurable: true,
    enumerable: true,
    writable: true,
  })
}
