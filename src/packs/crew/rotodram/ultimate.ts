// Rotodram: a golden hoop opens around her like an embroidery frame, and blossoms circle on it.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, drifting, dying, ell, eOut, flower, hero, hx, lerp, lighter, line, poly } = Kit
const { rgba, seg, shine, skyOf, sm, stageEdges } = Kit

export const PETALS = ['#f4d8e4', '#dff8f8']
const HOOP_Y = 186

function ribbons(g: Context, T: number): void {
  const [left, right] = stageEdges(g)
  for (let i = 0; i < 5; i++) {
    const upper: number[] = []
    const lower: number[] = []
    for (let x = left; x < right + 12; x += 12) {
      const y = 56 + 27 * i + 13 * Math.sin(x / 46 + 2 * T + 1.7 * i)
      upper.push(x, y)
      lower.unshift(x, y + 5 + 4 * Math.sin(x / 28 - 3 * T + i))
    }
    lighter(g, () => poly(g, rgba(i % 2 ? '#e870a8' : '#40c8a8', 0.28), [...upper, ...lower]))
  }
}

/** Too small for petals of its own. */
function blossom(g: Context, x: number, y: number, col: string): void {
  Kit.rect(g, col, x - 2, y - 1, 5, 3)
  Kit.rect(g, col, x - 1, y - 2, 3, 5)
  Kit.rect(g, '#e0a840', x, y, 1, 1)
}

/** Its far or its near half. */
function hoop(g: Context, T: number, open: number, near: boolean): void {
  const from = near ? 0 : Math.PI
  arc(g, '#f2d070', 2, 160, HOOP_Y, 124 * open, 19 * open, from, from + Math.PI)
  arc(g, '#f2d070', 1, 160, HOOP_Y, 104 * open, 14 * open, from, from + Math.PI)
  for (let i = 0; i < 12; i++) {
    const angle = 1.2 * T + (Math.PI * i) / 6
    const depth = Math.sin(angle)
    if (depth > 0 !== near) continue
    Kit.flower(
      g,
      160 + 120 * open * Math.cos(angle),
      HOOP_Y - 3 + 17 * open * depth,
      (8 + 2 * depth) * open,
      2 * T + i,
      PETALS[i % 2],
      1,
    )
  }
}

/** A meadow that comes up from the middle outwards. */
function meadow(g: Context, T: number, open: number): void {
  const [left, right] = stageEdges(g)
  ell(g, '#2c7a5c', 160, 216, 190, 22)
  ell(g, '#48a070', 160, 219, 180, 20)
  for (let i = 0; i < 34; i++) {
    const x = lerp(left, right, (i + hx(i, 1, 33)) / 34)
    const grown = eOut(seg(open, Math.abs(x - 160) / 300, Math.abs(x - 160) / 300 + 0.35))
    if (grown <= 0) continue
    const top = 208 - (8 + 16 * hx(i, 2, 33)) * grown
    const sway = 2 * Math.sin(2 * T + i)
    line(g, '#8ad8a0', 1, x, 214, x + sway, top)
    flower(g, x + sway, top, 5 * grown, i, ['#ffc4dc', '#ffffff', '#ffe8a8'][i % 3], 1)
  }
}

function openTheGarden(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const open = eOut(seg(t, 0.1, 1.2))
  const bloom = seg(t, 1, 1.5)
  const burst = eOut(bloom)

  skyOf(g, '#0c2c34', '#5ab894', [0.7, '#2a6a6a'])
  ribbons(g, T)
  shine(g, 160, 110, 150 * open, '#c8f4ff', 0.5 + 0.4 * dying(t, 1, 1.5))
  // A blossom of light opens behind her.
  for (const [r, col] of bloom > 0
    ? ([
        [100, '#ff9ac4'],
        [74, '#ffd0e4'],
        [44, '#ffffff'],
      ] as const)
    : []) {
    flower(g, 160, 108, r * burst, 0.3 * T + r, col, 0.5 * Math.sin(Math.PI * Math.sqrt(bloom)))
  }
  meadow(g, T, open)
  hoop(g, T, open, false)
  const guests = Kit.onlookers(S, P, [62, 246, 292], 0.54, 1)
  Kit.shadow(g, 160, 204, 44)
  hero(S, P, 160, 206 - 8 * sm(t / 1.5), {
    s: 0.88,
    pose: t < 0.2 ? 'stand' : t < 1 ? 'open' : 'cheer',
    v: t < 0.9 ? { closed: true } : undefined,
  })
  hoop(g, T, open, true)
  drifting(S, 36, 34, (x, y, i) => blossom(g, Math.round(x), Math.round(y), PETALS[i % 2]))
  for (let i = 0; i < 14 && bloom > 0; i++) {
    const angle = (Math.PI * i) / 7
    flower(g, 160 + 150 * burst * Math.cos(angle), 110 + 90 * burst * Math.sin(angle), 8 * (1 - bloom), 4 * T, PETALS[i % 2], 1)
  }
  for (const [i, { x, y }] of guests.entries()) {
    if (bloom > 0) shine(g, x, y, 40 * burst, '#ffd0e4', 0.5)
    flower(g, x, y, 9 * burst, T + i, PETALS[i % 2], 1)
  }
  Kit.flare(S, '#fff0f6', 0.4, 1, 1.15)
}

export const rotodramUlt = {
  ult: {
    line: 'Щепотку весны — и подавать.',
    side: 'l',
    d: 1.5,
    team: 'bloom',
    sfx: [
      [0.15, 'glint'],
      [0.6, 'glint'],
      [1, 'star5'],
    ],
    act: openTheGarden,
  },
} satisfies Partial<Kit.HeroFilms>
