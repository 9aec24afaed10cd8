// Skofyblak does not wait for the pass: she downloads it, and has it cracked a second later.
import type { Context } from '../../../art/canvas.ts'
import { inLang } from '../../../core/language.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { CX, eOut, LH, lerp, rect, rgba, seg } = Kit
const { sin } = Math
const VIOLET = '#7a50e8'
const CYAN = '#50e8ff'
const GRID = '#7a80ff'

function net(g: Context, T: number, horizon: number, a = 1, sky = '#141858'): void {
  Kit.wash(g, '#040420', sky)
  for (let i = -10; i <= 10; i++) Kit.path(g, rgba(GRID, 0.5 * a), 1, [160 + 6 * i, horizon, 160 + 46 * i, LH])
  for (let i = 0; i < 6; i++) {
    const phase = (0.8 * T + i / 6) % 1
    rect(g, rgba(GRID, a * (0.2 + 0.7 * phase)), 0, Math.round(lerp(horizon, LH, phase * phase)), Kit.LW, 1)
  }
}

const download: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const a = seg(k, 0, 0.25)
  net(g, T, 150)
  Kit.hackWin(g, 90, 70, 140, 56, inLang('ЗАГРУЗКА ПРОПУСКА'), VIOLET, a, 1, T)
  rect(g, rgba('#040420', a), 92, 84, 136, 18)
  rect(g, rgba('#24306c', a), 100, 89, 120, 8)
  rect(g, CYAN, 100, 89, 120 * seg(k, 0.15, 1), 8)
  Kit.glitch(g, T, 90, 80, 140, 46, 0.3)
  for (let i = 0; i < 24; i++) {
    const way = (k - 0.9 - 0.012 * i) / 0.3
    if (way <= 0 || way >= 1) continue
    rect(
      g,
      i % 2 ? CYAN : '#b090ff',
      lerp(108 + 20 * (i % 6), 160, eOut(way)),
      lerp(88 + 3 * Math.floor(i / 6), 150, eOut(way)),
      3,
      3,
    )
  }
  if (k >= 1.2) Kit.pass(g, P, 160, 150, { s: 1.6, spin: 7 * (1 - eOut(seg(k, 1.2, 1.5))) })
}

const cracked: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  const left = 1 - eOut(k / 0.4)
  net(g, T, 160, 0.6, '#301c78')
  S.bust(P.look, 108, Kit.BASELINE, 168, { v: k < 0.5 ? { closed: true } : undefined })
  Kit.hackWin(g, 196, 46, 108, 40, inLang('ПРОПУСК ВЗЛОМАН'), '#1484a8', seg(k, 0.3, 0.5), 2, T)
  Kit.pass(g, P, 250, 120 + 30 * left, { s: 2, spin: 18 * left, glow: 0.7 })
  if (k >= 0.7) Kit.glitch(g, T, 215, 100, 60, 40, 1 - seg(k, 0.7, 1.3), 3)
}

const highScore: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1.3, () => {
    net(g, T, 150)
    Kit.hackWin(g, CX - 140, Math.round(62 + 3 * sin(2 * T)), 70, 36, inLang('ИЗМЕНИТЬ?'), VIOLET, 1, 3, T)
    Kit.hackWin(g, CX + 60, Math.round(84 + 3 * sin(2 * T + 2)), 64, 32, inLang('БАГ.EXE'), '#d03890', 1, 4, T)
    Kit.stand(g, '#9a70ff')
    Kit.pose(S, P)
    Kit.held(S, P, 1, { s: 0.8, glow: 0.5, bob: 2 })
    const { x, y } = Kit.hand(P, 1)
    if (sin(3 * T) > 0.92) Kit.glitch(g, T, x - 14, y - 10, 24, 20, 0.6, 5)
  })
}

addEntrance('skofyblak', {
  d: 4.2,
  line: 'Патч вышел. Добавлено: я. Исправлено: твоё невезение. Отката не будет.',
  sfx: [
    [0.15, 'scan'],
    [1, 'beep'],
    [1.2, 'ticket'],
    [2, 'confirm'],
    [2.2, 'rift'],
    [2.8, 'tech'],
  ],
  act: Kit.shots([1.5, 2.8], [download, cracked, highScore]),
})
