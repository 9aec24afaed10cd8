// The reveal of whoever has no scene here: the card turns over, bursts, and its hero stands in the light. And what is between
// two results and behind them all.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer, layer } from '../../../cine/kit/pictures.ts'
import type { CineStage } from '../../../cine/stage.ts'
import type { WarpResult } from '../../../world/draws/glow.ts'
import * as Kit from '../../intros/kit.ts'
import { star4 } from '../../intros/ticket.ts'
import { tarotBack, tarotFront } from './card.ts'
import { RCOL, RHOT } from './cuts.ts'
import { person } from './people.ts'
import { motes } from './shots.ts'

const { ell, eOut, flash, glow, hx, LH, LW, lighter, poly, rect, rgba, ring, seg, vignette } = Kit
const { abs, cos, max, sin, PI } = Math

/** The card on the stage. */
const BOX = { x: 105, y: 30, w: 110, h: 170 } as const

/** The host's curtain. */
export function mefaiquaBack(g: Context, T: number): void {
  bgLayer(g, 'night curtain', (own) => {
    Kit.vgrad(own, 0, LH, [
      [0, '#04051a'],
      [0.6, '#0c1450'],
      [1, '#1a2a8a'],
    ])
    for (let x = -60; x < 380; x += 20) {
      rect(own, 'rgba(0, 0, 0, 0.25)', x, 0, 6, LH)
      rect(own, 'rgba(120, 150, 255, 0.06)', x + 6, 0, 2, LH)
    }
    lighter(own, () => glow(own, LW / 2, 250, 160, '#3a5ae0', 0.4))
  })
  motes(g, T, 24, 73, '#b4c8ff', 0.7, 0.25)
}

/** The card turns over, and then only sways. */
export function cardShot({ g, game, t, T }: CineStage, result: WarpResult): void {
  mefaiquaBack(g, T)
  const { x, w, h } = BOX
  const y = BOX.y + 2 * sin(2 * T)
  const [cx, cy] = [x + w / 2, y + h / 2]
  const turned = seg(t, 0.1, 0.55)
  lighter(g, () => {
    glow(g, cx, cy, 110, RCOL[result.rar], 0.35 * seg(t, 0.5, 0.8))
    for (let i = 0; result.rar === 5 && i < 8; i++) {
      const angle = (2 * PI * i) / 8 + T
      star4(g, cx + 90 * cos(angle), cy + 70 * sin(angle), 5, rgba(RHOT[5], 0.8 * seg(t, 0.6, 0.9)))
    }
  })
  g.save()
  g.translate(cx, 0)
  g.scale(max(0.02, abs(cos(PI * turned))), 1)
  if (turned < 0.5) tarotBack(g, -w / 2, y, w, h)
  else tarotFront(g, result, -w / 2, y, w, h, game)
  g.restore()
}

/** The card bursts into blue flame. */
export function crushShot({ g, game, t, T }: CineStage, result: WarpResult): void {
  const k = seg(t, 0, 0.5)
  const { x, y, w, h } = BOX
  mefaiquaBack(g, T)
  if (k < 0.25) {
    g.save()
    g.globalAlpha *= 1 - 4 * k
    tarotFront(g, result, x, y, w, h, game)
    g.restore()
  }
  lighter(g, () => {
    glow(g, 160, 115, 40 + 140 * k, '#5a8aff', 0.8 * (1 - k))
    for (let i = 0; i < 40; i++) {
      const [angle, way] = [2 * PI * hx(i, 1, 77), (40 + 140 * hx(i, 2, 77)) * eOut(k)]
      const [px, py] = [160 + way * cos(angle), 115 + way * sin(angle) - 30 * k]
      poly(g, rgba(i % 3 ? '#7aa8ff' : '#e0ecff', 1 - k), [px, py - 5, px + 3, py, px, py + 2, px - 3, py])
    }
  })
  flash(g, '#c8d8ff', 1 - seg(t, 0, 0.18))
}

/** The hero in the light, among cards that still fall. */
export function poseShot(S: CineStage, { id, rar }: WarpResult): void {
  const { g, t, T } = S
  mefaiquaBack(g, T)
  lighter(g, () => {
    poly(g, rgba('#b4c8ff', 0.16), [140, 0, 180, 0, 250, LH, 70, LH])
    glow(g, 160, 222, 70, RCOL[rar], 0.45)
  })
  ell(g, 'rgba(0, 0, 0, 0.45)', 160, 226, 46, 8)
  for (let i = 0; i < 12; i++) {
    const k = (0.4 * T + hx(i, 1, 79)) % 1
    Kit.placed(g, 40 + 240 * hx(i, 2, 79), 20 + 200 * k, T + i, 1, () => {
      g.globalAlpha *= 0.6 * sin(PI * k)
      rect(g, '#efe2b0', -3, -4, 6, 8)
      rect(g, '#1a2a8a', -2, -3, 4, 6)
    })
  }
  person(S, id, 160, 230 + 1.5 * sin(1.4 * T), 2.16, { rim: RCOL[rar] })
  const wave = seg(t, 1.6, 2)
  if (rar === 5 && wave > 0 && wave < 1) {
    lighter(g, () => {
      ring(g, rgba(RHOT[5], 1 - wave), 2, 160, 140, 20 + 160 * eOut(wave))
      glow(g, 160, 140, 60 * (1 - wave), '#ffffff', 0.7 * (1 - wave))
    })
  }
  vignette(g, 0.45)
  flash(g, '#ffffff', 0.7 * (1 - seg(t, 0, 0.25)))
}

/** The way to the next result. */
export function hopShot(g: Context, t: number): void {
  rect(g, '#02030c', 0, 0, LW, LH)
  const k = seg(t, 0, 0.35)
  lighter(g, () => {
    for (let i = 0; i < 3; i++) {
      const q = seg(k, 0.15 * i, 0.7 + 0.15 * i)
      if (q > 0 && q < 1) Kit.arc(g, rgba('#7a9aff', 0.7 * (1 - q)), 2, 160, 120, 180 * q, 120 * q)
    }
  })
}

/** The cloth on which all cards are laid out. */
export function rackBg(g: Context, T: number): void {
  bgLayer(g, 'night cloth', (own) => {
    Kit.vgrad(own, 0, LH, [
      [0, '#0a0e3a'],
      [1, '#1a2470'],
    ])
    const weave = layer('night weave', 4, 8, (g) => {
      for (const at of [0, 2]) rect(g, 'rgba(255, 255, 255, 0.025)', at, 2 * at, 1, 1)
    })
    own.fillStyle = own.createPattern(weave, 'repeat')!
    own.fillRect(-60, 0, 440, LH)
    lighter(own, () => glow(own, 160, 120, 180, '#3a5ae0', 0.25))
  })
  for (let i = 0; i < 16; i++) {
    const k = (0.2 * T + hx(i, 1, 83)) % 1
    rect(g, rgba('#b4c8ff', 0.6 * sin(PI * k)), Math.round(320 * hx(i, 2, 83)), Math.round(240 * hx(i, 3, 83)), 1, 1)
  }
}
