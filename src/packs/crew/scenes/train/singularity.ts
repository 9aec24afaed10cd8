// Lablun opens a gravity well over the planet, and Quainyk pours the fire of the train into it.
import type { Context } from '../../../../art/canvas.ts'
import { onPlanet, shock, TURN } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { eOut, ell, FLOOR, hx, lerp, lighter, line, rgba, ring, seg, shine } = Kit
const WELL = { x: 168, y: 84 }
const COLLAPSE = 1.25

function gravityWell(g: Context, t: number, T: number): void {
  const { x, y } = WELL
  const gone = seg(t, COLLAPSE, 1.8)
  const r = lerp(2, 26, eOut(seg(t, 0.15, 0.8))) * (1 + 0.4 * eOut(gone))
  const col = t < 1 ? '#a06aff' : '#ff8a30'
  const discs = (from: number, to: number): void =>
    Kit.placed(g, x, y, -0.28, 1, () =>
      lighter(g, () => {
        for (let i = 0; i < 3; i++) {
          const rx = r * (1.5 + 0.45 * i)
          const spin = (5 - i) * T + 2 * i
          Kit.arc(g, rgba(col, (0.9 - 0.2 * i) * (1 - gone)), 3 - i, 0, 0, rx, 0.26 * rx, from, to)
          if (Math.sin(spin) > 0 === (from === 0))
            ell(g, rgba('#ffffff', 1 - gone), rx * Math.cos(spin), 0.26 * rx * Math.sin(spin), 3, 1)
        }
      }),
    )
  shine(g, x, y, 3.4 * r, col, 0.7 * (1 - 0.6 * gone))
  lighter(g, () => {
    for (let i = 0; i < 40; i++) {
      const fallen = (0.9 * T + hx(i, 1, 3)) % 1
      const angle = TURN * hx(i, 2, 3) + 4 * fallen
      const way = r + 110 * (1 - fallen) ** 2
      const ink = rgba(t < 1.15 ? '#d0b0ff' : '#ffb060', fallen * (1 - gone))
      Kit.arc(g, ink, 1.5, x, y, way, 0.6 * way, angle, angle + 0.14)
    }
  })
  discs(Math.PI, TURN)
  const core = r * (1 - seg(t, COLLAPSE, 1.35))
  ell(g, '#020008', x, y, core, core)
  ring(g, t < 1 ? '#e0d0ff' : '#ffe0b0', 1, x, y, core)
  discs(0, Math.PI)
}

function fireIntoTheWell(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [quainyk, lablun] = P.m
  const { x, y } = WELL
  const burst = seg(t, COLLAPSE, 1.8)
  const fallen = Kit.eIn(seg(t, 0.35, COLLAPSE))

  onPlanet(S)
  gravityWell(g, t, T)
  if (t > 0.9 && t < 1.4) {
    const w = lerp(3, 20, seg(t, 0.9, 1.05)) * (1 - seg(t, COLLAPSE, 1.4))
    lighter(g, () => {
      line(g, rgba('#ff6a20', 0.35), 2 * w, x, 0, x, y)
      line(g, '#ff6a20', w, x, 0, x, y)
      line(g, '#fff0d0', 0.4 * w, x, 0, x, y)
    })
    shine(g, x, y, 2.4 * w, '#fff0d0', 1)
  }
  // The well draws the foes in, and the fire throws them out again.
  const falling = (): void => {
    if (burst > 0) Kit.beaten(S, P, x, 190, COLLAPSE - 0.02)
    else
      for (const [i, one] of P.foes.slice(0, 3).entries()) {
        const drawn = Math.min(1, fallen * (1.1 - 0.12 * i))
        const turn = 1.4 * drawn * (i - 1) + 3 * drawn
        const [fromX, fromY] = [x + 50 * (i - 1), 204 - 8 * (i % 2)]
        Kit.placed(g, lerp(fromX, x, drawn), lerp(fromY, y + 8, drawn), turn, (1 - 0.75 * drawn) * (84 / one.s), () =>
          Kit.foe(S, one, { x: 0, y: 0.5 * one.s * drawn }),
        )
      }
  }
  const how = (i: number): Kit.FigureOptions =>
    i
      ? { pose: t < 0.78 ? 'stand' : t < 0.94 ? 'raise' : 'strike', v: { mouth: t > 0.85 ? 'open' : undefined } }
      : {
          pose: t < 0.1 ? 'stand' : t < 1.2 ? 'reach' : 'raise',
          v: { ...Kit.unarmed(lablun), mouth: t < 0.6 ? 'open' : undefined },
        }
  const close = t < 0.85 ? 0 : 1
  const [hand] = Kit.onBothSides(S, [lablun, quainyk], close, how, falling)
  const size = close ? 0.8 : 1.4
  const tip = [hand.x + 22 * size, hand.y - 26 * size] as const
  line(g, '#2a2030', 3 * size, hand.x - 12 * size, hand.y + 14 * size, ...tip)
  line(g, '#d8b050', 1, hand.x - 12 * size, hand.y + 14 * size, ...tip)
  ell(g, '#fff4c0', ...tip, 3 * size, 3 * size)
  shine(g, ...tip, (18 + 4 * Math.sin(12 * T)) * size, '#ffe060', 0.9)
  if (burst <= 0) return
  shock(g, x, y, 180, burst, '#ff8a30', '#ffd8a0')
  lighter(g, () => {
    for (let i = 0; i < 12; i++) Kit.ray(g, rgba('#ffc070', 1 - burst), 2, x, y, (TURN * i) / 12 + 0.2, 30 + 150 * eOut(burst))
  })
  Kit.embers(g, T, 90, 4, 0, 320, FLOOR)
  Kit.flare(S, '#fff0d0', 0.6, COLLAPSE, 1.3875)
}

Kit.addFusionFilm('f_singularity', {
  lines: [
    [1, 'Кадр первый: всё в одну точку.'],
    [0, 'Остановка через полчашки!'],
  ],
  swap: 0.85,
  d: 1.8,
  sfx: [
    [0.1, 'tech'],
    [0.4, 'rumble'],
    [0.9, 'warp'],
    [1.25, 'crit'],
    [1.3, 'rumble'],
  ],
  act: fireIntoTheWell,
})
