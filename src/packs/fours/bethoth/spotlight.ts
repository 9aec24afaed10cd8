// Bethoth gives out tens at the costume contest, and records whoever her sister brings in.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.bethoth = {
  brief: 'sister',
  jury: 'pose',
  beats: scene({
    judge: `${Kit.BAR}: 0.3 text, 0.4 clap, 0.75 text, 0.85 clap, 1.2 text, 1.3 cheer`,
    sister: `${Kit.BAR / 2}: 0.05 step, 0.3 debuff, 0.55 text`,
    pose: `${Kit.BAR / 2}: 0.05 swing, 0.3 debuff, 0.5 star4`,
  }),
}

const { ell, eOut, lerp, path, placed, rect, seg, shine, sm } = Kit
const { cos, floor, min, PI, sin } = Math
const RED = '#ff4a5a'
const STEP = 0.45

const paddle = Kit.thing((g) => {
  rect(g, '#8a5a34', -1.5, 10, 3, 12)
  rect(g, '#a83040', -14, -11, 28, 22)
})

/** A judge's card around the point, with a handle below. */
function scoreCard(S: Kit.CineStage, x: number, y: number, s: number): void {
  paddle(S, x, y, s, -0.06)
  placed(S.g, x, y, -0.06, s, () => {
    rect(S.g, '#fff4dc', -12, -9, 24, 18)
    Kit.lettering(S.g, '10', 0, 5, `bold 14px ${Kit.SERIF}`, '#c8202c')
  })
}

const desk = Kit.thing((g) => {
  rect(g, '#3c1428', -60, -48, 120, 48)
  for (let i = 0; i < 8; i++) rect(g, '#5e203e', -57 + 15 * i, -48, 8, 47)
  // A cloth with a fringe, a paper and the inkwell.
  rect(g, '#d83a4a', -66, -54, 132, 8)
  for (let i = 0; i < 22; i++) rect(g, '#e8b848', -65 + 6 * i, -46, 3, 3)
  rect(g, '#e8b848', -30, -38, 60, 22)
  rect(g, '#fff8e8', 8, -58, 40, 4)
  rect(g, '#c8b890', 8, -55, 40, 1)
  rect(g, '#2a2438', 53, -61, 8, 7)
  rect(g, '#6a6080', 55, -63, 4, 2)
})

/** Bent over the desk, a brush in the hand. */
const WRITING = Kit.poseOf([16, 10, [24, 30], [30, 44], [-8, -2], [9, 2]], 'writes at a desk')
const RECORDING = Kit.poseOf([2, 2, [-10, 16], [74, 108], [-9, -2], [10, 2]], 'writes on a sheet')

const PARADE = ['shozhim', 'blipefor', 'klidryfax']
/** Where those stand who have their ten, and who is being judged. */
const PLACES = [284, 236, 188]

function judge(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const step = min(2, floor(t / STEP))
  const own = t - STEP * step
  Kit.stageFloor(g, T, 0.6)
  Kit.beam(g, PLACES[step] + 4, '#ffffff', 0.8, 50)
  for (const [i, id] of PARADE.entries()) {
    if (i > step) break
    const arrived = i < step ? 1 : sm(seg(own, 0, 0.2))
    const x = lerp(400, PLACES[i], arrived)
    Kit.guest(S, Kit.lookOf(id, S.game, true), x, 0.56, {
      hop: Kit.bounce(T, arrived, 3),
      tint: '#0a0818',
      ta: i < step ? 0.3 : 0,
    })
    if (i < step) scoreCard(S, x, 50, 1.25)
  }
  const shown = own > 0.28
  Kit.guest(
    S,
    hero,
    74,
    0.64,
    {
      pose: shown ? Kit.SHOWING : WRITING,
      v: { mood: shown ? 'stern' : 'lazy' },
      holds({ x, y }) {
        if (!shown) {
          Kit.brush(g, x, y, 0.9, PI - 0.3 + 0.2 * sin(30 * own))
          return
        }
        shine(g, x + 12, y - 34, 50, '#ffe0a0', 0.5)
        scoreCard(S, x + 12, y - 34, 1.7)
      },
    },
    // She writes sitting.
    shown ? 216 : 252,
  )
  ell(g, 'rgba(0, 0, 0, 0.45)', 82, 222, 70, 5)
  desk(S, 82, 222)
  rect(g, '#fff4dc', 53, 185, 58, 20)
  Kit.lettering(g, 'ЖЮРИ', 82, 200, `bold 14px ${Kit.SERIF}`, '#a81c2c')
  Kit.vignette(g, 0.4)
}

