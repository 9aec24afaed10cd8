// Veklaith holds a line with his spear: slow the foes first, then strike through their armour.
import type { Arena } from '../../arena/arena.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdHero, HdKit, HdPoint, HdShape } from '../../types.ts'
import { byDistance, ei, lineFrom, P, show, st, TOUGH, tk, tr, ultType } from '../frame.ts'

const { kQ, kR } = TUN

// no English: what effects are known by
const FX = { draught: 'Сквозной ветер', watch: 'Ночной дозор', pace: 'Ночной дозор: шаг' }
const WIND = 'Ветер в дверях'

declare module '../../types/units.ts' {
  interface HdBags {
    veklaith?: {
      /** Attacks left that pierce armour. */
      pen?: number
      /** The ultimate's new cooldown is to be halved. */
      halfR?: boolean
    }
  }
}

const sharpen = (u: HdHero): void => {
  if (tk(u, 'veklaith')) st(u, 'veklaith').pen = 2
}

/** Turns to the line and shows it. */
function thrust(A: Arena, u: HdHero, { x, y }: HdPoint, { ang, len, w }: HdShape, big?: boolean): void {
  A.face(u, x - u.x, y - u.y)
  A.emit({ t: 'fx', kind: 'line', x: u.x, y: u.y, elem: u.elem, ang, len, w, big })
}

export const veklaith: HdKit = {
  q: {
    cost: 30,
    cd: 7,
    aim: 'point',
    range: 220,
    cast(A, u, k, aim) {
      const line = lineFrom(u, aim, 220, 40)
      const deep = ei(u, 'veklaith', 1)
      byDistance(u, A.unitsIn(line, 'foe')).forEach((foe, i) => {
        A.hit(
          u,
          foe,
          i ? { m: 0.5 * k * kQ, kind: 'q', tough: TOUGH.skill / 2 } : { m: 2.6 * k * kQ, kind: 'q', tough: TOUGH.skill },
        )
        const v = (deep ? 0.2 : 0.12) * k * (A.lastCrit ? 2 : 1)
        A.addFx(foe, { n: FX.draught, k: 'slow', v, t: 6, ...(deep && { max: 3 }) })
      })
      sharpen(u)
      thrust(A, u, aim, line)
    },
  },
  e: {
    cost: 30,
    cd: 18,
    aim: 'self',
    cast(A, u, k) {
      A.addFx(u, { n: FX.watch, k: 'atk', v: 0.4 * k, t: 9 })
      A.addFx(u, { n: FX.pace, k: 'mspd', v: 0.2 * k, t: 9 })
      sharpen(u)
      show(A, u, 'ring', u, 48)
    },
  },
  t: {},
  r: {
    cd: 55,
    aim: 'point',
    range: 320,
    cast(A, u, k, aim, l) {
      const line = lineFrom(u, aim, 320, 64)
      let killed = false
      for (const foe of A.unitsIn(line, 'foe')) {
        const m = (A.has(foe, 'slow') ? 5.2 : 4) * k * kR
        const dealt = A.hit(u, foe, { m, kind: 'r', tough: TOUGH.ult, type: ultType(u, l) })
        if (dealt && foe.dead) killed = true
      }
      if (killed && ei(u, 'veklaith', 0)) st(u, 'veklaith').halfR = true
      thrust(A, u, aim, line, true)
    },
  },

  basicPre(_A, u, _t, o) {
    const bag = st(u, 'veklaith')
    if (!bag.pen) return
    bag.pen--
    o.pen = 0.36 * tk(u, 'veklaith')
  },
  basicPost(A, u) {
    if (tr(u, 'veklaith', 1) && A.rng() < 0.5) A.addFx(u, { n: WIND, k: 'aspd', v: 0.2, t: 6 })
  },
  dmgMul: (A, u, t, { basic }) => (basic && tr(u, 'veklaith', 0) && A.has(t, 'slow') ? 1.4 : 1),
  onCast(_A, u, slot) {
    if (u.kit && slot !== 'r') sharpen(u)
  },
  tick(_A, u) {
    const bag = st(u, 'veklaith')
    if (!bag.halfR) return
    bag.halfR = false
    u.cd.r /= 2
  },

  text: {
    q: (k) =>
      `Линия 220: первому врагу ${P(2.6 * k * kQ)} атаки, остальным ${P(0.5 * k * kQ)}. Всем замедление ${P(0.12 * k)} на 6 с, при крите двойное.`,
    e: (k) => `Атака +${P(0.4 * k)}, скорость шага +${P(0.2 * k)} на 9 с. Пост под охраной.`,
    t: (k) => `После навыка и техники две обычные атаки сквозь ${P(0.36 * k)} брони. Записано.`,
    r: (k) => `Линия 320: каждому врагу ${P(4 * k * kR)} атаки, замедленному ещё ${P(1.2 * k * kR)}. Опись без остатка.`,
  },
  tr: [
    { name: 'Записано', text: 'По замедленным врагам обычные атаки на 40% сильнее.' },
    { name: WIND, text: 'После обычной атаки вблизи: скорость атаки +20% на 6 с, шанс 50%.' },
  ],
  ei: [
    { name: 'Короткая запись', text: 'За добивание абсолютной техникой её перезарядка вдвое короче.' },
    { name: 'Рога из воды', text: 'Замедление от навыка на две трети сильнее.' },
  ],
}
