// The films of the agency's three combos.
import type { Context } from '../../../art/canvas.ts'
import type { Look } from '../../../art/people/look.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Vrofetha from './kit.ts'

const { during, eased, flare, hx, lerp, rect, rgba, seg, shine, thrown } = Kit
const { sin, cos, PI } = Math

const { bolt, dome, GOLD, stage, star } = Vrofetha
const ICE = '#8adfff'

/** The face of a member whose line begins at the time `from`. */
const speaking = (t: number, from: number): Look => (during(t, from + 0.1, from + 0.55) ? { mouth: 'open' } : {})

/** What each does as its turn comes, before and after its blow. */
const ORDERS = [
  ['stand', 'reach', 0.12],
  ['raise', 'strike', 0.96],
  ['lift', 'thrust', 1.76],
] as const

/** The whole agency on one job: her field, her thunder, his stars. Whoever's turn it is stands before us, and the others behind. */
function allHands(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const turn = Math.min(2, Math.floor(t / 0.8))
  const came = eased(t - 0.8 * turn, 0, 0.16)
  const grown = eased(t, 0.2, 0.6)
  const volley = seg(t, 1.6, 2.4)
  const colour = [Vrofetha.VIOLET, Vrofetha.VOLT, GOLD][turn]
  const aim = { x: 208, y: 150 }

  stage(g, colour)
  dome(g, T, aim.x, 150, 100 * grown, grown)
  // Her sword would stand behind his arm: she waits at the edge.
  for (const [i, member] of P.m.entries()) {
    if (i !== turn)
      Kit.far(S, member, i === 1 || (turn === 1 && i === 2) ? 20 : 298, { k: 1.2, pose: i < turn ? 'cheer' : 'stand' })
  }
  // The field holds them off the floor, and each blow shakes them.
  const lifted = 14 * eased(t, 0.45, 0.8) + 2 * sin(9 * t)
  const row = Kit.beaten(S, P, aim.x, 208 - lifted, 0.5, 0.96, 1.76, 1.92, 2.08, 2.32)
  shine(g, 70, 110, 100, colour, 0.5)
  const [before, after, blow] = ORDERS[turn]
  const hand = Kit.near(S, P.m[turn], lerp(40, 92, came), {
    pose: t > blow ? after : before,
    v: t < 0.8 * turn + 0.6 ? { mouth: 'open' } : undefined,
  })
  bolt(g, [aim.x - 12, -10, aim.x, aim.y + 30], Math.floor(20 * T), Kit.dying(t, 0.95, 1.4))
  for (let i = 0; i < 6; i++) {
    const shot = 1.7 + 0.11 * i
    const from = { x: hand.x + 46, y: hand.y }
    const end = row.length ? Kit.chestOf(row[i % row.length]) : aim
    const flown = seg(t, shot, shot + 0.14)
    shine(g, from.x, from.y, 34, '#fff0c0', during(t, shot, shot + 0.07) ? 1 : 0)
    if (t > shot + 0.14) Kit.BURST.phys(g, end.x, end.y, 50, t - shot - 0.14, i)
    if (!during(flown, 0, 1)) continue
    // Straight at the foe.
    const { x, y } = thrown(from, end, flown)
    Kit.fireTail(g, x, y, Math.atan2(end.y - from.y, end.x - from.x), Math.hypot(x - from.x, y - from.y), 9, GOLD)
    star(g, x, y, 13, '#fff4c0')
  }
  if (volley > 0.9) {
    shine(g, aim.x, aim.y - 20, 100, GOLD, 0.7)
    star(g, aim.x, aim.y - 20, 44 * eased(t, 2.32, 2.5), '#fff4c0', 0.85)
  }
  flare(S, '#ffffff', 0.4, 0.8, 0.9)
  flare(S, '#ffffff', 0.4, 1.6, 1.7)
}

Kit.addFusionFilm('f_vrofetha', {
  d: 2.6,
  lines: [
    [0, 'Работаем, Врофета! Счёт потом!'],
    [1, 'Цель определена.'],
    [2, 'Звёздные рыцари, вперёд!'],
  ],
  swaps: [0.8, 1.6],
  sfx: [
    [0.1, 'lever'],
    [0.5, 'debuff'],
    [0.95, 'tech'],
    [1.2, 'break'],
    [1.7, 'crit'],
    [1.9, 'crit'],
    [2.1, 'star4'],
  ],
  act: allHands,
})

