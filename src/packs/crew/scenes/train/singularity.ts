// Lablun opens a gravity well over the planet, and Quainyk pours the fire of the train into it.
import type { Context } from '../../../../art/canvas.ts'
import { COMBO_FEET, TURN } from '../../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../../cine/cut-ins/kit.ts'

const { ell, eOut, fig, FLOOR, hx, lerp, lighter, line, rgba, ring, seg, addGlow } = Kit
const WELL = { x: 186, y: 84 }
const COLLAPSE = 1.25

/** The cane held up beside the head. */
const CONDUCTS = Kit.poseOf([0, 0, [0, 0], [40, 140], [0, 0], [0, 0]], 'conducts')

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
  addGlow(g, x, y, 3.4 * r, col, 0.7 * (1 - 0.6 * gone))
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

  S.bg('space', T, { planet: { x: 160, y: 360, r: 190, kind: 'queklim' } })
  gravityWell(g, t, T)
  if (t > 0.9 && t < 1.4) {
    const w = lerp(2, 14, seg(t, 0.9, 1.05)) * (1 - seg(t, COLLAPSE, 1.4))
    lighter(g, () => {
      line(g, rgba('#ff6a20', 0.35), 2 * w, x, 0, x, y)
      line(g, '#ff6a20', w, x, 0, x, y)
      line(g, '#fff0d0', 0.4 * w, x, 0, x, y)
    })
    addGlow(g, x, y, 2.4 * w, '#fff0d0', 1)
  }
  const hand = Kit.acted(S, lablun, 74, COMBO_FEET, { v: Kit.unarmed(lablun), pose: CONDUCTS })
  const tip = [hand.x + 16, hand.y - 44] as const
  line(g, '#2a2030', 3, hand.x - 6, hand.y + 16, ...tip)
  addGlow(g, ...tip, 15 + 4 * Math.sin(12 * T), '#ffe060', 0.9)
  fig(S, quainyk, 262, COMBO_FEET, { flip: true })
  if (burst <= 0) return
  Kit.shockRing(g, '#ffd8a0', 3, x, y, 180 * eOut(burst), 1 - burst)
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
