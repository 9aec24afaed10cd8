// The heroes: a kit each, and their pieces for the build mode. Seeded offers count on the order of this list.
import './casters/casters.en.ts'
import './fighters/fighters.en.ts'
import './keepers/keepers.en.ts'
import './tacticians/tacticians.en.ts'
import { GIFTS, KITS, PIECES, SHELLS } from '../registry.ts'
import type { HdKit } from '../types.ts'
import { greplek } from './casters/greplek.ts'
import { kaiskyn } from './casters/kaiskyn.ts'
import { klehogyth } from './casters/klehogyth.ts'
import { quainyk } from './casters/quainyk.ts'
import { bigroth } from './fighters/bigroth.ts'
import { grobrax } from './fighters/grobrax.ts'
import { skazhegy } from './fighters/skazhegy.ts'
import { vegyx } from './fighters/vegyx.ts'
import { veklaith } from './fighters/veklaith.ts'
import { dashas } from './keepers/dashas.ts'
import { nemok, nemokShell } from './keepers/nemok.ts'
import { quavrol } from './keepers/quavrol.ts'
import { trikeshal } from './keepers/trikeshal.ts'
import { vaiho } from './keepers/vaiho.ts'
import { zhiragan } from './keepers/zhiragan.ts'
import { giftsOf, piecesOf } from './pieces.ts'
import { flyhusi } from './tacticians/flyhusi.ts'
import { fogor } from './tacticians/fogor.ts'
import { gabesku } from './tacticians/gabesku.ts'
import { lablun } from './tacticians/lablun.ts'
import { rotodram } from './tacticians/rotodram.ts'
import { skofyblak } from './tacticians/skofyblak.ts'

const kits: Readonly<Record<string, HdKit>> = {
  grobrax,
  skazhegy,
  bigroth,
  vegyx,
  veklaith,
  greplek,
  quainyk,
  kaiskyn,
  klehogyth,
  gabesku,
  fogor,
  rotodram,
  flyhusi,
  skofyblak,
  lablun,
  dashas,
  trikeshal,
  nemok,
  vaiho,
  zhiragan,
  quavrol,
}

for (const [id, kit] of Object.entries(kits)) KITS[id] = Object.assign(kit, { hd: id })
for (const piece of piecesOf(kits)) PIECES[piece.id] = piece
for (const gift of giftsOf(kits)) GIFTS[gift.id] = gift
SHELLS.nemok = nemokShell
