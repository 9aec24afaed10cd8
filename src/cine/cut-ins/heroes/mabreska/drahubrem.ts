// Drahubrem: her tablet frames every foe and reads out its weak spots.
// Locked on one of them, it freezes it and strikes out its blessing.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

/**
 * Draws two aiming films from the stage's t and T. In the ult, brackets close on the foes one
 * after another beneath a scanning grid, and then a wave spreads from the centre. In the skill, a
 * single sight narrows on the main foe, ice bursts there, and a green arrow beside it is crossed
 * out. Each effect has its own window of time, and the sound cues repeat the starts of the main
 * ones.
 */
const { backdrop, BAR, brackets, burstOn, chestOf, cl, dying, ell, eOut } = Kit
const { flare, FLOOR, foes, hx, lerp, line, LW, mainFoe, placed, poly, rect } = Kit
const { reeling, rgba, seg, shine, shockRing, stageEdges, standing, vignette } = Kit
const GRID = '#58a8ff'
const LOCK = '#ff6a6a'
const FROST = '#8adfff'

function grid(g: Context, T: number): void {
  const [left, right] = stageEdges(g)
  const ink = rgba(GRID, 0.2)
  for (let x = left; x < right; x += 20) rect(g, ink, x, BAR, 1, FLOOR - BAR)
  for (let y = BAR + 10; y < FLOOR; y += 20) rect(g, ink, 0, y, LW, 1)
  // The remainder sends the scan line back to the top after each pass, and rounding keeps it on
  // whole pixels.
  const scan = Math.round(lerp(BAR, FLOOR, (1.3 * T) % 1))
  Kit.vgrad(g, scan - 18, scan, [
    [0, rgba(FROST, 0)],
    [1, rgba(FROST, 0.25)],
  ])
  rect(g, rgba(FROST, 0.8), 0, scan, LW, 1)
}

function lock(g: Context, { x, y, s }: Kit.CutInProps['foes'][number], i: number, k: number): void {
  if (k <= 0) return
  // The frame closes from the foe's full s to 0.4 of it: with s = 50, half goes from 50 to 20.
  const half = s * lerp(1, 0.4, k)
  const middle = y - 0.45 * s
  // Drawn twice, one pixel apart, to thicken the brackets.
  for (const thick of [0, 1]) Kit.brackets(g, rgba(LOCK, k), x, middle, half + thick, 1.2 * half + thick, 8)
  for (let bar = 0; bar < 3; bar++) {
    rect(g, LOCK, Math.round(x + 0.1 * s), Math.round(middle - 0.48 * s) - 14 + 4 * bar, (8 + 14 * hx(i, bar, 5)) * k, 2)
  }
}

function monitor(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g } = S
  const left = g._wide ? -40 : 10
  // One pixel larger on each side than the panel painted over it, which leaves a thin border.
  rect(g, FROST, left - 1, 135, 76, 68)
  rect(g, '#16407a', left, 136, 74, 66)
  S.bust(P.look, left + 37, 202, 66)
  for (let y = 137; y < 202; y += 3) rect(g, rgba(FROST, 0.1), left, y, 74, 1)
  ell(g, LOCK, left + 6, 142, 2, 2)
}

function lockTheTargets(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const spread = eOut(seg(t, 0.88, 1.3))
  const left = dying(t, 0.88, 1.4)

  backdrop(S, P, 0.25, '#001020')
  foes(S, P, { flash: 0.6 * left })
  grid(g, T)
  // Each foe starts 0.12 after the one before. The fourth is locked by 0.78, ahead of the wave at
  // 0.88.
  for (const [i, one] of P.foes.entries()) lock(g, one, i, eOut(seg(t, 0.22 + 0.12 * i, 0.42 + 0.12 * i)))
  shine(g, 160, 120, 60 + 100 * spread, FROST, 0.6 * left)
  shockRing(g, FROST, 5, 160, 120, 240 * spread, left)
  shockRing(g, '#ffffff', 1, 160, 120, 170 * spread, left)
  monitor(S, P)
  flare(S, '#ffffff', 0.5, 0.88, 0.964)
}

function tablet({ g, t, T }: Kit.CineStage, x: number, y: number): void {
  rect(g, '#2a3040', x, y, 14, 18)
  rect(g, rgba(FROST, 0.45 + 0.2 * Math.sin(10 * T)), x + 1, y + 1, 12, 16)
  shine(g, x + 7, y + 9, 18, FROST, 0.25)
  // Each row has its own third of the time from 0.65 to 0.85. Halfway, at 0.75, the first is
  // written, the second is half done and the third has not begun.
  for (let row = 0; row < 3; row++) rect(g, '#bfefff', x + 3, y + 4 + 4 * row, 8 * cl(3 * seg(t, 0.65, 0.85) - row), 2)
}

function strikeOutABlessing(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const { x, y } = chestOf(main)
  // The sight has closed by 0.28, a moment before the burst at 0.34, and the brackets begin to
  // fade only at 0.36.
  const half = lerp(60, 0.5 * main.s, eOut(seg(t, 0.02, 0.28)))
  const aiming = 1 - seg(t, 0.36, 0.5)

  backdrop(S, P, 0.5, '#061220')
  reeling(S, P, 0.34)
  standing(S, P, 80, 0.74)
  tablet(S, 90, 136)
  for (const thick of [0, 1]) brackets(g, rgba(FROST, aiming), x, y, half + thick, half + thick, 8)
  rect(g, rgba(FROST, 0.3 * aiming), x - half, y, 2 * half, 1)
  rect(g, rgba(FROST, 0.3 * aiming), x, y - half, 1, 2 * half)
  burstOn(S, 'ice', main, 0.34)
  if (t > 0.3) {
    const a = 1 - seg(t, 0.52, 0.62)
    // The stroke grows from corner to corner between 0.4 and 0.45. The arrow and the stroke share
    // one fade, so they vanish together by 0.62.
    const struck = 20 * seg(t, 0.4, 0.45)
    placed(g, x + 0.5 * main.s, y - 0.6 * main.s, 0, 1, () => {
      poly(g, rgba('#80ff90', a), [0, -8, 7, 0, 3, 0, 3, 8, -3, 8, -3, 0, -7, 0])
      if (struck > 0) line(g, rgba('#ff5050', a), 2, -10, -10, struck - 10, struck - 10)
    })
  }
  vignette(g, 0.35)
}

Kit.addFilms('drahubrem', {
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
  skill: {
    line: 'Не положено!',
    d: 0.85,
    sfx: [
      [0.02, 'scan'],
      [0.34, 'crit'],
      [0.48, 'debuff'],
    ],
    act: strikeOutABlessing,
  },
})
