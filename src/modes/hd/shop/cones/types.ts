// A cone as the arena knows it: numbers of its own that grow with the superimposition as the card's parameters do.
import type { HdMod } from '../../types.ts'

/** The values of a cone by letter; `half` is one half. */
export type ConeValues = Readonly<Record<string, number>> & { readonly half: number }

/** Its hooks read the values as `this.V`. Effects are named by ids: the texts of the table change with the language. */
export type ArenaCone = ThisType<HdMod & { V: ConeValues }> &
  Omit<HdMod, 'V'> & {
    /** By letter: which parameter of the card it follows, and its value at the first superimposition. */
    v: Readonly<Record<string, readonly [param: number, base: number]>>
    /** A letter in braces is the value. */
    tpl: string
    /** Letters that are told as whole numbers, not as percentages. */
    raw?: string
    /** Stats with the letter of their value. */
    st?: readonly (readonly [stat: string, letter: string])[]
    /** Letter of a damage bonus in the wearer's element. */
    stE?: string
  }

/** How far a cone's care for others reaches. */
export const NEAR = 400
