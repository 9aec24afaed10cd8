// The films of the three guests' combos.
import { type Context, clipped } from '../../../art/canvas.ts'
import type { Look } from '../../../art/people/look.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { inRow } from '../../../cine/kit/span.ts'
import { BLUE, beam, CHARGE, chains, GOLD, hall, heartShield, inPink, RAY, RED, ROSE, ray } from './props.ts'

const { during, dying, eased, FLOOR, hero, hx, lerp, rect, rgba, seg, shine } = Kit
const { sin } = Math

const COLOURS = [RED, ROSE, BLUE]

/** An open mouth, for a moment after a line begins. */
const speaking = ({ t }: Kit.CineStage, from: number): Look | undefined =>
  during(t, from + 0.1, from + 0.5) ? { mouth: 'open' } : undefined

/** The grey girl becomes the pink guardian: a ring of light climbs up her while `k` runs from 0 to 1. */
function becomingPink(S: Kit.CineStage, girl: Kit.FusionMember, x: number, k: number, o: Kit.FigureOptions = {}): void {
  const { g, T } = S
  const [left, right] = Kit.stageEdges(g)
  const edge = Math.round(lerp(216, 34, k))
  const part = (who: { look: Look }, top: number, bottom: number): void => {
    if (bottom > top) clipped(g, { x: left, y: top, w: right - left, h: bottom - top }, () => Kit.near(S, who, x, o))
  }
  part(girl, 0, k < 1 ? edge : 0)
  part(inPink(), k > 0 ? (k < 1 ? edge : 0) : Kit.LH, Kit.LH)
  if (k <= 0 || k >= 1) return
  Kit.lighter(g, () => {
    Kit.vgrad(
      g,
      edge,
      240,
      [
        [0, rgba(ROSE, 0.35)],
        [1, rgba(ROSE, 0)],
      ],
      x - 56,
      112,
    )
    Kit.arc(g, '#ffd0ec', 4, x, edge, 58, 11)
    Kit.arc(g, ROSE, 2, x, edge, 68, 14)
  })
  shine(g, x, edge, 60, '#ff9ad0', 0.45)
  for (let i = 0; i < 10; i++) {
    const angle = 5 * T + (Math.PI * i) / 5
    Kit.heartFx(g, x + 62 * Math.cos(angle), edge + 13 * sin(angle) + 14 * hx(i, 1, 83), 5 + 3 * hx(i, 2, 83), 1)
  }
}

/** Cameras flash among the audience. */
function cameras(g: Context, t: number, from: number): void {
  for (let i = 0; i < 30; i++) {
    const at = from + 0.9 * hx(i, 3, 81)
    shine(g, lerp(...Kit.stageEdges(g), hx(i, 4, 81)), FLOOR - 8 - 8 * hx(i, 5, 81), 34, '#f0f6ff', dying(t, at, at + 0.2))
  }
}

