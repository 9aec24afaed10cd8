// Quainyk pours fire over a crowd: bombs, heated ground and strikes from orbit.
import type { Arena } from '../../arena/arena.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdAttack, HdHero, HdKit, HdPoint, HdUnit } from '../../types.ts'
import { BURNING, burst, circle, ei, near, P, show, st, TOUGH, tk, tr, ultType } from '../frame.ts'

const { kQ, kR, kT } = TUN
const HOT = 'Горячий ход' // no English: what an effect is known by

/** Charges that set the talent off, and kills for a charge. */
const FULL = 3
/**
 * Kills are counted through the whole bag, not per cast.
 */
const KILLS = 5

declare module '../../types/units.ts' {
  interface HdBags {
    quainyk?: { ch?: number; kills?: number }
  }
}

/**
 * Looks at kind and name but not at who lit the fire, so a burn from anybody else serves as well.
 */
const burning = (u: HdUnit): boolean => u.fx.some((f) => f.k === 'dot' && f.n === BURNING)

function charge(A: Arena, u: HdHero, k: number, count: number): void {
  const bag = st(u, 'quainyk')
  // One call can add several charges. Whatever goes beyond three is dropped: two cups and two more
  // give one burst and leave none.
  bag.ch = (bag.ch ?? 0) + count
  if (bag.ch < FULL) return
  // Emptied before the hits, because they may break or kill foes and so call charge again.
  // Emptying it afterwards would wipe out what they had poured.
  bag.ch = 0
  for (const foe of near(A, u, 220)) A.hit(u, foe, { m: 1.4 * k * kT, kind: 't', tough: TOUGH.basic })
  show(A, u, 'ring', u, 220)
  A.say(u, 'Талант')
}

/** A strike from orbit of full strength, or a weaker one that takes no toughness. */
function orbital(A: Arena, u: HdHero, { x, y }: HdPoint, m: number, type: HdAttack, full: boolean): void {
  A.addArea({
    ...circle(x, y, 200),
    side: 'foe',
    delay: 0.5,
    kind: 'orbit',
    elem: u.elem,
    // Foes are looked up when the strike lands, so those that left the circle within the half
    // second are spared and those that entered are hit.
    onFire(arena, area) {
      for (const foe of arena.unitsIn(area, 'foe')) {
        // Spreading false adds nothing, so a weaker strike carries no tough at all. The list of
        // foes is fixed before the loop, and may hold some that die before their turn.
        const dealt = arena.hit(u, foe, { m, kind: 'r', type, ...(full && { tough: TOUGH.ult }) })
        // One that a burning neighbour took along is no kill of the strike.
        if (dealt && foe.dead) u.en = Math.min(u.enMax, u.en + 5)
      }
      show(arena, u, 'boom', area, 200)
    },
  })
}

