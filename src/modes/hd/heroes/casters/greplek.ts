// Greplek lends to a foe, and the collector Dethain comes for the debt. Dethain is no unit: his strikes are the hero's own.
import type { Arena } from '../../arena/arena.ts'
import { after } from '../../arena/holdings.ts'
import { DT, TUN } from '../../tables/constants.ts'
import type { HdFoe, HdHero, HdKit, HdPoint, HdUnit } from '../../types.ts'
import { circle, dropFx, ei, foeOf, has, P, show, st, TOUGH, tk, tr } from '../frame.ts'

const { kQ, kT, custom } = TUN

// no English: what effects are known by
const FX = { debt: 'Счёт к оплате', advance: 'Аванс под проценты', growth: 'Поразительный рост' }
const PENALTY = 'Пени'

/** Seconds between two visits, and how much earlier a basic attack on the debtor brings the next. */
const VISIT = 3
const SOONER = 0.75
/** How far Dethain looks for somebody who owes nothing. */
const REACH = 420

declare module '../../types/units.ts' {
  interface HdBags {
    greplek?: {
      /** Uid of the debtor. */
      debt?: number
      /** Seconds to Dethain's next visit. */
      nT?: number
      /** Factor of the last technique. */
      dotK?: number
      /** Without the talent's piece Dethain comes for a while: until when, how strong, and seconds to his next visit. */
      tempUntil?: number
      tempK?: number
      tempT?: number
      /** Where and when he struck last: the screen shows him there. */
      dethainAt?: HdPoint & { t: number }
    }
  }
}

const bears = (u: HdUnit, name: string): boolean => u.fx.some((f) => f.n === name)

function dethainHit(A: Arena, u: HdHero, k: number, foe: HdFoe, factor: number): void {
  const bag = st(u, 'greplek')
  const rising = bears(u, FX.growth)
  const strict = ei(u, 'greplek', 0)
  const critD = (rising ? 0.25 : 0) + (strict ? A.sum(foe, 'futures') : 0)
  const m = 1.5 * k * factor * (rising ? 1 + A.sum(u, 'rise') : 1)
  const foes = rising && ei(u, 'greplek', 1) ? A.unitsIn(circle(foe.x, foe.y, 64), 'foe') : [foe]
  for (const f of foes) A.hit(u, f, { m, kind: 'bonus', critD, tough: TOUGH.basic })

  const gain = (bears(u, FX.advance) ? 15 * (bag.dotK ?? 1) : 0) + (rising && tr(u, 'greplek', 1) ? 10 : 0)
  u.en = Math.min(u.enMax, u.en + gain)
  if (strict && foe.uid === bag.debt) A.addFx(foe, { n: PENALTY, k: 'futures', v: 0.25, t: 15, max: 2 })
  bag.dethainAt = { x: foe.x, y: foe.y, t: A.time }
  show(A, u, 'dethain', foe, 20)
}

/** The debtor wherever he is, else the nearest foe. */
function nextDebtor(A: Arena, u: HdHero): HdFoe | undefined {
  const debtor = A.foeById(st(u, 'greplek').debt)
  return debtor && bears(debtor, FX.debt) ? debtor : A.nearestFoe(u.x, u.y, REACH)
}

/** Dethain comes for as long as the cast says when the hero lacks the talent's piece. */
function hire(A: Arena, u: HdHero, k: number, t: number): void {
  if (has(u, 'greplek.t')) return
  const bag = st(u, 'greplek')
  bag.tempUntil = Math.max(bag.tempUntil ?? 0, A.time + t)
  bag.tempK = Math.max(bag.tempK ?? 0, k)
}

