// The entries of the train's guest book. Features add their own as they load.
import { addEnTables } from '../../core/english/tables.ts'

/** An entry stands in the book while its condition holds. */
export type GuestRow = [condition: string, who: string, text: string]

export const GUESTS: GuestRow[] = []
addEnTables({ GUESTS })
