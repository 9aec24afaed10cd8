// Greglair's ultimate: four of a kind are dealt while she sleeps, and she wakes for the winnings.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { eased, eOut, flare, hero, hx, lerp, seg, addGlow } = Kit

const { sin, cos, PI } = Math

function fourOfAKind(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  // The winnings fly from 0.95 until 1.55, which is also the film's length d.
  const won = seg(t, 0.95, 1.55)

  Fours.tileTable(g)
  hero(S, P, 250, Fours.COMBO_FEET, { flip: true })
  for (let i = 0; i < 4; i++) {
    // Tiles are dealt strictly one by one: each lands at the moment the next sets off. The first
    // travels from 0.3 to 0.5, the last from 0.9 to 1.1.
    const dealt = eased(t, 0.3 + 0.2 * i, 0.5 + 0.2 * i)
    Fours.tile(g, 62 + 36 * i, lerp(40, 178, dealt), 2.2, 1, 4 * (1 - dealt), dealt)
  }
  if (won > 0) {
    addGlow(g, 116, 160, 110, '#60ffa0', 0.6 * (1 - won))
    for (let i = 0; i < 30; i++) {
      const way = eOut(won) * (60 + 100 * hx(i, 6, 104))
      // Negative angles point up on the canvas. Thirty steps fan the tiles from about 14 to 161
      // degrees, starting from x 116, the middle of the dealt row.
      const angle = -PI * (0.08 + 0.028 * i)
      Fours.tile(g, 116 + way * cos(angle), 168 + way * sin(angle), 1.1, i, 8 * won + i, 1 - won)
    }
  }
  flare(S, '#d8ffe0', 0.5, 0.95, 1.07)
}

// The select sounds at 0.4, 0.6 and 0.8 fall halfway through the deal of the first three tiles, so
// they shift with the dealing times.
Kit.addFilms('greglair', {
  ult: {
    line: 'М-м... опять четыре? Ну надо же.',
    side: 'r',
    v: { closed: true },
    d: 1.55,
    sfx: [
      [0.1, 'shuffle'],
      [0.4, 'select'],
      [0.6, 'select'],
      [0.8, 'select'],
      [1, 'crit'],
    ],
    act: fourOfAKind,
  },
})
