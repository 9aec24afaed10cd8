// The set-up of the training range becomes a real battle, and the battle a report. Nothing of it reaches the player's heroes.
import { Battle } from '../../battle/battle.ts'
import { ENCOUNTERS } from '../../core/content/encounters.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { extend } from '../../core/extend.ts'
import { makeRandom, type Random } from '../../core/random.ts'
import type { AllySpec, BattleOptions } from '../../world/battle-options.ts'
import { battleKind } from '../../world/battles/kinds.ts'
import { restedSpecs, trialSpec } from '../../world/battles/party.ts'
import { Game } from '../../world/game.ts'
import { rangeExtra } from './catalog.ts'
import { isTrial, trialKit } from './cleaning.ts'
import { labelOf } from './foes.ts'
import { QUIPS } from './lines.ts'
import { rangeKeys, rangeOf, rangeReady } from './record.ts'
import { kindOf, reportOf } from './report.ts'
import { idOf, leadOf, wavesOf } from './sets.ts'
import { rangeSetupKey, rangeSnapshot } from './setup.ts'
import { keepBook } from './stat.ts'
import { TUN } from './tables.ts'
import type { RangeCond, RangeDelta, RangeKind, RangeLogEntry, RangePreview, RangeReport } from './types.ts'

/** A backdrop and a track. */
type Scenery = Pick<RangeCond, 'bg' | 'music'>

const HP_SHARE = { full: 1, half: 0.5, quarter: 0.25 } as const
const MOST_SEED = 1_000_000_000

const previewOf = ({ enemies }: Battle): RangePreview[] =>
  enemies.map(({ maxHp, hp, base, maxTough }) => ({
    hp: maxHp,
    start: hp,
    atk: Math.round(base.atk ?? 0),
    def: Math.round(base.def ?? 0),
    spd: base.spd,
    tough: maxTough,
    res: base.res ?? 0,
  }))

/** Whether a fight can be held against others. */
const comparable = ({ kind, edited, hacked }: { kind: RangeKind; edited: boolean; hacked: boolean }): boolean =>
  kind !== 'abort' && !edited && !hacked

/** What a battle of the set-up is made from. */
export function rangeOpts(game: Game, seed: number): BattleOptions {
  const { waves: all, cond, hack } = rangeOf(game)
  const waves = all.filter(({ length }) => length)
  const party = rangeSpecs(game, rangeKeys(game))
  const extra = rangeExtra(game)
  return {
    party,
    seed,
    waves: waves.map((wave) => wave.map(({ id, lvl }) => `${id}:${lvl}`)),
    lvl: waves[0]?.[0].lvl ?? 1,
    boss: waves.flat().some(({ id }) => ENEMIES[id].boss),
    noFlee: false,
    ambush: cond.ambush || null,
    leader: 0,
    sp: cond.sp,
    techs: cond.techs ? party.map(({ charId }) => ({ charId, fx: CHARS[charId].tech.fx })) : [],
    nextAtk: 0,
    nextCrit: 0,
    rumorKind: !!game.state.flags.rumor_kind,
    noContact: !cond.contact,
    foeHp: 1,
    foeAtk: 1,
    endAt: 0,
    hpStart: 0,
    allyBuff: extra?.allyBuff ?? null,
    field: extra?.field ?? null,
    range: { waves, cycles: cond.cycles || TUN.maxCycles, hack: { ...hack } },
  }
}

/** Where these foes are fought, and to which music: as chosen, or as in the story. */
export function rangeLook(game: Game, ids: readonly string[], boss: boolean, chosen?: Scenery): Scenery {
  const cond = chosen ?? rangeOf(game).cond
  const lead = leadOf(ids)
  const story = Object.values(ENCOUNTERS).find((encounter) =>
    wavesOf(encounter)
      .flat()
      .some((entry) => idOf(entry) === lead),
  )
  return {
    bg: cond.bg === 'auto' ? (story?.bg ?? 'sim') : cond.bg,
    music: cond.music === 'auto' ? (story?.music ?? (boss ? 'boss' : 'battle')) : cond.music,
  }
}

/** A new seed. What the game rolls for itself doesn't notice. */
export function rangeFreshSeed(game: Game): number {
  game.rangeDice ??= makeRandom(game.now())
  return 1 + game.rangeDice.int(MOST_SEED)
}

export const rangeReportOf = (battle: Battle): RangeReport => reportOf(battle)

