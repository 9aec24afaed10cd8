// Lithux: a seal that the party breaks together, and a nightmare in between.
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import type { HitOptions } from '../hit-options.ts'
import { effects, kit, techniques } from '../kit.ts'
import { alive, coneP, coneSkill } from '../stats.ts'
import { gift } from '../trace-tools.ts'
import type { BattleUnit } from '../unit.ts'

const AURA = 'Хозяин Элизиума'
const BURST = 'Разрыв Элизиума'

/** What the screen shows of a seal. */
interface SealSnap {
  rounds: number
  broke: number
  need: number
  embers: number
}

const seals = extend(Battle, {
  elysSnap({ elys }: BattleUnit): SealSnap | null {
    return elys && { rounds: elys.rounds, broke: elys.broke.length, need: elys.need, embers: elys.embers }
  },

  /** Seals a foe until `need` different allies have struck it, or strengthens the seal that this hero has put there. */
  sealElysium(lithux: BattleUnit, foe: BattleUnit, need: number, embers = 0): void {
    if (!alive(foe) || foe.side !== 'enemy') return
    const { elys } = foe
    if (elys?.by === lithux) {
      elys.rounds = TUNING.elysRounds
      elys.need = Math.min(elys.need, need)
      this.feedSeal(foe, 2)
      if (elys.broke.length >= elys.need) this.elysPending.push(foe)
    } else {
      foe.elys = { by: lithux, need, broke: [], embers, rounds: TUNING.elysRounds }
      this.kitFx(lithux, 'elysNew', foe)
      this.push({ t: 'elys', u: foe, elys: this.elysSnap(foe) })
    }
    this.lithuxAura()
  },

  feedSeal(foe: BattleUnit, embers: number): void {
    const { elys } = foe
    if (!elys) return
    elys.embers = Math.min(TUNING.embersMax, elys.embers + embers + (this.kitFx(elys.by, 'emberUp') || 0))
    this.push({ t: 'elys', u: foe, elys: this.elysSnap(foe) })
  },

  /** An ally has struck a sealed foe. `key` tells the strikers apart. */
  breakSeal(src: BattleUnit, foe: BattleUnit, key: string): void {
    const { elys } = foe
    if (!elys || src === elys.by || elys.broke.includes(key) || elys.broke.length >= elys.need) return
    elys.broke.push(key)
    const left = elys.need - elys.broke.length
    this.push({ t: 'seal', u: foe, left, elys: this.elysSnap(foe) })
    if (!left) this.elysPending.push(foe)
  },

  /** Seals that have cracked burst. */
  resolveElysium(): void {
    const foes = this.elysPending
    this.elysPending = []
    for (const foe of foes) if (!this.over && alive(foe)) this.elysiumBurst(foe)
  },

  elysMul(lithux: BattleUnit, embers: number): number {
    return (TUNING.elysBurst + TUNING.emberMult * embers) * this.traceTalent(lithux)
  },

  burstOptions(lithux: BattleUnit): HitOptions {
    const extraBonus = coneP(lithux, 'lullaby', 2)
    const defIgnore = this.kitFx(lithux, 'burstDef') || 0
    return { e: lithux.elem, kind: 'follow', label: BURST, extraBonus, defIgnore }
  },

  elysiumBurst(foe: BattleUnit): void {
    const { elys } = foe
    if (!elys) return
    const { by: u, embers } = elys
    foe.elys = null
    this.lithuxAura()
    this.push({ t: 'elysBurst', u: foe })
    if (!alive(u)) return
    this.outOfTurn(u, { name: BURST, fid: 'elysium' }, () => {
      const beside = this.adjacent(this.living, foe)
      const m = this.elysMul(u, embers)
      const o = this.burstOptions(u)
      const share = this.kitFx(u, 'burstAdj') || TUNING.elysAdj
      this.hit(u, foe, m, { ...o, tough: 20 })
      for (const other of beside) this.hit(u, other, m * share, { ...o, tough: 10 })
      const atkP = coneP(u, 'lullaby', 3)
      if (atkP) this.addBuff(u, { s: 'atkP', v: atkP, turns: 2, name: coneSkill(u) })
      if (u.flags.nightmare) {
        this.heal(u, u, u.maxHp * (TUNING.nightmareHeal + (this.kitFx(u, 'nightmareHealUp') || 0)))
      }
      this.gainEnergy(u, 10)
      this.hasten(u, TUNING.elysAdvance)
      return [foe, ...beside]
    })
  },

  /** Whoever has a seal on a foe is protected by it. */
  lithuxAura(): void {
    for (const u of this.allies) {
      if (u.charId !== 'scar') continue
      const holds = alive(u) && this.enemies.some((foe) => foe.elys?.by === u && alive(foe))
      if (holds === u.buffs.some(({ name }) => name === AURA)) continue
      if (holds) this.addBuff(u, { s: 'dr', v: TUNING.elysDr, turns: 999, name: AURA, perm: true })
      else u.buffs = u.buffs.filter(({ name }) => name !== AURA)
    }
  },

  /** The six-eyed form passes, and takes some health with it. */
  endNightmare(u: BattleUnit): void {
    u.flags.nightmare = 0
    const share = TUNING.nightmareCost * (1 - (this.kitFx(u, 'costDown') || 0))
    const v = Math.min(Math.round(u.hp * share), u.hp - 1)
    if (v > 0) {
      u.hp -= v
      const { hp, shield } = u
      this.push({ t: 'dmg', u, src: u, v, crit: false, e: 'quant', hp, shield, dot: true })
    }
    this.push({ t: 'form', u, on: false })
  },
})

