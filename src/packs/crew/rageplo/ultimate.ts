// Rageplo: she plants her sword and takes every blow, with delight.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, cl, ell, eOut, fireTail, FLOOR, hero, hx, lerp, poly, rect, seg, addGlow, stageEdges } = Kit
const PINK = '#ffd0e0'
const FLIGHT = 0.3
const blowAt = (i: number): number => 0.55 + 0.16 * i

function plantedSword(g: Context, x: number, top: number): void {
  rect(g, '#8a94a8', x - 5, top, 10, FLOOR - top)
  rect(g, '#eef2fa', x - 5, top, 5, FLOOR - top)
  rect(g, '#5a3420', x - 2, top - 22, 4, 18)
  poly(g, '#e8b040', [x - 16, top + 2, x - 12, top - 5, x + 12, top - 5, x + 16, top + 2])
  ell(g, '#e8b040', x, top - 23, 4, 4)
  ell(g, '#d02838', x, top - 2, 2, 2)
}

function blow(g: Context, t: number, i: number): void {
  const k = (t - blowAt(i)) / FLIGHT
  if (k <= 0 || k >= 1) return
  const [x, y] = [lerp(stageEdges(g)[1] + 10, 170, k), 150 + 22 * (i % 3)]
  fireTail(g, x, y, Math.PI, 70, 4, '#ffffff')
  addGlow(g, x, y, 16, PINK, 0.9)
  if (k > 0.85) Kit.shards(g, seg(k, 0.85, 1), x, y, 10, i, PINK, 46)
}

function takeEveryBlow(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const shield = eOut(seg(t, 0.3, 0.6))
  const glad = seg(t, 0.6, 0.93)

  backdrop(S, P, 0.35, '#1a0410')
  hero(S, P, 150, 262, { v: Kit.unarmed(P) })
  plantedSword(g, 176, FLOOR - lerp(10, 92, eOut(seg(t, 0.05, 0.35))))
  Kit.hexShield(g, 150, 180, 70 * shield, 0.7 * seg(t, 0.3, 0.45), T, '#ff9ac8')
  for (let i = 0; i < 5; i++) blow(g, t, i)
  for (let i = 0; i < 6 && glad > 0; i++) {
    const risen = (0.9 * T + i / 6) % 1
    const aside = (i % 2 ? 1 : -1) * (22 + 18 * hx(i, 1, 5))
    Kit.heartFx(g, 150 + aside + 3 * Math.sin(5 * T + i), 112 - 70 * risen, 4, glad * cl(2 - 2 * risen))
  }
}

Kit.addFilms('rageplo', {
  ult: {
    line: 'Все удары — мне! Будьте добры!',
    side: 'l',
    v: { blush: true },
    d: 1.45,
    team: 'shield',
    sfx: [
      [0.1, 'swing'],
      [0.4, 'shield'],
      [0.65, 'hit'],
      [0.85, 'hit'],
      [1.05, 'crit'],
    ],
    act: takeEveryBlow,
  },
})
