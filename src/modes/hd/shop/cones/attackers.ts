// Cones of those who strike: one foe, a few, or a crowd.
import { circle } from '../../heroes/frame.ts'
import type { HdHero, HdUnit } from '../../types.ts'
import { haste } from '../sets.ts'
import type { ArenaCone } from './types.ts'

declare module '../../types/units.ts' {
  interface HdConeState {
    /** Who was struck last, and how often in a row. */
    swordplay?: { uid: number; n: number }
    /** When it may work again. */
    irreplaceable?: number
  }
}

const share = ({ hp, hpMax }: HdUnit): number => hp / hpMax

export const shyhax: Record<string, ArenaCone> = {
  collapsing: {
    v: { a: [1, 0.2] },
    tpl: 'Урон обычных атак и навыка +{a}.',
    st: [
      ['dmg_basic', 'a'],
      ['dmg_q', 'a'],
    ],
  },
  trotaihus: {
    v: { a: [1, 0.12], b: [2, 0.08] },
    tpl: 'Атака +{a}, шанс крита +{b}.',
    st: [
      ['atk', 'a'],
      ['crit', 'b'],
    ],
  },
  nowhere: {
    v: { a: [1, 0.12], b: [2, 0.6] },
    tpl: 'Атака +{a}. Победив врага, герой лечится на {b} атаки.',
    st: [['atk', 'a']],
    onKill(A, u) {
      A.heal(u, u, this.V.b * A.atkOf(u))
    },
  },
  skupoplar: {
    v: { a: [1, 0.08], b: [2, 0.16] },
    tpl: 'Атака +{a}. Урон +{b} по врагам, у которых доля HP не меньше, чем у героя.',
    st: [['atk', 'a']],
    dmgMul(_A, u, t) {
      return share(t) >= share(u) ? 1 + this.V.b : 1
    },
  },
  unreachable: {
    v: { a: [1, 0.12], b: [2, 0.18], c: [3, 0.12] },
    tpl: 'Шанс крита +{a}, макс. HP +{b}, урон +{c}.',
    st: [
      ['crit', 'a'],
      ['hpP', 'b'],
      ['dmg', 'c'],
    ],
  },
  irreplaceable: {
    v: { a: [1, 0.18], b: [2, 0.6], c: [3, 0.18] },
    tpl: 'Атака +{a}. Победа над врагом или полученный удар лечат на {b} атаки и дают урон +{c} на 3 с, не чаще раза в 3 с.',
    st: [['atk', 'a']],
    onKill(A, u) {
      comfort(A, u, this.V)
    },
    onHurt(A, u) {
      comfort(A, u, this.V)
    },
  },
}

function comfort(A: Parameters<NonNullable<ArenaCone['tick']>>[0], u: HdHero, { b, c }: Readonly<Record<string, number>>): void {
  if (A.time < (u.tal.irreplaceable ?? 0)) return
  u.tal.irreplaceable = A.time + 3
  A.heal(u, u, b * A.atkOf(u))
  A.addFx(u, { n: 'irreplaceableDmg', k: 'dmg', v: c, t: 3 })
}