function rangeDelta({ perCycle, cycles }: RangeReport, before: RangeLogEntry): RangeDelta {
  const { perCycle: old } = before
  return { perCycle: old ? Math.round((100 * (perCycle - old)) / old) : null, cycles: cycles - before.cycles }
}

/** Every foe of the line-up as a battle would begin with it, by wave. */
export function rangePreview(game: Game): readonly (readonly RangePreview[])[] {
  const { waves, team, own, cond } = rangeOf(game)
  const key = JSON.stringify([waves, team, own, cond.hp])
  if (game.rangeSeen?.key !== key) {
    const battle = rangeReady(game) ? new Battle(rangeOpts(game, 1)) : null
    let wave = 0
    const rows = waves.map(({ length }) => {
      if (!battle || !length) return []
      if (wave) {
        battle.wave = wave
        battle.spawnWave(true)
      }
      wave++
      return previewOf(battle)
    })
    game.rangeSeen = { key, rows }
  }
  return game.rangeSeen.rows
}

/** What the hostess says of a battle. */
export function rangeQuip(game: Game, { total, kind, hacked, seed }: RangeReport): string {
  const quips = QUIPS[!total && kind !== 'abort' ? 'zero' : hacked ? 'hack' : kind]
  return game.fill(quips[seed % quips.length])
}

/** @public */
export const rangeKind = (battle: Battle): RangeKind => kindOf(battle)

/** Has a battle keep its book from now on; a `light` one belongs to no set-up. */
export function rangeAttach(game: Game, battle: Battle, light: boolean): void {
  keepBook(battle, light ? null : { key: rangeSetupKey(game), setup: rangeSnapshot(game) })
}

/** The heroes as the conditions have them. */
export function rangeSpecs(game: Game, keys: readonly string[]): AllySpec[] {
  const { cond, trialLvl } = rangeOf(game)
  const { roster } = game.state
  const specs = keys.map((key): AllySpec => {
    const spec = isTrial(key) ? trialSpec(trialKit(key), trialLvl) : restedSpecs(game, [key])[0]
    const saved = isTrial(key) ? undefined : roster[key]
    const most = spec.stats.hp
    const { energy } = CHARS[spec.charId]
    return {
      ...spec,
      hp: cond.hp === 'save' ? Math.min(saved?.hp ?? most, most) : Math.round(most * HP_SHARE[cond.hp]),
      energy: cond.energy !== 'save' ? Math.round(energy * cond.energy) : saved ? saved.energy || 0 : Math.round(energy / 2),
    }
  })
  if (specs.every(({ hp }) => hp! <= 0)) for (const spec of specs) spec.hp = spec.stats.hp
  return specs
}

const fight = extend(Game, {
  /** Begins a battle of the set-up. Null when there is nobody to fight. */
  rangeFight(seed?: number): Battle | null {
    if (!rangeReady(this) || this.fighting()) return null
    const { cond, waves } = rangeOf(this)
    const opts = rangeOpts(this, seed ?? (cond.seed || rangeFreshSeed(this)))
    const boss = !!opts.boss
    const look = rangeLook(
      this,
      waves.flat().map(({ id }) => id),
      boss,
    )
    this.rangeLastSeed = opts.seed
    const battle = this.startBattle({ kind: 'range', ...opts, ...look })
    rangeAttach(this, battle, false)
    return battle
  },
})

// A battle goes into the log, and nowhere else.
battleKind('range', {
  wounds: false,
  meals: false,
  pays: null,
  counts: [],
  left() {},
  ended(game, { battle, out }) {
    const report = rangeReportOf(battle)
    const { key, setup } = battle.rangeStat!
    const { log } = rangeOf(game)
    const before = comparable(report) && log.find((entry) => entry.key === key && comparable(entry))
    if (before) report.delta = rangeDelta(report, before)
    const { kind, cycles, total, perCycle, seed, edited, hacked } = report
    const label = labelOf(setup!.waves)
    log.unshift({ at: game.now(), key, label, kind, cycles, total, perCycle, seed, edited, hacked, setup: setup! })
    log.splice(TUN.logMax)
    out.range = report
  },
  defeat: null,
})

type Fight = typeof fight
declare module '../../world/game.ts' {
  interface Game extends Fight {
    rangeDice?: Random
    /** Of the battle that was started last. */
    rangeLastSeed?: number
  }
}
declare module '../../world/battles/kinds.ts' {
  interface BattleKinds {
    /** A fight of the training range. */
    range: true
  }
}
