// Reading data that comes from outside: stores, files, messages.

export type Fields = Record<string, unknown>

/** True for a plain record: not a list, not nothing. */
export const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null && !Array.isArray(value)