const LINES = [34, 40, 28, 36, 18]

/** The record of an arrest, with its first lines written. */
function record(g: Kit.Context, x: number, y: number, s: number, k: number, stamped: number): void {
  if (!(s > 0)) return
  placed(g, x, y, -0.04, s, () => {
    rect(g, 'rgba(0, 0, 0, 0.4)', -28, -33, 60, 70)
    rect(g, '#3a1c28', -31, -36, 62, 72)
    rect(g, '#fff8e4', -30, -35, 60, 70)
    rect(g, '#c8303a', -30, -35, 60, 5)
    for (let i = 0; i < 6; i++) rect(g, '#e4d8b8', -26, -19 + 9 * i, 52, 1)
    for (const [i, w] of LINES.entries()) {
      const drawn = w * seg(k, i / 5, (i + 1) / 5)
      if (drawn > 0)
        path(g, '#2a1424', 2, Array.from({ length: 8 }, (_, j) => [-22 + (drawn * j) / 7, -22 + 9 * i + (j % 2)]).flat())
    }
    Kit.Trades.stamp(g, 2, 22, lerp(1.5, 0.74, stamped), 'ЗАПИСАН', stamped)
  })
}

function sister(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const going = seg(t, 0, 0.3)
  const x = lerp(360, 216, eOut(going))
  const written = seg(t, 0.3, 0.62)
  Kit.hallShot(S, () => {
    const walks = going < 1 ? Kit.walking(t, 5) : undefined
    Kit.guest(S, 'pugrigre', x + 62, 0.58, { hop: Kit.bounce(T, going, 2), v: { mood: 'pout' }, flip: true })
    Kit.bonds(g, x + 62, [118, 131, 144], 27, 1)
    Kit.guest(S, 'mitolar', x, 0.6, {
      flip: true,
      pose: walks ?? 'proud',
      hands: [-1],
      holds: (hand) => Kit.chains(g, hand.x, hand.y, x + 37, 131, 1, '#c8ccdc'),
    })
    record(g, 134, 104, 1.15 * eOut(seg(t, 0.2, 0.4)), written, eOut(seg(t, 0.62, 0.72)))
    const writes = written > 0 && written < 1
    Kit.guest(S, hero, 58, 0.66, {
      pose: writes ? RECORDING : 'proud',
      v: { mood: 'cool' },
      holds: (hand) => Kit.brush(g, hand.x, hand.y, 0.8, writes ? 0.9 + 0.3 * sin(40 * t) : 0.3),
    })
  })
}

/** Her signature: three loops, and a stroke under them. */
const FLOURISH = [
  ...Array.from({ length: 31 }, (_, i) => [212 + 2.5 * i + 10 * sin((PI * i) / 5), 66 - (27 - 0.5 * i) * cos((PI * i) / 5)]),
  ...[292, 282, 258, 232, 214, 210, 222, 244, 268].map((x, i) => [x, [62, 80, 90, 96, 102, 108, 111, 109, 104][i]]),
].flat()

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const k = (seg(t, 0.05, 0.7) * (FLOURISH.length - 2)) / 2
  const at = min(FLOURISH.length / 2 - 2, floor(k))
  const [x0, y0, x1, y1] = FLOURISH.slice(2 * at, 2 * at + 4)
  const tip = { x: lerp(x0, x1, k - at), y: lerp(y0, y1, k - at) }
  Kit.poseShot(S, hero, RED, {
    before() {
      const drawn = [...FLOURISH.slice(0, 2 * at + 2), tip.x, tip.y]
      g.save()
      g.lineCap = 'round'
      g.lineJoin = 'round'
      path(g, '#5a0c1c', 9, drawn)
      path(g, RED, 5.5, drawn)
      path(g, '#ffc0c8', 1.5, drawn)
      g.restore()
      shine(g, tip.x, tip.y, 34, RED, 0.7)
      Kit.brush(g, tip.x + 10, tip.y + 46, 1.7, -0.2)
      Kit.grip(g, tip.x + 12, tip.y + 66, hero)
    },
  })
}

Kit.PAINTERS.bethoth = { judge, sister, pose }
Kit.CUT_LINES.bethoth = {
  judge: 'Записано: десять. Без апелляций.',
  sister: 'Записано: явился сам. В цепях.',
  pose: 'Записано: автограф. Улика номер один.',
}
Kit.QUOTES.bethoth = 'Записано: дело закрылось само. Впервые. Суд растроган.'
