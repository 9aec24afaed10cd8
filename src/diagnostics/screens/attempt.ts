// A fault of the reporter must not keep the player from telling of another.

export function attempt<T, O>(work: () => T, otherwise: O): T | O {
  try {
    return work()
  } catch (error) {
    console.warn(error)
    return otherwise
  }
}
