// The kits taken apart: the ability pieces and the gifts that the build mode offers.
import { CHARS } from '../../../core/content/heroes.ts'
import { PARTS } from '../arena/holdings.ts'
import type { HdGift, HdKit, HdPart, HdPiece } from '../types.ts'

/** What the gifts of each kit need: both traces, then both eidolons. See `needsMet`. */
const NEEDS: Readonly<Record<string, readonly [string, string, string, string]>> = {
  grobrax: ['qr', 't', 'r', 't'],
  skazhegy: ['q', 'q', 'r', 't'],
  bigroth: ['tr', 'r', 'r', 't'],
  vegyx: ['etr', 'q', 'q', 'r'],
  veklaith: ['*', '*', 'r', 'q'],
  greplek: ['*', 'r', 'q', 'r'],
  quainyk: ['*', '*', 'q+t', 'r'],
  kaiskyn: ['q', 'r', '*', 't'],
  klehogyth: ['*', 'q', '*', '*'],
  gabesku: ['*', '*', 'q', '*'],
  fogor: ['*', '*', 'q', 't'],
  rotodram: ['*', 'qe', '*', 'r'],
  flyhusi: ['r', 'tr', 't', 'etr'],
  skofyblak: ['t', 'q', 'r', '*'],
  lablun: ['r', '*', 'r', 'q'],
  dashas: ['q', 'r', '*', 'q'],
  trikeshal: ['*', '*', 'q', 't'],
  nemok: ['r', 'qe', 'qe', 'qe'],
  vaiho: ['q', 'q', 'r', '*'],
  zhiragan: ['etr', 'etr', 'q', 't'],
  quavrol: ['qt', '*', '*', '*'],
}

/** Which pieces fit into a slot. */
export const KIND_OF: Readonly<Record<HdPart, HdPiece['kind']>> = { q: 'act', e: 'act', t: 'pas', r: 'ult' }

/** Whether the parts that somebody owns of a kit are enough: `*` any, `q+t` all of them, `qe` one of them. */
export function needsMet(need: string, owned: readonly HdPart[]): boolean {
  if (need === '*') return owned.length > 0
  const parts = need.split(need.includes('+') ? '+' : '') as HdPart[]
  const isOwned = (part: HdPart): boolean => owned.includes(part)
  return need.includes('+') ? parts.every(isOwned) : parts.some(isOwned)
}

/** In the order of the kits, and of the slots: seeded offers count on it. */
export const piecesOf = (kits: Readonly<Record<string, HdKit>>): HdPiece[] =>
  Object.entries(kits).flatMap(([kit, record]) =>
    PARTS.map((part) => ({
      id: `${kit}.${part}`,
      kit,
      part,
      kind: KIND_OF[part],
      path: CHARS[kit].path,
      spec: record[part],
    })),
  )

/** In the order of the kits, the traces before the eidolons. Each gift's text gets its needs. */
export const giftsOf = (kits: Readonly<Record<string, HdKit>>): HdGift[] =>
  Object.entries(kits).flatMap(([kit, { tr, ei }]) =>
    [...tr, ...ei].map((text, at) => {
      text.needs = NEEDS[kit][at]
      const kind = at < 2 ? 'tr' : 'ei'
      const i = at % 2
      return { id: `${kit}.${kind}${i}`, kit, kind, i, needs: text.needs, name: text.name, text: text.text }
    }),
  )
