// Dashas lays a track of ice under the foes' feet, and Veklaith comes along it with the train.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'
import { layer } from '../../../../cine/kit/pictures.ts'
import { daylight } from '../../../../cine/kit/prop.ts'

const { eOut, FLOOR, hx, lerp, rgba, seg, shine } = Kit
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
  const [cut, blow] = [0.8, 1.1]
  // The nose of the train that runs through the foes.
  const nose = lerp(-60, 830, seg(t, 0.95, 1.55))

  S.bg('space', T, { drift: 50, planet: { x: 190, y: 350, r: 200, kind: 'queklim' } })
  if (t < cut) Kit.expressSide(S, lerp(-40, 190, t / cut), 58, { s: 0.5, cars: 3 })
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
  // It tosses them over its roof, on which he rides with his blade before him; then he jumps off.
  const train = layer('express-close-by', 620, 130, (own) => Kit.expressSide(daylight(own), 500, 92, { s: 1.7, cars: 2 }))
  shine(g, nose - 20, 168, 150, '#fff0c0', 0.8 * seg(t, cut, 0.95) * (1 - seg(t, 1.3, 1.4)))
  const tossed = seg(t, blow, 1.5)
  Kit.placed(g, 186, 206 - 74 * Kit.hump(tossed), 0.5 * Math.sin(2 * Math.PI * tossed), 1, () =>
    Kit.beaten(S, { ...P, elems: ['wind'] }, 0, 0, blow),
  )
  const jumped = seg(t, 1.26, 1.42)
  const rides = (): void => {
    const pose = t < 1.26 ? 'thrust' : t < 1.42 ? 'leap' : 'guard'
    const y = lerp(124, 204, Kit.eIn(jumped)) - 14 * Kit.hump(jumped)
    if (jumped === 1) Kit.shadow(g, 292, 203, 30)
    Kit.acted(S, veklaith, Math.min(292, nose - 64), y, { k: 1.05, pose, v: { mood: 'stern' } })
  }
  if (jumped === 0) rides()
  g.drawImage(train, Math.round(nose - 602), 80)
  if (jumped > 0) rides()
  Kit.impact(g, 160, 150, 56, seg(t, blow, blow + 0.3), WIND)
  Kit.near(S, dashas, 30, { k: 2, pose: t < blow ? 'reach' : 'cheer', v: { mouth: 'open', mood: 'smile' } })
  Kit.hStreaks(g, T, 22, 8, 900, '#d8fff0', 0.7 * seg(t, 0.95, 1.05) * (1 - seg(t, 1.45, 1.6)), Kit.BAR, FLOOR)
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
