// Greplek presents a bill and sends his pet to collect.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chestOf, dethain, during, eased, eIn, ell, lightBeam, mainFoe, placed } = Kit
const { rect, flashing, rgba, ring, seg, shine, standing, thrown, vignette, waning } = Kit

function bill(g: Context, out: number): void {
  placed(g, 98, 152, 0.2 * out, out, () => {
    rect(g, '#f0ecd8', 0, -24, 18, 24)
    rect(g, '#2a2a34', 3, -20, 12, 1)
    rect(g, '#2a2a34', 3, -16, 9, 1)
    if (out > 0.9) ring(g, '#d04040', 1.5, 11, -7, 4)
  })
}

function sendTheCollector(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const body = chestOf(main)
  const perch = { x: 104, y: 102 }
  const dive = eIn(seg(t, 0.25, 0.42))
  const back = eased(t, 0.62, 0.9)
  const pet = back > 0 ? thrown(body, { x: 104, y: 82 }, back, 30) : thrown(perch, body, dive)
  const coin = { x: body.x + 0.5 * main.s, y: body.y - 0.6 * main.s }
  const popped = eased(t, 0.44, 0.6)

  backdrop(S, P, 0.55, '#1a1004')
  flashing(S, P, 0.5, during(t, 0.4, 0.6))
  standing(S, P, 80, 0.76)
  if (t < 0.45) bill(g, eased(t, 0.02, 0.25))
  if (during(t, 0.25, 0.45)) {
    lightBeam(g, '#ff8a20', 5, thrown(perch, body, 0.4 * dive), pet, 0.7)
    shine(g, pet.x, pet.y, 14, '#ffb040', 0.8)
  }
  dethain(g, pet.x, pet.y + (t < 0.25 ? 2 * Math.sin(10 * T) : 0), 1.4, back > 0 ? 0 : 6 * dive)
  burstOn(S, 'fire', main, 0.42)
  ell(g, rgba('#ffd060', waning(t, 0.85, 0.95)), coin.x, coin.y, 6 * popped, 6 * popped)
  ell(g, rgba('#c08a20', waning(t, 0.85, 0.95)), coin.x, coin.y, 3 * popped, 3 * popped)
  vignette(g, 0.35)
}

export const greplekSkill = {
  skill: {
    line: 'Детайн, взыскать!',
    d: 0.95,
    sfx: [
      [0.02, 'ticket'],
      [0.4, 'crit'],
      [0.75, 'snap'],
    ],
    act: sendTheCollector,
  },
} satisfies Partial<Kit.HeroFilms>
