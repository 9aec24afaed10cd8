// The catalog of the training range: line-ups to load, and what is known of each foe.
import { Battle } from '../../battle/battle.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { extend } from '../../core/extend.ts'
import { getLang } from '../../core/language.ts'
import { Game } from '../../world/game.ts'
import { notesOf, orderText, skillText } from './foe-texts.ts'
import { originOf } from './origins.ts'
import { rangeMark, rangeOf } from './record.ts'
import { allSets, idOf, levelIn } from './sets.ts'
import { BG, MUSIC } from './tables.ts'
import type { RangeDossier, RangeHacks, RangeOrigin, RangeSet, RangeSetGroup } from './types.ts'
import { lvlOf } from './values.ts'

const NO_HACKS: RangeHacks = { immortal: false, sp: false, energy: false, intent: false }

const rangeOrigin = (id: string): RangeOrigin => originOf(id)

function rangeWriteDossier(game: Game, id: string, lvl: number): RangeDossier {
  const range = { waves: [[{ id, lvl }]], cycles: 1, hack: NO_HACKS }
  const battle = new Battle({ party: game.rangeSpecs(game.rangeKeys()), seed: 1, waves: [[`${id}:${lvl}`]], lvl, range })
  const { maxHp, base, maxTough } = battle.enemies[0]
  const { text, yurmOnly } = rangeOrigin(id)
  const def = ENEMIES[id]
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

/** Puts a set in the place of the line-up. */
export function rangeLoadSet(game: Game, id: string): boolean {
  const set = allSets().find((other) => other.id === id)
  if (!set) return false
  const range = rangeOf(game)
  rangeMark(game)
  range.waves = set.waves.map((wave) => wave.map((entry) => ({ id: idOf(entry), lvl: lvlOf(levelIn(entry)) })))
  const lead = range.waves[0][0]
  if (set.hpStart && lead) lead.hpStart = Math.round(100 * set.hpStart)
  range.wave = 0
  range.extra = set.field || set.allyBuff ? { set: id } : {}
  range.cond.bg = BG.some(({ value }) => value === set.bg) ? set.bg : 'auto'
  range.cond.music = MUSIC.some(({ value }) => value === set.music) ? set.music : 'auto'
  return true
}

/** The set whose field effect or ally buff is in force. */
export function rangeExtra(game: Game): RangeSet | null {
  const { extra } = rangeOf(game)
  return (extra.set && allSets().find(({ id }) => id === extra.set)) || null
}

/** What is to be known of a foe at a level, with its numbers as the range builds it. */
export function rangeDossier(game: Game, id: string, lvl: number): RangeDossier {
  const { team, own } = rangeOf(game)
  const about = JSON.stringify([team, own, getLang()])
  if (game.rangeDossiers?.about !== about) game.rangeDossiers = { about, known: new Map() }
  const { known } = game.rangeDossiers
  const key = `${id}:${lvl}`
  let dossier = known.get(key)
  if (!dossier) {
    dossier = rangeWriteDossier(game, id, lvl)
    known.set(key, dossier)
  }
  dossier.known = Object.hasOwn(game.state.bank.enemies, id)
  return dossier
}

const catalog = extend(Game, {
  rangeSets(group?: RangeSetGroup): readonly RangeSet[] {
    return group ? allSets().filter((set) => set.group === group) : allSets()
  },
})

type Catalog = typeof catalog
declare module '../../world/game.ts' {
  interface Game extends Catalog {
    /** Dossiers by foe and level, for one team and language. */
    rangeDossiers?: { about: string; known: Map<string, RangeDossier> }
  }
}
