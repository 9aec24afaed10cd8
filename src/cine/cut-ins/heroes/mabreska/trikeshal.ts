// Trikeshal: he strikes his shield into the snow, and a wall of ice grows around him.
// His frozen fist raises spikes under one foe.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

/**
 * Draws two ice films from the stage's t and T, with nothing kept between frames. In the ult
 * almost everything hangs on STRIKE: the shield lands, and the shaking, the wall and the white
 * flash begin there, after which fireballs break against the ice. The skill goes from a freezing
 * fist to spikes under the main foe, and ends with a hat thrown onto its head. Later calls cover
 * earlier ones, so the back row of ice is painted before the front row.
 */
const { backdrop, burstOn, chestOf, crystal, eIn, eOut, felling, flare, FLOOR, hx, iceSpike, lerp, LH, lighter, LW } = Kit
const { mainFoe, placed, poly, rect, rgba, seg, shine, slashMark, snowfall, stageEdges, standing, vignette } = Kit
const ICE = '#8adfff'
/**
 * The break cue at 0.5 repeats this by hand.
 */
const STRIKE = 0.5

function towerShield(g: Context, x: number, y: number): void {
  placed(g, x, y, 0, 1, () => {
    // A six-sided plate given by half its width and half its height. The plates are laid from
    // large to small, so each leaves a border of the one below.
    const plate = (col: string, w: number, h: number): void =>
      poly(g, col, [0, -h, w, -0.7 * h, w, 0.7 * h, 0, h, -w, 0.7 * h, -w, -0.7 * h])
    plate('#14203c', 23, 49)
    plate('#d8b050', 22, 47)
    plate('#d4e0f0', 19, 43)
    poly(g, '#9ab0d0', [0, -43, 19, -30, 19, 30, 0, 43])
    plate('#d8b050', 8, 14)
    plate('#2a68e8', 6, 11)
    rect(g, '#ffffff', -3, -6, 2, 5)
  })
}

function raiseTheWall(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const right = stageEdges(g)[1]
  const grown = eOut(seg(t, STRIKE, 0.95))
  // Rises to 1 by 0.35, holds until 0.4 and is back at 0 on STRIKE. It blends the shield between
  // its planted spot and the hand, so after the blow the shield stays planted whatever the arm
  // does.
  const lifted = eOut(seg(t, 0.05, 0.35)) - eIn(seg(t, 0.4, STRIKE))

  g.save()
  if (t > STRIKE && t < 0.8) S.shake(t, 3)
  S.bg('snow', T)
  // Reaches 8 past both sides so that the shaking does not bare an edge.
  rect(g, rgba('#061230', 0.55), -8, 0, LW + 16, LH)
  Kit.onlookers(S, P, [24, 62, 100], 0.56, 1.1)
  // The wall stands between them and what comes flying out of the storm.
  for (const near of [false, true])
    for (let i = 0; i < 7; i++) {
      const height = (near ? 34 : 92) + (near ? 38 : 62) * hx(i, near ? 2 : 4, 7)
      const at = lerp(near ? 226 : 238, right + 6, i / 6)
      iceSpike(g, near ? '#d8f6ff' : '#8ac8ec', at, FLOOR + 2, near ? 15 : 19, height * grown, (near ? 12 : 20) * grown)
    }
  for (let i = 0; i < 4; i++) {
    // Flight, then shattering: the first ball flies from 0.62 to 0.8 and is gone by 1.1, and the
    // others follow 0.16 apart. Before its flight and after its shards a ball is skipped.
    const k = seg(t, 0.62 + 0.16 * i, 0.8 + 0.16 * i)
    const since = seg(t, 0.8 + 0.16 * i, 1.1 + 0.16 * i)
    const end = { x: 252 + 12 * (i % 2), y: 88 + 26 * ((2 * i) % 3) }
    const { x, y } = Kit.thrown({ x: right + 50, y: end.y - 50 }, end, k)
    if (k <= 0 || since >= 1) continue
    // The angle is that of the straight line from the start, 50 above the target and 50 beyond the
    // right edge, to the target.
    if (k < 1) Kit.fireTail(g, x, y, Math.atan2(50, end.x - right - 50), 60, 8, '#ff6a30')
    else Kit.shards(g, since, x, y, 14, i, '#e8fbff', 60, '#ffb060')
    shine(g, x, y, k < 1 ? 16 : 30 + 26 * since, '#ff9a50', 1 - since)
  }
  Kit.hexShield(g, 196, 126, 62 * grown, 0.8 * grown, T, '#9ae0ff')
  const pose = t < 0.08 ? 'stand' : t < STRIKE - 0.06 ? 'raise' : t < 0.8 ? 'strike' : 'guard'
  const hand = Kit.whole(S, P, 150, { pose, v: { mouth: t >= STRIKE - 0.06 ? 'open' : undefined, mood: 'stern' } })
  towerShield(g, lerp(202, hand.x + 6, lifted), lerp(168, hand.y + 46, lifted))
  if (t > STRIKE && t < 1.1) Kit.shards(g, seg(t, STRIKE, 1.1), 204, 190, 18, 3, '#bfefff', 130)
  g.restore()
  // Comes after the restore, so the snow and the flash do not shake with the scene.
  Kit.snowfall(g, T, 40, 9, { speed: 50, wind: 20 })
  flare(S, '#ffffff', 0.7, STRIKE, 0.7)
}

