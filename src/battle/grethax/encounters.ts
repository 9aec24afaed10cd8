// Fights of the sky ship that follow a script of their own: lines at certain moments, a hero who must live, a boss with phases.

import type { LfBattleDef, LfBeatDef, LfBeatFx, LfMoment } from '../../core/content/encounters.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { inRussian } from '../../core/english/switch.ts'
import { extend, wrap } from '../../core/extend.ts'
import { Battle } from '../battle.ts'
import type { BattleUnit } from '../unit.ts'

/** Seconds for which a line of a script stays. */
const LINE = 1.5
/** So many foes are a full field. */
const FULL_FIELD = 4
const COVER = 'Растительный покров'
/** Turns in a row of an ally who acts by itself. After them its command is awaited once, so that no fight goes on unseen for ever. */
const MOST_TURNS = 40

/** Whether a beat waits for this value. Moves are told apart by their Russian names, whatever the language. */
const carries = ({ n }: LfBeatDef, value?: number | string): boolean =>
  n === undefined || (typeof n === 'string' ? inRussian(n) : n) === value

const grethaxEncounters = extend(Battle, {
  /** A moment of the script has come. Each beat of it fires once. */
  lfBeat(on: LfMoment, n?: number | string): void {
    for (const beat of this.lf?.beats ?? []) {
      if (beat.on !== on || !carries(beat, n) || this.lfDone?.has(beat)) continue
      this.lfDone ??= new Set()
      this.lfDone.add(beat)
      for (const fx of beat.fx ?? []) this.lfFx(fx)
      for (const text of beat.say ?? []) this.push({ t: 'text', text, hold: LINE })
    }
  },

  lfFx(fx: LfBeatFx): void {
    if (fx === 'assistFull') return this.assistGain(this.lf?.assist?.max ?? 0)
    const hero = this.lf?.must && this.ally(this.lf.must)
    if (!hero) return
    if (fx === 'energyFull') return this.gainEnergy(hero, hero.maxEnergy)
    hero.stun = 1
    this.push({ t: 'status', u: hero, text: inRussian(ENEMIES.glaho.skills.at(-1)?.n ?? ''), debuff: true })
  },

  /** Plants cover the wounded boss once, and branches rise beside it. */
  lfDeerStep(): void {
    const phase = this.lf?.deerPhase
    const boss = phase && this.living.find(({ data }) => data.boss)
    if (!boss) return
    const { at, cover, adds, low } = phase
    if (!boss.flags.lfPhase && boss.hp <= at * boss.maxHp) {
      boss.flags.lfPhase = true
      boss.flags.lfCover = cover
      this.addBuff(boss, { s: 'defP', v: 0.4, turns: 2, name: COVER }, true)
      this.push({ t: 'status', u: boss, text: COVER, col: '#58c87a' })
      const text = 'Покров держит прочность оленя один ход. Из-под копыт поднимаются новые ветви.'
      this.push({ t: 'text', text, warn: true })
      for (const id of adds) if (this.living.length < FULL_FIELD) this.spawnFoe(id, Math.max(1, boss.lvl - 2), boss)
      this.lfBeat('phase')
    }
    if (boss.hp <= low * boss.maxHp) this.lfBeat('low')
  },

  /** The ally who acts by itself takes its turn. False when it has none, or can't. */
  lfAutoAct(): boolean {
    const u = this.current
    if (!this.lf?.autoAlly || u?.charId !== this.lf.autoAlly || !this.canAct()) return false
    this.lfAutoNow = true
    if (this.ultReady(u)) this.ult(u, this.ultTarget(u))
    this.lfAutoNow = false
    if (!this.canAct() || this.current !== u) return true
    return this.act('basic', this.autoTarget(u))
  },
})

wrap(
  Battle,
  'start',
  (previous) =>
    function () {
      if (this.lf) {
        this.lfFallen = this.allies.filter(({ dead }) => dead)
        this.lfBeat('start')
      }
      return previous.call(this)
    },
)

// Each turn of the ally who acts by itself ends in another step: the outermost one plays them all.
wrap(
  Battle,
  'step',
  (previous) =>
    function () {
      previous.call(this)
      if (!this.lf?.autoAlly || this.lfStepping) return
      this.lfStepping = true
      for (let n = 0; n < MOST_TURNS && this.lfAutoAct(); n++);
      this.lfStepping = false
    },
)

wrap(
  Battle,
  'ultReady',
  (previous) =>
    function (u) {
      return (!this.lf?.autoAlly || u.charId !== this.lf.autoAlly || !!this.lfAutoNow) && previous.call(this, u)
    },
)

wrap(
  Battle,
  'ult',
  (previous) =>
    function (u, target) {
      const used = previous.call(this, u, target)
      if (used && u.charId === this.lf?.must) this.lfBeat('mustUlt')
      return used
    },
)

wrap(
  Battle,
  'spawnWave',
  (previous) =>
    function (first) {
      previous.call(this, first)
      if (first || !this.lf) return
      const id = this.lf.waveMusic?.[this.wave]
      if (id) this.push({ t: 'lfmusic', id })
      this.lfBeat('wave', this.wave + 1)
    },
)

wrap(
  Battle,
  'cleanup',
  (previous) =>
    function () {
      const { lf } = this
      if (!lf || this.over) return previous.call(this)
      if (this.lfRetreat) return this.finish(true)
      this.lfDeerStep()
      const fallen = this.allies.filter((u) => u.dead && !this.lfFallen?.includes(u))
      if (lf.allyFloor && fallen.length) return this.finish(true)
      if (lf.must && this.allies.some(({ charId, dead }) => dead && charId === lf.must)) return this.finish(false)
      previous.call(this)
    },
)

type GrethaxEncounters = typeof grethaxEncounters
declare module '../battle.ts' {
  interface Battle extends GrethaxEncounters {
    /** The script of the encounter. */
    lf?: LfBattleDef
    /** Beats that have fired, and turns that bosses have had. */
    lfDone?: Set<LfBeatDef>
    lfTurns?: number
    /** The boss has risen for the last time, and leaves. */
    lfRetreat?: boolean
    /** The ally who acts by itself fires its ultimate just now; its turns are being played. */
    lfAutoNow?: boolean
    lfStepping?: boolean
    /** Who had fallen before the fight. */
    lfFallen?: BattleUnit[]
  }
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** The boss has called its cover and its branches. */
    lfPhase?: boolean
  }
}
declare module '../events.ts' {
  interface BattleEvents {
    /** The music changes. */
    lfmusic: { id: string }
  }
}
