// Bethoth gives out tens at the costume contest, and records whoever her sister brings in.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

// The names of the beats are also the keys of `PAINTERS` and `CUT_LINES` below. In `judge`, the
// 'text' sounds at 0.3, 0.75 and 1.2 are one `STEP` apart, each on the moment when a card starts
// to rise.
Kit.CUTS.bethoth = {
  brief: 'sister',
  jury: 'pose',
  beats: scene({
    judge: `${Kit.BAR}: 0.3 text, 0.4 clap, 0.75 text, 0.85 clap, 1.2 text, 1.3 cheer`,
    sister: `${Kit.BAR / 2}: 0.05 step, 0.3 debuff, 0.55 text`,
    pose: `${Kit.BAR / 2}: 0.05 swing, 0.3 debuff, 0.5 star4`,
  }),
}

const { ell, eOut, lerp, path, placed, rect, seg, sm } = Kit
const { floor, min, sin } = Math
const RED = '#ff4a5a'
/**
 * The time one contestant gets. The sounds of `judge` are written out as numbers and won't follow
 * a change here.
 */
const STEP = 0.45

const card = Kit.thing((g) => {
  rect(g, '#3a1c28', -14, -11, 28, 22)
  rect(g, '#fff4dc', -12, -9, 24, 18)
})

/** A judge's card around the point. */
function scoreCard(S: Kit.CineStage, x: number, y: number, k = 1): void {
  // At zero there is nothing to show yet, so the card is skipped, not drawn at no size.
  if (k > 0)
    placed(S.g, x, y, -0.06, k, () => {
      card(S, 0, 0)
      Kit.lettering(S.g, '10', 0, 4, `bold 11px ${Kit.SERIF}`, '#c8202c')
    })
}

const desk = Kit.thing((g) => {
  rect(g, '#3c1428', 30, 176, 110, 46)
  for (let i = 0; i < 7; i++) rect(g, '#5e203e', 33 + 15 * i, 182, 10, 38)
  rect(g, '#d83a4a', 30, 176, 110, 5)
})

/** Bent over the desk, a brush in the hand. */
const WRITING = Kit.poseOf([16, 10, [24, 30], [30, 44], [-8, -2], [9, 2]], 'writes at a desk')

const PARADE = ['shozhim', 'blipefor', 'klidryfax']

function judge(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  // `step` picks the contestant and stops at 2, the last index of `PARADE`; `own` is the time
  // since this one's entry. At t = 1, that is the third contestant, 0.1 in.
  const step = min(2, floor(t / STEP))
  const own = t % STEP
  const writing = seg(own, 0.15, 0.35)
  Kit.stageFloor(g, 0.6)
  Kit.beam(g, 200, '#ffffff', 0.8, 50)
  ell(g, 'rgba(0, 0, 0, 0.4)', 200, 211, 20, 4)
  S.fig(Kit.lookOf(PARADE[step], S.game, true), lerp(350, 200, sm(seg(own, 0, 0.2))), 212, { k: 1.6875 })
  Kit.guest(S, hero, 70, 0.6, {
    pose: WRITING,
    holds: (hand) => Kit.brush(g, hand.x + 6 * sin(12 * writing), hand.y, 1.2, 0.5),
  })
  // The desk covers her lower half, so it has to come after her, and the sign after the desk.
  desk(S, 0, 0)
  rect(g, '#fff4dc', 56, 190, 58, 20)
  Kit.lettering(g, 'ЖЮРИ', 85, 205, `bold 14px ${Kit.SERIF}`, '#a81c2c')
  // The current ten rises from the desk, while those already given stay in a row at the top: two
  // of them during the third contestant.
  scoreCard(S, 116, 150, eOut(seg(own, 0.3, 0.42)))
  for (let i = 0; i < step; i++) scoreCard(S, 230 + 28 * i, 40)
  Kit.vignette(g, 0.4)
}

function sister(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  // The prisoner and his bonds hang on this one `x`, 50 to the right, so all three come in
  // together. The bonds are drawn after him to lie across him.
  const x = lerp(340, 210, eOut(seg(t, 0, 0.3)))
  const note = eOut(seg(t, 0.4, 0.7))
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, 70, 0.6, {
      pose: WRITING,
      holds: (hand) => Kit.brush(g, hand.x, hand.y, 1.2, 0.5 + 0.2 * sin(14 * T) * seg(t, 0.4, 0.8)),
    })
    Kit.guest(S, 'pugrigre', x + 50, 0.58)
    Kit.bonds(g, x + 50, [132, 148, 164], 16, 1)
    Kit.guest(S, 'mitolar', x, 0.6)
    if (note > 0)
      placed(g, 130, 120, 0, note, () => {
        rect(g, '#fff8e4', -22, -14, 44, 28)
        // Four lines of writing, each with nine points that step up and down by 1 to look like
        // script.
        for (let i = 0; i < 4; i++)
          path(g, '#2a1424', 1, Array.from({ length: 9 }, (_, j) => [-18 + 4 * j, -9 + 6 * i + (j % 2)]).flat())
      })
  })
}

/** What she writes with one stroke. */
const STROKE = [220, 40, 270, 50, 250, 80, 290, 100, 230, 120]

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  // Counts the segments drawn so far: five points make four of them. At 2.5 the first two are
  // whole and the third is half done, since `way` is 1, 1 and 0.5.
  const k = 4 * seg(t, 0.05, 0.7)
  Kit.poseShot(S, hero, RED, {
    before() {
      Kit.lighter(g, () => {
        g.lineCap = 'round'
        for (let i = 0; i < k; i++) {
          // Point `i` starts at 2 * i in the flat list; the first four numbers from there are the
          // segment's two ends.
          const [x0, y0, x1, y1] = STROKE.slice(2 * i)
          const way = min(1, k - i)
          Kit.line(g, '#ff6a88', 4, x0, y0, lerp(x0, x1, way), lerp(y0, y1, way))
        }
      })
      Kit.brush(g, 230, 230, 2.6, 0.4)
    },
  })
}

// A beat takes its painter and its spoken line by the same key, so a new one needs an entry in
// each table.
Kit.PAINTERS.bethoth = { judge, sister, pose }
Kit.CUT_LINES.bethoth = {
  judge: 'Записано: десять. Без апелляций.',
  sister: 'Записано: явился сам. В цепях.',
  pose: 'Записано: автограф. Улика номер один.',
}
Kit.QUOTES.bethoth = 'Записано: дело закрылось само. Впервые. Суд растроган.'
