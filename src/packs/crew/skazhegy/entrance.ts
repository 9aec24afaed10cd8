// The pass strays onto Skazhegy's field of swords, and is pinned there like the rest.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { CX, CY, ell, eOut, hx, lerp, rect, rgba, seg } = Kit
const { sin } = Math
const RED = '#ff3a2a'
const IRON = '#1c1418'

function sky(g: Context): void {
  Kit.wash(g, '#14040a', '#a82820')
  Kit.addGlow(g, 230, 62, 90, RED, 0.5)
  ell(g, '#d8382c', 230, 62, 26, 26)
  ell(g, '#f87050', 226, 58, 19, 19)
}

function oldSword(g: Context, x: number, y: number, height: number, rot: number, tassel?: number): void {
  Kit.placed(g, x, y, rot, 1, () => {
    rect(g, '#6c6068', -1.5, -height, 3, height)
    rect(g, '#c8a8a4', 0.5, -height, 1, height)
    rect(g, IRON, -5, -height - 2, 10, 2)
    rect(g, IRON, -1, -height - 10, 2, 8)
    if (tassel !== undefined) Kit.path(g, '#ff5040', 1.5, [0, -height - 9, -5, -height - 6 + tassel, -9, -height - tassel])
  })
}

/** The ground from `y`, with `n` swords to the width of the stage. */
function field(g: Context, T: number, y: number, n: number): void {
  Kit.ground(g, y, '#301014', '#0c0408')
  for (let i = -2; i < n + 2; i++) {
    const tassel = i % 3 ? undefined : sin(4 * T + i)
    oldSword(g, ((i + 0.3) * Kit.LW) / n, y + 11, 16 + 22 * hx(i + 2, 1, 93), 0.4 * hx(i + 2, 2, 93) - 0.2, tassel)
  }
}

function ashes(g: Context, T: number, n: number): void {
  for (let i = 0; i < n; i++) {
    const phase = (0.2 * T + hx(i, 5, 93)) % 1
    const x = Kit.across(g, hx(i, 6, 93)) + 40 - 80 * phase
    rect(g, rgba(i % 2 ? '#ff7050' : '#f0d8d0', sin(Math.PI * phase)), Math.round(x), Math.round(Kit.LH * phase), 2, 2)
  }
}

const graveyard: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  sky(g)
  field(g, T, 165, 12)
  if (k < 1) Kit.fly(S, P, k, 0.1, 1, [Kit.across(g, 0) - 20, 60], [170, 128], { lift: 30, s: 1.3 })
  else {
    oldSword(g, 170, 176, 56, 0)
    Kit.pass(g, P, 171, 140, { s: 1.3, rot: -0.1 })
  }
  ashes(g, T, 24)
}

const waking: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const e = eOut(seg(k, 0.3, 0.55))
  sky(g)
  S.bust(P.look, 120, Kit.BASELINE, 168, { v: k < 0.5 ? { closed: true } : undefined })
  if (k >= 0.3) Kit.crackBlade(g, lerp(350, 196, e), lerp(-30, 112, e), 2.4, 110, 1, lerp(0.4, 1, e))
  Kit.pass(g, P, 214, 104 + (k < 0.5 ? 3 * sin(4 * Math.PI * k) : 0), { s: 1.8, rot: 0.6, glow: 0.6 })
  ashes(g, T, 24)
  if (k >= 0.4) Kit.flash(g, '#ffb0a0', 0.5 * (1 - seg(k, 0.4, 0.7)))
}

const vigil: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1.3, () => {
    sky(g)
    field(g, T, CY - 30, 10)
    Kit.stand(g, RED)
    Kit.crackBlade(g, CX + 34, CY - 4, -1.45, 84, 1, 0.6 + 0.3 * sin(3 * T))
    Kit.pass(g, P, CX + 50, CY - 60, { s: 0.8, rot: 0.3, glow: 0.5 })
    Kit.pose(S, P)
    ashes(g, T, 14)
  })
}

addEntrance('skazhegy', {
  d: 4.2,
  line: 'Своё имя оставь при себе. Назови меч. Если падёшь, я донесу его до поля.',
  sfx: [
    [0.15, 'whoosh'],
    [1, 'hit'],
    [1.8, 'swing'],
    [1.95, 'crit'],
    [2.8, 'rumble'],
  ],
  act: Kit.shots([1.5, 2.8], [graveyard, waking, vigil]),
})