export const quainyk: HdKit = {
  q: {
    cost: 35,
    cd: 6,
    aim: 'point',
    range: 260,
    cast(A, u, k, { x, y }) {
      A.addArea({
        ...circle(x, y, 80),
        side: 'foe',
        delay: 0.25,
        kind: 'blast',
        elem: u.elem,
        onFire(arena, area) {
          const spot = { x: area.x, y: area.y, r: 80 }
          // The target gets 2 * k * kQ and its neighbours 0.8 * k * kQ. Only the number of foes
          // struck matters below.
          const struck = burst(arena, u, spot, 2 * k * kQ, 0.8 * k * kQ, { kind: 'q', tough: TOUGH.skill }).length
          const talent = tk(u, 'quainyk')
          // The charge uses the talent's strength, not the skill's k. Five foes pour one cup, six
          // pour two, and without the talent there is nothing to fill.
          if (struck >= 3 && talent && ei(u, 'quainyk', 0)) charge(arena, u, talent, Math.floor(struck / 3))
          show(arena, u, 'boom', area, 80)
        },
      })
      // Sent at the moment of the cast, so the throw is under way while the blast waits out its
      // delay.
      A.emit({ t: 'fx', kind: 'throw', x: u.x, y: u.y, tx: x, ty: y, elem: u.elem })
    },
  },
  e: {
    cost: 30,
    cd: 18,
    aim: 'point',
    range: 260,
    cast(A, u, k, { x, y }) {
      A.addArea({
        ...circle(x, y, 160),
        side: 'foe',
        t: 6,
        kind: 'zone',
        elem: u.elem,
        onTick(arena, area) {
          // The effect lasts half a second and is renewed by the ticks, so a foe that walks off
          // the ground loses it soon after.
          for (const foe of arena.unitsIn(area, 'foe'))
            arena.addFx(foe, { n: HOT, k: 'elemVuln', v: 0.2 * k, t: 0.5, elem: u.elem })
        },
      })
    },
  },
  t: {
    onBreak: (A, u, k) => charge(A, u, k, 1),
    onKill(A, u, k) {
      const bag = st(u, 'quainyk')
      // Never set back to zero; the remainder picks out the fifth kill, the tenth and so on.
      bag.kills = (bag.kills ?? 0) + 1
      if (bag.kills % KILLS === 0) charge(A, u, k, 1)
    },
  },
  r: {
    cd: 65,
    aim: 'point',
    range: 300,
    cast(A, u, k, { x, y }, l) {
      // Strength and attack type are settled at the cast, and the two later strikes reuse them.
      const m = 2.3 * k * kR
      const type = ultType(u, l)
      orbital(A, u, { x, y }, m, type, true)
      if (!ei(u, 'quainyk', 1)) return
      // These delays come on top of the half second in orbital: the main strike lands at 0.5 s,
      // the others at 1 and 1.5 s.
      for (const delay of [0.5, 1])
        A.later(delay, () => {
          // Up to 60 either way on each axis. Even at a corner that is about 85 from the aimed
          // point, which the radius of 200 still covers.
          const dx = (A.rng() - 0.5) * 120
          const dy = (A.rng() - 0.5) * 120
          orbital(A, u, { x: x + dx, y: y + dy }, 0.4 * m, type, false)
        })
    },
  },

  onHit(A, u, t, { kind }) {
    // Burn ticks and breaks are left out, so a fire can't relight itself. The roll stands last and
    // is drawn only if all else fits; moving it forward would shift the arena's later random
    // numbers.
    if (kind === 'dot' || kind === 'break' || t.dead || !tr(u, 'quainyk', 0) || A.rng() >= 0.5) return
    // The damage is 30% of the attack at the time of the hit, and later changes of attack don't
    // reach a burn already lit.
    A.addFx(t, { n: BURNING, k: 'dot', v: 0, t: 6, dps: 0.3 * A.atkOf(u), elem: u.elem, src: u })
  },
  dmgMul: (_A, u, t) => (tr(u, 'quainyk', 1) && burning(t) ? 1.2 : 1),
  onFoeDie(A, u, foe) {
    // Relies on the burn still being among the dead foe's effects when this is called.
    if (!tr(u, 'quainyk', 1) || !burning(foe)) return
    // The dead foe itself is passed over. A burning neighbour killed by this hit can burst in
    // turn.
    for (const f of A.unitsIn(circle(foe.x, foe.y, 64), 'foe'))
      if (f !== foe) A.hit(u, f, { m: 0.4, kind: 'bonus', noTough: true })
    show(A, u, 'boom', foe, 64)
  },

  text: {
    // These factors repeat those in the casts and in charge, so a change of strength has to be
    // made in both places.
    q: (k) => `Кофе с собой, один бросок: взрыв в радиусе 80 даёт цели ${P(2 * k * kQ)} атаки, соседям ${P(0.8 * k * kQ)}.`,
    e: (k) => `Горячий перегон радиусом 160 на 6 с. Враги на нём получают на ${P(0.2 * k)} больше огненного урона.`,
    t: (k) =>
      `Каждое своё пробитие и каждое пятое добивание наливают чашку. От третьей кипяток бьёт всех в радиусе 220: ${P(1.4 * k * kT)} атаки.`,
    r: (k) => `До удара с орбиты полсекунды: ${P(2.3 * k * kR)} атаки в радиусе 200. Кто дальше не едет, оставляет 5 энергии.`,
  },
  tr: [
    { name: 'Кофе убежал', text: 'Удары с шансом 50% поджигают врага на 6 с: 30% атаки в секунду.' },
    {
      name: 'Тёмная обжарка',
      text: 'Горящим врагам достаётся на 20% больше, а погибая, они взрываются: 40% атаки в радиусе 64.',
    },
  ],
  ei: [
    { name: 'Старая карта', text: 'Каждые три врага, которых навык задел разом, наливают ещё чашку таланта.' },
    { name: 'Конечная станция', text: 'За ударом с орбиты следуют ещё два рядом, каждый в 40% силы.' },
  ],
}
