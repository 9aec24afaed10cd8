// Baifam on television: an explorer who would rather not be found.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { can, snowNight, tent } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, eOut, lighter, path, person, placed, planted, poly, rect, rgba, seg, shine } = Kit
const { sin } = Math

Kit.SHOWS.baifam = [
  {
    key: 'expedition',
    ch: '12',
    len: 2.8,
    light: '#a0c8ff',
    fx: { noise: 0.06, ghost: 0.18, chroma: 1, wobble: 0.4 },
    paint: expedition,
  },
  {
    key: 'survival',
    ch: 'AV',
    len: 3,
    light: '#ffd0a0',
    fx: { noise: 0.08, chroma: 1, wobble: 0.7, track: true },
    paint: survival,
  },
  { key: 'aurora', ch: '', len: 3.6, light: '#80ffc0', fx: { noise: 0.02, wobble: 0.15 }, paint: aurora },
]

/** The whole country learns how to get to her camp. */
function expedition(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel baifam studio', studio)
  for (let i = 0; i < 12 * seg(t, 0.3, 2.2); i++) rect(g, '#d83a3a', 176 + 10 * i, 120 - 20 * sin(0.7 * i) - 3 * i, 4, 3)
  tent(g, 290, 76, 0.7, false)
  Kit.anchorDesk(S, 'townswoman', 'НОВОСТИ МАБРЕСКА')
  person(S, hero, 230, 150, 0.9)
  rect(g, '#0c1e5a', 0, 214, Kit.LW, 26)
  rect(g, '#e8c040', 0, 214, 8, 26)
  caption(g, 'ВЫХОД ЗА СТЕНУ', 14, 217, { size: 18 })
}

function studio(g: Context): void {
  Kit.wash(g, '#1a2a4a', '#0e1a30')
  rect(g, '#d8e4f0', 160, 30, 150, 110)
  rect(g, '#8aa0c0', 160, 30, 150, 3)
  for (let i = 0; i < 5; i++) {
    const x = 170 + 28 * i
    poly(g, '#a8b8d0', [x, 130, x + 28, 130, x + 14, i % 2 ? 84 : 70])
  }
}

/** By the third step of the lesson the teacher is asleep. */
function survival(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  rect(g, '#a8bcd6', 0, 150, Kit.LW, 90)
  Kit.handheld(g, 2 * sin(2.1 * t), 2 * sin(1.6 * t), () => {
    snowNight(g, T, 150)
    tent(g, 262, 168, 1.5, true)
    if (t < 1.8) planted(S, hero, 110, 193, 1.15)
    else asleep(S, hero)
    if (t > 1) placed(g, 0, -8, 0, 1, () => stove(g, t))
    if (t > 0.4) can(g, 184, t > 1 ? 161 : 182, 1.8, t > 1 ? 0 : 0.2)
    for (const [i, step] of ['1. КОНСЕРВЫ', '2. ПЕЧКА', '3. СПАЛЬНИК'].entries()) {
      caption(g, step, 14, 16 + 24 * i, { size: 18, a: seg(t, 0.4 + 0.6 * i, 0.6 + 0.6 * i) })
    }
  })
  caption(g, 'ВЫЖИВАНИЕ ЗА СТЕНОЙ', 12, 194, { size: 16, col: '#bfe8ff' })
  Kit.playing(g)
}

function stove(g: Context, t: number): void {
  for (const x of [174, 192]) rect(g, '#2a2c34', x, 192, 3, 8)
  rect(g, '#4a4e5a', 171, 186, 27, 8)
  for (let i = 0; i < 3; i++) poly(g, '#6ad0ff', [175 + 6 * i, 186, 181 + 6 * i, 186, 178 + 6 * i, 178 + sin(14 * t + i)])
  shine(g, 184, 184, 26, '#ff9a40', 0.5)
  Kit.vapour(g, t, 184, 156, 3, 30, 0.6)
}

function asleep(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  person(S, hero, 40, 170, 1.15, { rot: Math.PI / 2, v: { closed: true } })
  const breath = 1.5 * sin(3 * t)
  poly(g, '#2a6a8a', [30, 160, 40, 152 - breath, 112, 150 - breath, 116, 190, 40, 188, 30, 180])
  poly(g, '#4a9ac0', [34, 160, 42, 155 - breath, 110, 153 - breath, 110, 160, 42, 162])
  for (let i = 0; i < 3; i++) rect(g, '#1e4e6a', 52 + 18 * i, 152 - breath, 2, 36)
}

/** The phone gets the lights, and she gives them the mark they deserve. */
function aurora(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  snowNight(g, T, 170)
  tent(g, 70, 196, 1.6, true)
  planted(S, hero, 160, 216, 1.2, { v: { mood: 'gentle' } })
  shine(g, 178, 128, 26, '#6affb8', 0.2)
  placed(g, 190, 92, 0.06, 1, () => {
    Kit.mobile(g, 0, 0, 60, 92, '#0e1a30')
    Kit.clip(g, 3, 5, 54, 80, () => {
      rect(g, '#c8d8ec', 3, 68, 54, 17)
      tent(g, 18, 72, 0.6, true)
      lighter(g, () => {
        for (const [i, col] of ['#6affb8', '#ff70c8'].entries()) {
          const wave: number[] = []
          for (let d = 0; d <= 56; d += 4) wave.push(3 + d, 26 + 16 * i + 5 * sin(0.13 * d + 2 * t + i))
          path(g, rgba(col, 0.3), 12, wave)
          path(g, rgba(col, 0.8), 3, wave)
        }
      })
    })
    const r = 12 * eOut(seg(t, 1.6, 1.9))
    if (r > 0) Kit.smiley(g, 42, 66, r)
  })
  ell(g, '#f2ecdc', 194, 168, 6, 7)
  Kit.snowfall(g, t, 20, 17, { speed: 12, wind: 6, a: 0.7 })
}
