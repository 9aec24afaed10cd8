// The way into a battle.
import { Battle } from '../../battle/battle.ts'
import { ENCOUNTERS } from '../../core/content/encounters.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { extend } from '../../core/extend.ts'
import type { AllySpec, BattleOptions, BattleStart, BattleTech } from '../battle-options.ts'
import { Game } from '../game.ts'
import { currentWorld } from '../travel/areas.ts'
import { kindOf } from './kinds.ts'

/** The prepared techniques of those who fight. All others are lost. */
function takeTechs(game: Game, party: readonly AllySpec[]): BattleTech[] {
  const { state } = game
  const techs = state.pendingTechs.filter((kit) => party.some(({ charId }) => charId === kit))
  state.pendingTechs = []
  return techs.map((charId) => ({ charId, fx: CHARS[charId].tech.fx }))
}

/** The music of an ordinary battle here. */
function battleTheme(game: Game): string {
  return game.map.def.battleMusic ?? currentWorld(game)?.battle ?? 'battle'
}

/** What the databank has counted of an enemy. */
export function foeCount(game: Game, id: string) {
  const { enemies } = game.state.bank
  enemies[id] ??= { seen: 0, kills: 0, contacts: {} }
  return enemies[id]
}

const starting = extend(Game, {
  /** Begins a battle: an encounter of the story, a field enemy, or whatever a mode asks for. No door leads here before a defeat was answered. */
  startBattle(o: BattleStart): Battle {
    if (this.battleCtx?.lost) throw new Error('A lost battle still waits for its answer')
    const { state, rng } = this
    const { kind, encId = null, ent = null, calyx = null, bg: ownBg, music: ownMusic, ...given } = o
    const { meals, counts } = kindOf(o)
    const { nextAtk, nextCrit, pendingTechs } = state
    const enc = encId === null ? null : ENCOUNTERS[encId]
    const party = o.party ?? this.partySpecs(enc?.trials)
    const { enemies, waves, boss, noFlee, endAt, hpStart, allyBuff, field } = enc ?? o
    const might = enc?.might ?? 1
    const opts: BattleOptions = {
      leader: 0,
      rumorKind: !!state.flags.rumor_kind,
      ...given,
      party,
      seed: o.seed ?? 1 + rng.int(1_000_000_000),
      enemies,
      waves,
      lvl: o.lvl ?? 1,
      boss: !!boss,
      noFlee: !!noFlee,
      ambush: o.ambush ?? null,
      techs: o.techs ?? takeTechs(this, party),
      nextAtk: meals ? nextAtk : 0,
      nextCrit: meals ? nextCrit : 0,
      noContact: !!o.noContact,
      foeHp: might * (enc?.bulk ?? 1) * (o.foeHp ?? 1),
      foeAtk: might * (o.foeAtk ?? 1),
      endAt: endAt ?? 0,
      hpStart: hpStart ?? 0,
      allyBuff: allyBuff ?? null,
      field: field ?? null,
    }
    const battle = new Battle(opts)
    if (meals) Object.assign(state, { nextAtk: 0, nextCrit: 0 })
    this.battle = battle
    const bg = enc?.bg ?? ownBg ?? this.map.def.theme ?? 'station'
    const music = enc?.music ?? ownMusic ?? battleTheme(this)
    const spent = { nextAtk, nextCrit, pendingTechs }
    this.battleCtx = { o, kind, enc, encId, ent, bg, music, calyx, opts, spent }
    if (counts.includes('seen')) for (const foe of (waves ?? [enemies ?? []]).flat()) foeCount(this, foe.split(':')[0]).seen++
    this.emit({ t: 'battle', bg, music, boss: !!boss })
    return battle
  },
})

type Starting = typeof starting
declare module '../game.ts' {
  interface Game extends Starting {}
}
declare module '../map-def.ts' {
  interface MapDef {
    /** In place of the world's own. */
    readonly battleMusic?: string
  }
}
