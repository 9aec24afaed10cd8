// Lablun plays with gravity: he slows the foes, holds them back and draws them together.
import type { Arena } from '../../arena/arena.ts'
import { after } from '../../arena/holdings.ts'
import { isBroken } from '../../arena/units.ts'
import { N } from '../../math/trig.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdHero, HdKit } from '../../types.ts'
import { bounce, circle, ei, foeOf, near, P, show, st, TOUGH, tk, tr, ultType } from '../frame.ts'

/**
 * custom holds numbers for single heroes; the one used here scales the damage of e.
 */
const { kQ, kE, kR, custom } = TUN

// no English: what effects are known by
const FX = { storyboard: 'Раскадровка', still: 'Стоп-кадр', end: 'Конец серии' }
/**
 * Names the effect of the ultimate's finale and titles the first trait, so a rename reaches both.
 */
const BREATHLESS = 'Зал затаил дыхание'

declare module '../../types/units.ts' {
  interface HdBags {
    /** Repeats left after the ultimate. */
    lablun?: { legacy?: number }
  }
}

/** Uses up a repeat; false when none is left. */
function repeats(u: HdHero): boolean {
  // Both a missing and a spent count give false. The call itself takes a repeat away, so ask just
  // when the extra hit is really going to be dealt. The skill and the basic attack draw on the
  // same 2.
  const bag = st(u, 'lablun')
  if (!bag.legacy) return false
  bag.legacy--
  return true
}

/** Draws the foes towards the point, and stops short of it. */
function gather(A: Arena, x: number, y: number, r: number): void {
  for (const foe of A.unitsIn(circle(x, y, r), 'foe')) {
    const dist = N.hypot(foe.x - x, foe.y - y)
    // A push drives a foe away from the given point, so that point is the centre mirrored across
    // the foe: with the centre at 0 and the foe at 50 it lies at 100, and the foe goes inwards.
    // Full pushes take it from 50 to 36, 22 and then 10, where it rests. Stopping at 10 keeps foes
    // from being thrown past the centre and back.
    if (dist > 12) A.push(foe, 2 * foe.x - x, 2 * foe.y - y, Math.min(14, dist - 10))
  }
}

/**
 * The skill, the technique and onHit are tied by the slow: the first two put it on, and onHit
 * answers hits on whoever carries it. The ultimate supplies the repeats that the skill and
 * basicPre spend.
 */