/** The sign of his show: rays and a great star of lamps, once the music is there. */
function showSign(g: Context, T: number, lit: number): void {
  const [x, y] = [204, 112]
  if (lit > 0) {
    Kit.lighter(g, () => {
      for (let i = 0; i < 14; i++) {
        const angle = (PI * i) / 7 + 0.5 * T
        const rim = (turn: number): number[] => [x + 340 * cos(angle + turn), y + 340 * sin(angle + turn)]
        Kit.poly(g, rgba(i % 2 ? '#ff9a20' : GOLD, 0.3 * lit), [x, y, ...rim(0), ...rim(0.24)])
      }
    })
    shine(g, x, y, 130, '#ffe8a0', 0.8 * lit)
  }
  for (let i = 0; i < 10; i++) {
    const [from, to] = [i, i + 1].map((n) => {
      const [angle, r] = [(PI * n) / 5 - PI / 2, n % 2 ? 36 : 84]
      return [x + r * cos(angle), y + r * sin(angle)]
    })
    Kit.line(g, lit ? '#ffd860' : '#3a3c5c', 3, from[0], from[1], to[0], to[1])
    for (const k of [0, 0.34, 0.67]) {
      const on = lit && (i + Math.floor(10 * T) + 3 * k) % 3 > 0.5
      Kit.ell(g, on ? '#fffbe0' : '#6a5a40', lerp(from[0], to[0], k), lerp(from[1], to[1], k), 3, 3)
    }
  }
}

/** A stage's loudspeaker, standing on the point. */
const amplifier = Kit.prop((g) => {
  rect(g, '#22242e', -32, -60, 64, 60)
  rect(g, '#3c4054', -29, -57, 58, 54)
  rect(g, '#1a1c26', -25, -46, 50, 40)
  for (const x of [-13, 13]) {
    Kit.ell(g, '#5c627c', x, -26, 11, 11)
    Kit.ell(g, '#262a38', x, -26, 8.5, 8.5)
    Kit.ell(g, GOLD, x, -26, 3, 3)
  }
  for (let i = 0; i < 5; i++) Kit.ell(g, '#c8ccd8', -20 + 10 * i, -51, 2, 2)
  for (const x of [-32, 27]) for (const y of [-60, -5]) rect(g, '#a8acba', x, y, 5, 5)
})

/** She puts on the theme of his show, and he lives up to it. */
function mainTheme(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [tiboth, blainupan] = P.m
  const [entry, shot] = [0.82, 1.12]
  const playing = seg(t, 0.3, 0.36)
  const beat = playing * sin(24 * T)

  stage(g, t < entry ? Vrofetha.VOLT : GOLD)
  showSign(g, T, seg(t, entry, entry + 0.1))
  if (t < entry) {
    // He waits for his music with his back to us.
    Kit.far(S, tiboth, 212, { k: 1.5, behind: true })
    amplifier(S, 164, 218)
    Vrofetha.player(g, 164, 138, beat, 1.7)
    Vrofetha.notes(g, 1.2 * t, 6, 170, 120, GOLD, playing)
    const v = { ...Kit.without(blainupan, 'voltblade'), ...speaking(t, 0) }
    Kit.near(S, blainupan, 66, { pose: t < 0.3 ? 'aim' : 'open', v })
    return
  }
  Kit.far(S, blainupan, 296, {
    flip: true,
    pose: Math.floor(t / 0.16) % 2 ? 'open' : 'cheer',
    v: Kit.without(blainupan, 'voltblade'),
  })
  Kit.beaten(S, P, 204, 206, shot, 1.28, 1.44)
  const leapt = eased(t, entry, 1)
  const hand = Kit.near(S, tiboth, lerp(20, 62, leapt), {
    pose: t < 0.96 ? 'raise' : 'thrust',
    v: { mouth: t < 1.4 ? 'open' : undefined },
  })
  const burst = seg(t, 1, 1.6)
  shine(g, hand.x + 16, hand.y, 50, '#fff0c0', 1 - burst)
  for (let i = 0; i < 12; i++) {
    const flown = seg(t, 1 + 0.04 * i, 1.2 + 0.04 * i)
    if (!during(flown, 0, 1)) continue
    const { x, y } = thrown(hand, { x: 160 + 46 * (i % 3), y: 150 - 20 * hx(i, 1, 9) }, flown, 24 - 8 * (i % 4))
    Kit.fireTail(g, x, y, 0.1, 34, 5, GOLD, 0.8)
    star(g, x, y, 10, '#fff0b0')
  }
  flare(S, '#fff0c0', 0.5, 1, 1.1)
}

