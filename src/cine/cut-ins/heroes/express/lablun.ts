// Lablun: he lifts his cane, and a black hole opens above it.
// A small one hops from foe to foe and presses each of them down.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

/**
 * Draws two films from the stage's t and T, with no state carried from one frame to the next. The
 * ult depends on paint order: far rings, foes, black disc, near rings, so that the foes sink into
 * the hole and the rings seem to circle it. The skill moves one orb along a path given by orbAt,
 * and landingAt supplies the moments at which foes are pressed and bursts appear. Those moments
 * must agree with the sound cues at the end.
 */
const { arc, backdrop, burstOn, during, eIn, ell, eOut, foe, hx, lerp, lighter, line } = Kit
const { path, placed, rect, rgba, seg, shine, shockRing, standing, thrown, unarmed, vignette } = Kit
const CANE_TIP = { x: 104, y: 102 }
/**
 * The landings fall at 0.44, 0.58 and 0.72. The literals 0.3 and 0.72 further down and the three
 * hit cues rest on this step, so a change here means changing them too.
 */
const HOP = 0.14
const VIOLET = '#8a3aff'
const HOLE = { x: 214, y: 84 }

/** The far or the near half of the rings around a hole of radius `r`. */
function accretion(g: Context, T: number, r: number, near: boolean): void {
  // On a canvas y grows downwards, so angles from 0 to pi make the lower half, which passes in
  // front of the disc. Both halves need the same T and r, or the rings would break where they
  // meet.
  const from = near ? 0 : Math.PI
  for (let i = 0; i < 3; i++) {
    placed(g, HOLE.x, HOLE.y, -0.3 + 0.1 * Math.sin(2 * T + 2 * i), 1, () => {
      g.globalCompositeOperation = 'lighter'
      g.setLineDash([r, 0.15 * r])
      g.lineDashOffset = -(140 - 30 * i) * T
      arc(
        g,
        rgba(i % 2 ? '#ffffff' : '#ffd890', 0.85 - 0.2 * i),
        3 - i,
        0,
        0,
        r * (1.6 + 0.4 * i),
        r * (0.36 + 0.1 * i),
        from,
        from + Math.PI,
      )
    })
  }
}

function motes(g: Context, T: number, r: number): void {
  lighter(g, () => {
    for (let i = 0; i < 44; i++) {
      const fallen = (0.7 * T + hx(i, 1, 6)) % 1
      const place = (k: number): number[] => {
        const angle = 2 * Math.PI * hx(i, 2, 6) + 4 * k * k
        // The distance shrinks from 130 outside the rim to the rim itself, while the angle winds
        // on with the square of k, so a mote curls faster as it nears the hole.
        const way = r + 130 * (1 - k)
        return [HOLE.x + way * Math.cos(angle), HOLE.y + 0.7 * way * Math.sin(angle)]
      }
      path(g, rgba(i % 3 ? '#c8a0ff' : '#ffe880', 0.2 + fallen), 1.5, [...place(fallen - 0.03), ...place(fallen)])
    }
  })
}

function openTheHole(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const r = lerp(2, 32, eOut(seg(t, 0.25, 1.1)))

  backdrop(S, P, 0.6, '#140620')
  shine(g, HOLE.x, HOLE.y, 20 + 3.2 * r, VIOLET, 0.8)
  motes(g, T, r)
  shockRing(g, '#c8a0ff', 2, HOLE.x, HOLE.y, 1.7 * r, 0.25)
  accretion(g, T, r, false)
  // One after the other loses the floor, and is drawn out towards it.
  const { feet, tall } = Kit.rowOf(P, HOLE.x + 20, 208)
  for (const [i, home] of feet.entries()) {
    const up = Kit.sm(seg(t, 0.5 + 0.14 * i, 1.3 + 0.14 * i)) ** 1.4
    const aside = (i === 1 ? 1 : -1) * 44 * Math.sin(Math.PI * up)
    // The foe is placed by its middle, so it turns and shrinks about its body. At up = 0 this puts
    // the feet exactly on their home spot.
    const [x, y] = [lerp(home.x, HOLE.x, up) + aside, lerp(home.y - tall / 2, HOLE.y + 10, up)]
    // The square holds the shrinking back: at up = 0.5 the size is still about 0.81, and only at 1
    // does it reach 0.25.
    const size = lerp(1, 0.25, up ** 2)
    placed(g, x, y, (i === 1 ? -1 : 1) * 2.6 * up, 1, () => {
      g.scale(size * (1 - 0.25 * Math.sin(Math.PI * up)), size * (1 + 0.35 * Math.sin(Math.PI * up)))
      foe(S, P.foes[i], { x: 0, y: tall / 2, scale: tall / P.foes[i].s, aloft: up > 0, flash: 0.5 * up })
    })
  }
  ell(g, '#000000', HOLE.x, HOLE.y, r, r)
  shockRing(g, '#ffffff', 1.5, HOLE.x, HOLE.y, r, 0.9)
  accretion(g, T, r, true)
  const pose = t < 0.12 ? 'stand' : t < 0.98 ? 'reach' : 'raise'
  const hand = Kit.whole(S, P, 84, { pose, v: { ...Kit.unarmed(P), mouth: t >= 0.98 ? 'open' : undefined } })
  placed(g, hand.x, hand.y, pose === 'reach' ? -0.5 : -1.2, 0.75, () => {
    rect(g, '#3a2a48', -16, -2, 78, 4)
    rect(g, '#a890c0', -16, -2, 78, 1)
    ell(g, '#f2d070', 64, 0, 5, 5)
    ell(g, '#d02838', 64, 0, 2, 2)
    shine(g, 64, 0, 16 + 4 * Math.sin(12 * T), '#ffe880', 0.7)
  })
}

