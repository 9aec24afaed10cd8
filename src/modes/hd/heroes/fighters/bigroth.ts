// Bigroth stands among the foes, and her robot Tresodrun answers whoever strikes her.
import type { Arena } from '../../arena/arena.ts'
import { lvlK } from '../../arena/stats.ts'
import { N } from '../../math/trig.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdFoe, HdHero, HdKit } from '../../types.ts'
import { circle, dropFx, ei, has, near, P, show, st, TOUGH, tk, tr } from '../frame.ts'

/**
 * Damage factors shared by the kits, one for each ability. The English lines, written for k = 1,
 * show their size: 1.2 * kQ reads 192% there, 0.6 * kE reads 72% and kT reads 100%.
 */
const { kQ, kE, kT } = TUN

// no English: what effects are known by
const FX = {
  mark: 'Метка Тресодрун',
  beside: 'Тресодрун рядом',
  whoThere: 'Он спрашивает, кто там',
  council: 'Семейный совет',
  attention: 'Семейный совет: внимание',
}
/**
 * Names both the effect and the entry in tr below, so one constant keeps the two alike.
 */
const WARM = 'У робота тепло'
const WORD = 'Слово робота'

/** Seconds between two answers to one foe. */
const PAUSE = 1

/**
 * Adds this kit's own bag to the shared HdBags, reached through st(u, 'bigroth'). Its fields are
 * optional, so each reader brings its own default.
 */
declare module '../../types/units.ts' {
  interface HdBags {
    bigroth?: {
      /** Time of the last answer by foe. */
      cnt?: Map<number, number>
      /** Stronger answers left, and until when. */
      promise?: number
      promiseT?: number
    }
  }
}

/** One answer of the robot. */
function tresodrun(A: Arena, u: HdHero, foe: HdFoe, big: boolean): void {
  const trained = tr(u, 'bigroth', 0)
  // Without a talent factor the answer falls back to that of level 1, which lets the ultimate's
  // promise work for a hero who doesn't hold the talent. The factors multiply: a trained robot
  // giving a promised answer strikes at 1.3 * 2 = 2.6 times the usual.
  const m = (tk(u, 'bigroth') || lvlK('t', 1)) * kT * (trained ? 1.3 : 1) * (big ? 2 : 1)
  // A promised answer reaches 96 whether trained or not. Radius 0 means that the offender alone is
  // struck, and then no area is searched.
  const r = big ? 96 : trained ? 64 : 0
  const foes = r ? A.unitsIn(circle(foe.x, foe.y, r), 'foe') : [foe]
  for (const f of foes) A.hit(u, f, { m, kind: 'bonus', tough: TOUGH.basic / 2 })
  show(A, u, 'tresodrun', foe, r || 24)
}

function counter(A: Arena, u: HdHero, foe: HdFoe): void {
  const bag = st(u, 'bigroth')
  bag.cnt ??= new Map()
  // One foe's pause doesn't hold up the answer to another. The default of -9 lies far enough back
  // for a first answer at time 0: 0 - (-9) = 9, well over PAUSE. Returning here also leaves the
  // mark and the promise untouched.
  if (A.time - (bag.cnt.get(foe.uid) ?? -9) < PAUSE) return
  bag.cnt.set(foe.uid, A.time)
  A.addFx(foe, { n: FX.mark, k: 'mark', v: 1, t: 30 })
  const { promise = 0, promiseT = 0 } = bag
  // A promise needs both an answer left and an open window. It is paid for only when the answer is
  // really given, so blows that fall within the pause use up nothing.
  const big = promise > 0 && A.time < promiseT
  if (big) bag.promise = promise - 1
  tresodrun(A, u, foe, big)
}

