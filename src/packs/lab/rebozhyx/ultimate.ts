// Rebozhyx's ultimate: three of her open the little house, and all that was overdue flies out.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Lab from '../scenes/props.ts'

const { during, eased, hx, lerp, seg } = Kit

/** When the presents of the three reach their foes. */
const LANDS = [1.15, 1.3, 1.45]

function openTheHouse(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const wash = seg(t, 0.95, 1.5)
  const { feet, tall } = Kit.rowOf(P, 262, 206)
  Lab.goldSky(g, T, 180)
  Kit.shadow(g, 126, 188, 110)
  Lab.toyHouse(S, 126, 188, { s: 1.7, open: eased(t, 0.3, 0.6) })
  Kit.victims(S, P, 262, 206, ...LANDS)
  Lab.seeds(g, T, 14, 173, 0.9)
  const hands: Kit.Point[] = []
  // Two more of her come out of the door, each with a present: one runs, and one has wings on her boots for a reason.
  for (const i of [0, 1]) {
    const run = seg(t, 0.46 + 0.14 * i, 0.88 + 0.14 * i)
    if (run <= 0) continue
    const [x, y] = i
      ? [lerp(104, 180, run), lerp(190, 126, Kit.eOut(run)) - 12 * Kit.hump(run)]
      : [lerp(104, 112, run), lerp(190, 208, run)]
    const throws = t > LANDS[i] - 0.16
    const pose = run < 1 ? (i ? 'leap' : Kit.stride(t)) : throws ? 'strike' : 'raise'
    const look: Kit.FigureOptions = { s: lerp(0.36, i ? 0.46 : 0.6, run), grows: true, pose, v: { mouth: 'open' } }
    Kit.shadow(g, x, lerp(190, 208, run), i ? 22 : 34)
    hands[i] = Kit.acted(S, P, x, y, look)
  }
  hands[2] = Kit.whole(S, P, 40, {
    pose: t < 0.12 ? 'stand' : t < 0.5 ? 'reach' : t < LANDS[2] - 0.2 ? 'raise' : 'strike',
    v: t >= 0.5 ? { mouth: 'open' } : undefined,
  })
  for (const [i, at] of LANDS.entries()) {
    const target = feet[i % feet.length]
    if (!hands[i] || !target) continue
    const chest = { x: target.x, y: target.y - 0.55 * tall }
    const k = seg(t, at - 0.16, at)
    const { x, y } = Kit.thrown(hands[i], chest, k, 22)
    if (k < 1) Kit.gift(g, x, y - 3, i < 2 ? 7 : 9, 9 * k)
    // Flowers burst out of it.
    const open = eased(t, at, at + 0.3)
    for (let j = 0; j < 5 && open > 0; j++) {
      const angle = 0.9 * j + i
      const way = open * (16 + 20 * hx(i, j, 171))
      Lab.petalFlower(g, chest.x + way * Math.cos(angle), chest.y + way * Math.sin(angle), 3 + 4 * hx(j, i, 171), 1)
    }
  }
  if (during(wash, 0, 0.16)) Kit.dazzle(g, '#fff2c8', 0.2 * (1 - wash / 0.16))
}

export const rebozhyxUlt = {
  ult: {
    line: 'Всем, всё и сразу! Ой, и ещё по разу!',
    side: 'r',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.35, 'whoosh'],
      [0.7, 'ult'],
      [1.05, 'sparkle'],
      [1.25, 'crit'],
      [1.4, 'break'],
    ],
    act: openTheHouse,
  },
} satisfies Partial<Kit.HeroFilms>