/** Each takes the stage in turn, the second by showing who she is; then all three bow, and the cannon goes off under the foes. */
function curtainCall(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t } = S
  const [finale, shot] = [1.9, 2.1]
  const turn = Math.min(2, Math.floor(t / 0.8))
  const burst = seg(t, shot, 2.6)
  hall(S, undefined, () => {
    const middle = { x: 160, y: FLOOR - 6 }
    if (t < finale) {
      beam(g, COLOURS[turn], 0.4, 160, 10, middle, 150)
      for (const [i, who] of P.m.entries()) {
        if (i === turn) continue
        // The others present her.
        const x = i === (turn ? 0 : 1) ? 50 : 270
        beam(g, COLOURS[i], 0.16, x, 10, { x, y: 188 }, 50)
        Kit.far(S, i === 1 && turn > 1 ? inPink() : who, x, { k: 1.35, pose: 'reach', flip: x > 160 })
      }
      shine(g, 160, 110, 110, COLOURS[turn], 0.35)
      const k = seg(t, 0.95, 1.3)
      if (turn === 1) becomingPink(S, P.m[1], 160, k, { pose: k < 1 ? 'lift' : 'open', v: speaking(S, 0.8) })
      else
        Kit.near(S, P.m[turn], 160, {
          pose: t - 0.8 * turn < 0.3 ? 'lift' : 'open',
          flip: turn === 2,
          v: speaking(S, 0.8 * turn),
        })
      return
    }
    for (const i of [0, 2, 1]) {
      const x = [64, 160, 256][i]
      beam(g, COLOURS[i], 0.4, x, 10, { x, y: FLOOR }, 110)
      hero(S, i === 1 ? inPink() : P.m[i], x, i === 1 ? 256 : 240, {
        k: i === 1 ? 2.4 : 2,
        pose: 'cheer',
        flip: i === 2,
        v: { mouth: 'open' },
      })
    }
  })
  cameras(g, t, 1.7)
  // They sit in the first row.
  if (t > finale) Kit.victims(S, P, 160, 244 - 3 * Math.abs(sin(9 * t)), shot, 2.3)
  Kit.flare(S, '#fff0d0', 0.6, finale, finale + 0.15)
  if (burst === 0) return
  for (const x of [40, 280]) shine(g, x, FLOOR, 90, GOLD, 1 - burst)
  for (let i = 0; i < 90; i++) {
    const side = i % 2 ? 1 : -1
    const [out, up] = [hx(i, 1, 81), hx(i, 2, 81)]
    const x = 160 + side * (130 - 190 * out * Kit.eOut(burst)) + 8 * sin(9 * t + i)
    const y = FLOOR - 220 * up * Kit.eOut(burst) + 90 * burst ** 2
    rect(g, [...COLOURS, GOLD][i % 4], Math.round(x), Math.round(y), 4, i % 3 ? 3 : 2)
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

/** The ranger has the thief in her sights, the thief has her own shot ready, and whoever crept up between them gets both. */
function faceOff(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t } = S
  const [thief, ranger] = P.m
  const [answer, both] = [0.85, 1.12]
  const fired = [1.2, 1.36]
  gallery(g)
  if (t < answer) {
    // Over the thief's shoulder.
    const o = { k: 1.7, flip: true, pose: t < 0.1 ? 'stand' : 'aim', v: { mood: 'stern', ...speaking(S, 0) } } as const
    const hand = Kit.far(S, ranger, 238, o)
    shine(g, hand.x - 8, hand.y, 16 + 5 * sin(30 * t), CHARGE, 0.9)
    Kit.beaten(S, P, 150, 200)
    Kit.near(S, thief, 56, { k: 2.7, behind: true, pose: t < 0.3 ? 'stand' : 'cheer' })
    return
  }
  if (t < both) {
    // Over the ranger's.
    const o = { k: 1.7, pose: 'aim', v: { mood: 'sly', ...speaking(S, answer) } } as const
    const hand = Kit.far(S, thief, 82, o)
    shine(g, hand.x + 8, hand.y, 16 + 5 * sin(30 * t), RED, 0.9)
    Kit.beaten(S, P, 170, 200)
    Kit.near(S, ranger, 268, { k: 2.7, behind: true, flip: true, pose: 'aim' })
    return
  }
  const closed = seg(t, 1.4, 1.75)
  const [one] = Kit.beaten(S, P, 160, 204, ...fired)
  const target = { x: 160, y: 150 }
  for (const [i, who] of P.m.entries()) {
    const [x, shot] = [i ? 276 : 44, fired[i]]
    const o = { flip: i === 1, pose: 'aim', v: { mouth: t > shot ? 'open' : undefined } } as const
    const hand = Kit.near(S, who, x - (i ? -7 : 7) * dying(t, shot, shot + 0.2), o)
    const muzzle = hand.x + (i ? -8 : 8)
    shine(g, muzzle, hand.y, 12 + 34 * dying(t, shot, shot + 0.14), i ? CHARGE : RED, 0.9)
    ray(g, i ? RAY : '#ff5a7a', dying(t, shot - 0.04, shot + 0.3), muzzle, hand.y, target.x, target.y)
    if (t > shot) Kit.BURST[who.elem](g, target.x, target.y, 84, t - shot, i)
  }
  if (one && closed > 0) chains(g, target.x, 126, lerp(100, 46, Kit.eOut(closed)), 1)
  Kit.flare(S, '#ffe0f0', 0.4, fired[0], fired[0] + 0.1)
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

/** The ranger has a girl in her sights who isn't one; both turn to those who crept up, and stand back to back. */
function backToBack(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t } = S
  const [turned, fired] = [0.95, 1.16]
  const [few, others] = [P.foes.slice(0, 1), P.foes.slice(1)]
  hall(S, ROSE, () => {
    if (t < turned) {
      // They come nearer behind her back.
      Kit.beaten(S, P, 292, 196 + 10 * t)
      const o = { k: 1.8, pose: 'aim', flip: t < 0.85, v: { mood: 'stern', ...speaking(S, 0.85) } } as const
      const hand = Kit.far(S, P.m[1], 196, o)
      shine(g, hand.x + (o.flip ? -8 : 8), hand.y, 14, CHARGE, 0.9)
      becomingPink(S, P.m[0], 62, seg(t, 0.2, 0.65), { pose: t < 0.65 ? 'cheer' : 'reach', v: speaking(S, 0) })
      return
    }
    Kit.beaten(S, { ...P, foes: few }, 44, 206, fired)
    Kit.beaten(S, { ...P, foes: others }, 276, 204, fired + 0.04, 1.36)
    for (const [i, who] of [inPink(), P.m[1]].entries()) {
      const side = i ? 1 : -1
      const o = { k: 2.15, pose: 'aim', flip: i === 0, v: { mouth: t > fired ? 'open' : undefined } } as const
      const hand = Kit.near(S, who, 160 + 24 * side - 5 * side * dying(t, fired, fired + 0.2), o)
      const muzzle = hand.x + 6 * side
      shine(g, muzzle, hand.y, 14 + 36 * dying(t, fired, fired + 0.14), i ? CHARGE : ROSE, 0.9)
      ray(g, i ? RAY : '#ff9ad0', dying(t, fired, fired + 0.4), muzzle, hand.y, 160 + 124 * side, 150)
      if (t > fired) Kit.BURST[P.m[i].elem](g, 160 + 124 * side, 150, 90, t - fired, i)
    }
    heartShield(g, 160, 128, 104 * eased(t, 1.36, 1.6), seg(t, 1.36, 1.5))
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

/** The heart in which the thief sits. It breaks along a jagged line, and the halves fall apart. */
function breakingHeart(g: Context, x: number, y: number, r: number, burst: number): void {
  for (const side of [-1, 1]) {
    if (burst === 1) return
    Kit.placed(g, x + 80 * side * Kit.eOut(burst), y + 60 * burst ** 2, 0.7 * side * burst, r / 66, () => {
      if (burst > 0) Kit.clipPoly(g, [90 * side, -99, 0, -99, 10, -30, -9, -6, 11, 16, -8, 40, 0, 99, 90 * side, 99])
      if (burst > 0 || side > 0) heartShield(g, 0, 0, 66, 1 - burst ** 2, 0.4 * (1 - burst))
    })
  }
  if (burst > 0) Kit.shards(g, burst, x, y, 30, 2, '#ffb0d0', 150)
}

/** The guardian shuts the thief in a heart, who shoots her way out, and whoever stood behind it is hit too. */
function notLocked(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t } = S
  const [cut, shot, broken, hit] = [0.86, 0.95, 1.02, 1.2]
  hall(S, RED, () => {
    if (t < cut) {
      const grown = eased(t, 0.1, 0.5)
      Kit.beaten(S, P, 176, 204)
      Kit.far(S, P.m[1], 276, { k: 1.5, flip: true, pose: t < 0.2 ? 'stand' : 'guard' })
      breakingHeart(g, 274, 132, 62 * grown, 0)
      becomingPink(S, P.m[0], 64, seg(t, 0.08, 0.55), { pose: 'reach', v: speaking(S, 0) })
      return
    }
    const burst = seg(t, broken, 1.6)
    breakingHeart(g, 258, 122, 92, burst)
    const [one] = Kit.beaten(S, P, 138, 204, hit)
    const target = Kit.chestOf(one ?? { x: 138, y: 204, s: 60 })
    Kit.far(S, inPink(), 26, { pose: t < broken ? 'reach' : 'guard', v: t >= broken ? { mouth: 'open' } : undefined })
    const o = { flip: true, pose: t < 1.5 ? 'aim' : 'lift', v: { mood: 'sly', ...speaking(S, 0.9) } } as const
    Kit.near(S, P.m[1], 262, o)
    const hand = Kit.handOf(S, P.m[1].look, ...Kit.closeUp(262, { flip: true, pose: 'aim' }))
    const muzzle = { x: hand.x - 8, y: hand.y }
    shine(g, muzzle.x, muzzle.y, 54, '#fff0c0', dying(t, shot, shot + 0.16))
    const flown = seg(t, shot, hit)
    if (!during(flown, 0, 1)) return
    const { x, y } = Kit.thrown(muzzle, target, flown)
    Kit.fireTail(g, x, y, Math.atan2(target.y - muzzle.y, target.x - muzzle.x), 80, 9, GOLD)
    Kit.ell(g, '#fff8e0', x, y, 7, 4)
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
