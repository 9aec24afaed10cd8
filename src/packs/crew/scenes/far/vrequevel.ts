// Skofyblak finds the weak points, and Flyhusi's web sends the current through them.
import type { Context } from '../../../../art/canvas.ts'
import { shock, sky } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'
import { layer } from '../../../../cine/kit/pictures.ts'
import { inLang } from '../../../../core/language.ts'

const { eOut, FLOOR, lerp, lighter, line, rect, rgba, seg, shine } = Kit
const VIOLET = '#b07aff'
const NET = '#4ac8f0'
const STRIKE = 1.05
const WINDOWS = [
  [82, 44],
  [180, 38],
] as const
const HORIZON = 140

function grid(g: Context, T: number, a: number): void {
  shine(g, 160, HORIZON, 150, '#2a8ac8', 0.5 * a)
  for (let i = -10; i <= 10; i++) line(g, rgba(NET, 0.45 * a), 1, 160 + 6 * i, HORIZON, 160 + 56 * i, Kit.LH)
  for (let i = 0; i < 7; i++) {
    const near = ((i + ((1.5 * T) % 1)) / 7) ** 2
    rect(g, rgba(NET, (0.25 + 0.5 * near) * a), 0, Math.round(HORIZON + 100 * near), Kit.LW, 1)
  }
}

function discharge(g: Context, T: number, struck: number): void {
  shock(g, 160, 150, 170, struck, VIOLET, '#ffd060')
  g.globalAlpha = 1 - struck ** 2
  for (let i = 0; i < 5; i++) {
    const x = 136 + 48 * (i - 2)
    Kit.bolt(g, lerp(150, x, 0.7), 24, x, FLOOR - 4, Math.floor(22 * T) + 7 * i, VIOLET, 3)
    shine(g, x, FLOOR - 4, 26, '#e0c8ff', 0.9)
  }
  g.globalAlpha = 1
}

/** The web in which a foe is caught. */
const net = (): HTMLCanvasElement => layer('caught-in-a-web', 112, 112, (g) => Kit.web(g, 56, 56, 55, 1.7, 0.3))

function liveWeb(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [flyhusi, skofyblak] = P.m
  const struck = seg(t, STRIKE, 1.8)
  const left = 1 - seg(t, STRIKE, 1.3)

  sky(g, '#040818', '#0e2a50', '#081430')
  grid(g, T, seg(t, 0, 0.5))
  Kit.web(g, 160, 70, lerp(8, 96, eOut(seg(t, 0.4, 1))), 1.5 * seg(t, 0.3, 0.45) * left, 0.2 * T)
  for (const [i, [x, y]] of WINDOWS.entries()) {
    const a = seg(t, 0.12 + 0.2 * i, 0.27 + 0.2 * i) * left
    Kit.placed(g, x, y, 0, 1.5, () => Kit.hackWin(g, 0, 0, 60, 32, inLang('УЯЗВИМОСТЬ'), '#d89a2a', a, i, T))
  }
  if (struck > 0) discharge(g, T, struck)
  const how = (i: number): Kit.FigureOptions =>
    i
      ? { pose: t < 0.8 ? 'stand' : t < STRIKE ? 'reach' : 'raise', v: { closed: t > STRIKE } }
      : {
          pose: t < 0.14 ? 'stand' : t < 0.8 ? 'reach' : t < 1.5 ? 'thrust' : 'stand',
          v: { mood: 'sly', mouth: t < 0.6 ? 'open' : undefined },
        }
  let row: ReturnType<typeof Kit.beaten> = []
  const [clicks, pulls] = Kit.onBothSides(S, [skofyblak, flyhusi], t < 0.8 ? 0 : 1, how, (x) => {
    row = Kit.beaten(S, P, x, 206, STRIKE, 1.2)
    for (const [i, one] of row.entries()) {
      const caught = eOut(seg(t, 0.46 + 0.08 * i, 0.66 + 0.08 * i))
      const r = 0.62 * one.s * caught
      lighter(g, () => g.drawImage(net(), one.x - r, Kit.chestOf(one).y - r, 2 * r, 2 * r))
    }
  })
  shine(g, clicks.x, clicks.y, 20 + 2 * Math.sin(14 * T), '#7a9aff', 0.9)
  shine(g, pulls.x, pulls.y, 14 + 20 * seg(t, 0.8, 1), VIOLET, 0.6 + 0.4 * seg(t, 0.8, 1))
  // She holds the ends of their threads, and the current runs down them.
  for (const [i, one] of row.entries()) {
    const { x, y } = Kit.chestOf(one)
    const live = seg(t, STRIKE - 0.1, STRIKE) * (1 - seg(t, 1.5, 1.75))
    lighter(g, () => line(g, rgba('#f0dcff', 0.9 * seg(t, 0.5, 0.7)), 1.5, pulls.x, pulls.y, x, y))
    if (live > 0) Kit.bolt(g, pulls.x, pulls.y, x, y, Math.floor(22 * T) + 5 * i, VIOLET, 3 * live)
  }
  Kit.flare(S, '#f4e8ff', 0.6, STRIKE, 1.2)
}

Kit.addFusionFilm('f_vrequevel', {
  lines: [
    [1, 'Патч: ваша защита удалена.'],
    [0, 'А теперь... фортиссимо.'],
  ],
  swap: 0.85,
  d: 1.8,
  sfx: [
    [0.1, 'select'],
    [0.3, 'select'],
    [0.5, 'select'],
    [0.9, 'glint'],
    [1.1, 'break'],
    [1.3, 'crit'],
  ],
  act: liveWeb,
})
