// The films of the three guests' combos.
import type { Context } from '../../../art/canvas.ts'
import type { Look } from '../../../art/people/look.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { inRow } from '../../../cine/kit/span.ts'
import { BLUE, beam, CHARGE, chains, FEET, GOLD, hall, heartShield, inPink, RAY, RED, ROSE, ray } from './props.ts'

const { during, dying, eased, FLOOR, hero, hx, lerp, rect, rgba, seg, shine } = Kit
const { sin } = Math

const COLOURS = [RED, ROSE, BLUE]

/** An open mouth, for a moment after a line begins. */
const speaking = ({ t }: Kit.CineStage, from: number): Look | undefined =>
  during(t, from + 0.1, from + 0.5) ? { mouth: 'open' } : undefined

/** Cameras flash among the audience. */
function cameras(g: Context, t: number, from: number): void {
  for (let i = 0; i < 30; i++) {
    const at = from + 0.9 * hx(i, 3, 81)
    shine(g, lerp(...Kit.stageEdges(g), hx(i, 4, 81)), FLOOR - 8 - 8 * hx(i, 5, 81), 34, '#f0f6ff', dying(t, at, at + 0.2))
  }
}

/** All stand in full light, and whoever speaks steps forward; at the end they hold one pose under confetti. */
function curtainCall(S: Kit.CineStage, { m }: Kit.FusionProps): void {
  const { g, t } = S
  const burst = seg(t, 1.9, 2.6)
  hall(S, undefined, () => {
    for (const [i, who] of [m[0], inPink(), m[2]].entries()) {
      const x = 62 + 98 * i
      const lit = seg(t, 0.08 * i, 0.08 * i + 0.14)
      const turn = Kit.hump(seg(t, 0.8 * i - 0.1, 0.8 * i + 0.9))
      const end = { x, y: FLOOR - 6 }
      beam(g, COLOURS[i], (0.22 + 0.16 * turn) * lit, x + 20 * (1 - i), 12, end, 92)
      beam(g, '#fff0e0', 0.14 * lit, x + 20 * (1 - i), 6, end, 56)
      Kit.ell(g, rgba(COLOURS[i], 0.5 * lit), x, FLOOR - 4, 46, 7)
      // The others present her.
      const presents = { pose: 'reach', flip: i > Math.floor(t / 0.8) } as const
      const speaks = { pose: 'open', flip: i === 2, v: speaking(S, 0.8 * i) } as const
      const all = { pose: 'cheer', v: { mouth: 'open' } } as const
      hero(S, who, x, FEET + 6 * turn, t > 1.9 ? all : Math.floor(t / 0.8) === i ? speaks : presents)
    }
  })
  cameras(g, t, 1.7)
  Kit.flare(S, '#fff0d0', 0.6, 1.9, 2.1)
  if (burst === 0) return
  for (let i = 0; i < 60; i++) {
    const [x, drop] = [lerp(...Kit.stageEdges(g), hx(i, 1, 81)), burst * lerp(0.7, 1.3, hx(i, 2, 81))]
    rect(g, [...COLOURS, GOLD][i % 4], Math.round(x + 8 * sin(9 * t + i)), Math.round(20 + 170 * drop), 3, i % 2 ? 3 : 2)
  }
}

Kit.addFusionFilm('f_dusaith3', {
  d: 2.6,
  team: 'shield',
  swaps: [0.8, 1.6],
  lines: [
    [0, 'Дусайт! Берегите сердца, мр!'],
    [1, 'И кошельки. Это не по тексту.'],
    [2, 'Всем хлопать! Повторяю: всем ХЛОПАТЬ!!'],
  ],
  sfx: [
    [0.1, 'snap'],
    [0.5, 'lever'],
    [0.9, 'sparkle'],
    [1.3, 'scan'],
    [1.8, 'ult'],
    [2.1, 'break'],
    [2.3, 'clap'],
  ],
  act: curtainCall,
})

