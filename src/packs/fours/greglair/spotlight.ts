// Greglair asks everybody to her table, and wins before she has woken up.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

// The names table, win and pose tie this list to the painters and the spoken lines below, and
// brief and jury pick from the same names. Rename one in all these places. The first shot is given
// a full bar, the others half a bar.
Kit.CUTS.greglair = {
  brief: 'win',
  jury: 'pose',
  beats: scene({
    table: `${Kit.BAR}: 0.1 select, 0.3 select, 0.6 step, 0.9 step, 1.2 step`,
    win: `${Kit.BAR / 2}: 0.05 chest, 0.25 crit, 0.5 deny`,
    pose: `${Kit.BAR / 2}: 0.05 glint, 0.3 select, 0.5 star4`,
  }),
}

const { hx, lerp, rect, rgba, seg, addGlow, sm } = Kit
const { sin } = Math
const JADE = '#5ad88a'

/**
 * The top runs from x 96 to 296, four past the body on either side. The nine strips stay inside
 * the body, ending at 288.
 */
const felt = Kit.thing((g) => {
  rect(g, '#143c28', 100, 172, 192, 50)
  for (let i = 0; i < 9; i++) rect(g, '#1f5a3c', 104 + 21 * i, 176, 16, 44)
  rect(g, '#2f8a58', 96, 166, 200, 7)
})

/**
 * Guests are painted before the table and the tiles after it, so the table hides their legs and
 * the tiles lie on top.
 */
function table(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, 76, 0.6)
    for (const [i, id] of ['shozhim', 'blipefor', 'klidryfax'].entries()) {
      // Guests set off at 0.5, 0.8 and 1.1 and take 0.3 each, so one arrives as the next leaves.
      // The step sounds fall 0.1 after each start.
      const going = sm(seg(t, 0.5 + 0.3 * i, 0.8 + 0.3 * i))
      // The list of seats is read by the same index as the ids, so another guest needs another
      // seat, or the position becomes NaN.
      Kit.guest(S, Kit.lookOf(id, S.game, true), lerp(350, [150, 206, 262][i], going), 0.56)
    }
    felt(S, 0, 0)
    for (let i = 0; i < 12; i++) Kit.tile(g, 112 + 15 * i, 160, 1, i, false)
    // She waves the others to the table.
    if (t < 0.5) Kit.placed(g, 96, 150, 0.3 * sin(12 * T), 1, () => Kit.hand(g, 0, 0, 0.6, 1, true, hero))
  })
}

function win(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const turned = seg(t, 0.05, 0.25)
  Kit.stageFloor(g, 0.6)
  Kit.beam(g, Kit.CX, JADE, 1, 70)
  S.bust(hero, 70, 252, 115)
  rect(g, '#6a4226', 120, 176, 190, 8)
  for (let i = 0; i < 4; i++) {
    // The comparison is strict, so no tile is up while turned is 0. They flip as it passes 0,
    // 0.25, 0.5 and 0.75, and all four are up before the crit at 0.25.
    const up = turned > i / 4
    if (up) addGlow(g, 150 + 30 * i, 150, 18, '#ffd060', 1 - seg(t, 0.25, 0.8))
    // Every tile gets face 0, which is what makes them four alike.
    Kit.tile(g, 150 + 30 * i, 150, 2.2, 0, up)
  }
  const said = rgba('#ffd060', seg(t, 0.3, 0.45))
  Kit.lettering(g, 'ЧЕТЫРЕ ОДИНАКОВЫХ', 195, 112, `bold 12px ${Kit.SERIF}`, said)
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, T } = S
  Kit.poseShot(S, hero, JADE, {
    behind() {
      // Each tile climbs from y 230 to 10 and starts again. The hx arguments do not change between
      // frames, so a tile keeps its column and its place in the cycle, and adding i gives each its
      // own starting angle.
      for (let i = 0; i < 10; i++)
        Kit.tile(g, 320 * hx(i, 2, 77), 230 - 220 * ((0.35 * T + hx(i, 1, 77)) % 1), 1.4, i, i % 2 === 0, 2 * T + i)
    },
  })
}

// Keys here and in the lines below must be the beat names used in the cut above.
Kit.PAINTERS.greglair = { table, win, pose }
Kit.CUT_LINES.greglair = {
  table: 'Садитесь... я начну... хр-р...',
  win: 'М-м? Четыре? Ну вот, проснулась.',
  pose: 'Приз... положите под голову...',
}
Kit.QUOTES.greglair = 'Архиву скажите, что я на работе. Сплю, но на работе.'
