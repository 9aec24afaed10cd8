// Quavrol opens a golden seal under an ally.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, eased, ell, FLOOR, helpedAlly, hx, lighter, mote, placed, poly, rgba, seg, shine, standing } = Kit
const { star5, tickedRing, vgrad, vignette, waning } = Kit
const GOLD = '#ffe080'

/** A round church window of twelve petals. */
const window = Kit.prop((g) => {
  const [lead, gold] = ['#5a3a10', '#f0c050']
  arc(g, lead, 7, 0, 0, 67, 67)
  arc(g, gold, 3.4, 0, 0, 67, 67)
  for (let i = 0; i < 12; i++) {
    placed(g, 0, 0, (i * Math.PI) / 6, 1, () => {
      const glass = [
        ['#f0982c', '#ffc860'],
        ['#f8dc88', '#fff6cc'],
        ['#d8602c', '#f49058'],
      ][i % 3]!
      poly(g, lead, [13, 0, 40, -13, 57, -8, 60, 0, 57, 8, 40, 13])
      poly(g, glass[0], [17, -1, 40, -10, 53, -6, 55, -1])
      poly(g, glass[1], [17, 1, 40, 10, 53, 6, 55, 1])
      Kit.line(g, lead, 1.6, 40, -10, 40, 10)
    })
    placed(g, 0, 0, ((i + 0.5) * Math.PI) / 6, 1, () => {
      ell(g, lead, 56, 0, 5, 5)
      ell(g, i % 2 ? '#7ac8d8' : '#d84a6a', 56, 0, 3.4, 3.4)
    })
  }
  ell(g, lead, 0, 0, 16, 16)
  ell(g, '#fff0b8', 0, 0, 13, 13)
  for (let i = 0; i < 6; i++) Kit.ray(g, gold, 2, 0, 0, (i * Math.PI) / 3, 12)
  ell(g, '#d8602c', 0, 0, 4, 4)
})

function openTheSeal(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const open = eased(t, 0.32, 0.55)
  const left = waning(t, 0.86, 1.1)
  const twinkle = 4 + 2 * Math.sin(8 * T)

  backdrop(S, P, 0.5, '#141008')
  const behind = Kit.mateOf(P).x
  // A church window of light turns behind whoever is sealed.
  shine(g, behind, 142, 90 * open, GOLD, 0.5 * left)
  if (open > 0) window(S, behind, 142, { s: open, rot: 5 * open + 0.8 * T, a: left, grows: true })
  const { x } = helpedAlly(S, P)
  shine(g, 90, 134, 76, '#c8a050', 0.3)
  const hand = standing(S, P, 80, 0.8, { ...Kit.reaching(t, 0.06, 0.86), v: { closed: t < 0.3 } })
  mote(g, hand, 4.5 * eased(t, 0.02, 0.3), GOLD, '#fff8d8', left)
  // What he lets out of the coffin flies there.
  for (let i = 0; i < 12; i++) {
    const flown = seg(t, 0.14 + 0.02 * i, 0.38 + 0.02 * i)
    if (flown > 0 && flown < 0.82) mote(g, Kit.thrown(hand, { x, y: 140 }, flown, 24 * Math.sin(2 * i)), 2, GOLD, '#fff8d8')
  }
  if (open > 0) {
    lighter(g, () => tickedRing(g, rgba(GOLD, left), x, FLOOR - 8, 30 * open, 8 * open, T, 22 / 30, 8))
    vgrad(
      g,
      FLOOR - 98,
      FLOOR - 8,
      [
        [0, rgba(GOLD, 0)],
        [1, rgba(GOLD, 0.3 * left)],
      ],
      x - 30 * open,
      60 * open,
    )
    shine(g, x, FLOOR - 60, 44 * open, GOLD, 0.5 * left)
    for (let i = 0; i < 8; i++) {
      const climbed = (1.4 * T + hx(i, 2, 5)) % 1
      mote(g, { x: x + 8 * (i - 3.5) * open, y: FLOOR - 90 * climbed }, 1.5, GOLD, '#fff8d8', open * left * (1 - climbed))
    }
  }
  if (t > 0.7) {
    shine(g, 62, 84, 2 * twinkle, '#ffffff', 0.6)
    star5(g, 62, 84, twinkle, T, '#ffffff')
  }
  vignette(g, 0.35)
}

export const quavrolSkill = {
  skill: {
    line: 'Не разбейте.',
    d: 0.95,
    sfx: [
      [0.02, 'glint'],
      [0.44, 'heal'],
    ],
    act: openTheSeal,
  },
} satisfies Partial<Kit.HeroFilms>
