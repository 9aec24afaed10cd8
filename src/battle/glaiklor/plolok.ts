// Plolok: the summon of the Glaiklor Path. He comes when there is humour, and his turn is everybody's.
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import { kit } from '../kit.ts'
import { alive, spdOf } from '../stats.ts'
import { type BattleUnit, makeSummon } from '../unit.ts'
import { PINK } from './formulas.ts'

const plolok = extend(Battle, {
  /** The faster the heroes of the Path, the sooner he is back. */
  plolokSpd(): number {
    const speeds = this.elHeroes()
      .map(spdOf)
      .sort((a, b) => b - a)
    return TUNING.plolokSpdDiv.reduce((sum, part, i) => sum + (speeds[i] ?? 0) / part, TUNING.plolokSpdBase)
  },

  plolokUnit(): BattleUnit | null {
    return this.summons.find((u) => u.plolok && alive(u)) ?? null
  },

  /** Brings him when there is humour and he is not here yet. */
  plolokEnsure(): void {
    if (this.punchOf() <= 0 || this.plolokUnit()) return
    const [lead = this.livingAllies[0] ?? this.allies[0]] = this.elHeroes()
    const spd = this.plolokSpd()
    const u = makeSummon('plolok', null, spd, {
      name: 'Плолок',
      plolok: true,
      lvl: lead?.lvl ?? 1,
      elem: 'quant',
      path: 'glaiklor',
      base: { spd, critR: 0, critD: 0.5 },
      av: TUNING.avBase / spd,
    })
    this.summons.push(u)
    this.push({ t: 'plolok', u, on: true })
    this.push(this.orderSnap(this.current))
  },

  plolokLeave(u: BattleUnit | null): void {
    if (!u || u.gone) return
    u.gone = true
    this.summons = this.summons.filter((other) => other !== u)
    this.push({ t: 'plolok', u, on: false })
    this.push(this.orderSnap(this.current))
  },

  /** He acts next and counts so much humour, whatever there is. */
  plolokNow(count: number): void {
    const u = this.plolokUnit() ?? this.plolokForce()
    if (!u) return
    this.elState().forced = count
    u.av = 0
    this.push(this.orderSnap(this.current))
  },

  /** Brings him without humour, too. */
  plolokForce(): BattleUnit | null {
    const el = this.elState()
    const { punch } = el
    el.punch = Math.max(1, punch)
    this.plolokEnsure()
    el.punch = punch
    return this.plolokUnit()
  },

  plolokAdvance(share: number): void {
    const u = this.plolokUnit()
    if (!u) return
    this.advance(u, share)
    const [hero = this.livingAllies[0]] = this.elHeroes()
    if (hero) this.push({ t: 'status', u: hero, text: 'Плолок ходит раньше', col: PINK })
    this.push(this.orderSnap(this.current))
  },

  /** His turn: every hero of the Path uses its Glaiklor skill, and the humour becomes hits. */
  plolokTurn(h: BattleUnit): void {
    const { el } = this
    if (!el) {
      this.plolokLeave(h)
      return
    }
    this.beginAction(h, 'plolok')
    const { forced, punch: before } = el
    el.forced = null
    if (forced !== null) el.punch = forced
    const crew = this.elHeroes()
      .filter(({ kit }) => kit.elSkill)
      .sort((a, b) => (a.kit.elSkill?.order ?? 0) - (b.kit.elSkill?.order ?? 0))
    if (crew.length) this.crewTurn(h, crew)
    else this.laughter(h)
    this.endAction()
    if (forced !== null) el.punch = before + Math.max(0, el.punch - forced)
    else this.spendPunch()
    this.cleanup()
    if (this.over) return
    if (forced === null) this.refillPunch()
    if (el.punch <= 0) {
      this.plolokLeave(h)
      return
    }
    h.base.spd = this.plolokSpd()
    h.av = TUNING.avBase / spdOf(h)
  },

  /** The humour is gone, and failures are funny again. */
  spendPunch(): void {
    const el = this.elState()
    const add = -el.punch
    el.punch = 0
    el.fails = 0
    this.push({ t: 'punch', v: 0, add, quiet: true })
  },

  refillPunch(): void {
    const v = TUNING.punchPerHero * this.elHeroes().length
    if (!v) return
    this.elState().punch = v
    this.push({ t: 'punch', v, add: v, quiet: true })
  },

  /** The heroes of the Path shake off what holds them and act one after another. */
  crewTurn(h: BattleUnit, crew: readonly BattleUnit[]): void {
    const el = this.elState()
    this.push({ t: 'act', u: h, name: 'Миг Плолок', kind: 'plolok' })
    this.push({ t: 'plolokStart', u: h, punch: el.punch, crew: [...crew] })
    for (const u of this.elHeroes()) {
      const held = u.frozen || u.stun || u.swallowed
      Object.assign(u, { frozen: 0, frozenDmg: 0, frozenSrc: null, stun: 0 })
      if (u.swallowed) this.release(u)
      if (held) this.push({ t: 'status', u, text: 'Плолок снимает контроль', col: PINK })
    }
    el.tally = 0
    for (const u of crew) {
      const { elSkill } = u.kit
      if (this.over || !this.enemies.some(alive)) break
      if (!alive(u) || u.flags.away || !elSkill) continue
      this.push({ t: 'act', u, name: elSkill.name, kind: 'glaiklor' })
      this.push({ t: 'elCut', u, id: u.charId })
      this.elSkillRun(u, elSkill)
      this.cleanup()
    }
    const { tally: total, punch } = el
    el.tally = null
    this.push({ t: 'plolokEnd', u: h, total, punch })
    if (!this.over) for (const u of crew) this.addBanger(u, punch)
  },

  /** Nobody of the Path is left, and Plolok laughs at everybody else. */
  laughter(h: BattleUnit): void {
    this.push({ t: 'act', u: h, name: 'Да будет смех', kind: 'plolok' })
    this.push({ t: 'laugh', u: h })
    for (let n = 0; n < TUNING.laughHits && !this.over; n++) {
      const pool = [...this.living, ...this.livingAllies.filter(({ flags }) => !flags.away)]
      if (!pool.length) return
      const u = this.rng.pick(pool)
      this.push({ t: 'laughHit', u })
      if (u.side === 'enemy') {
        const count = this.punchOf()
        this.hit(h, u, TUNING.laughM, { glaiklor: true, kind: 'glaiklor', e: 'quant', count, label: 'Смех', tough: 0 })
        this.cleanup()
        continue
      }
      if (u.hp > 1) {
        u.hp--
        const { hp, shield } = u
        this.push({ t: 'dmg', u, src: h, v: 1, crit: false, e: 'quant', hp, shield, label: 'Смех', el: true })
      }
      this.gainEnergy(u, TUNING.laughEnergy)
    }
  },
})

kit('plolok', { summonTurn: (battle, u) => battle.plolokTurn(u) })

type Plolok = typeof plolok
declare module '../battle.ts' {
  interface Battle extends Plolok {}
}
declare module '../events.ts' {
  interface BattleEvents {
    /** Plolok comes or leaves. */
    plolok: { u: BattleUnit; on: boolean }
    /** His turn begins, with the humour that counts and the heroes who will act; one of them does; it is over. */
    plolokStart: { u: BattleUnit; punch: number; crew: BattleUnit[] }
    elCut: { u: BattleUnit; id: string }
    plolokEnd: { u: BattleUnit; total: number; punch: number }
    /** He laughs; the laughter reaches `u`. */
    laugh: { u: BattleUnit }
    laughHit: { u: BattleUnit }
  }
}
declare module '../hit-options.ts' {
  interface ActionKinds {
    /** Plolok's turn, and what a hero does in it. */
    plolok: true
    glaiklor: true
  }
}
