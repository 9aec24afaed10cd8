// Bloklovar on television: a champion whose fist is made of iron, and of patience.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { gauntlet, ropes } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, eOut, lerp, lighter, path, person, placed, planted, poly, rect, rgba, seg, shine } = Kit
const { sin, floor, PI } = Math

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
  const hits = { pose: 'reach' } as const
  person(S, hero, 120, 196, 1.25, hits)
  person(S, 'miner', 220, 196, 1.3, { flip: true })
  const fist = Kit.handIn(S, hero, 120, 196, 1.25, hits)
  gauntlet(g, fist.x + 30 * h, fist.y, 1.2, 0, h)
  if (h > 0.5) Kit.sparks(g, t, 200, 120, 14, 3, '#ffd090', 40)
  rect(g, '#c81e28', 10, 10, 160, 22)
  caption(g, 'ФИНАЛ ТУРНИРА', 18, 13, { size: 16, shadow: false })
  rect(g, '#1a1a22', 0, 210, Kit.LW, 30)
  caption(g, 'КУЛАЧНЫЙ РИНГ БРИГЕВРО', 10, 213, { size: 16, col: '#ffd890' })
}

function ring(g: Context): void {
  Kit.wash(g, '#0e0608', '#2a1010')
  for (let i = 0; i < 17; i++) {
    ell(g, i % 2 ? '#2a1418' : '#341a1c', 20 * i, 112 + 5 * (i % 3), 9, 10)
    ell(g, i % 2 ? '#2a1418' : '#341a1c', 20 * i, 132 + 5 * (i % 3), 14, 12)
  }
  rect(g, '#5a3a34', 0, 168, Kit.LW, 72)
  rect(g, '#7a5248', 0, 168, Kit.LW, 3)
  lighter(g, () => poly(g, 'rgba(255, 230, 200, 0.14)', [130, 0, 190, 0, 280, 210, 40, 210]))
  ropes(g, 126)
}

/** The pupils have brought iron fists of their own. */
function kids(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.handheld(g, 2 * sin(2.3 * t), 2 * sin(1.9 * t), () => {
    bgLayer(g, 'channel bloklovar gym', gym)
    planted(S, hero, 84, 208, 1.2, { v: { mood: 'smile' } })
    path(g, '#6a6e7c', 9, [99, 136, 116, 142, 120, 130])
    gauntlet(g, 120, 118, 1.1, -PI / 2, 0.3)
    for (const [i, fist] of [pot, (g: Context) => Kit.pail(g, 0, -6, PI), tin].entries()) {
      const x = 172 + 38 * i + (sin(6 * t + 2 * i) > 0.6 ? 4 : 0)
      planted(S, 'kid', x, 212, 0.95, { flip: true })
      placed(g, x - 15, 154, -0.2 + 0.2 * sin(6 * t + 2 * i), 1, () => {
        path(g, '#f0c8a8', 5, [9, 16, 2, 6])
        fist(g, 0, 0)
      })
    }
  })
  const line = 'ДЕРЖИ КУЛАК ВОТ ТАК!'
  rect(g, 'rgba(0, 0, 0, 0.7)', 0, 4, Math.ceil(Kit.textWidth(g, line, 16)) + 18, 26)
  caption(g, Kit.typed(line, seg(t, 0.2, 1.4)), 8, 9, { size: 16 })
  Kit.playing(g)
}

function gym(g: Context): void {
  Kit.wash(g, '#2a1e18', '#3a2a20')
  for (let i = 0; i < 9; i++) rect(g, '#33241c', 40 * i, 0, 2, 190)
  rect(g, '#4a3424', 0, 190, Kit.LW, 50)
  rect(g, '#6a4c34', 0, 190, Kit.LW, 2)
  rect(g, '#c8b090', 20, 0, 2, 88)
  ell(g, '#8a3a2a', 21, 110, 14, 26)
  ell(g, '#b05a40', 17, 104, 5, 16)
}

const pot = Kit.thing((g) => {
  rect(g, '#c83a34', -10, -14, 20, 18)
  rect(g, '#f08a74', -10, -14, 20, 3)
  for (const x of [-14, 10]) rect(g, '#2a1c20', x, -9, 4, 5)
})

const tin = Kit.thing((g) => {
  rect(g, '#a0a4b0', -8, -14, 16, 19)
  rect(g, '#f0c040', -8, -9, 16, 8)
  ell(g, '#d8dce4', 0, -14, 8, 3)
})

/** Three are done, in children's sizes. The fourth is on the anvil. */
function anvil(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel bloklovar forge', forge)
  shine(g, 300, 60, 70, '#ff7a30', 0.5 + 0.08 * sin(4 * t))
  planted(S, hero, 150, 216, 1.2, { v: { mood: 'gentle' } })
  const s = (1.4 * t) % 1
  gauntlet(g, 232, 152, 0.75, 0, s < 0.5 ? 0.9 : 0.6)
  const raised = s < 0.6 ? eOut(s / 0.6) : 1 - ((s - 0.6) / 0.4) ** 2
  path(g, '#e0a880', 8, [166, 142, 178, lerp(158, 148, raised)])
  placed(g, 179, lerp(158, 148, raised), lerp(0.08, -1.1, raised), 1, () => {
    rect(g, '#8a5a34', -4, -2, 48, 4)
    rect(g, '#5a5e6c', 38, -10, 13, 18)
    rect(g, '#a8acb8', 38, -10, 13, 3)
  })
  if (s >= 0.12) return
  Kit.sparks(g, t, 226, 152, 16, floor(1.4 * t), '#ffb060', 50)
  shine(g, 226, 152, 40, '#ff8a30', 0.6)
}

const BOWS = ['#e84a5a', '#5a9ae8', '#ffd048']

function forge(g: Context): void {
  Kit.wash(g, '#1a0e08', '#2a1a10')
  for (let i = 0; i < 4; i++) {
    rect(g, '#0e0806', 10 + 30 * i, 22, 26, 62)
    for (let k = 0; k < 4; k++) rect(g, '#6a6a74', 14 + 30 * i, 28 + 14 * k, 18, 4)
  }
  rect(g, '#6a4428', 4, 128, 126, 5)
  for (const [i, col] of BOWS.entries()) {
    const x = 22 + 40 * i
    gauntlet(g, x, 116, 0.8, -PI / 2, 0)
    poly(g, col, [x, 122, x - 9, 117, x - 9, 127])
    poly(g, col, [x, 122, x + 9, 117, x + 9, 127])
    ell(g, rgba('#ffffff', 0.9), x, 122, 2, 2)
  }
  rect(g, '#4a2e1c', 0, 190, Kit.LW, 50)
  rect(g, '#6a442a', 0, 190, Kit.LW, 2)
  rect(g, '#3a1c10', 276, 36, 44, 154)
  ell(g, '#ff7a30', 298, 72, 18, 26)
  ell(g, '#ffd070', 298, 80, 11, 15)
  poly(g, '#3a3c46', [210, 174, 240, 174, 246, 202, 204, 202])
  poly(g, '#4a4c58', [190, 160, 256, 160, 250, 176, 206, 176])
  rect(g, '#8a8e9c', 190, 160, 66, 3)
}
