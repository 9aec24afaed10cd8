// Zhiragan: she leaps onto her cloud, calls the thunder and lets a healing rain fall.
// Her skill pours from a gourd.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

/**
 * Draws two healing films, each worked out afresh from the stage's t and T. The ult carries her in
 * one leap to the middle of the coils, where the bolt strikes, and then brings clouds and rain
 * over the allies. The skill throws drops from a gourd to one ally and lets a small cloud rain
 * there. In both, the cloud helper is painted after the rain that falls from it, which hides where
 * the drops begin.
 */
const { arc, backdrop, breath, drifting, dying, eased, eIn, ell, flare, helpedAlly, hero, lerp, lighter, line } = Kit
const { liveBolt, mote, rect, rgba, seg, shine, skyOf, stageEdges, thrown, vignette } = Kit
const TEAL = '#7af0e0'

function cloud(g: Context, x: number, y: number, s: number, top: string, under: string): void {
  // The darker ink goes down first, 3 units lower at scale 1, and the top colour covers all but a
  // rim along the bottom.
  for (const [ink, down] of [
    [under, 3],
    [top, 0],
  ] as const) {
    for (const [dx, dy, r] of [
      [-24, 3, 9],
      [-10, -3, 13],
      [9, -1, 12],
      [24, 4, 8],
    ]) {
      ell(g, ink, x + s * dx, y + s * (dy + down), 1.3 * s * r, 0.8 * s * r)
    }
  }
}

function coils(g: Context, T: number): void {
  lighter(g, () => {
    for (let i = 0; i < 3; i++) {
      const head = (5 - i) * T + 2.1 * i
      for (let part = 0; part < 5; part++) {
        const to = head - 0.7 * part
        // Each part starts where the one before it ends, so five arcs of 0.7 radians join into one
        // tail of 3.5 that thins from 5 to 1.
        arc(g, rgba(TEAL, 0.7 - 0.13 * part), 5 - part, 134, 150, 54 + 20 * i, 26 + 12 * i, to - 0.7, to)
      }
    }
  })
}

function prescribeRain(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const [left, right] = stageEdges(g)
  const leap = seg(t, 0, 0.8)
  const x = lerp(96, 134, leap)
  // The sine lifts her over the top of the leap: at t = 0.4 feet is 262 - 8 - 56 = 198, and it
  // settles at 246.
  const feet = 262 - 16 * leap - 56 * Math.sin(Math.PI * leap)
  const rain = rgba(TEAL, 0.6 * seg(t, 0.6, 0.85))

  skyOf(g, '#0a1a2e', '#2a4a6a')
  for (let i = 0; i < 7; i++) {
    // The remainder sends a cloud back to the start once it has crossed. The margin of 50 at both
    // edges keeps that jump off the stage.
    const drifted = (i / 7 + 0.04 * T) % 1
    cloud(g, lerp(left - 50, right + 50, drifted), 42 + 26 * ((2 * i) % 3), 1.3, '#2c4a6c', '#1a3050')
  }
  // All of them stand on one bank.
  for (let at = left - 20; at < right + 40; at += 42) cloud(g, at, 214, 1.5, '#9cc0da', '#4c6e92')
  const soaked = seg(t, 0.8, 1)
  // There are three places, so this counts on no more than three other allies. The same three
  // numbers come again for the clouds below and have to match. While soaked is 0 the spread adds
  // nothing, and the allies keep their usual pose.
  for (const [i, ally] of Kit.otherAllies(P).entries())
    Kit.standing(S, ally, [36, 228, 280][i]!, 0.56, {
      flip: i > 0,
      ...(soaked && { pose: 'open', v: { mood: 'smile', closed: true } }),
    })
  // A cloud of their own for each, to be taken with rain.
  const brewed = eased(t, 0.62, 0.9)
  for (const i of brewed > 0 ? Kit.otherAllies(P).keys() : []) {
    const at = [36, 228, 280][i]!
    shine(g, at, 150, 44, TEAL, 0.35 * brewed)
    for (let drop = 0; drop < 9; drop++) {
      const fallen = (3 * t + 0.37 * drop) % 1
      line(g, rgba('#c8fff4', 0.9 * brewed), 1, at - 20 + 5 * drop, 96 + 104 * fallen, at - 21 + 5 * drop, 104 + 104 * fallen)
    }
    cloud(g, at, 88, 0.75 * brewed, '#eef8ff', '#a8c8e4')
  }
  coils(g, T)
  shine(g, 134, 110, 100, TEAL, 0.7 * dying(t, 0.6, 1.2))
  if (t > 0.6 && t < 0.8) liveBolt(S, [140, 0, 134, 90], 0, TEAL, 4)
  hero(S, P, x, feet - 52, { s: 0.9, pose: leap < 0.08 ? 'stand' : leap < 0.9 ? 'leap' : t < 1.25 ? 'cheer' : 'open' })
  cloud(g, x, 208, 1.4, '#eef8ff', '#a8c8e4')
  if (t > 0.6) drifting(S, 60, 320, (dropX, y) => line(g, rain, 1, dropX, y, dropX - 1, y + 10))
  flare(S, TEAL, 0.25, 0.6, 0.75)
}