const landingAt = (hop: number): number => 0.44 + HOP * hop

function orbAt(t: number, tops: readonly Kit.Point[]): Kit.Point {
  // Without foes the orb rests on the cane for the whole film, and the indexing below is never
  // reached.
  if (!tops.length || t < 0.3) return CANE_TIP
  if (t >= 0.72) return thrown(tops[2], CANE_TIP, eIn(seg(t, 0.72, 0.92)), 20)
  // At t = 0.5 this gives hop 1, between the landings at 0.44 and 0.58. The cap at 2 keeps
  // rounding just before 0.72 from asking for a fourth target.
  const hop = Math.min(2, Math.floor((t - 0.3) / HOP))
  // On the first hop tops[-1] is undefined, so the throw starts from the cane.
  return thrown(tops[hop - 1] ?? CANE_TIP, tops[hop], seg(t, landingAt(hop - 1), landingAt(hop)), 26)
}

function hopTheOrb(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const n = P.foes.length
  // Middle, first, last. There are three entries whenever a foe exists, as orbAt expects, so a
  // lone foe is struck three times.
  const targets = n ? [Math.floor(n / 2), 0, n - 1].map((i) => P.foes[i]) : []
  const { x, y } = orbAt(
    t,
    targets.map((one) => ({ x: one.x, y: one.y - 0.5 * one.s })),
  )
  const r = lerp(3, 8, eOut(seg(t, 0, 0.3))) * (n ? 1 - seg(t, 0.9, 1) : 1)

  backdrop(S, P, 0.55, '#0e0618')
  for (const one of P.foes) {
    const pressed = targets.some((target, hop) => target === one && during(t - landingAt(hop), 0, 0.12))
    // The count from 0.72 is negative until the last landing, the moment that the falls are timed
    // from.
    foe(S, one, pressed ? { y: one.y + 2, flash: 0.4 } : { felled: [P.elem, t - 0.72] })
  }
  const hand = standing(S, P, 70, 0.8, {
    v: { ...unarmed(P), closed: t >= 0.9 },
    pose: t < 0.24 ? 'raise' : t < 0.9 ? 'reach' : 'proud',
  })
  const cane = t < 0.24 ? -1.4 : t < 0.9 ? -0.35 : -1.2
  placed(g, hand.x, hand.y, cane, 1, () => {
    line(g, '#2a2030', 3, -16, 0, 34, 0)
    line(g, '#a890c0', 1, -16, 0, 34, 0)
    ell(g, '#f2d070', 35, 0, 3, 3)
  })
  for (const [hop, one] of targets.entries()) burstOn(S, 'imag', one, landingAt(hop), 0.8, hop)
  if (r > 0) {
    shine(g, x, y, 3 * r, '#b070ff', 0.7)
    shockRing(g, '#d8b0ff', 1, x, y, 1.6 * r, 0.9)
    ell(g, '#08040e', x, y, r, r)
  }
  vignette(g, 0.4)
}

export const lablun: Kit.HeroFilms = {
  ult: {
    line: 'Финальный кадр, коллеги.',
    side: 'r',
    d: 1.5,
    impact: 'pull',
    sfx: [
      [0.1, 'tech'],
      [0.45, 'rumble'],
      [1, 'whoosh'],
    ],
    act: openTheHole,
  },
  skill: {
    line: 'Три кадра, коллега.',
    d: 1,
    sfx: [
      [0.02, 'glint'],
      [0.44, 'hit'],
      [0.58, 'hit'],
      [0.72, 'hit'],
    ],
    act: hopTheOrb,
  },
}