export const sasil: Record<string, ArenaCone> = {
  arrows: {
    v: { a: [1, 0.12] },
    tpl: 'В начале волны шанс крита +{a} на 30 с.',
    onWave(A, u) {
      A.addFx(u, { n: 'arrowsCrit', k: 'crit', v: this.V.a, t: 30 })
    },
  },
  swordplay: {
    v: { a: [1, 0.05] },
    tpl: 'Каждый удар подряд по одному врагу повышает урон по нему на {a}, до 5 раз.',
    dmgMul(_A, u, t) {
      const { swordplay } = u.tal
      return swordplay?.uid === t.uid ? 1 + this.V.a * swordplay.n : 1
    },
    onHit(_A, u, t, { kind }) {
      if (kind === 'dot' || kind === 'break') return
      const { swordplay } = u.tal
      u.tal.swordplay = { uid: t.uid, n: swordplay?.uid === t.uid ? Math.min(5, swordplay.n + 1) : 1 }
    },
  },
  silence: {
    v: { a: [1, 0.16], b: [2, 0.16] },
    tpl: 'Атака +{a}. Пока в радиусе 300 не больше двух врагов, шанс крита +{b}.',
    st: [['atk', 'a']],
    critBonus(A, u) {
      return A.unitsIn(circle(u.x, u.y, 300), 'foe').length <= 2 ? this.V.b : 0
    },
  },
  night: {
    v: { a: [1, 0.12], b: [3, 0.04] },
    tpl: 'Шанс крита +{a}. Каждые 10% бонуса скорости атаки дают урон +{b}, до 6 раз.',
    st: [['crit', 'a']],
    dmgMul(A, u) {
      return 1 + this.V.b * Math.max(0, Math.min(6, Math.floor(haste(A, u) * 10 + 1e-9)))
    },
  },
  blissful: {
    v: { a: [1, 0.12], b: [2, 0.3] },
    tpl: 'Шанс крита +{a}, урон дополнительных ударов +{b}.',
    st: [
      ['crit', 'a'],
      ['dmg_bonus', 'b'],
    ],
  },
  cruising: {
    v: { a: [1, 0.09], b: [3, 0.09], c: [4, 0.18] },
    tpl: 'Шанс крита +{a}, по врагам с HP не больше 50% ещё +{b}. После победы над врагом атака +{c} на 6 с.',
    st: [['crit', 'a']],
    critBonus(_A, _u, t) {
      return share(t) <= this.V.half ? this.V.b : 0
    },
    onKill(A, u) {
      A.addFx(u, { n: 'cruisingAtk', k: 'atk', v: this.V.c, t: 6 })
    },
  },
}

export const nyden: Record<string, ArenaCone> = {
  databank: { v: { a: [1, 0.28] }, tpl: 'Урон абсолютной техники +{a}.', st: [['dmg_r', 'a']] },
  shutaith: {
    v: { a: [1, 0.1], b: [2, 0.24] },
    tpl: 'Атака +{a}, урон абсолютной техники +{b}.',
    st: [
      ['atk', 'a'],
      ['dmg_r', 'b'],
    ],
  },
  promise: {
    v: { a: [1, 0.1], b: [2, 0.16] },
    tpl: 'Атака +{a}. После абсолютной техники шанс крита +{b} на 10 с.',
    st: [['atk', 'a']],
    onCast(A, u, slot) {
      if (slot === 'r') A.addFx(u, { n: 'promiseCrit', k: 'crit', v: this.V.b, t: 10 })
    },
  },
  grosa: {
    v: { a: [1, 0.08], b: [3, 0.2] },
    tpl: 'Шанс крита +{a}. Урон +{b} по врагам с HP не больше 50%.',
    st: [['crit', 'a']],
    dmgMul(_A, _u, t) {
      return share(t) <= this.V.half ? 1 + this.V.b : 1
    },
  },
  drusagam: {
    v: { a: [1, 0.24], b: [2, 0.12], c: [3, 0.36] },
    tpl: 'Крит. урон +{a}, урон навыка +{b}. После навыка и абсолютной техники урон дополнительных ударов +{c} на 6 с.',
    st: [
      ['critD', 'a'],
      ['dmg_q', 'b'],
    ],
    onCast(A, u, slot) {
      if (slot !== 'e') A.addFx(u, { n: 'drusagamBonus', k: 'dmg_bonus', v: this.V.c, t: 6 })
    },
  },
  dripilam: {
    v: { a: [2, 0.05], b: [1, 0.2] },
    tpl: 'Атака +{a} за каждого врага в радиусе 300, до 5. Когда кто-то из врагов пробит, урон +{b} на 6 с.',
    tick(A, u) {
      const n = Math.min(5, A.unitsIn(circle(u.x, u.y, 300), 'foe').length)
      A.addFx(u, { n: 'dripilamAtk', k: 'atk', v: this.V.a * n, t: 0.1 })
    },
    onAnyBreak(A, u) {
      A.addFx(u, { n: 'dripilamDmg', k: 'dmg', v: this.V.b, t: 6 })
    },
  },
}