function pourTheMedicine(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  // Rounded so that she bobs by whole pixels, between 193 and 199. Her cloud takes the same value
  // and moves with her.
  const feet = 196 + Math.round(3 * Math.sin(4 * T))

  backdrop(S, P, 0.45, '#081420')
  // A cloud of their own rains on whoever takes it.
  const over = Kit.mateOf(P).x
  // The first drop from the gourd lands at 0.48 and the last at 0.58, so the cloud swells to full
  // size while they are arriving.
  const rains = seg(t, 0.42, 0.52)
  for (let i = 0; i < 16 && rains > 0; i++) {
    const fallen = (2.2 * t + 0.37 * i) % 1
    const x = over - 34 + 4.5 * i
    line(g, Kit.rgba('#a0ffc0', 0.8 * (1 - fallen)), 1.5, x, 96 + 100 * fallen, x - 2, 108 + 100 * fallen)
  }
  const mate = helpedAlly(S, P, 'open')
  if (rains > 0) cloud(g, over, 92, 1.1 * rains, '#e8f0ff', '#a8c8e4')
  for (let i = 0; i < 10 && rains > 0; i++) {
    const splash = (3 * t + 0.31 * i) % 1
    const side = i % 2 ? 1 : -1
    const from = i % 3 ? { x: mate.hand.x, y: mate.hand.y - 3 } : { x: over, y: 106 }
    // The product splash * (1 - splash) draws a small hop: 0 at both ends and 11 high halfway.
    ell(g, Kit.rgba('#c8fff0', 1 - splash), from.x + side * 14 * splash, from.y - 22 * splash * (1 - splash) * 2, 1.6, 1.6)
  }
  cloud(g, 80, feet + 1, 0.9, '#e8f0ff', '#a8c8e4')
  const hand = Kit.acted(S, P, 80, feet, {
    s: 0.74,
    pose: t < 0.24 ? 'raise' : t < 0.75 ? 'reach' : 'cheer',
    v: t > 0.75 ? { closed: true, mouth: 'open' } : undefined,
  })
  const gourd = { x: hand.x + 2, y: hand.y - 2 }
  ell(g, '#bfe0ff', 88, feet + 3, 14, 4)
  ell(g, '#8a5a2a', gourd.x + 3, gourd.y + 8, 6, 6)
  ell(g, '#a8743a', gourd.x, gourd.y, 4, 4)
  rect(g, '#d04040', gourd.x - 2, gourd.y + 3, 7, 1)
  for (let i = 0; i < 6; i++) {
    const flown = seg(t, 0.3 + 0.02 * i, 0.48 + 0.02 * i)
    // A drop is painted only in flight, so none waits at the gourd or lingers on the ally.
    if (flown > 0 && flown < 1) mote(g, thrown(gourd, mate, eIn(flown), 30), 2, '#3a90d0', '#9ad8ff')
  }
  breath(g, 92, feet - 104, seg(t, 0.75, 0.95))
  vignette(g, 0.35)
}

export const zhiragan: Kit.HeroFilms = {
  ult: {
    line: 'Прописываю всем ливень!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.4,
    team: 'heal',
    sfx: [
      [0.1, 'whoosh'],
      [0.6, 'crit'],
      [0.8, 'heal'],
    ],
    act: prescribeRain,
  },
  skill: {
    line: 'Пить, не спорить!',
    d: 0.95,
    sfx: [
      [0.02, 'splash'],
      [0.44, 'heal'],
    ],
    act: pourTheMedicine,
  },
}
