// What is known of a foe in the training range.
import { Battle } from '../../battle/battle.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { getLang } from '../../core/language.ts'
import type { Game } from '../../world/game.ts'
import { rangeSpecs } from './fight.ts'
import { notesOf, orderText, skillText } from './foe-texts.ts'
import { originOf } from './origins.ts'
import { rangeKeys, rangeOf } from './record.ts'
import type { RangeDossier, RangeHacks, RangeOrigin } from './types.ts'

/**
 * A dossier shows a foe without the player's switches, so these stand in for the hack settings
 * that rangeOpts would copy from the record.
 */
const NO_HACKS: RangeHacks = { immortal: false, sp: false, energy: false, intent: false }

const rangeOrigin = (id: string): RangeOrigin => originOf(id)

function rangeWriteDossier(game: Game, id: string, lvl: number): RangeDossier {
  const range = { waves: [[{ id, lvl }]], cycles: 1, hack: NO_HACKS }
  // This battle is never started. Its constructor already sets up the first wave, which is enough
  // to read the foe's numbers from.
  const battle = new Battle({ party: rangeSpecs(game, rangeKeys(game)), seed: 1, waves: [[`${id}:${lvl}`]], lvl, range })
  const { maxHp, base, maxTough } = battle.enemies[0]
  const { text, yurmOnly } = rangeOrigin(id)
  const def = ENEMIES[id]
  // The resistance is a share and becomes a percentage, so 0.2 gives 20. The value of `known` only
  // completes the type, since rangeDossier sets it before handing the dossier out.
  return {
    hp: maxHp,
    atk: Math.round(base.atk ?? 0),
    def: Math.round(base.def ?? 0),
    spd: base.spd,
    tough: maxTough,
    res: Math.round(100 * (base.res ?? 0)),
    origin: text,
    skills: def.skills.map((skill) => skillText(skill, def)),
    order: orderText(def),
    notes: notesOf(def, yurmOnly),
    contact: !def.noContact,
    known: false,
  }
}

/** What is to be known of a foe at a level, with its numbers as the range builds it. */
export function rangeDossier(game: Game, id: string, lvl: number): RangeDossier {
  const { team, own } = rangeOf(game)
  const about = JSON.stringify([team, own, getLang()])
  // The texts are stored already translated, so the language belongs to the key. Any change in it,
  // the team or `own` drops the whole map.
  if (game.rangeDossiers?.about !== about) game.rangeDossiers = { about, known: new Map() }
  const { known } = game.rangeDossiers
  const key = `${id}:${lvl}`
  let dossier = known.get(key)
  if (!dossier) {
    dossier = rangeWriteDossier(game, id, lvl)
    known.set(key, dossier)
  }
  // Set on every call, even for a stored dossier, because the bank may gain the foe after the
  // dossier was written.
  dossier.known = Object.hasOwn(game.state.bank.enemies, id)
  return dossier
}

declare module '../../world/game.ts' {
  interface Game {
    /** Dossiers by foe and level, for one team and language. */
    rangeDossiers?: { about: string; known: Map<string, RangeDossier> }
  }
}