export const greplek: HdKit = {
  q: {
    cost: 25,
    cd: 6,
    aim: 'target',
    range: 260,
    cast(A, u, k, aim) {
      const foe = foeOf(aim)
      const bag = st(u, 'greplek')
      const former = A.byId(bag.debt)
      if (former) dropFx(former, (f) => f.n === FX.debt)
      A.addFx(foe, { n: FX.debt, k: 'debt', v: 0.5 * k, t: 15 })
      bag.debt = foe.uid
      dethainHit(A, u, k, foe, kQ)
    },
  },
  e: {
    cost: 0,
    cd: 20,
    aim: 'self',
    cast(A, u, k) {
      st(u, 'greplek').dotK = k
      A.addFx(u, { n: FX.advance, k: 'aspd', v: 0.3 * k, t: 6 })
      hire(A, u, k, 6)
      show(A, u, 'ring', u, 40)
    },
  },
  t: {},
  r: {
    cd: 60,
    aim: 'self',
    cast(A, u, k) {
      const t = ei(u, 'greplek', 1) ? 14 : 10
      A.addFx(u, { n: FX.growth, k: 'rise', v: 1.5 * k, t })
      hire(A, u, k, t)
      show(A, u, 'ring', u, 80)
    },
  },

  basicPre(A, u, _t, o) {
    if (tr(u, 'greplek', 0)) o.kind = 'bonus'
    after(A, o, (_A, t) => {
      const bag = st(u, 'greplek')
      if (t.uid === bag.debt) bag.nT = (bag.nT ?? VISIT) - SOONER
    })
  },
  dmgMul(_A, _u, t, { kind }) {
    const debt = kind === 'bonus' && t.fx.find((f) => f.n === FX.debt)
    return debt ? 1 + debt.v : 1
  },
  tick(A, u) {
    const bag = st(u, 'greplek')
    if (!has(u, 'greplek.t')) {
      if (A.time >= (bag.tempUntil ?? 0)) return
      bag.tempT = (bag.tempT ?? 0) - DT
      if (bag.tempT > 0) return
      const foe = nextDebtor(A, u)
      bag.tempT = foe ? custom.tempDethain : 0
      if (foe) dethainHit(A, u, bag.tempK ?? 1, foe, kT)
      return
    }
    const k = tk(u, 'greplek')
    if (!k) return
    bag.nT = (bag.nT ?? VISIT) - (bears(u, FX.growth) ? 2 : 1) * DT
    if (bag.nT > 0) return
    const foe = nextDebtor(A, u)
    bag.nT = foe ? VISIT : 0
    if (foe) dethainHit(A, u, k, foe, kT)
  },

  text: {
    q: (k) =>
      `Враг на 15 с берёт в долг: бонусные удары по нему на ${P(0.5 * k)} сильнее. Первый взнос Детайн взыскивает сразу, бонусным ударом, а не навыком: ${P(1.5 * k * kQ)} атаки.`,
    e: (k) =>
      `Аванс на 6 с: скорость атаки +${P(0.3 * k)}, и каждый удар Детайн приносит ${Math.round(15 * k)} энергии. Проценты потом.`,
    t: (k) =>
      `Раз в 3 с Детайн взыскивает с должника, а без него с ближайшего врага, ${P(1.5 * k * kT)} атаки. Обычная атака по должнику торопит его на 0,75 с.`,
    r: (k) =>
      `Рынок растёт 10 с: удары Детайн сильнее на ${P(1.5 * k)}, их крит. урон +25%, а приходит он вдвое чаще. Держите, не продавайте.`,
  },
  tr: [
    {
      name: 'Мелкий шрифт',
      text: 'По договору, который должник не дочитал, обычная атака считается бонусным ударом, а не обычным.',
    },
    { name: 'Процент с оборота', text: 'На росте рынка каждый удар Детайн приносит ещё 10 энергии.' },
  ],
  ei: [
    { name: PENALTY, text: 'Каждый удар Детайн по должнику на 15 с повышает крит. урон следующих на 25%, до 50%.' },
    { name: 'На самом пике', text: 'Рынок растёт 14 с, и удары Детайн достают всех в радиусе 64 от цели.' },
  ],
}
