// Who is seen on the cards.
import type { Look } from '../people/look.ts'
import { lookOf } from '../people/look-of.ts'

/** A look, or that of a character by id in everyday clothes, with `extra` laid over it. */
export const look = (base: Look | string, extra: Look = {}): Look => ({
  ...(typeof base === 'string' ? lookOf(base) : base),
  ...extra,
})

/** What the nameless young women start from: a scene adds hair and clothes. */
export const GIRL: Look = {
  skin: '#f8e0d4',
  eye: '#6a8ad0',
  bangs: 'messy',
  sides: 'long',
  back: 'long',
  crown: 'smooth',
  body: 'f',
  coat: 'jacket',
  collar: 'v',
  low: 'skirt',
  acc: [],
}
