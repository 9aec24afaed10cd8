// Klehogyth lets the spirit Zantruvel make the moves: salvos on a clock, and every cast adds strikes. The spirit is no unit: its
// strikes are the hero's own.
import type { Arena } from '../../arena/arena.ts'
import { DT, TUN } from '../../tables/constants.ts'
import type { HdActive, HdHero, HdKit, HdPoint } from '../../types.ts'
import { circle, ei, has, near, P, show, st, TOUGH, tk, tr, ultType } from '../frame.ts'

const { kQ, kR, kT, custom } = TUN
const MOVE = 'Право хода'
const BREATH = 'Последнее дыхание группы'

/** Strikes of a salvo at least and at most, and seconds between two of them. */
const LEAST = 3
const MOST = 10
const BEAT = 0.18
/** Seconds to the next salvo, and how much sooner it comes for every strike beyond the least. */
const WAIT = 6
const SOONER = 0.3

interface Lord {
  /** Strikes of the next salvo, seconds to it, and when the one under way ends. */
  hits: number
  t: number
  busy: number
}

declare module '../../types/units.ts' {
  interface HdBags {
    klehogyth?: {
      lord?: Lord
      /** Where and when the spirit struck last: the screen shows it there. */
      lordAt?: HdPoint & { t: number }
    }
  }
}

const lord = (u: HdHero): Lord => {
  const bag = st(u, 'klehogyth')
  bag.lord ??= { hits: LEAST, t: WAIT, busy: 0 }
  return bag.lord
}

function salvo(A: Arena, u: HdHero, k: number): void {
  const spirit = lord(u)
  const n = Math.min(MOST, spirit.hits)
  const critD = n >= 6 && tr(u, 'klehogyth', 0) ? 0.25 : 0
  const share = ei(u, 'klehogyth', 0) ? 0.5 : 0.25
  spirit.hits = LEAST
  spirit.t = WAIT - SOONER * Math.max(0, n - LEAST)
  spirit.busy = A.time + BEAT * n
  for (let i = 0; i < n; i++) A.later(BEAT * i, () => strike(A, u, 0.66 * k * kT, critD, share))
}

/** `share` is what the target's neighbours get. */
function strike(A: Arena, u: HdHero, m: number, critD: number, share: number): void {
  const foes = u.dead ? [] : near(A, u, 260)
  if (!foes.length) return
  const foe = foes[A.rng.int(foes.length)]
  A.hit(u, foe, { m, kind: 'bonus', critD, tough: TOUGH.basic })
  for (const f of A.unitsIn(circle(foe.x, foe.y, 72), 'foe'))
    if (f !== foe) A.hit(u, f, { m: m * share, kind: 'bonus', noTough: true })
  if (ei(u, 'klehogyth', 1)) A.addFx(foe, { n: BREATH, k: 'vuln', v: 0.12, t: 3, max: 3 })
  st(u, 'klehogyth').lordAt = { x: foe.x, y: foe.y, t: A.time }
  show(A, u, 'bolt', foe, 30)
}

/** More strikes for the next salvo. Without the talent's piece the spirit strikes at once, as often as the slot says. */
function gather(A: Arena, u: HdHero, slot: HdActive, more: number, k: number): void {
  const spirit = lord(u)
  if (has(u, 'klehogyth.t')) spirit.hits = Math.min(MOST, spirit.hits + more)
  else {
    spirit.hits = custom.klehogythSalvo[slot]
    salvo(A, u, k)
  }
}

export const klehogyth: HdKit = {
  q: {
    cost: 35,
    cd: 6,
    aim: 'self',
    cast(A, u, k) {
      for (const foe of near(A, u, 140)) A.hit(u, foe, { m: k * kQ, kind: 'q', tough: TOUGH.skill })
      gather(A, u, 'q', 2, k)
      if (tr(u, 'klehogyth', 1)) A.addFx(u, { n: MOVE, k: 'crit', v: 0.1, t: 6 })
      show(A, u, 'ring', u, 140)
    },
  },
  e: {
    cost: 30,
    cd: 20,
    aim: 'self',
    cast(A, u, k) {
      gather(A, u, 'e', 3, k)
      if (has(u, 'klehogyth.t')) salvo(A, u, tk(u, 'klehogyth') || k)
    },
  },
  t: {},
  r: {
    cd: 60,
    aim: 'self',
    cast(A, u, k, _aim, l) {
      for (const foe of near(A, u, 220)) A.hit(u, foe, { m: 2 * k * kR, kind: 'r', tough: TOUGH.ult, type: ultType(u, l) })
      gather(A, u, 'r', 3, k)
      show(A, u, 'ring', u, 220)
    },
  },

  tick(A, u) {
    const k = tk(u, 'klehogyth')
    if (!k) return
    const spirit = lord(u)
    if (A.time < spirit.busy) return
    spirit.t -= DT
    if (spirit.t > 0) return
    if (near(A, u, 260).length) salvo(A, u, k)
    else spirit.t = 0
  },

  text: {
    q: (k) => `Камень поставлен: ${P(k * kQ)} атаки в радиусе 140. Зантрувел получает ещё 2 удара к своему ходу.`,
    e: () => 'Ход вне очереди: Зантрувел получает ещё 3 удара и сразу наносит все, что накопил.',
    t: (k) =>
      `Зантрувел ходит сам, раз в 6 с или чаще: от 3 до 10 молний по врагам в радиусе 260. Каждая бьёт на ${P(0.66 * k * kT)} атаки, соседей вчетверо слабее.`,
    r: (k) => `Кольцо замкнулось: ${P(2 * k * kR)} атаки в радиусе 220. Зантрувел получает ещё 3 удара к своему ходу.`,
  },
  tr: [
    { name: 'Длинная лестница', text: 'Если у Зантрувел не меньше 6 ударов, их крит. урон +25%.' },
    { name: MOVE, text: 'После навыка шанс крита на 6 с выше на 10%, а потом можно снова подождать.' },
  ],
  ei: [
    { name: 'Соседние пункты', text: 'Соседи цели получают половину удара Зантрувел вместо четверти.' },
    { name: BREATH, text: 'Каждый удар Зантрувел на 3 с открывает цель: урон по ней +12%, до 3 раз.' },
  ],
}
