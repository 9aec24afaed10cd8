// Cones of the Path of Shyhax in battle.
import { healFactor } from '../abilities/statuses.ts'
import type { Battle } from '../battle.ts'
import { alive, atkOf, coneP, coneSkill } from '../stats.ts'
import type { Draft } from '../turns/preview-rows.ts'
import type { BattleUnit } from '../unit.ts'
import { boost, commandOf, drop, isPlain, passives, renew, suffers } from './passives.ts'

/** One more step of the cone `drynakek`, which counts an action once. */
function drynakekStep(battle: Battle, u: BattleUnit): void {
  const step = coneP(u, 'drynakek', 1)
  const { flags } = u
  if (!step || !alive(u) || flags.aeonSerial === battle.actSerial) return
  flags.aeonSerial = battle.actSerial
  flags.aeonSt = Math.min(coneP(u, 'drynakek', 2), (flags.aeonSt ?? 0) + 1)
  renew(u, 'atkP', step * flags.aeonSt)
}

/** The cone `irreplaceable` answers a victory or a wound, once until somebody's next turn. */
function irreplaceable(battle: Battle, u: BattleUnit): void {
  const share = coneP(u, 'irreplaceable', 2)
  if (!share || !alive(u) || u.flags.irrepTurn) return
  u.flags.irrepTurn = true
  battle.heal(u, u, atkOf(u) * share)
  boost(battle, u, 'dmgP', coneP(u, 'irreplaceable', 3), 1)
}

/** Health that an ability costs strengthens its blows in a preview, too. So much of the attack comes back as health. */
function foreseeCost(battle: Battle, w: BattleUnit, dmgP: number, draft: Draft, share = 0): void {
  const { action, pay, lend, change } = draft
  draft.pay = (u, cost) => {
    pay(u, cost)
    if (u !== w) return
    const healed = Math.round(atkOf(w) * share * healFactor(battle, w, w, w.hp, action.kind))
    change(w, { hp: Math.min(w.maxHp, w.hp + healed) })
    lend(w, { s: 'dmgP', v: dmgP, name: coneSkill(w) })
  }
}

passives({
  unreachable: {
    foresee: (battle, w, [, , dmgP], draft) => foreseeCost(battle, w, dmgP, draft),
    hurt(battle, w, [, , dmgP]) {
      const name = coneSkill(w)
      if (!w.buffs.some((buff) => buff.name === name)) boost(battle, w, 'dmgP', dmgP, 999)
    },
    answered(_battle, w, _p, kind, hits) {
      if (hits.length && kind !== 'fusion') drop(w, 'dmgP')
    },
  },

  irreplaceable: {
    foresee(battle, w, [, share, dmgP], draft) {
      if (!w.flags.irrepTurn) foreseeCost(battle, w, dmgP, draft, share)
    },
    anyTurn(_battle, { flags }) {
      flags.irrepTurn = false
    },
    beaten: (battle, w) => irreplaceable(battle, w),
    hurt: (battle, w) => irreplaceable(battle, w),
  },

  drynakek: {
    answered(battle, w, _p, _kind, hits) {
      if (hits.length) drynakekStep(battle, w)
    },
    hitOver(battle, w, _p, _target, { kind }) {
      if (kind === 'follow') drynakekStep(battle, w)
    },
    breach: (_battle, w, [, , dmgP, turns], give) => give(w, { s: 'dmgP', v: dmgP, turns, name: coneSkill(w) }),
  },

  skupoplar: {
    dmg: (_battle, w, [, v], foe) => (foe.side === 'enemy' && foe.hp / foe.maxHp >= w.hp / w.maxHp - 1e-9 ? v : 0),
  },

  moles: {
    answered(_battle, w, [step], kind, hits) {
      const command = commandOf(kind)
      if (!hits.length || !command || !alive(w)) return
      const kinds = { ...w.flags.molesKinds, [command]: true }
      w.flags.molesKinds = kinds
      renew(w, 'atkP', step * Object.keys(kinds).length)
    },
  },

  pearls: {
    hitOver(battle, w, [chance, v, turns], foe) {
      const name = coneSkill(w)
      if (!alive(foe) || foe.buffs.some((buff) => buff.name === name && buff.s === 'defDown')) return
      if (!battle.rng.chance(battle.effectChance(w, foe, chance))) return
      battle.addBuff(foe, { s: 'defDown', v, turns, name, debuff: true, src: w })
    },
  },

  shadowed: {
    outset(battle, w, [, v, turns]) {
      w.flags.shadowTurn = true
      boost(battle, w, 'spdP', v, turns, true)
    },
    turn(_battle, w) {
      w.flags.shadowTurn = false
    },
    broke(battle, w, [, v, turns]) {
      if (w.flags.shadowTurn) return
      w.flags.shadowTurn = true
      boost(battle, w, 'spdP', v, turns)
    },
  },

  mavomex: {
    turn(_battle, { flags }) {
      flags.flamesCd = Math.max(0, (flags.flamesCd ?? 0) - 1)
    },
    losing(battle, w, [most, dmgP, heal, turns, rest], lost) {
      if (!alive(w)) return
      const { flags, maxHp } = w
      flags.flamesLoss = lost + (flags.flamesSerial === battle.actSerial ? (flags.flamesLoss ?? 0) : 0)
      flags.flamesSerial = battle.actSerial
      if (flags.flamesCd || flags.flamesLoss <= maxHp * most + 1e-9) return
      flags.flamesCd = rest
      battle.heal(w, w, maxHp * heal)
      boost(battle, w, 'dmgP', dmgP, turns)
    },
  },

  nowhere: {
    beaten(battle, w, [, share]) {
      if (!alive(w)) return
      battle.heal(w, w, atkOf(w) * share)
    },
  },

  kaideth: {
    answered(battle, w, [m], kind, hits) {
      const command = commandOf(kind)
      if ((command !== 'basic' && command !== 'skill') || !alive(w)) return
      const left = hits.filter(alive)
      if (left.length) battle.hit(w, battle.rng.pick(left), m, { label: coneSkill(w) })
    },
  },

  collapsing: {
    dmg: (_battle, _w, [v], _foe, o) => (isPlain(o) ? v : 0),
  },

  dripazhe: {
    beaten: (battle, w, [, critR, turns]) => boost(battle, w, 'critR', critR, turns),
  },

  woof: {
    dmg: (_battle, _w, [, v], foe) => (suffers(foe, 'burn', 'bleed') ? v : 0),
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    irrepTurn?: boolean
    /** Steps of `drynakek`, and the action that brought the last one. */
    aeonSt?: number
    aeonSerial?: number
    /** Commands that have hit a foe. */
    molesKinds?: Readonly<Record<string, boolean>>
    /** The speed of `shadowed` was given since the last own turn. */
    shadowTurn?: boolean
    /** Health lost in an action, which one, and own turns that `mavomex` still rests. */
    flamesLoss?: number
    flamesSerial?: number
    flamesCd?: number
  }
}
