// Drahubrem: her tablet frames every foe and reads out its weak spots.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, brackets, dying, ell, eOut } = Kit
const { flare, FLOOR, hx, lerp, LW, path, rect } = Kit
const { rgba, seg, shine, shockRing, stageEdges } = Kit

const GRID = '#58a8ff'
const LOCK = '#ff6a6a'
export const FROST = '#8adfff'

function grid(g: Context, T: number): void {
  const [left, right] = stageEdges(g)
  const ink = rgba(GRID, 0.2)
  for (let x = left; x < right; x += 20) rect(g, ink, x, BAR, 1, FLOOR - BAR)
  for (let y = BAR + 10; y < FLOOR; y += 20) rect(g, ink, 0, y, LW, 1)
  const scan = Math.round(lerp(BAR, FLOOR, (1.3 * T) % 1))
  Kit.vgrad(g, scan - 18, scan, [
    [0, rgba(FROST, 0)],
    [1, rgba(FROST, 0.25)],
  ])
  rect(g, rgba(FROST, 0.8), 0, scan, LW, 1)
}

function lock(g: Context, { x, y, s }: Kit.CutInProps['foes'][number], i: number, k: number, a: number): void {
  if (k <= 0 || a <= 0) return
  const half = s * lerp(1, 0.42, k)
  const middle = y - 0.45 * s
  brackets(g, rgba(LOCK, k * a), x, middle, half, 1.2 * half, 7)
  // A line to what is weak in it.
  path(g, rgba(LOCK, k * a), 1, [x, middle, x + 0.16 * s, middle - 0.66 * s, x + 0.16 * s + 16 * k, middle - 0.66 * s])
  for (let bar = 0; bar < 2; bar++)
    rect(g, rgba('#ffb0a0', a), x + 0.2 * s, middle - 0.66 * s - 3 - 3 * bar, (8 + 8 * hx(i, bar, 5)) * k, 1)
  ell(g, rgba('#ffffff', k * a), x, middle, 1.5, 1.5)
}

/** Spikes of every height that shoot up behind a foe. */
function spikes(g: Context, { x, y, s }: Kit.CutInProps['foes'][number], k: number): void {
  for (let j = 0; j < 8 && k > 0; j++) {
    const aside = (j - 3.5) / 3.5
    const height = s * (0.5 + 0.7 * hx(j, Math.round(x), 5)) * (1 - 0.4 * Math.abs(aside)) * k
    Kit.iceSpike(g, '#bfefff', x + 0.5 * s * aside, y + 5 * hx(j, 2, 7) - 3, 0.11 * s, height, 0.34 * s * aside)
  }
}

function monitor(S: Kit.CineStage, P: Kit.CutInProps, read: boolean): void {
  const { g, t } = S
  const left = g._wide ? -44 : 8
  rect(g, '#0a1830', left - 4, 118, 94, 92)
  rect(g, FROST, left - 2, 120, 90, 82)
  rect(g, '#16407a', left, 122, 86, 78)
  shine(g, left + 43, 150, 46, FROST, 0.35)
  S.bust(P.look, left + 43, 200, 80, { v: read ? { mouth: 'open', mood: 'stern' } : undefined })
  for (let y = 123; y < 200; y += 3) rect(g, rgba(FROST, 0.1), left, y, 86, 1)
  if (Math.sin(12 * t) > -0.3) ell(g, LOCK, left + 7, 129, 2.5, 2.5)
  rect(g, '#c8f0ff', left, 204, 86 * seg(t, 0.1, 0.88), 2)
}

function lockTheTargets(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const aim = Kit.foeCenter(P)
  const spread = eOut(seg(t, 0.88, 1.3))
  const left = dying(t, 0.88, 1.4)
  const ice = eOut(seg(t, 0.88, 1.1))
  const near = lerp(1.15, 1.55, Kit.sm(seg(t, 0, 0.8))) + 0.12 * ice

  Kit.jolted(S, 0.88, 3, () =>
    S.cam(lerp(160, aim.x - 22, 0.8), lerp(120, aim.y + 4, 0.8), near, () => {
      backdrop(S, P, 0.25, '#001020')
      shine(g, aim.x, aim.y, 90, FROST, 0.25 + 0.6 * left)
      for (const one of P.foes) spikes(g, one, ice)
      Kit.felling(S, P, 0.88)
      for (const [i, one] of P.foes.entries())
        lock(g, one, i, eOut(seg(t, 0.22 + 0.12 * i, 0.42 + 0.12 * i)), 1 - seg(t, 0.86, 0.96))
      shockRing(g, FROST, 5, aim.x, aim.y, 240 * spread, left)
      shockRing(g, '#ffffff', 1, aim.x, aim.y, 170 * spread, left)
    }),
  )
  if (t < 0.88) grid(g, T)
  if (t > 0.88) Kit.snowfall(g, T, 30, 4, { speed: 60 })
  // The window hangs in the frame, wherever the camera goes.
  g.save()
  g.setTransform(1, 0, 0, 1, g._wide ? Kit.WIDE_SHIFT : 0, 0)
  monitor(S, P, t > 0.1 && t < 0.6)
  g.restore()
  flare(S, '#ffffff', 0.5, 0.88, 0.964)
}

export const drahubremUlt = {
  ult: {
    line: 'Параграф один: вас видно.',
    side: 'r',
    d: 1.4,
    sfx: [
      [0.1, 'select'],
      [0.32, 'select'],
      [0.5, 'select'],
      [0.88, 'break'],
    ],
    act: lockTheTargets,
  },
} satisfies Partial<Kit.HeroFilms>
