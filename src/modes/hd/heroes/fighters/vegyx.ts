// Vegyx dashes from kill to kill: each one gives her the skill back.
import type { Arena } from '../../arena/arena.ts'
import { partSlot } from '../../arena/holdings.ts'
import { TUN } from '../../tables/constants.ts'
import type { HdActive, HdHero, HdKit, HdSlot, HdUnit } from '../../types.ts'
import { ei, foeOf, has, P, show, st, TOUGH, tk, tr, ultType } from '../frame.ts'

/**
 * Judging by the English lines at k = 1, 2.2 * kQ is 352% and 4.25 * kR is 1063%.
 */
const { kQ, kR, custom } = TUN

// no English: what effects are known by
const FX = { surge: 'Усиление', haste: 'Ускорение', pace: 'Ускорение: шаг', quiet: 'Тихо' }
const POLLEN = 'Пыльца'

/** Seconds between two resets by the talent. */
const RESET = 1.5

declare module '../../types/units.ts' {
  interface HdBags {
    vegyx?: {
      /** Factor of the last technique. */
      ghostK?: number
      /** Time of the talent's last reset. */
      resetAt?: number
      /** Whom the butterflies strike along with her, until when and how hard. */
      vortex?: { uid: number; until: number; amt: number }
    }
  }
}
/**
 * Lets a hit carry a mark of its origin, which onHit reads to keep the butterflies from answering
 * their own strike.
 */
declare module '../../types/effects.ts' {
  interface HdHit {
    /** A strike of the butterflies. */
    vortex?: boolean
  }
}

function resurge(A: Arena, u: HdHero, k: number, t: number): void {
  A.addFx(u, { n: FX.surge, k: 'dmg', v: 0.4 * k, t })
  // Lasts as long as the raised damage, so the two run out together whatever time the caller
  // gives.
  if (tr(u, 'vegyx', 0)) A.addFx(u, { n: POLLEN, k: 'pen', v: 0.3, t })
}

/** The butterflies leave a fallen foe for the nearest one. */
function flyOn(A: Arena, u: HdHero, foe: HdUnit): void {
  const bag = st(u, 'vegyx')
  const { vortex } = bag
  // Hears of every fallen foe through onFoeDie, so deaths of others and butterflies past their
  // time are sorted out here.
  if (!vortex || vortex.uid !== foe.uid || A.time >= vortex.until) return
  const next = A.nearestFoe(foe.x, foe.y, 300, (f) => f !== foe)
  // Time and strength are carried over unchanged: butterflies that fly on after 5 s have 3 s left.
  // With nobody else within 300 the bag is emptied and they are gone.
  bag.vortex = next && { ...vortex, uid: next.uid }
}

const leap = (A: Arena, u: HdHero, t: HdUnit, most: number): void => A.dash(u, t.x, t.y, most, u.r + t.r + 2)

/** The slot that a kill makes ready: the skill's, or the last one cast that doesn't rest for long. */
function resetSlot(A: Arena, u: HdHero): HdActive | undefined {
  const own = partSlot(u, 'vegyx', 'q') as HdActive | undefined
  if (own) return own
  // Reached when the hero doesn't hold the skill of this kit. Nothing cast yet, or a piece resting
  // longer than custom.vegyxCd, leaves nothing to make ready.
  const last = u.lastCast as HdActive | undefined
  const piece = last && (A.pieceOf(u, last) as HdSlot | undefined)
  return piece && piece.cd <= custom.vegyxCd ? last : undefined
}