/** Knitted, with a bobble; its brim is at the point. */
function hat(g: Context): void {
  // The darker shapes go first and a little larger, to show as an outline.
  Kit.ell(g, '#5a1018', 0, -7, 16, 15)
  Kit.ell(g, '#e04048', 0, -7, 14, 13)
  for (const stripe of [-13, -8]) Kit.rect(g, '#fff0e0', -12, stripe, 24, 2)
  Kit.ell(g, '#c8b8a8', 0, -21, 6, 6)
  Kit.ell(g, '#fffaf0', -1, -22, 5, 5)
  Kit.rect(g, '#5a1018', -18, -4, 36, 10)
  Kit.rect(g, '#fff0e0', -17, -3, 34, 8)
  for (let rib = -14; rib < 16; rib += 5) Kit.rect(g, '#d8c0b0', rib, -3, 1.5, 8)
}

function frozenPunch(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const step = eOut(seg(t, 0.25, 0.34))
  const x = lerp(76, Math.min(96, main.x - 80), step)
  // Ice gathers on the fist until 0.3, before the blow lands at 0.34, and melts between 0.5 and
  // 0.65.
  const frozen = seg(t, 0, 0.3) * (1 - seg(t, 0.5, 0.65))
  const sprung = eOut(seg(t, 0.34, 0.55))

  backdrop(S, P, 0.5, '#061220')
  snowfall(g, T, 30, 21, { a: 0.5 })
  felling(S, P, 0.34)
  const fist = standing(S, P, x, 0.82, {
    pose: t < 0.26 ? 'raise' : t < 0.64 ? 'thrust' : 'proud',
    v: Kit.during(t, 0.2, 0.64) ? { mouth: 'open' } : undefined,
  })
  shine(g, fist.x, fist.y, 18 * frozen, ICE, 0.8)
  lighter(g, () => {
    for (let i = 0; i < 4; i++) crystal(g, fist.x, fist.y, 13 * frozen, 0.7 * i - 1.3, 0.8)
  })
  slashMark(g, [ICE, 6, '#ffffff', 2], [fist.x, fist.y, main.x, chestOf(main).y], seg(t, 0.28, 0.34), 1 - seg(t, 0.34, 0.48))
  for (let i = 0; i < 7 && sprung > 0; i++) {
    const length = main.s * (0.25 + 0.35 * hx(i, 3, 7)) * sprung
    // Minus half pi points straight up on a canvas. The fourth spike stands upright and the outer
    // ones lean up to 0.75 radians outwards.
    crystal(g, main.x + 7 * (i - 3), main.y, length, -Math.PI / 2 + 0.25 * (i - 3), 1 - 0.5 * seg(t, 0.75, 0.9))
  }
  burstOn(S, 'ice', main, 0.34)
  // Nobody should freeze without a hat.
  const put = seg(t, 0.54, 0.72)
  if (put > 0) {
    const at = Kit.thrown({ x: fist.x, y: fist.y - 6 }, { x: main.x, y: main.y - 0.74 * main.s }, put, 24)
    // In flight the hat turns by almost 6 radians, close to a full circle, so settling at a tilt
    // of 0.12 is only a small jolt.
    Kit.placed(g, at.x, at.y, put < 1 ? 6 * put : 0.12, 1.05, () => hat(g))
  }
  vignette(g, 0.35)
}

export const trikeshal: Kit.HeroFilms = {
  ult: {
    line: 'Шарфы выше, держим стену!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.35,
    team: 'shield',
    sfx: [
      [0.1, 'swing'],
      [0.5, 'break'],
      [0.55, 'rumble'],
      [0.9, 'shield'],
    ],
    act: raiseTheWall,
  },
  skill: {
    line: 'Без шапки? Зря.',
    d: 0.9,
    sfx: [
      [0.02, 'shield'],
      [0.34, 'crit'],
      [0.66, 'snap'],
    ],
    act: frozenPunch,
  },
}
