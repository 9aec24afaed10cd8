// Greplek presents a bill and sends his pet to collect.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chestOf, dethain, during, eased, eIn, ell, felling, lightBeam, mainFoe, rect, rgba } = Kit
const { ring, seg, shine, standing, thrown, vignette, waning } = Kit

/** Held by its upper corner; `stamped` once the pet has sat on it. */
const bill = Kit.prop((g, { stamped }: { stamped: boolean }) => {
  rect(g, '#f4f0dc', -12, -3, 22, 30)
  rect(g, '#c83a34', -12, -3, 22, 3.4)
  for (const [i, w] of [14, 10, 14, 8].entries()) rect(g, '#5a5a6a', -8, 3.4 + 4 * i, w, 1.5)
  rect(g, '#e0b040', -8, 21, 6, 3)
  if (stamped) {
    ring(g, '#e03030', 2.5, 3, 18, 5)
    for (const toe of [0.6, 3, 5.4]) rect(g, '#e03030', toe - 0.6, 15.4 + Math.abs(toe - 3) / 2, 1.4, 1.6)
    ell(g, '#e03030', 3, 19, 2, 1.5)
  }
})

function sendTheCollector(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const body = chestOf(main)
  // It stamps the bill before it goes.
  const stamp = { x: 46, y: 138 }
  const perch =
    t < 0.13
      ? thrown({ x: 44, y: 92 }, stamp, eIn(seg(t, 0.02, 0.13)))
      : thrown(stamp, { x: 112, y: 96 }, eased(t, 0.13, 0.25), 62)
  const dive = eIn(seg(t, 0.25, 0.42))
  const back = eased(t, 0.62, 0.9)
  const pet = back > 0 ? thrown(body, { x: 104, y: 82 }, back, 30) : thrown(perch, body, dive)
  const coin = { x: body.x + 0.5 * main.s, y: body.y - 0.6 * main.s }
  const popped = eased(t, 0.44, 0.6)

  backdrop(S, P, 0.55, '#1a1004')
  felling(S, P, 0.4)
  const how = { pose: t < 0.24 ? 'open' : t < 0.8 ? 'reach' : 'stand' } as const
  standing(S, P, 84, 0.76, how)
  const paper = Kit.handOf(S, P.look, 84, Kit.FEET, { k: 2, s: 0.76, ...how }, -1)
  bill(S, paper.x - 3, paper.y - 2, { s: 1.25, rot: 0.08, stamped: t > 0.13 })
  Kit.grip(S, P.look, 84, Kit.FEET, { k: 2, s: 0.76, ...how }, -1)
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
