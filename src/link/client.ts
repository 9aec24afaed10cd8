// Where the rules find the online client: on a page it is there from the start, without one there is none.
import type { LumoxClient } from './lumox.ts'

export const lumox: { client?: LumoxClient } = {}