Kit.addFusionFilm('f_starknight', {
  d: 1.8,
  lines: [
    [1, 'Включаю главную тему.'],
    [0, 'Мираж… звёздного света!'],
  ],
  swap: 0.85,
  sfx: [
    [0.1, 'select'],
    [0.4, 'strum'],
    [0.7, 'strum'],
    [1, 'ult'],
    [1.2, 'crit'],
    [1.45, 'star4'],
  ],
  act: mainTheme,
})

/** With its grip at the point and its blade to the right. The price is still on it. */
const katana = Kit.prop((g) => {
  Kit.poly(g, '#5c84c8', [9, 0, 66, -1, 72, 0, 66, 3, 9, 3])
  Kit.poly(g, '#e8f8ff', [9, -3, 62, -3, 72, 0, 9, 0])
  for (let i = 0; i < 5; i++) {
    rect(g, '#e8ecf4', -10 + 3.6 * i, -2, 2.6, 5)
    rect(g, '#34508c', -7.4 + 3.6 * i, -2, 1, 5)
  }
  rect(g, GOLD, 7, -5, 3, 11)
  Kit.line(g, '#f4f0e4', 0.8, -9, 3, -8, 6)
  rect(g, '#ff9ad0', -12, 5, 8, 8)
  rect(g, '#a82860', -10, 8, 4, 1.4)
})

/** A katana for hire: it is thrown, caught and used. */
function katanaForHire(S: Kit.CineStage, P: Kit.FusionProps): void {
  const { g, t, T } = S
  const [gamagyn, zyzeth] = P.m
  const [left, right] = Kit.stageEdges(g)
  const [released, caught, blow] = [0.3, 0.8, 1.05]
  const cut = seg(t, blow, 1.7)

  stage(g, ICE)
  dome(g, T, 150, 146, 90, 0.8)
  const far = (who: Kit.FusionProps['m'][number], x: number, o: Kit.FigureOptions): Kit.Point =>
    Kit.far(S, who, x, { k: 1.5, ...o })
  if (t < caught) {
    // The thrower is near us, and the blade turns over the foes.
    const o = { flip: true, pose: t < 0.14 ? 'stand' : 'lift', v: Kit.without(zyzeth, 'katana') } as const
    const to = far(zyzeth, 282, o)
    Kit.beaten(S, P, 176, 206)
    const from = Kit.near(S, gamagyn, 64, { pose: t < released ? 'raise' : 'thrust', v: speaking(t, 0) })
    const flown = seg(t, released, caught)
    const { x, y } = thrown({ x: 120, y: 96 }, { x: to.x - 4, y: to.y }, flown, 14)
    const turn = { s: lerp(1.6, 0.9, flown), rot: flown ? 4 * PI * flown - 1.2 : -0.9 }
    katana(S, flown ? x : from.x, flown ? y : from.y, turn)
    return
  }
  far(gamagyn, 30, { pose: t < blow ? 'reach' : 'cheer' })
  Kit.beaten(S, P, 142, 206, blow, 1.3)
  if (during(cut, 0, 1)) {
    Kit.slashMark(g, [ICE, 16, '#ffffff', 5], [right, 44 + 30 * cut, left, 170 + 30 * cut], 1, 1 - cut * cut)
    for (let i = 0; i < 16; i++) {
      const along = (i + 0.5) / 16
      const drift = cut * (90 * hx(i, 5, 105) - 20)
      Kit.flake(g, lerp(right, left, along), lerp(44, 170, along) + drift, 6, 3 * cut + i, rgba('#e0f8ff', 1 - cut * cut))
    }
  }
  const pose = t < blow ? 'raise' : 'strike'
  const o = { flip: true, pose, v: { ...Kit.without(zyzeth, 'katana'), mood: 'stern', ...speaking(t, 0.85) } } as const
  const hand = Kit.near(S, zyzeth, 262, o)
  katana(S, hand.x, hand.y, { s: 1.5, rot: t < blow ? -1 : 2.8 })
  Kit.grip(S, zyzeth.look, ...Kit.closeUp(262, o))
  flare(S, '#e0f8ff', 0.55, blow, 1.15)
}

Kit.addFusionFilm('f_katana', {
  d: 1.8,
  lines: [
    [0, 'Новичком ты была куда милее.'],
    [1, 'Я уже не тот новичок.'],
  ],
  swap: 0.85,
  sfx: [
    [0.1, 'debuff'],
    [0.5, 'whoosh'],
    [0.9, 'glint'],
    [1.15, 'crit'],
    [1.3, 'break'],
  ],
  act: katanaForHire,
})