export const vegyx: HdKit = {
  q: {
    cost: 30,
    cd: 7,
    aim: 'target',
    range: 200,
    charges: (u) => (ei(u, 'vegyx', 0) ? 2 : 1),
    cast(A, u, k, aim) {
      const foe = foeOf(aim)
      leap(A, u, foe, 200)
      A.hit(u, foe, { m: 2.2 * k * kQ, kind: 'q', tough: TOUGH.skill })
      // Shared by both effects so that their strength, time and stacking stay equal. Spreading
      // false adds nothing, so without the first entry of ei no max is given.
      const more = { v: 0.25 * k, t: 6, ...(ei(u, 'vegyx', 0) && { max: 2 }) }
      A.addFx(u, { n: FX.haste, k: 'aspd', ...more })
      A.addFx(u, { n: FX.pace, k: 'mspd', ...more })
      show(A, u, 'slash', foe)
    },
  },
  e: {
    cost: 35,
    cd: 18,
    aim: 'self',
    cast(A, u, k) {
      A.addFx(u, { n: FX.quiet, k: 'invis', v: 1, t: 3 })
      // Saved for onHit, where the first blow from hiding turns it into the strength of the surge.
      st(u, 'vegyx').ghostK = k
      // Foes already after her are made to let go. Those with another target keep it.
      for (const foe of A.foes()) if (foe.tgt === u.uid) foe.tgt = undefined
      show(A, u, 'ring', u, 40)
    },
  },
  t: {
    onKill(A, u, k) {
      const slot = resetSlot(A, u)
      const bag = st(u, 'vegyx')
      // The limit of 1.5 s covers the reset only, the surge below comes with each kill. The
      // default of -9 lets a first kill at time 0 pass.
      if (slot && A.time - (bag.resetAt ?? -9) >= RESET) {
        u.cd[slot] = 0
        bag.resetAt = A.time
      }
      resurge(A, u, k, 4)
      A.say(u, 'Талант')
    },
  },
  r: {
    cd: 50,
    aim: 'target',
    range: 300,
    cast(A, u, k, aim, l) {
      const foe = foeOf(aim)
      leap(A, u, foe, 300)
      // Worked out before the blow and before the surge, and used again for the butterflies'
      // share.
      const amt = 4.25 * k * kR * A.atkOf(u)
      A.hit(u, foe, { amt, kind: 'r', tough: TOUGH.ult, type: ultType(u, l) })
      // Comes after the blow, so this ultimate isn't raised by its own surge. A hero without the
      // talent gets the surge at the ultimate's factor.
      resurge(A, u, tk(u, 'vegyx') || k, 6)
      // Set after the blow as well, so the ultimate doesn't set off the butterflies it has just
      // brought. An amount of 1000 makes 150 for each later hit.
      if (ei(u, 'vegyx', 1)) st(u, 'vegyx').vortex = { uid: foe.uid, until: A.time + 8, amt: 0.15 * amt }
      // If the blow killed, onFoeDie had its turn before these butterflies were there, so they are
      // sent on here.
      if (foe.dead) flyOn(A, u, foe)
      A.emit({ t: 'fx', kind: 'slash', x: foe.x, y: foe.y, elem: u.elem, big: true })
    },
  },

  onHit(A, u, t, o) {
    const bag = st(u, 'vegyx')
    // Looks for any kind of invisibility, not only that of her own technique. The first blow ends
    // it, and 0.6 stands in when the technique was never cast.
    const hidden = u.fx.findIndex((f) => f.k === 'invis')
    if (hidden >= 0) {
      u.fx.splice(hidden, 1)
      resurge(A, u, bag.ghostK ?? 0.6, 4)
    }
    // Each basic attack takes 0.6 s off the skill, down to 0. The check that she holds the skill
    // makes sure there is a slot to write to.
    if (o.basic && tr(u, 'vegyx', 1) && has(u, 'vegyx.q')) {
      const slot = partSlot(u, 'vegyx', 'q') as HdActive
      u.cd[slot] = Math.max(0, u.cd[slot] - 0.6)
    }
    const { vortex } = bag
    // A.hit leads back into this hook. Without the check of o.vortex each strike of the
    // butterflies would call the next one without end.
    if (vortex && !o.vortex && t.uid === vortex.uid && A.time < vortex.until)
      A.hit(u, t, { amt: vortex.amt, kind: 'bonus', noTough: true, noCrit: true, vortex: true })
  },
  onFoeDie: flyOn,

  text: {
    q: (k) => `Тихий рывок к врагу, до 200: ${P(2.2 * k * kQ)} атаки. Скорость атаки и шага +${P(0.25 * k)} на 6 с.`,
    e: () => 'Лампы погасли: 3 с враги не видят Вегикс. Первый удар из темноты на 4 с повышает урон.',
    // A kill by the skill itself is excepted in the text because its cast sets the cooldown when
    // it is over and so writes over the reset.
    t: (k) =>
      `Одной лампой меньше: добивание повышает урон на ${P(0.4 * k)} на 4 с и возвращает навык, если гасил не он, не чаще раза в 1,5 с.`,
    r: (k) => `Рывок к врагу, до 300, и ни звука: ${P(4.25 * k * kR)} атаки. Ещё 6 с урон повышен.`,
  },
  tr: [
    { name: POLLEN, text: 'Пока урон повышен, удары Вегикс не замечают 30% брони.' },
    { name: 'Короткий шаг', text: 'Каждая обычная атака тихо приближает навык на 0,6 с.' },
  ],
  ei: [
    { name: 'Ещё тише', text: 'Навык держит 2 заряда, и ускорение от него складывается дважды.' },
    {
      name: 'Бабочки не спят',
      text: 'Абсолютная техника на 8 с сажает на цель бабочек: каждый удар Вегикс по ней приносит ещё 15% урона техники, а с погасшей цели они летят к соседней.',
    },
  ],
}