kit('scar', {
  ability(_battle, { kit, flags }, kind) {
    if (!flags.nightmare) return undefined
    if (kind === 'basic' && kit.nbasic) return { ab: kit.nbasic, kind: 'enhanced' }
    return kind === 'skill' && kit.nskill ? { ab: kit.nskill, kind } : undefined
  },

  turnOver(battle, u) {
    if (u.flags.nightmare && --u.flags.nightmare <= 0 && alive(u)) battle.endNightmare(u)
  },

  sealHit: (battle, _u, foe, src, key) => battle.breakSeal(src, foe, key),

  burst(battle, u, { elys }) {
    return { m: battle.elysMul(u, elys?.embers ?? 0), o: battle.burstOptions(u) }
  },

  down(battle, u) {
    if (u.flags.nightmare) battle.push({ t: 'form', u, on: false })
    u.flags.nightmare = 0
  },

  auto: (battle, u) => ({ skill: battle.sp >= 1 && !battle.living.some(({ elys }) => elys?.by === u) }),

  start(battle, u) {
    if (battle.hasBonus(u, 'a4')) u.buffs.push({ ...gift(u, 'a4', 'atkP', 0.2, 999), cond: 'nightmare' })
  },

  emberUp: (battle, u) => (battle.hasBonus(u, 'a2') ? 1 : 0),
  costDown: (battle, u) => (battle.hasBonus(u, 'a6') ? 0.5 : 0),
  nightmareHealUp: (battle, u) => (battle.hasBonus(u, 'a6') ? 0.04 : 0),
  nightmareUp: (battle, u) => (battle.eidOn(u, 4) ? 1 : 0),
  burstDef: (battle, u) => (battle.eidOn(u, 2) ? 0.2 : 0),
  burstAdj: (battle, u) => (battle.eidOn(u, 6) ? 1 : 0),

  elysNew(battle, u, { elys }) {
    if (elys && battle.eidOn(u, 1)) elys.embers = Math.max(2, elys.embers)
  },

  dmg: (battle, u, _foe, { label }) => (label === BURST && battle.eidOn(u, 6) ? 0.3 : 0),
})

effects({
  elys(battle, { v }, src, { targets: { main } }) {
    if (main) battle.sealElysium(src, main, Number(v))
  },

  ember(battle, { v }, src) {
    for (const foe of battle.living) if (foe.elys?.by === src) battle.feedSeal(foe, Number(v))
  },

  nightmare(battle, { turns = TUNING.nightmareTurns }, src) {
    src.flags.nightmare = turns + (battle.kitFx(src, 'nightmareUp') || 0)
    battle.push({ t: 'form', u: src, on: true })
  },

  elysiumAll(battle) {
    for (const foe of battle.living) if (foe.elys && alive(foe)) battle.elysiumBurst(foe)
  },
})

techniques({
  lithuxTech(battle, src) {
    const [foe] = battle.living
    if (foe) battle.sealElysium(src, foe, 2, 2)
  },
})

type Seals = typeof seals
declare module '../battle.ts' {
  interface Battle extends Seals {}
}
declare module '../events.ts' {
  interface BattleEvents {
    elys: { u: BattleUnit; elys: SealSnap | null }
    /** A seal has cracked; `left` blows are still missing. */
    seal: { u: BattleUnit; left: number; elys: SealSnap | null }
    elysBurst: { u: BattleUnit }
    form: { u: BattleUnit; on: boolean }
  }
}
