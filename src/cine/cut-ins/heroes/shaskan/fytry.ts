// Fytry: the curtain parts, and her baton brings the masked singer up on the stage.
// Her skill writes one note in the air.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

const { arc, backdrop, BAR, blastOrder, chestOf, drifting, during, dying, eIn, ell, eOut, flare } = Kit
const { FLOOR, felling, hitAll, lerp, LH, lightCone, lighter, line, LW, mote, poly, ray } = Kit
const { rect, rgba, seg, shine, shockRing, skyOf, stageEdges, standing, thrown, vignette, waning, WIDE_SHIFT } = Kit
const PLEAT = 10

function curtains(g: Context, open: number): void {
  const [left, right] = stageEdges(g)
  const half = (right - left) / 2
  const pleats = half / PLEAT
  const width = lerp(half, 18, open) / pleats
  for (let i = 0; i < pleats; i++) {
    const ink = i % 2 ? '#6a0a1a' : '#8e1226'
    rect(g, ink, Math.floor(left + i * width), 0, Math.ceil(width) + 1, LH)
    rect(g, ink, Math.floor(right - (i + 1) * width), 0, Math.ceil(width) + 1, LH)
  }
  for (const hem of [left + pleats * width, right - pleats * width - 1]) rect(g, '#c8963a', Math.floor(hem), 0, 2, LH)
}

/** She beats time, and gives the entry with the whole arm. */
const BEATS = ['raise', 'lift'] as const

/** Her baton, from the hand that holds it; a red light follows its tip. */
function baton(g: Context, T: number, hand: Kit.Point, heading: number): void {
  const tip = (at: number): Kit.Point => {
    const angle = heading + 0.22 * Math.sin(9 * at)
    return { x: hand.x + 44 * Math.cos(angle), y: hand.y + 44 * Math.sin(angle) }
  }
  const { x, y } = tip(T)
  line(g, '#fff0f0', 2, hand.x, hand.y, x, y)
  for (let dot = 1; dot <= 6; dot++) {
    const before = tip(T - 0.025 * dot)
    ell(g, rgba('#ff2a4a', 1 - dot / 7), before.x, before.y, 2, 2)
  }
  shine(g, x, y, 16, '#ff2a4a', 1)
  Kit.star5(g, x, y, 4, 5 * T, '#ffe8ee')
}

const SCYTHE: Kit.Edge = ['#ff5a80', 16, '#fff0f4', 5]
/** How they sweep through those who stand before the singer. */
const SCYTHES: readonly Kit.Stroke[] = [
  [150, 118, 306, 200],
  [318, 112, 172, 204],
]

function raiseTheCurtain(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eOut(seg(t, 0.35, 1))
  const chord = eOut(seg(t, 1.15, 1.6))
  const ringing = dying(t, 1.15, 1.6)
  const petals = seg(t, 0.6, 0.8)

  skyOf(g, '#14020a', '#12020a', [0.6, '#3a0814'])
  ell(g, '#1a040a', 160, 206, 150, 20)
  arc(g, '#c8963a', 2, 160, 206, 150, 20)
  lightCone(g, '#ffd0c0', 0.1 + 0.16 * risen, 160, 160, 130)
  shine(g, 206, 110, 100, '#ff3a78', 0.5 * risen)
  // The singer bows over the foes, and both scythes come down on them.
  const bow = Kit.eIn(seg(t, 1.02, 1.15))
  S.foe('vebre', 206 + 14 * bow, lerp(268, 208, risen), 170, { a: lerp(0.25, 1, risen), rot: 0.12 * bow })
  Kit.victims(S, P, 244, 206, 1.18)
  for (const [i, cut] of SCYTHES.entries())
    Kit.slashMark(g, SCYTHE, cut, seg(t, 1.08 + 0.06 * i, 1.2 + 0.06 * i), waning(t, 1.26, 1.5))
  const her = { pose: t > 1.08 ? 'strike' : BEATS[Math.floor(t / 0.3) % 2] } as const
  const hand = Kit.acted(S, P, 64, 240, her)
  baton(g, T, hand, t > 1.08 ? 0.2 : -1)
  curtains(g, eOut(seg(t, 0, 0.45)))
  if (petals > 0) drifting(S, 26, 70, (x, y, i) => ell(g, rgba(i % 2 ? '#ff3a5a' : '#b81830', petals), x, y, 3, 1.6, 3 * T + i))
  shine(g, 206, 110, 140 * chord, '#ff4a78', 0.9 * ringing)
  shockRing(g, '#ffd0dc', 3, 206, 110, lerp(20, 180, chord), ringing)
  flare(S, '#ffe8ee', 0.6, 1.15, 1.2625)
}

/** The curtains, drawn back to the edges of the picture. */
function wings(g: Context, sway: number): void {
  const beyond = g._wide ? WIDE_SHIFT : 0
  for (let i = 0; i < 4; i++) {
    const inset = 7 * i - beyond - 2 + sway
    for (const x of [inset, LW - 7 - inset]) rect(g, i % 2 ? '#8a1828' : '#6a1020', Math.round(x), BAR, 7, FLOOR - BAR)
  }
}

/** Its head, stem and flag appear as `k` runs from 0 to 1. */
function quaver(g: Context, { x, y }: Kit.Point, k: number): void {
  const ink = '#c07aff'
  shine(g, x, y - 6, 22, ink, 0.5 * k)
  ell(g, ink, x, y, 5, 3.5, -0.4)
  line(g, ink, 2, x + 4, y, x + 4, y - 18 * seg(k, 0, 0.7))
  ray(g, ink, 3, x + 4, y - 17, 0.8, 10 * seg(k, 0.7, 1))
}

function giveTheNote(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const note = { x: 134, y: 84 }
  const lit = seg(t, 0.02, 0.25)

  backdrop(S, P, 0.7, '#0a0410')
  wings(g, 2 * Math.sin(3 * T) * waning(t, 0.75, 1))
  felling(S, P, 0.44)
  const hand = standing(S, P, 84, 0.8, {
    pose: t < 0.34 ? 'raise' : t < 0.7 ? 'strike' : 'open',
    v: { closed: t < 0.3 || t > 0.7 },
  })
  lighter(g, () => poly(g, rgba('#fff0d0', 0.2 * lit), [78, BAR, 90, BAR, 84 + 40 * lit, FLOOR, 84 - 40 * lit, FLOOR]))
  ray(g, '#e8e0d0', 1.5, hand.x, hand.y, t < 0.34 ? -1.1 : 0.1, 26)
  if (during(t, 0.15, 0.45)) quaver(g, note, seg(t, 0.15, 0.35))
  for (const [i, one] of blastOrder(P).entries()) {
    const flown = seg(t - 0.04 * i, 0.35, 0.45)
    if (flown > 0 && flown < 1) mote(g, thrown(note, chestOf(one), eIn(flown)), 2.5, '#c07aff', '#e0c0ff')
  }
  hitAll(g, P, t, 0.44, 0.04, 'quant')
  vignette(g, 0.45)
}

export const fytry: Kit.HeroFilms = {
  ult: {
    line: 'Тишина в партере. Вебре, ваш выход.',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.45, 'whoosh'],
      [0.8, 'ult'],
      [1.18, 'crit'],
    ],
    act: raiseTheCurtain,
  },
  skill: {
    line: 'Галёрка, тише.',
    d: 1,
    sfx: [
      [0.02, 'strum'],
      [0.44, 'crit'],
    ],
    act: giveTheNote,
  },
}