/** A long room with lamps along its wall, and a carpet. */
function gallery(g: Context): void {
  Kit.skyOf(g, '#2c1a3c', '#4c2c50', [0.7, '#5c3458'])
  inRow(g, 12, 74, (x) => {
    rect(g, '#3a2044', x, 44, 50, 112)
    rect(g, '#6c4468', x + 3, 47, 44, 106)
    shine(g, x + 62, 74, 46, '#ffc870', 0.55)
    rect(g, GOLD, x + 60, 78, 4, 14)
    Kit.ell(g, '#fff4d0', x + 62, 74, 5, 7)
  })
  rect(g, '#2a1630', 0, 162, 320, 8)
  Kit.vgrad(g, 170, 240, [
    [0, '#6a2438'],
    [1, '#3a1226'],
  ])
  rect(g, rgba(GOLD, 0.7), 0, 176, 320, 2)
}

/** The thief and the ranger take aim at each other, and whoever stands between them is shot from both sides. */
function faceOff(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t } = S
  const fired = [1.2, 1.36]
  const closed = seg(t, 1.4, 1.8)
  gallery(g)
  Kit.shadow(g, 160, 200, 70)
  const target = Kit.chestOf(Kit.victims(S, P, 160, 202, ...fired))
  for (const [i, who] of P.m.entries()) {
    const [x, flip, shot] = [i ? 264 : 56, i === 1, fired[i]]
    // She who shoots second can still be surprised.
    const drawn = t > (i ? 0.1 : 0.7)
    const o = { flip, pose: drawn ? 'aim' : 'open', v: speaking(S, i ? 0 : 0.85) } as const
    hero(S, who, x - (flip ? -5 : 5) * dying(t, shot, shot + 0.2), FEET, o)
    if (!drawn) continue
    const hand = Kit.handOf(S, who.look, x, FEET, { k: 2, ...o })
    const muzzle = hand.x + (flip ? -8 : 8)
    shine(g, muzzle, hand.y, 9 + 24 * dying(t, shot, shot + 0.12), i ? CHARGE : RED, 0.9)
    ray(g, i ? RAY : '#ff5a7a', dying(t, shot - 0.04, shot + 0.3), muzzle, hand.y, target.x, target.y)
    if (t > shot) Kit.BURST[P.m[i].elem](g, target.x, target.y, 60, t - shot, i)
  }
  if (closed > 0) chains(g, target.x, target.y, lerp(90, 40, Kit.eOut(closed)), 1)
}

Kit.addFusionFilm('f_duel', {
  d: 1.8,
  swap: 0.85,
  lines: [
    [1, 'Лапы вверх! Стреляю на три!'],
    [0, 'Мр-р. Простите, «три» я уже взяла.'],
  ],
  sfx: [
    [0.1, 'scan'],
    [0.5, 'snap'],
    [0.9, 'tech'],
    [1.2, 'crit'],
    [1.35, 'crit'],
    [1.55, 'break'],
  ],
  act: faceOff,
})

/** They walk up to each other, turn back to back and fire at those who crept up. */
function backToBack(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t } = S
  const fired = 1.16
  const turned = t >= 0.95
  const near = eased(t, 0, 0.6)
  hall(S, ROSE, () => {
    Kit.around(S, P, 160, fired, 1.36)
    for (const [i, who] of [inPink(), P.m[1]].entries()) {
      const side = i ? 1 : -1
      const x = 160 + side * (turned ? 26 : lerp(84, 36, near))
      const pose = turned ? 'aim' : t < 0.5 ? Kit.walking(t, 4) : i ? 'thrust' : 'open'
      const o = { k: 2, pose, flip: turned === (i === 0), v: speaking(S, 0.85 * i) } as const
      hero(S, who, x - 4 * side * dying(t, fired, fired + 0.2), FEET, o)
      if (!turned) continue
      const hand = Kit.handOf(S, who.look, x, FEET, o)
      const muzzle = hand.x + 6 * side
      shine(g, muzzle, hand.y, 10 + 26 * dying(t, fired, fired + 0.14), i ? CHARGE : ROSE, 0.9)
      ray(g, i ? RAY : '#ff9ad0', dying(t, fired, fired + 0.4), muzzle, hand.y, 160 + 112 * side, 160)
      if (t > fired) Kit.BURST[P.m[i].elem](g, 160 + 112 * side, 160, 70, t - fired, i)
    }
    heartShield(g, 160, 132, 92 * eased(t, 1.36, 1.6), seg(t, 1.36, 1.5))
  })
}

