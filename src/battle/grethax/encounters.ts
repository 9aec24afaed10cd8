// Fights of the sky ship that follow a script of their own: lines at certain moments, a hero who must live, a boss with phases.

import type { BeatEffect, BeatMoment, FightBeat, ScriptedFight } from '../../core/content/encounters.ts'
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
const carries = ({ n }: FightBeat, value?: number | string): boolean =>
  n === undefined || (typeof n === 'string' ? inRussian(n) : n) === value

const grethaxEncounters = extend(Battle, {
  /** A moment of the script has come. Each beat of it fires once. */
  scriptBeat(on: BeatMoment, n?: number | string): void {
    for (const beat of this.script?.beats ?? []) {
      if (beat.on !== on || !carries(beat, n) || this.beatsDone?.has(beat)) continue
      this.beatsDone ??= new Set()
      this.beatsDone.add(beat)
      for (const fx of beat.fx ?? []) this.beatEffect(fx)
      for (const text of beat.say ?? []) this.push({ t: 'text', text, hold: LINE })
    }
  },

  beatEffect(fx: BeatEffect): void {
    if (fx === 'assistFull') return this.assistGain(this.script?.assist?.max ?? 0)
    const hero = this.script?.must && this.ally(this.script.must)
    if (!hero) return
    if (fx === 'energyFull') return this.gainEnergy(hero, hero.maxEnergy)
    hero.stun = 1
    this.push({ t: 'status', u: hero, text: inRussian(ENEMIES.glaho.skills.at(-1)?.n ?? ''), debuff: true })
  },

  /** Plants cover the wounded boss once, and branches rise beside it. */
  bossTakesCover(): void {
    const phase = this.script?.deerPhase
    const boss = phase && this.living.find(({ data }) => data.boss)
    if (!boss) return
    const { at, cover, adds, low } = phase
    if (!boss.flags.coverCalled && boss.hp <= at * boss.maxHp) {
      boss.flags.coverCalled = true
      boss.flags.coverTurns = cover
      this.addBuff(boss, { s: 'defP', v: 0.4, turns: 2, name: COVER }, true)
      this.push({ t: 'status', u: boss, text: COVER, col: '#58c87a' })
      const text = 'Покров держит прочность оленя один ход. Из-под копыт поднимаются новые ветви.'
      this.push({ t: 'text', text, warn: true })
      for (const id of adds) if (this.living.length < FULL_FIELD) this.spawnFoe(id, Math.max(1, boss.lvl - 2), boss)
      this.scriptBeat('phase')
    }
    if (boss.hp <= low * boss.maxHp) this.scriptBeat('low')
  },

  /** The ally who acts by itself takes its turn. False when it has none, or can't. */
  autoAllyActs(): boolean {
    const u = this.current
    if (!this.script?.autoAlly || u?.charId !== this.script.autoAlly || !this.canAct()) return false
    this.autoAllyNow = true
    if (this.ultReady(u)) this.ult(u, this.ultTarget(u))
    this.autoAllyNow = false
    if (!this.canAct() || this.current !== u) return true
    return this.act('basic', this.autoTarget(u))
  },
})

wrap(
  Battle,
  'start',
  (previous) =>
    function () {
      if (this.script) {
        this.fallenBefore = this.allies.filter(({ dead }) => dead)
        this.scriptBeat('start')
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
      if (!this.script?.autoAlly || this.autoAllySteps) return
      this.autoAllySteps = true
      for (let n = 0; n < MOST_TURNS && this.autoAllyActs(); n++);
      this.autoAllySteps = false
    },
)

wrap(
  Battle,
  'ultReady',
  (previous) =>
    function (u) {
      return (!this.script?.autoAlly || u.charId !== this.script.autoAlly || !!this.autoAllyNow) && previous.call(this, u)
    },
)

wrap(
  Battle,
  'ult',
  (previous) =>
    function (u, target) {
      const used = previous.call(this, u, target)
      if (used && u.charId === this.script?.must) this.scriptBeat('mustUlt')
      return used
    },
)

wrap(
  Battle,
  'spawnWave',
  (previous) =>
    function (first) {
      previous.call(this, first)
      if (first || !this.script) return
      const id = this.script.waveMusic?.[this.wave]
      if (id) this.push({ t: 'lfmusic', id })
      this.scriptBeat('wave', this.wave + 1)
    },
)

wrap(
  Battle,
  'cleanup',
  (previous) =>
    function () {
      const { script } = this
      if (!script || this.over) return previous.call(this)
      if (this.bossLeaves) return this.finish(true)
      this.bossTakesCover()
      const fallen = this.allies.filter((u) => u.dead && !this.fallenBefore?.includes(u))
      if (script.allyFloor && fallen.length) return this.finish(true)
      if (script.must && this.allies.some(({ charId, dead }) => dead && charId === script.must)) return this.finish(false)
      previous.call(this)
    },
)

type GrethaxEncounters = typeof grethaxEncounters
declare module '../battle.ts' {
  interface Battle extends GrethaxEncounters {
    /** The script of the encounter. */
    script?: ScriptedFight
    /** Beats that have fired, and turns that bosses have had. */
    beatsDone?: Set<FightBeat>
    bossTurns?: number
    /** The boss has risen for the last time, and leaves. */
    bossLeaves?: boolean
    /** The ally who acts by itself fires its ultimate just now; its turns are being played. */
    autoAllyNow?: boolean
    autoAllySteps?: boolean
    /** Who had fallen before the fight. */
    fallenBefore?: BattleUnit[]
  }
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** The boss has called its cover and its branches. */
    coverCalled?: boolean
  }
}
declare module '../events.ts' {
  interface BattleEvents {
    /** The music changes. */
    lfmusic: { id: string }
  }
}
