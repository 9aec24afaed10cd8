// Dashas keeps allies, turrets and the base under shields and answers whoever strikes at them.
import type { Arena } from '../../arena/arena.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdAlly, HdHero, HdKit } from '../../types.ts'
import {
  allies,
  allyOf,
  byDistance,
  circle,
  ei,
  FROZEN,
  lineFrom,
  P,
  show,
  st,
  structures,
  TOUGH,
  tk,
  tr,
  ultType,
  wounded,
} from '../frame.ts'

const { kE, kR, kT } = TUN

// no English: what effects are known by
const FX = { closeUp: 'Крупный план', call: 'Крупный план: вызов' }
const COLD = 'Холодный свет'
const SECOND = 'Версия два: щит'

/** Most arrows in so many seconds. */
const ARROWS = 2
const PERIOD = 3

declare module '../../types/units.ts' {
  interface HdBags {
    dashas?: {
      /** Times of the last arrows. */
      arrows?: number[]
      /** Times of the last shield and of the last healing that come by themselves. */
      memo?: number
      forever?: number
    }
  }
}

function dashasShield(A: Arena, u: HdHero, ally: HdAlly, k: number, half = false): void {
  const v = (0.19 * k * u.hpMax + 30) / (half ? 2 : 1)
  A.addFx(ally, { n: FX.closeUp, k: 'shield', v, t: tr(u, 'dashas', 0) ? 12 : 9, by: 'dashas' })
}

const isCovered = ({ fx }: HdAlly): boolean => fx.some((f) => f.k === 'shield' && f.by === 'dashas')

export const dashas: HdKit = {
  q: {
    cost: 35,
    cd: 10,
    aim: 'ally',
    range: 300,
    cast(A, u, k, aim) {
      const ally = allyOf(aim)
      dashasShield(A, u, ally, k)
      if (tr(u, 'dashas', 0))
        for (const other of structures(A, ally.x, ally.y, 200)) if (other !== ally) dashasShield(A, u, other, k, true)
      if (ally.hp >= 0.3 * ally.hpMax)
        for (const foe of A.unitsIn(circle(ally.x, ally.y, 160), 'foe')) {
          A.addFx(foe, { n: FX.call, k: 'taunt', v: 1, t: 3, src: ally })
          foe.tgt = ally.uid
        }
      show(A, u, 'ring', ally, 40)
    },
  },
  e: {
    cost: 30,
    cd: 15,
    aim: 'point',
    range: 300,
    cast(A, u, k, aim) {
      const line = lineFrom(u, aim, 300, 32)
      const [first] = byDistance(u, A.unitsIn(line, 'foe'))
      if (first) {
        A.hit(u, first, { m: 0.5 * k * kE, kind: 'e', tough: TOUGH.tech })
        A.addFx(first, { n: FROZEN, k: 'stun', v: 1, t: 2 })
        for (const foe of A.unitsIn(circle(first.x, first.y, 64), 'foe'))
          if (foe !== first) A.addFx(foe, { n: FROZEN, k: 'stun', v: 1, t: 1 })
      }
      A.emit({ t: 'fx', kind: 'line', x: u.x, y: u.y, elem: u.elem, ang: line.ang, len: line.len, w: line.w })
    },
  },
  t: {},
  r: {
    cd: 50,
    aim: 'point',
    range: 300,
    cast(A, u, k, { x, y }, l) {
      const cold = tr(u, 'dashas', 1)
      for (const foe of A.unitsIn(circle(x, y, 180), 'foe')) {
        A.hit(u, foe, { m: 1.5 * k * kR, kind: 'r', tough: TOUGH.ult, type: ultType(u, l) })
        if (foe.dead || A.rng() >= A.chance(u, foe, cold ? 0.65 : 0.5)) continue
        A.addFx(foe, { n: FROZEN, k: 'stun', v: 1, t: 1.5 })
        if (cold) A.addFx(foe, { n: COLD, k: 'vuln', v: 0.2, t: 1.5, deb: true })
      }
      show(A, u, 'boom', { x, y }, 180)
    },
  },

  onAllyHurt(A, u, ally, foe) {
    const k = tk(u, 'dashas')
    if (!k || foe.dead || !(u.kit ? ally === u || A.has(ally, 'shield') : isCovered(ally))) return
    const bag = st(u, 'dashas')
    bag.arrows = (bag.arrows ?? []).filter((t) => A.time - t < PERIOD)
    if (bag.arrows.length >= ARROWS) return
    bag.arrows.push(A.time)
    A.shoot(u, foe, { m: k * kT, kind: 'bonus', tough: TOUGH.basic / 2 })
  },
  tick(A, u) {
    const bag = st(u, 'dashas')
    if (ei(u, 'dashas', 0) && A.time - (bag.memo ?? -99) >= 20) {
      const [ally] = wounded(A, u.x, u.y, 400)
      if (ally) {
        A.addFx(ally, { n: SECOND, k: 'shield', v: 0.08 * u.hpMax, t: 9, by: 'dashas' })
        bag.memo = A.time
      }
    }
    if (ei(u, 'dashas', 1) && A.time - (bag.forever ?? 0) >= 3) {
      bag.forever = A.time
      for (const ally of allies(A, u.x, u.y, 2000)) if (isCovered(ally)) A.heal(u, ally, 0.04 * ally.hpMax)
    }
  },

  text: {
    q: (k) =>
      `Союзник в кадре: на 9 с щит в ${P(0.19 * k)} макс. HP Дашас и ещё 30. Если HP у него не меньше 30%, врагов в радиусе 160 он на 3 с отвлекает на себя.`,
    e: () => 'Стоп, не моргать! Первый враг на линии 300 получает снежок и застывает на 2 с, соседи в радиусе 64 на 1 с.',
    t: (k) => `Кто бьёт по щиту от Дашас, ловит ледяную стрелу на ${P(k * kT)} атаки. За 3 с не больше двух дублей.`,
    r: (k) =>
      `Вспышка в радиусе 180: ${P(1.5 * k * kR)} атаки. С базовым шансом 50% враг остаётся на снимке, замороженный на 1,5 с.`,
  },
  tr: [
    { name: 'Длинная выдержка', text: 'Щит навыка держится 12 с и вполсилы накрывает турели и базу в радиусе 200.' },
    { name: COLD, text: 'Вспышка замораживает с базовым шансом 65%, и замороженные получают на 20% больше урона.' },
  ],
  ei: [
    { name: SECOND, text: 'Раз в 20 с самый раненый союзник в радиусе 400 получает на 9 с щит в 8% макс. HP Дашас.' },
    { name: 'Версия шесть: это я', text: 'Все под щитами от Дашас каждые 3 с восстанавливают 4% макс. HP.' },
  ],
}
