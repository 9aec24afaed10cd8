// Dashas lays a track of ice beside the running train, and Veklaith dashes along it.
import type { Context } from '../../../../art/canvas.ts'
import { whorls } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eIn, eOut, fig, FLOOR, hx, lerp, lighter, line, rgba, seg } = Kit
const WIND = '#7affc0'
const TRACK_Y = 196

function iceTrack(g: Context, t: number): void {
  const tip = lerp(40, g._wide ? 394 : 340, eOut(seg(t, 0.1, 0.75)))
  Kit.rect(g, rgba('#8adfff', 0.8), 40, TRACK_Y - 1, tip - 40, 5)
  Kit.rect(g, '#ffffff', 40, TRACK_Y - 1, tip - 40, 1)
  for (let i = 0, x = 40; x < tip; i++, x += 18) {
    const grown = Kit.cl((tip - x) / 24)
    Kit.crystal(g, x, TRACK_Y, (9 + 10 * hx(i, 1, 4)) * grown, -Math.PI / 2 + 0.7 * (hx(i, 2, 4) - 0.5), 0.9)
  }
  Kit.addGlow(g, tip, TRACK_Y, 26, '#bfefff', 0.9 * seg(t, 0.05, 0.1) * (1 - seg(t, 0.75, 0.9)))
}

function dashAlongTheIce(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [dashas, veklaith] = P.m
  const x = lerp(160, 420, eIn(seg(t, 0.8, 1.3)))

  S.bg('space', T, { drift: 50 })
  Kit.expressSide(S, lerp(-40, 440, t / S.d), 70, { s: 0.7, cars: 3 })
  Kit.hStreaks(g, T, 14, 3, 260)
  iceTrack(g, t)
  fig(S, dashas, 70, 262)
  fig(S, veklaith, x, 262)
  if (t > 0.8) {
    const left = 1 - seg(t, 1.1, 1.3)
    whorls(g, T, x, 150, 4, 20, 52, 1 - seg(t, 1.3, 1.45))
    lighter(g, () => {
      line(g, rgba(WIND, 0.5 * left), 8, 160, 150, x, 150)
      line(g, rgba('#ffffff', left), 2, 160, 150, x, 150)
    })
    Kit.hStreaks(g, T, 22, 8, 900, '#d8fff0', 0.7, Kit.BAR, FLOOR)
  }
  Kit.flare(S, '#d8fff0', 0.55, 1.32, 1.7)
}

Kit.addFusionFilm('f_express', {
  lines: [
    [0, 'Каток готов! Дубль первый!'],
    [1, 'Лёд. Ветер. Записано.'],
  ],
  swap: 0.8,
  d: 1.7,
  sfx: [
    [0.1, 'glint'],
    [0.45, 'glint'],
    [0.8, 'whoosh'],
    [1.32, 'crit'],
  ],
  act: dashAlongTheIce,
})
