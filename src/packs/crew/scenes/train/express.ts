// Dashas lays a track of ice beside the running train, and Veklaith dashes along it.
import type { Context } from '../../../../art/canvas.ts'
import { whorls } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'
import { layer } from '../../../../cine/kit/pictures.ts'
import { daylight } from '../../../../cine/kit/prop.ts'

const { eIn, eOut, FLOOR, hx, lerp, lighter, line, rgba, seg } = Kit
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
  Kit.shine(g, tip, TRACK_Y, 26, '#bfefff', 0.9 * seg(t, 0.05, 0.1) * (1 - seg(t, 0.75, 0.9)))
}

function dashAlongTheIce(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [dashas, veklaith] = P.m
  const [cut, dash, blow] = [0.8, 1, 1.14]
  // He dashes through the foes and comes to rest behind them.
  const x = lerp(20, 262, eIn(seg(t, dash, 1.26)))

  S.bg('space', T, { drift: 50, planet: { x: 190, y: 350, r: 200, kind: 'queklim' } })
  if (t < cut) Kit.expressSide(S, lerp(-40, 190, t / cut), 76, { s: 0.7, cars: 3 })
  else {
    // It thunders past right behind the foes as he strikes.
    const train = layer('express-close-by', 760, 130, (own) => Kit.expressSide(daylight(own), 620, 92, { s: 1.7, cars: 3 }))
    g.drawImage(train, Math.round(lerp(-530, 180, seg(t, cut, S.d))), 66)
    Kit.rect(g, '#b89048', -60, 178, 440, 2)
    Kit.rect(g, rgba('#04060e', 0.8), -60, 180, 440, 12)
  }
  Kit.hStreaks(g, T, 14, 3, 260)
  iceTrack(g, t)
  if (t < cut) {
    // She lays the rink with her own hand, and he waits for the start.
    Kit.beaten(S, P, 232, 204)
    Kit.far(S, veklaith, 20, { k: 1.5, pose: t < 0.45 ? 'stand' : 'pounce' })
    const hand = Kit.near(S, dashas, 92, { k: 2.2, pose: t < 0.12 ? 'raise' : 'push', v: { mouth: 'open' } })
    Kit.shine(g, hand.x, hand.y, 34, '#bfefff', 0.9)
    for (let i = 0; i < 8; i++) Kit.crystal(g, hand.x + 4, hand.y, 22 + 8 * hx(i, 1, 6), -0.9 + 0.32 * i, 0.8 * seg(t, 0.1, 0.2))
    return
  }
  if (t > dash + 0.1) Kit.far(S, dashas, 30, { k: 1.5, pose: 'cheer', v: { mouth: 'open', mood: 'smile' } })
  Kit.beaten(S, P, 152, 206, blow)
  const left = seg(t, dash, dash + 0.08) * (1 - seg(t, 1.18, 1.36))
  whorls(g, T, x, 140, 4, 26, 66, seg(t, dash, 1.08) * (1 - seg(t, 1.3, 1.45)))
  lighter(g, () => {
    line(g, rgba(WIND, 0.5 * left), 14, 20, 140, x, 140)
    line(g, rgba('#ffffff', left), 3, 20, 140, x, 140)
  })
  Kit.near(S, veklaith, x, { pose: t < dash ? 'pounce' : 'thrust', v: { mood: 'stern' } })
  Kit.hStreaks(g, T, 22, 8, 900, '#d8fff0', 0.7 * left, Kit.BAR, FLOOR)
  if (t > 1.32) Kit.dazzle(g, '#d8fff0', 0.45 * (1 - seg(t, 1.32, 1.6)))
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
