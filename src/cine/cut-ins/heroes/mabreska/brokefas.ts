// Brokefas: three chords between two stacks of loudspeakers, and lightning on each.
// One chord through a small amplifier leaps from foe to foe.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

/**
 * Draws two films of guitar and lightning from the stage's t and T, keeping nothing between
 * frames. The ult is driven by BEATS: the latest chord decides how far the speakers swell, which
 * way the player leans and which stack sends the bolt. The skill follows one chord along a chain,
 * from the guitar to the main foe and from there to the others, with bursts that follow in the
 * same order.
 */
const { backdrop, BAR, blastOrder, burstOn, chestOf, during, ell, FEET, flash } = Kit
const { guitar, hero, lerp, lightCone, liveBolt, mainFoe, path, placed, rect } = Kit
const { reeling, rgba, ring, seg, shine, shockRing, skyOf, sparks, vignette } = Kit
const GUITAR_HEAD = { x: 118, y: 128 }
const VIOLET = '#c07aff'
/**
 * The ult's last three sound cues repeat these times by hand, so both lists must change together.
 */
const BEATS = [0.45, 0.75, 1.05]
const STACKS = [44, 276]

/**
 * The two boxes are 49 high and start at 112 and 161, so they meet without a gap. Swell widens the
 * cones but not the box.
 */
function stack(g: Context, x: number, swell: number): void {
  for (const top of [112, 161]) {
    rect(g, '#4a4260', x - 27, top, 54, 49)
    rect(g, '#15121e', x - 25, top + 2, 50, 45)
    for (const corner of [-27, 23]) rect(g, '#a8a8c0', x + corner, top, 4, 4)
    ell(g, '#5a5274', x, top + 25, 19 + swell, 19 + swell)
    ell(g, '#262034', x, top + 25, 17 + swell, 17 + swell)
    ring(g, '#3c3452', 1, x, top + 25, 12 + swell)
    ell(g, '#8a78b0', x, top + 25, 5 + swell, 5 + swell)
  }
}

function playTheChorus(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const beat = BEATS.findLastIndex((at) => t >= at)
  // Before the first chord beat is -1, and a since of 1 puts kick and ringing at 0, so nothing
  // moves. At t = 0.8 beat is 1 and since is 0.05, which gives a kick of 0.75 and a ringing of
  // 0.8.
  const since = beat < 0 ? 1 : t - BEATS[beat]
  const kick = 1 - seg(since, 0, 0.2)
  const ringing = 1 - seg(since, 0, 0.25)
  const lean = (beat % 2 ? 0.05 : -0.05) * kick

  skyOf(g, '#06040e', '#1a0c2a')
  for (let i = 0; i < 3; i++) lightCone(g, VIOLET, 0.2, 60 + 100 * i, 90 + 70 * i + 70 * Math.sin(3 * T + 2 * i), 44)
  for (const x of STACKS) stack(g, x, 2 * kick)
  placed(g, 160, 262 + 3 * kick, lean, 1, () => {
    hero(S, P, 0, 0)
    placed(g, -6, -88, 0, 1.2, () => Kit.guitar(g, 0, 0, -0.5 - 0.2 * kick))
  })
  // Everything below belongs to a sounding chord and is left out once 0.25 has passed since the
  // beat.
  if (ringing <= 0) return
  // The chords come from the left, right and left stack in turn.
  const from = STACKS[beat % 2]
  liveBolt(S, [from, 112, lerp(from, 160, 0.6), BAR], beat, P.col, 3)
  shine(g, from, 112, 50, P.col, ringing)
  Kit.sparks(g, T, 154, 174, 12, beat, '#e0b0ff', 40)
  for (const x of STACKS) for (const far of [60, 100]) shockRing(g, '#e0b0ff', 2, x, 160, 22 + far * (1 - ringing), ringing)
  flash(g, VIOLET, 0.2 * ringing)
}

function strikeAChord(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const chest = chestOf(main)
  const amp = 1 - seg(t, 0, 0.35)

  backdrop(S, P, 0.55, '#100818')
  rect(g, '#1a1418', 20, 164, 34, 46)
  rect(g, '#3a3040', 22, 166, 30, 42)
  for (const y of [177, 197]) {
    ell(g, '#0a0810', 37, y, 8 + amp * Math.sin(60 * T), 8)
    ell(g, '#8a78b0', 37, y, 2, 2)
  }
  shine(g, 37, 187, 30, VIOLET, 0.7 * amp)
  reeling(S, P, 0.36)
  // Player and guitar are drawn inside one tilted frame, so they sway as one and the hands stay on
  // the strings.
  placed(g, 80, FEET, 0.04 * amp * Math.sin(18 * T), 1, () => {
    hero(S, P, 0, 0, { s: 0.76 })
    placed(g, -2, -66, -0.46, 0.76, () => {
      guitar(g, 0, 0, 0)
      for (let i = 0; i < 4; i++)
        path(g, rgba('#e0c8ff', amp), 1, [-12, 2 * i - 3, 20, 2 * i - 3 + 4 * Math.sin(60 * T + i), 54, 0])
    })
  })
  if (during(t, 0.34, 0.62)) {
    liveBolt(S, [GUITAR_HEAD.x, GUITAR_HEAD.y, chest.x, chest.y], 0, VIOLET, 2)
    for (const [i, one] of blastOrder(P).entries()) {
      if (one !== main) liveBolt(S, [chest.x, chest.y, one.x, chestOf(one).y], i + 1, '#e0b0ff', 1)
    }
  }
  burstOn(S, 'elec', main, 0.38)
  // The others burst 0.1 after the main foe, which makes the chord seem to leap onwards from it.
  for (const [i, one] of blastOrder(P).entries()) if (one !== main) burstOn(S, 'elec', one, 0.48, 0.7, i + 1)
  if (t > 0.7) sparks(g, T, 86, 144, 10, 3, VIOLET, 26)
  vignette(g, 0.35)
}

Kit.addFilms('brokefas', {
  ult: {
    line: 'Раз, два, раз-два — припев!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.4,
    sfx: [
      [0.2, 'confirm'],
      [0.45, 'crit'],
      [0.75, 'crit'],
      [1.05, 'break'],
    ],
    act: playTheChorus,
  },
  skill: {
    line: 'Проверка звука!',
    d: 0.95,
    sfx: [
      [0.02, 'strum'],
      [0.38, 'crit'],
      [0.5, 'hit'],
    ],
    act: strikeAChord,
  },
})
