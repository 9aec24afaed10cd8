// Bloklovar on television: a champion whose fist is made of iron, and of patience.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { gauntlet, ropes } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, lighter, person, poly, rect, seg, addGlow } = Kit
const { sin, floor } = Math

Kit.SHOWS.bloklovar = [
  {
    key: 'fight',
    ch: '36',
    len: 2.8,
    light: '#ff9060',
    fx: { noise: 0.07, ghost: 0.2, chroma: 1, wobble: 0.5 },
    paint: fight,
  },
  { key: 'kids', ch: 'AV', len: 3, light: '#ffc890', fx: { noise: 0.08, chroma: 1, wobble: 0.8, track: true }, paint: kids },
  { key: 'anvil', ch: '', len: 3.6, light: '#ffa060', fx: { noise: 0.02, wobble: 0.15 }, paint: anvil },
]

/** He counts his blows. In this final there is not much to count. */
function fight(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel bloklovar ring', ring)
  const h = seg(t, 1.3, 1.5) * (1 - seg(t, 1.5, 1.8))
  person(S, hero, 120, 196, 1.25)
  person(S, 'miner', 220, 196, 1.3, { flip: true })
  gauntlet(g, 160 + 30 * h, 120, 1.2, 0, h)
  if (h > 0.5) Kit.sparks(g, t, 200, 120, 14, 3, '#ffd090', 40)
  rect(g, '#c81e28', 10, 10, 160, 22)
  caption(g, 'ФИНАЛ ТУРНИРА', 18, 13, { size: 16, shadow: false })
  rect(g, '#1a1a22', 0, 210, Kit.LW, 30)
  caption(g, 'КУЛАЧНЫЙ РИНГ БРИГЕВРО', 10, 213, { size: 16, col: '#ffd890' })
}

function ring(g: Context): void {
  Kit.wash(g, '#0e0608', '#2a1010')
  lighter(g, () => poly(g, 'rgba(255, 230, 200, 0.14)', [130, 0, 190, 0, 260, 200, 60, 200]))
  ropes(g, 130)
}

/** Everybody in their own rhythm. */
function kids(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.handheld(g, 2 * sin(2.3 * t), 2 * sin(1.9 * t), () => {
    bgLayer(g, 'channel bloklovar gym', gym)
    person(S, hero, 110, 206, 1.2)
    for (let i = 0; i < 3; i++) {
      person(S, 'kid', 170 + 26 * i + (sin(6 * t + 2 * i) > 0.6 ? 4 : 0), 210, 0.8, { flip: true })
    }
  })
  const line = 'ДЕРЖИ КУЛАК ВОТ ТАК!'
  rect(g, 'rgba(0, 0, 0, 0.7)', 0, 4, Math.max(200, Math.ceil(Kit.textWidth(g, line, 16)) + 16), 26)
  caption(g, Kit.typed(line, seg(t, 0.2, 1.4)), 8, 8)
  Kit.playing(g)
}

function gym(g: Context): void {
  Kit.wash(g, '#2a1e18', '#3a2a20')
  rect(g, '#4a3424', 0, 190, Kit.LW, 50)
  rect(g, '#c8b090', 250, 0, 2, 120)
  ell(g, '#8a3a2a', 251, 140, 14, 26)
}

/** One blow after another, each where it belongs. */
function anvil(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel bloklovar forge', forge)
  person(S, hero, 170, 214, 1.15)
  if ((1.4 * t) % 1 < 0.12) {
    Kit.sparks(g, t, 226, 160, 16, floor(1.4 * t), '#ffb060', 50)
    addGlow(g, 226, 160, 40, '#ff8a30', 0.6)
  }
  addGlow(g, 280, 60, 50, '#ff7a30', 0.25 + 0.05 * sin(4 * t))
}

function forge(g: Context): void {
  Kit.wash(g, '#1a0e08', '#2a1a10')
  for (let i = 0; i < 4; i++) {
    rect(g, '#0e0806', 10 + 30 * i, 30, 26, 120)
    for (let k = 0; k < 4; k++) rect(g, '#6a6a74', 14 + 30 * i, 40 + 28 * k, 18, 4)
  }
  rect(g, '#4a2e1c', 0, 190, Kit.LW, 50)
  rect(g, '#3a3c46', 210, 174, 30, 20)
  rect(g, '#3a3c46', 196, 160, 60, 14)
  rect(g, '#6a6e7c', 196, 160, 60, 3)
}