export const lablun: HdKit = {
  q: {
    cost: 30,
    cd: 5,
    aim: 'target',
    range: 260,
    cast(A, u, k, aim) {
      bounce(A, foeOf(aim), ei(u, 'lablun', 1) ? 5 : 3, 140, (foe) => {
        A.hit(u, foe, { m: 0.72 * k * kQ, kind: 'q', tough: TOUGH.basic })
        // The hit before may have killed the foe, so it is checked first. The 0.75 is a base
        // chance that A.chance adjusts for this pair of hero and foe.
        if (!foe.dead && A.rng() < A.chance(u, foe, 0.75)) A.addFx(foe, { n: FX.storyboard, k: 'slow', v: 0.1, t: 6 })
        // Asked anew for each foe struck, so one skill can spend both repeats, on the first two
        // foes of the bounce.
        if (repeats(u)) A.hit(u, foe, { m: 0.8, kind: 'bonus', noTough: true })
        show(A, u, 'boom', foe, 22)
      })
    },
  },
  e: {
    cost: 35,
    cd: 14,
    aim: 'self',
    cast(A, u, k) {
      for (const foe of near(A, u, 160)) {
        A.push(foe, u.x, u.y, 64)
        // The slow goes on before the hit in the next line, so onHit can already find it there and
        // add its second hit.
        A.addFx(foe, { n: FX.still, k: 'slow', v: 0.3 * k, t: 3 })
        // Just the damage depends on u.kit; the push and the slow happen either way.
        if (u.kit) A.hit(u, foe, { m: custom.lablunPrison * k * kE, kind: 'e', tough: TOUGH.tech })
      }
      show(A, u, 'ring', u, 160)
    },
  },
  t: {},
  r: {
    cd: 60,
    aim: 'point',
    range: 300,
    // Two parts share one centre and radius: an area that pulls every 0.1 s for 3 s, and a finale
    // set for the moment the area runs out. Change the 3 s or the 180 in both, or the strike no
    // longer fits the pull.
    cast(A, u, k, { x, y }, l) {
      A.addArea({
        ...circle(x, y, 180),
        side: 'foe',
        t: 3,
        every: 0.1,
        kind: 'zone',
        elem: u.elem,
        onTick: (arena) => gather(arena, x, y, 180),
      })
      // Settled at the cast, outside the delayed part, so the finale strikes with the type that
      // held when the ultimate began.
      const type = ultType(u, l)
      A.later(3, () => {
        // Foes are looked up at the finale: those who got out are spared, those who came in late
        // are struck.
        for (const foe of A.unitsIn(circle(x, y, 180), 'foe')) {
          A.hit(u, foe, { m: 1.5 * k * kR, kind: 'r', tough: TOUGH.ult, type })
          A.addFx(foe, { n: FX.end, k: 'stun', v: 1, t: 2 })
          // Comes after the hit, so the extra 12% help the damage that follows and not the finale
          // itself.
          if (tr(u, 'lablun', 0)) A.addFx(foe, { n: BREATHLESS, k: 'vuln', v: 0.12, t: 6, deb: true })
        }
        // Sets the count and doesn't add to it: a repeat left from an earlier ultimate is lost,
        // and 2 is the most there can be. They are granted even if the finale struck nobody.
        if (ei(u, 'lablun', 0)) st(u, 'lablun').legacy = 2
        show(A, u, 'boom', { x, y }, 180)
      })
    },
  },

  basicPre(A, u, _t, o) {
    // The repeat is spent while the attack is being prepared; the extra hit itself is left to
    // after, which ties it to this attack's options.
    if (repeats(u)) after(A, o, (_A, t) => A.hit(u, t, { m: 0.5, kind: 'bonus', noTough: true }))
  },
  onHit(A, u, t, { kind }) {
    // The answer below is itself a bonus hit. Were bonus let through, a slowed foe would draw one
    // answer after another until it died.
    if (t.hp <= 0 || kind === 'bonus' || kind === 'dot' || kind === 'break') return
    const k = tk(u, 'lablun')
    // At a k of 1 a hit on a slowed foe adds 60% attack. Any slow will do, whoever put it there.
    if (k && A.has(t, 'slow')) A.hit(u, t, { m: 0.6 * k, kind: 'bonus', noTough: true })
  },
  // 1 leaves the damage as it is; a broken foe and the second trait together make it 1.2.
  dmgMul: (_A, u, t) => (isBroken(t) && tr(u, 'lablun', 1) ? 1.2 : 1),

  text: {
    // The 3 foes, 75%, 10% and 6 s are typed by hand and must follow the numbers in q.
    q: (k) =>
      `Раскадровка на 3 врагов: мазок скачет от одного к другому, каждому ${P(0.72 * k * kQ)} атаки и, с базовым шансом 75%, замедление 10% на 6 с.`,
    e: (k) => `Стоп, снято: врагов в радиусе 160 отбрасывает на 64 и замедляет на ${P(0.3 * k)} на 3 с.`,
    t: (k) => `Замедленный враг, коллега, играет сцену дважды: к каждому удару Лаблун добавляется мнимый на ${P(0.6 * k)} атаки.`,
    r: (k) => `Кадр первый: 3 с всех в радиусе 180 тянет в одну точку. Кадр второй: ${P(1.5 * k * kR)} атаки и оглушение на 2 с.`,
  },
  tr: [
    { name: BREATHLESS, text: 'После финала абсолютной техники враги 6 с получают на 12% больше урона.' },
    { name: 'Крупный план, коллега', text: 'Пробитых врагов Лаблун снимает крупно: урон по ним +20%.' },
  ],
  ei: [
    {
      name: 'Повторный показ',
      text: 'Абсолютная техника даёт 2 повтора: обычной атаке они добавляют 50% атаки, кадру навыка 80%.',
    },
    { name: 'Последняя серия', text: 'В раскадровке навыка 5 врагов вместо 3.' },
  ],
}
