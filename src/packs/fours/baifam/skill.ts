// Baifam: a warm tin, tossed through the snow to whoever needs it.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const {
  backdrop,
  eased,
  SKILL_FEET,
  helpedAlly,
  lerp,
  lighter,
  moveOf,
  placed,
  poly,
  rect,
  rgba,
  seg,
  addGlow,
  snowfall,
  sparks,
} = Kit
const { standing, thrown, vignette } = Kit

const WARMTH = '#60ff90'
/**
 * Three stages of raising the arm. The film picks one with Math.round(2 × lifted), which gives 0,
 * 1 or 2, so the list must keep three entries unless that factor changes too.
 */
const LIFTS = moveOf([
  [0, 0, [0, 0], [12, 22], [0, 0], [0, 0]],
  [0, 0, [0, 0], [4, 80, 0.8], [0, 0], [0, 0]],
  [0, 0, [0, 0], [60, 146], [0, 0], [0, 0]],
])

function tossATin(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  // The phases follow one another: lift until 0.2, flight from 0.22 to 0.45, feeding until 0.6,
  // fading until 0.9. The last one ends together with the film, whose `d` is 0.9.
  const lifted = seg(t, 0, 0.2)
  const flown = seg(t, 0.22, 0.45)
  const fed = eased(t, 0.45, 0.6)
  const left = 1 - seg(t, 0.75, 0.9)

  backdrop(S, P, 0.45, '#081620')
  snowfall(g, T, 40, 31, { a: 0.6, wind: 20 })
  standing(S, P, 84, 0.7, { pose: flown < 1 ? LIFTS[Math.round(2 * lifted)] : 'stand' })
  const ally = helpedAlly(S, P)
  if (flown < 1) {
    // The lift is over before the flight begins, so the throw starts from a fixed point 90 above
    // her feet.
    const { x, y } = thrown({ x: 104, y: SKILL_FEET - lerp(60, 90, lifted) }, ally, flown, 40)
    placed(g, x, y, 10 * flown, 1, () => {
      rect(g, '#c8c8d0', -4, -5, 8, 10)
      rect(g, '#d04040', -4, -2, 8, 4)
    })
  } else {
    // `fed` makes the glow and the mark grow after the tin lands, and `left` fades them out.
    addGlow(g, ally.x, ally.y, 34 * fed, WARMTH, left)
    lighter(g, () => placed(g, ally.x, ally.y, 0, fed, () => poly(g, rgba('#a0ffc0', left), [0, -12, 12, 8, -12, 8])))
    sparks(g, T, ally.x, ally.y, 12, 3, WARMTH, 34)
  }
  // A small red triangle comes down over the spot where she stands, from y 60 to y 96, and rests
  // there from 0.88.
  if (t > 0.7) placed(g, 84, lerp(60, 96, eased(t, 0.7, 0.88)), 0, 1, () => poly(g, '#d06050', [0, -9, 9, 0, -9, 0]))
  vignette(g, 0.35)
}

Kit.addFilms('baifam', {
  skill: {
    line: 'Приём. Лови паёк.',
    d: 0.9,
    sfx: [
      [0.02, 'snap'],
      [0.42, 'heal'],
      [0.6, 'buff'],
    ],
    act: tossATin,
  },
})
