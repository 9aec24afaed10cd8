// Skofyblak plants weaknesses and bugs, and strips armour.
import type { Arena } from '../../arena/arena.ts'
import { debuffs } from '../../arena/holdings.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdFoe, HdHero, HdKit } from '../../types.ts'
import { circle, ei, foeOf, P, show, TOUGH, tk, tr, ultType } from '../frame.ts'

/**
 * Scale the hits and the percentages in text alike, so the two stay in step.
 */
const { kQ, kE, kR } = TUN

// no English: what effects are known by
const FX = {
  change: 'Внести правку',
  resistance: 'Внести правку: сопротивление',
  breakIn: 'Взлом без спроса',
  removed: 'Вы удалены с сервера',
}
/**
 * Names the extra armour loss from the skill and titles the second trait.
 */
const KNOWN = 'Известные проблемы'

// no English: what effects are known by
const BUGS: readonly { n: string; k: string; v(foe: HdFoe): number }[] = [
  { n: 'Баг: урон', k: 'weaken', v: () => 0.1 },
  { n: 'Баг: броня', k: 'armor', v: ({ armor }) => -0.08 * armor },
  { n: 'Баг: скорость', k: 'slow', v: () => 0.06 },
]

function bug(A: Arena, u: HdHero, foe: HdFoe): void {
  // Each of the three bugs is equally likely. The amount is worked out now: for a foe with 500
  // armour the armour bug is a flat -40 and stays so until it runs out.
  const { n, k, v } = BUGS[A.rng.int(BUGS.length)]
  A.addFx(foe, { n, k, v: v(foe), t: tr(u, 'skofyblak', 0) ? 12 : 9, deb: true })
}

/**
 * Debuffs are what joins the parts: onHit and onAnyBreak commit bugs, and the skill, the ultimate
 * and dmgMul count them along with every other debuff that the foe carries.
 */
export const skofyblak: HdKit = {
  q: {
    cost: 35,
    cd: 8,
    aim: 'target',
    range: 260,
    cast(A, u, k, aim) {
      const foe = foeOf(aim)
      A.hit(u, foe, { m: 1.96 * k * kQ, kind: 'q', tough: TOUGH.skill })
      if (foe.dead) return
      // In a team the list holds the element of each hero, the caster's too. Alone it stays
      // undefined, and the single elem given beside it is left to do the work.
      const elems = A.heroes.length > 1 ? A.heroes.map(({ elem }) => elem) : undefined
      // v is 0 because this effect says which elements the foe is weak to, not how much; the
      // amount comes with the resistance effect below.
      A.addFx(foe, { n: FX.change, k: 'weakAdd', v: 0, t: 6, elem: u.elem, elems, deb: true })
      A.addFx(foe, { n: FX.resistance, k: 'elemVuln', v: 0.13 * k, t: 6, elem: u.elem, elems })
      // Counted after the skill has put on its own effects, so the weakness just added can be one
      // of the 3 needed.
      if (tr(u, 'skofyblak', 1) && debuffs(foe).length >= 3)
        A.addFx(foe, { n: KNOWN, k: 'armor', v: -0.15 * foe.armor, t: 6, deb: true })
    },
  },
  e: {
    cost: 40,
    cd: 16,
    aim: 'point',
    range: 260,
    cast(A, u, k, { x, y }) {
      for (const foe of A.unitsIn(circle(x, y, 140), 'foe')) {
        // forceTough wears down toughness even where the foe has no weakness to the hero's
        // element.
        A.hit(u, foe, { m: 0.8 * k * kE, kind: 'e', tough: TOUGH.skill, forceTough: true })
        A.addFx(foe, { n: FX.breakIn, k: 'stun', v: 1, t: 0.8 })
      }
      show(A, u, 'ring', { x, y }, 140)
    },
  },
  t: {},
  r: {
    cd: 50,
    aim: 'target',
    range: 300,
    cast(A, u, k, aim, l) {
      const foe = foeOf(aim)
      A.hit(u, foe, { m: 3.8 * k * kR, kind: 'r', tough: TOUGH.ult, type: ultType(u, l) })
      if (foe.dead) return
      // Stands after the main hit and before the count: the big strike meets the full armour, the
      // extra ones meet what is left, and this debuff is itself ready to be counted.
      A.addFx(foe, { n: FX.removed, k: 'armor', v: -0.45 * k * foe.armor, t: 9, deb: true })
      const errors = ei(u, 'skofyblak', 0) ? Math.min(5, debuffs(foe).length) : 0
      // The number is fixed before the first extra hit. Seven debuffs give 5 hits of 20%, so 100%
      // attack in all; the loop ends early when the foe dies.
      for (let i = 0; i < errors && !foe.dead; i++) A.hit(u, foe, { m: 0.2, kind: 'bonus', noTough: true })
      show(A, u, 'bolt', foe, 40)
    },
  },

  onHit(A, u, t, { kind = '' }) {
    const k = tk(u, 'skofyblak')
    // Bonus hits are left out, so the extra strikes of the ultimate commit no bugs. The empty
    // default for kind lets a hit without one through, and the check of side makes sure that bug
    // gets a foe.
    if (!k || t.side !== 'foe' || t.hp <= 0 || kind === 'dot' || kind === 'break' || kind === 'bonus') return
    // 0.72 * k is a base chance, which A.chance adjusts for this hero and foe.
    if (A.rng() < A.chance(u, t, 0.72 * k)) bug(A, u, t)
  },
  onAnyBreak(A, u, foe) {
    // A plain 65%, without A.chance and without the talent: the first trait alone decides whether
    // a break can commit a bug.
    if (!foe.dead && tr(u, 'skofyblak', 0) && A.rng() < 0.65) bug(A, u, foe)
  },
  // Three debuffs give 1.6, five give 2, and more than five stay at 2.
  dmgMul: (_A, u, t) => (ei(u, 'skofyblak', 1) ? 1 + Math.min(1, 0.2 * debuffs(t).length) : 1),

  text: {
    q: (k) =>
      `Патч на цель: ${P(1.96 * k * kQ)} атаки. На 6 с враг уязвим к квантовому урону и получает его на ${P(0.13 * k)} больше, а в команде так же со стихиями остальных.`,
    e: (k) => `Взлом в радиусе 140: ${P(0.8 * k * kE)} атаки и зависание на 0,8 с. Стойкость падает без проверки уязвимостей.`,
    t: (k) =>
      `Удары с базовым шансом ${P(0.72 * k)} вносят баг на 9 с: урон −10%, броня −8% или скорость −6%. Это не баг, это список изменений.`,
    r: (k) => `Удаление с сервера: ${P(3.8 * k * kR)} атаки и −${P(0.45 * k)} брони на 9 с. Откат не предусмотрен.`,
  },
  tr: [
    { name: 'Исправим в следующей', text: 'Баги живут 12 с, а каждое пробитие врага с шансом 65% вносит ещё один.' },
    { name: KNOWN, text: 'Если на цели 3 ослабления и больше, навык на 6 с снимает ещё 15% брони.' },
  ],
  ei: [
    { name: 'Стек ошибок', text: 'Абсолютная техника бьёт ещё раз за каждое ослабление цели, до 5 раз по 20% атаки.' },
    { name: 'Новый рекорд', text: 'Урон +20% за каждое ослабление цели, рекорд +100%.' },
  ],
}
