// Grobrax swings in wide arcs, heals on the way, and grows with every break.
import type { Arena } from '../../arena/arena.ts'
import { N, PI } from '../../math/trig.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdHero, HdKit } from '../../types.ts'
import { ARC_Q, allies, burst, closestTo, ei, P, show, st, TOUGH, tl, tr, ultType } from '../frame.ts'

/**
 * With k = 1 the English lines show 1.25 * kQ as 200% and 2.7 * kR as 675%, so kQ is about 1.6 and
 * kR about 2.5.
 */
const { kQ, kR } = TUN
const PACKED = 'Крепкая упаковка'

/** Seconds that the kills of one ultimate take off its cooldown: for each, and at most. */
const CUT = 6
/**
 * Five kills of 6 s fill it exactly. The check in onKill comes before the adding, so a cap that
 * CUT doesn't divide would be overshot by the last kill.
 */
const CUT_MOST = 30

declare module '../../types/units.ts' {
  interface HdBags {
    /** Seconds cut from this ultimate's cooldown, and those still to be taken off: a cast sets its cooldown when it is over. */
    grobrax?: { rcut?: number; rcutPend?: number }
  }
}

function buff(A: Arena, u: HdHero, k: number): void {
  // The entry of ei wins over that of tr, and the two don't add up: 4, 3 or 2 stacks. At k = 1
  // four stacks make ATK +80%.
  const max = ei(u, 'grobrax', 1) ? 4 : tr(u, 'grobrax', 1) ? 3 : 2
  A.addFx(u, { n: 'Талант', k: 'atk', v: 0.2 * k, t: 10, max })
}

export const grobrax: HdKit = {
  q: {
    cost: 30,
    cd: 6,
    aim: 'point',
    range: 80,
    cast(A, u, k, { x, y }) {
      const careless = tr(u, 'grobrax', 0)
      const ang = N.atan2(y - u.y, x - u.x)
      const arc = careless ? PI : ARC_Q
      // Gathered once before anyone is pushed, so moving one foe doesn't change who else is
      // struck.
      const foes = A.unitsIn({ shape: 'cone', x: u.x, y: u.y, r: 80, ang, arc }, 'foe')
      // Nearest to the aimed point, not to Grobrax: with two foes in the arc the player picks
      // which one takes the full blow.
      const main = closestTo(foes, x, y)
      for (const foe of foes) {
        // With the first entry of tr the target takes 1.25 * 1.25 = 1.5625 times k * kQ. The
        // others stay at 0.5.
        if (foe === main) A.hit(u, foe, { m: 1.25 * k * kQ * (careless ? 1.25 : 1), kind: 'q', tough: TOUGH.skill })
        else A.hit(u, foe, { m: 0.5 * k * kQ, kind: 'q', tough: TOUGH.skill / 2 })
        A.push(foe, u.x, u.y, 40)
      }
      A.emit({ t: 'fx', kind: 'arc', x: u.x, y: u.y, elem: u.elem, r: 80, ang, arc })
      A.face(u, x - u.x, y - u.y)
    },
  },
  e: {
    cost: 40,
    cd: 24,
    aim: 'self',
    cast(A, u, k) {
      // Three ticks of 0.05 make the 15% of max HP that the text promises at k = 1. The area
      // follows Grobrax, and allies are looked up at each tick around its present centre, so
      // whoever has left the circle misses that healing. The factor k stays that of the cast.
      A.addArea({
        shape: 'circle',
        x: u.x,
        y: u.y,
        r: 200,
        follow: u.uid,
        side: 'ally',
        t: 2.95,
        every: 1,
        kind: 'heal',
        elem: 'heal',
        onTick(arena, { x, y }) {
          for (const ally of allies(arena, x, y, 200)) arena.heal(u, ally, 0.05 * ally.hpMax * k)
        },
      })
      show(A, u, 'ring', u, 200, 'heal')
    },
  },
  t: {
    onBreak: buff,
    // Breaks feed the talent in any case, kills only with the second entry of ei.
    onKill(A, u, k) {
      if (ei(u, 'grobrax', 1)) buff(A, u, k)
    },
  },
  r: {
    cd: 70,
    aim: 'point',
    range: 240,
    cast(A, u, k, { x, y }, l) {
      // Opens a new allowance of 30 s. It must come before the burst, whose kills already draw on
      // it through onKill.
      st(u, 'grobrax').rcut = 0
      A.dash(u, x, y, 240)
      const main = 2.7 * k * kR * (tr(u, 'grobrax', 0) ? 1.25 : 1)
      // Centred on where the dash has really ended, so the dash has to come first.
      burst(A, u, { x: u.x, y: u.y, r: 96 }, main, 1.62 * k * kR, { kind: 'r', tough: TOUGH.ult, type: ultType(u, l) })
      show(A, u, 'boom', u, 96)
    },
  },

  tick(A, u) {
    const lvl = tl(u, 'grobrax')
    // Renewed by each tick and gone half a second after the last one. A talent of level 3 gives 12
    // armour.
    if (lvl && tr(u, 'grobrax', 1)) A.addFx(u, { n: PACKED, k: 'armor', v: 4 * lvl, t: 0.5 })
    const bag = st(u, 'grobrax')
    if (!bag.rcutPend) return
    // Waits for a tick because a kill happens in the middle of the cast, and a cut made then would
    // be overwritten when the cast sets its 70 s. The floor of 0 keeps a late kill from pushing
    // the cooldown below ready.
    u.cd.r = Math.max(0, u.cd.r - bag.rcutPend)
    bag.rcutPend = 0
  },
  onKill(_A, u, _foe, { kind }) {
    const bag = st(u, 'grobrax')
    const { rcut = 0, rcutPend = 0 } = bag
    // Counts only kills made by the ultimate itself. After five of them rcut stands at 30 and a
    // sixth adds nothing to either number.
    if (kind !== 'r' || rcut >= CUT_MOST || !ei(u, 'grobrax', 0)) return
    // Two sums are kept because they end differently: rcut remembers what this ultimate has been
    // granted until the next cast, rcutPend is emptied by the next tick.
    bag.rcut = rcut + CUT
    bag.rcutPend = rcutPend + CUT
  },

  text: {
    q: (k) =>
      `С дороги: дуга 120° радиусом 80, цели ${P(1.25 * k * kQ)} атаки, попутным ${P(0.5 * k * kQ)}. Всех отодвигает на 40.`,
    // The sum of the three ticks. It must follow the 0.05 in the cast and the number of ticks.
    e: (k) => `Обход в радиусе 200: героев, турели и базу лечит трижды, всего на ${P(0.15 * k)} макс. HP.`,
    t: (k) => `За каждое своё пробитие атака +${P(0.2 * k)} на 10 с, складывается 2 раза. Под роспись.`,
    r: (k) => `Доставка рывком до 240: цели ${P(2.7 * k * kR)} атаки, остальным ${P(1.62 * k * kR)} в радиусе 96. Распишитесь.`,
  },
  tr: [
    { name: 'Не кантовать', text: 'Навык бьёт полукругом, а цель навыка и абсолютной техники получает на 25% больше.' },
    { name: PACKED, text: 'Талант складывается 3 раза, и каждый его уровень даёт 4 брони.' },
  ],
  ei: [
    {
      name: 'Ярлык без имени',
      text: 'Каждый сражённый абсолютной техникой сокращает её перезарядку на 6 с, в сумме до 30 с.',
    },
    { name: 'Адресат найден', text: 'Талант срабатывает и за сражённого врага, а складывается до 4 раз.' },
  ],
}
