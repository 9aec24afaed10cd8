// Rotodram: a golden hoop opens around her like an embroidery frame, and blossoms circle on it.
// From one plucked string a flower goes to each ally.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

const { arc, backdrop, drifting, dying, ell, eOut, flower, hero, hx, lerp, lighter, line, otherAllies, path, poly } = Kit
const { rgba, seg, shine, skyOf, sm, stageEdges, standing, thrown, vignette } = Kit
const DEW = '#bfefff'
const SILK = '#e8fbff'
const PETALS = ['#f4d8e4', '#dff8f8']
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

function pluckTheString(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const allies = otherAllies(P)
  const placeOf = (i: number): number => 166 + 52 * i
  const reached = (i: number): number => eOut(seg(t - 0.08 * i, 0.3, 0.52))
  const left = 1 - seg(t, 0.9, 1.1)

  backdrop(S, P, 0.5, '#06141a')
  // She plucks a string that nobody else sees.
  const how = { pose: t < 0.28 ? 'reach' : t < 0.85 ? 'open' : 'proud', v: { closed: t < 0.28 } } as const
  const pluck = Kit.handOf(S, P.look, 70, Kit.FEET, { k: 2, s: 0.74, pose: 'reach' })
  const bent = t < 0.28 ? 9 * seg(t, 0.05, 0.25) : 9 * Math.sin(70 * t) * dying(t, 0.28, 0.7)
  for (const [col, w] of [
    [rgba(DEW, 0.3 * left), 3],
    [rgba(SILK, left), 1],
  ] as const)
    path(g, col, w, [
      pluck.x + 4,
      30,
      pluck.x + 4 - 0.6 * bent,
      70,
      pluck.x + 4 - bent,
      pluck.y,
      pluck.x + 4 - 0.6 * bent,
      160,
      pluck.x + 4,
      214,
    ])
  for (const [i, ally] of allies.entries()) {
    if (reached(i) > 0.98) shine(g, placeOf(i), 150, 56, '#ffc0dc', 0.4 * left)
    standing(
      S,
      ally,
      placeOf(i),
      0.56,
      reached(i) > 0.98 ? { pose: (['proud', 'open', 'cheer'] as const)[i], v: { mood: 'smile' } } : {},
    )
  }
  standing(S, P, 70, 0.74, how)
  for (const i of allies.keys()) {
    // It is worn over the ear.
    const ear = { x: placeOf(i) + 12, y: 119 }
    const k = reached(i)
    const at = thrown(pluck, ear, k, 34)
    if (k <= 0) continue
    for (let j = 1; j < 6 && k < 1; j++) {
      const petal = thrown(pluck, ear, Math.max(0, k - 0.06 * j), 34)
      ell(g, rgba('#ffd0e4', 0.9 - 0.15 * j), petal.x, petal.y + 3 * Math.sin(9 * T + j), 3, 1.8, 3 * T + j)
    }
    flower(g, at.x, at.y, k < 1 ? 9 : 6, k < 1 ? 8 * t : 0.3, ['#ffb0d0', '#f8f0ff', '#ffd890'][i], 1)
  }
  if (t < 0.34) flower(g, pluck.x + 4, pluck.y, 10 * eOut(seg(t, 0.02, 0.24)), T, '#ffb0d0', 1)
  for (let i = 0; i < 18 && t > 0.5; i++) {
    const life = (0.8 * t + hx(i, 1, 9)) % 1
    ell(g, rgba(PETALS[i % 2], 0.9 * (1 - life)), 60 + 15 * i + 8 * Math.sin(5 * T + i), 70 + 130 * life, 3.5, 2, 3 * T + i)
  }
  vignette(g, 0.35)
}

export const rotodram: Kit.HeroFilms = {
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
  skill: {
    line: 'По цветку каждому.',
    d: 1.05,
    sfx: [
      [0.02, 'strum'],
      [0.4, 'buff'],
      [0.8, 'sparkle'],
    ],
    act: pluckTheString,
  },
}