Kit.addFusionFilm('f_started', {
  d: 1.8,
  team: 'shield',
  swap: 0.85,
  lines: [
    [0, 'Не в меня. Враги у вас за спиной.'],
    [1, 'Знаю! Кру-у-угом!!'],
  ],
  sfx: [
    [0.1, 'sparkle'],
    [0.45, 'scan'],
    [0.9, 'whoosh'],
    [1.2, 'crit'],
    [1.4, 'shield'],
  ],
  act: backToBack,
})

/** The guardian shuts the thief in a heart, who shoots her way out, and whoever stood behind it is hit too. */
function notLocked(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t } = S
  const [shot, broken, hit] = [0.95, 1.02, 1.2]
  const grown = eased(t, 0.1, 0.45)
  hall(S, RED, () => {
    const target = Kit.chestOf(Kit.victims(S, P, 156, 200, hit))
    const warden = t < 0.1 ? 'stand' : t < broken ? 'reach' : 'guard'
    hero(S, inPink(), 48, FEET, { pose: warden, v: t >= broken ? { mouth: 'open' } : speaking(S, 0) })
    const thief = { flip: true, pose: t < 0.6 ? 'guard' : t < 1.45 ? 'aim' : 'lift', v: speaking(S, 0.9) } as const
    hero(S, P.m[1], 264, FEET, thief)
    const burst = seg(t, broken, 1.6)
    // It breaks along a jagged line, and the halves fall apart.
    for (const side of [-1, 1]) {
      if (burst === 1) break
      Kit.placed(g, 262 + 60 * side * Kit.eOut(burst), 128 + 50 * burst ** 2, 0.7 * side * burst, 1, () => {
        if (burst > 0) Kit.clipPoly(g, [90 * side, -99, 0, -99, 10, -30, -9, -6, 11, 16, -8, 40, 0, 99, 90 * side, 99])
        if (burst > 0 || side > 0) heartShield(g, 0, 0, 66 * grown, 1 - burst ** 2, 0.4 * grown * (1 - burst))
      })
    }
    if (burst > 0) Kit.shards(g, burst, 256, 124, 22, 2, '#ffb0d0', 110)
    const muzzle = Kit.handOf(S, P.m[1].look, 264, FEET, { k: 2, flip: true, pose: 'aim' })
    shine(g, muzzle.x - 8, muzzle.y, 40, '#fff0c0', dying(t, shot, shot + 0.16))
    const flown = seg(t, shot, hit)
    if (!during(flown, 0, 1)) return
    const { x, y } = Kit.thrown({ x: muzzle.x - 8, y: muzzle.y }, target, flown)
    Kit.fireTail(g, x, y, Math.atan2(target.y - muzzle.y, target.x - muzzle.x), 60, 7, GOLD)
    Kit.ell(g, '#fff8e0', x, y, 6, 3)
  })
}

Kit.addFusionFilm('f_shut', {
  d: 1.8,
  team: 'shield',
  swap: 0.9,
  lines: [
    [0, 'Посиди в сердце. Хотя бы до конца смены.'],
    [1, 'Мр, а у тебя тут не заперто...'],
  ],
  sfx: [
    [0.1, 'shield'],
    [0.5, 'debuff'],
    [0.95, 'snap'],
    [1.2, 'crit'],
    [1.5, 'glint'],
  ],
  act: notLocked,
})
