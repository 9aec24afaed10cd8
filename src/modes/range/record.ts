// The set-up of the training range as a whole: kept in the save, cleaned at its first use, marked, undone and compared.
import { extend } from '../../core/extend.ts'
import { isRecord } from '../../core/records.ts'
import { Game } from '../../world/game.ts'
import { MAX_LVL, PARTY, SQUADS } from '../../world/levels.ts'
import { anything } from '../../world/saves/checks.ts'
import { ownRecord } from '../../world/state.ts'
import { cleanCond, cleanHacks, cleanLog, cleanMarks, cleanTrialLvl, cleanWaves, isKit, isTrial, trialKit } from './cleaning.ts'
import { labelOf } from './foes.ts'
import { TUN } from './tables.ts'
import type { RangeExtra, RangeRecord, RangeSetup, RangeTeam } from './types.ts'
import { hashOf } from './values.ts'

// Its parts depend on the roster and on tables: `rangeFix` cleans them.
const stored = ownRecord(
  'range',
  () => ({}) as RangeRecord,
  (value) => (isRecord(value) ? anything(value) : undefined),
)

/** What one step back restores. */
type Undo = Pick<RangeRecord, 'waves' | 'wave' | 'extra'> & Pick<RangeRecord['cond'], 'bg' | 'music'>

const record = extend(Game, {
  /** The set-up. */
  range(): RangeRecord {
    const range = stored(this.state)
    if (range !== this.rangeChecked) {
      this.rangeChecked = range
      this.rangeFix()
    } else if (range.own.some((key) => this.rangeJoined(key) !== key)) range.own = this.rangeOwn(range.own)
    return range
  },

  /** Makes a set-up that can be fought of whatever is stored. */
  rangeFix(): void {
    const range = stored(this.state)
    const { team, wave } = range as { team?: Partial<RangeTeam>; wave?: unknown }
    range.v = 1
    range.own = this.rangeOwn(range.own)
    range.trialLvl = cleanTrialLvl(range.trialLvl, MAX_LVL)
    range.marks = cleanMarks(range.marks)
    const { own, squad } = isRecord(team) ? team : {}
    const known = Number.isInteger(squad) && squad! >= 0 && squad! < SQUADS
    range.team = own ? { own: true } : { squad: known ? squad! : this.rangeFullest() }
    const waves = cleanWaves(range.waves)
    range.waves = waves.some(({ length }) => length) ? waves : [[{ id: TUN.foe, lvl: this.rangeTeamLvl() }]]
    range.wave = Number.isInteger(wave) ? Math.min(Math.max(0, wave as number), range.waves.length - 1) : 0
    range.cond = cleanCond(range.cond)
    range.hack = cleanHacks(range.hack)
    range.log = cleanLog(range.log)
    range.extra = this.rangeCleanExtra(range.extra)
    this.rangeClear()
  },

  /** The keys of an own team that can fight, each hero once. */
  rangeOwn(keys: unknown): string[] {
    const own = (Array.isArray(keys) ? keys : []).filter((key) => typeof key === 'string' && this.rangeValid(key))
    return [...new Set(own.map((key) => this.rangeJoined(key)))].slice(0, PARTY)
  },

  /** The key under which a hero fights now: one who was lent may have joined since. */
  rangeJoined(key: string): string {
    return isTrial(key) && Object.hasOwn(this.state.roster, trialKit(key)) ? trialKit(key) : key
  },

  rangeCleanExtra(extra: unknown): RangeExtra {
    const set = isRecord(extra) && this.rangeSets().find(({ id }) => id === extra.set)
    return set && (set.field || set.allyBuff) ? { set: set.id } : {}
  },

  /** The saved squad with the most members. */
  rangeFullest(): number {
    let best = 0
    for (let i = 1; i < SQUADS; i++) if (this.squadOf(i).length > this.squadOf(best).length) best = i
    return best
  },

  /** Whether a key stands for somebody who can fight. */
  rangeValid(key: string): boolean {
    return isTrial(key) ? isKit(trialKit(key)) : Object.hasOwn(this.state.roster, key)
  },

  /** Names the set-up: equal ones can be compared. What changes only the looks of a battle isn't in it. */
  rangeSetupKey(): string {
    const { waves, extra, trialLvl, cond } = this.range()
    const { hp, energy, sp, techs, ambush, contact, cycles } = cond
    // Rows have their fields in one order, whatever was set first.
    const filled = cleanWaves(waves).filter(({ length }) => length)
    const all = [filled, extra.set ?? '', this.rangeKeys(), trialLvl, hp, energy, sp, techs, ambush, contact, cycles]
    return hashOf(JSON.stringify(all))
  },

  rangeSnapshot(): RangeSetup {
    const { waves, team, own, trialLvl, extra, cond, hack } = this.range()
    return structuredClone({ waves, team, own, trialLvl, extra, cond, hack })
  },

  /** Takes up a set-up that was kept. */
  rangeApply(setup: RangeSetup): void {
    const range = this.range()
    this.rangeMark()
    const { waves, team, own, trialLvl, extra, cond, hack } = setup
    Object.assign(range, structuredClone({ waves, team, own, trialLvl, extra, cond, hack }), { wave: 0 })
    this.rangeFix()
  },

  /** Keeps the line-up of now for one step back. */
  rangeMark(): void {
    const { waves, wave, extra, cond } = this.range()
    this.rangeUndoText = JSON.stringify({ waves, wave, extra, bg: cond.bg, music: cond.music } satisfies Undo)
  },

  /** One step back, and with the next call forward again. */
  rangeUndo(): boolean {
    const range = this.range()
    if (!this.rangeUndoText) return false
    const { bg, music, ...lineUp }: Undo = JSON.parse(this.rangeUndoText)
    this.rangeMark()
    Object.assign(range, lineUp)
    Object.assign(range.cond, { bg, music })
    return true
  },

  rangeLogLoad(i: number): boolean {
    const setup = this.range().log[i]?.setup
    if (!setup) return false
    this.rangeApply(setup)
    return true
  },

  /** Keeps the set-up in a slot. False without a foe. */
  rangeMarkSave(i: number): boolean {
    const { marks, waves } = this.range()
    if (!(i in marks) || !this.rangeReady()) return false
    marks[i] = { label: labelOf(waves), setup: this.rangeSnapshot() }
    return true
  },

  rangeMarkLoad(i: number): boolean {
    const mark = this.range().marks[i]
    if (!mark) return false
    this.rangeApply(mark.setup)
    return true
  },

  rangeMarkDrop(i: number): boolean {
    const { marks } = this.range()
    if (!marks[i]) return false
    marks[i] = null
    return true
  },
})

type Operations = typeof record
declare module '../../world/game.ts' {
  interface Game extends Operations {
    /** The record that was cleaned last. */
    rangeChecked?: RangeRecord
    rangeUndoText?: string
  }
}