export const bigroth: HdKit = {
  q: {
    cost: 35,
    cd: 8,
    aim: 'self',
    cast(A, u, k) {
      for (const foe of near(A, u, 160)) {
        // Looked up before the mark is dropped below. With k * kQ at 1.6 an unmarked foe takes
        // 192% and a marked one 384%, which the text tells as 192% and another 192%.
        const marked = foe.fx.some((f) => f.n === FX.mark)
        A.hit(u, foe, { m: (marked ? 2.4 : 1.2) * k * kQ, kind: 'q', tough: TOUGH.skill })
        dropFx(foe, (f) => f.n === FX.mark)
      }
      show(A, u, 'tresodrun', u, 160)
    },
  },
  e: {
    cost: 30,
    cd: 16,
    aim: 'self',
    cast(A, u, k) {
      for (const foe of near(A, u, 120)) A.hit(u, foe, { m: 0.6 * k * kE, kind: 'e', tough: TOUGH.tech })
      // A wider circle than that of the blow, so a foe between the two is taunted without being
      // hurt. The taunt comes with a direct change of target, so the foe turns to her at once.
      for (const foe of near(A, u, 160)) {
        A.addFx(foe, { n: FX.whoThere, k: 'taunt', v: 1, t: 3, src: u })
        foe.tgt = u.uid
      }
      show(A, u, 'ring', u, 220)
    },
  },
  t: {},
  r: {
    cd: 60,
    aim: 'self',
    cast(A, u, k) {
      A.addFx(u, { n: FX.council, k: 'dr', v: 0.25 * k, t: 6 })
      A.addFx(u, { n: FX.attention, k: 'aggroP', v: 3, t: 6 })
      if (tr(u, 'bigroth', 1)) A.addFx(u, { n: WARM, k: 'ccImmune', v: 1, t: 6 })
      if (ei(u, 'bigroth', 0)) A.addFx(u, { n: WORD, k: 'atk', v: 0.3, t: 6 })
      const bag = st(u, 'bigroth')
      // Set anew, not added to: answers left from an earlier cast don't pile up. The window of 6 s
      // matches the effects above, and answers not given by then lapse.
      bag.promise = ei(u, 'bigroth', 1) ? 3 : 2
      bag.promiseT = A.time + 6
      show(A, u, 'ring', u, 96)
    },
  },

  onHurt(A, u, foe) {
    if (foe.dead) return
    // Holding the talent and having learned it are two things. With the talent held at level 0, tk
    // gives nothing and has is still true, so even an open window brings no answer. A hero without
    // that part is answered for all through the window, at usual strength once the stronger
    // answers are spent.
    const promised = !has(u, 'bigroth.t') && A.time < (st(u, 'bigroth').promiseT ?? 0)
    if (tk(u, 'bigroth') || promised) counter(A, u, foe)
  },
  onAllyHurt(A, u, ally, foe) {
    // Heroes are left out, since this is meant for turrets and the base. Nothing here asks for the
    // talent: without its factor tresodrun counts as level 1.
    if (ally.kind === 'hero' || foe.dead || !ei(u, 'bigroth', 1)) return
    // The chance is rolled only for an ally within 300. An answer given here shares the foe's
    // pause and the promised answers with onHurt, so a foe that hits Bigroth and a turret in the
    // same second is answered once.
    if (N.hypot(ally.x - u.x, ally.y - u.y) <= 300 && A.rng() < 0.5) counter(A, u, foe)
  },
  tick(A, u) {
    const k = tk(u, 'bigroth')
    // Lasts half a second and is renewed by each tick, so it runs out by itself once tk gives
    // nothing.
    if (k) A.addFx(u, { n: FX.beside, k: 'dr', v: 0.1 * k, t: 0.5 })
  },

  text: {
    // Radii and seconds are written out in these sentences, while the shares are worked out from
    // k. A change to a number in a cast has to be made here too, and in the English dictionary,
    // whose keys repeat the sentences.
    q: (k) =>
      `Тресодрун машет всем в радиусе 160, это ${P(1.2 * k * kQ)} атаки. Отмеченным машет ещё на ${P(1.2 * k * kQ)}, и метки стираются.`,
    e: (k) =>
      `Тресодрун спрашивает, кто там: ${P(0.6 * k * kE)} атаки в радиусе 120. Враги в радиусе 160 идут отвечать и 3 с бьют только Бигрот.`,
    t: (k) =>
      `Бигрот получает на ${P(0.1 * k)} меньше урона. Обидчика Тресодрун метит и бьёт на ${P(k * kT)} атаки, каждого не чаще раза в секунду.`,
    // Names the plain case of 2 answers. The third one belongs to the second entry of ei and is
    // told there.
    r: (k) =>
      `Бигрот 6 с получает на ${P(0.25 * k)} меньше урона и притягивает удары врагов. Тресодрун обещает 2 ответа вдвое сильнее, сразу на радиус 96.`,
  },
  tr: [
    {
      name: 'Он тренировался',
      text: 'Ответы Тресодрун на 30% сильнее и достают врагов в радиусе 64, и он просит его похвалить.',
    },
    { name: WARM, text: 'После абсолютной техники Тресодрун 6 с греет: ни оглушить, ни заморозить.' },
  ],
  ei: [
    { name: WORD, text: 'Тресодрун обещал, что после абсолютной техники атака на 6 с выше на 30%.' },
    {
      name: 'Вся родня',
      text: 'Тресодрун с шансом 50% отвечает и за турели и базу в радиусе 300, а сильных ответов после абсолютной техники 3.',
    },
  ],
}
