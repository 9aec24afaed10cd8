// Greglair wins in her sleep, until somebody sits down who can't help winning.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

// The cue times in a beat go by the same t that its painter reads, so picture and sound have to be
// moved together. In `table` the three tiles start at 0.1, 0.28 and 0.46 and their cues come at
// 0.12, 0.3 and 0.48. The win opens at 0.62 with a cue at 0.66, and the coins join the cue at 0.8.
Kit.CUTS.greglair = {
  rim: '#7ac858',
  brief: 'luck',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 chest',
    table: '1.2: 0.12 select, 0.3 select, 0.48 select, 0.66 deny, 0.8 cancel',
    luck: '1.2: 0.12 select, 0.28 select, 0.44 select, 0.6 glint, 0.66 crit, 0.82 deny',
    pose: '1.4: 0.15 star4',
  }),
}

const { eOut, hx, lerp, rect, seg, tile } = Kit
const { abs, PI, sin } = Math

// Each painter goes by the name of the beat that it draws. A painter works from back to front, and
// returns early while the later part of its beat has not begun.
Kit.PAINTERS.greglair = {
  card: Kit.advCard({
    name: 'Греглайр',
    cls: 'гадалка',
    stats: [
      ['Сила', 0.22],
      ['Ловкость', 0.4],
      ['Магия', 0.58],
      ['Интеллект', 0.62],
    ],
    big: ['Азарт', '#3aa86a', '#d8ffd8'],
    stamp: 'ИНИЦИАТИВА: НОЛЬ',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 10; i++) {
        // The ten tiles share one fall and are a tenth of it apart, so one leaves at the bottom as
        // another enters at the top.
        const fall = (0.6 * T + i / 10) % 1
        // The column depends on `i` alone, so a tile keeps it through the fall. The height runs
        // from -20 to 230, and the last argument sinks from `wow` to 0.6 of it.
        tile(g, 140 + 170 * hx(i, 2, 99), 250 * fall - 20, 1.2, i, 2 * T + i, wow * (1 - 0.4 * fall))
      }
    },
  }),

  table(S, hero) {
    const { g, t, T } = S
    // Stays 0 until 0.62, when the third tile has been at rest since 0.56, and holds at 1 from
    // 0.7.
    const win = seg(t, 0.62, 0.7)
    // Goes first because it paints the whole backdrop. The hero is then drawn over the table, and
    // `tableFront` covers her below 224, since her bust goes down to 232.
    tilesTable(S, [
      ['zibek', 62],
      ['rageplo', 266, true],
    ])
    S.bust(hero, 164, 232, 108, { v: win > 0 ? { mouth: 'open' } : undefined })
    tableFront(g)
    for (let i = 0; i < 3; i++) {
      // Tile 1, for one, is dealt from 0.28 to 0.38. The tiles leave (164, 180), in front of the
      // hero, and come to rest at x 104, 164 and 224.
      const dealt = eOut(seg(t, 0.1 + 0.18 * i, 0.2 + 0.18 * i))
      // Without the test, tiles not yet dealt would lie in a heap at the starting point.
      if (dealt > 0) tile(g, lerp(164, 104 + 60 * i, dealt), lerp(180, 210, dealt), 1.1, i)
    }
    // What follows belongs to the win, and is painted over the hand dealt above.
    if (win === 0) return
    // Five tiles with one face, 12 apart from x 140 to 188, cover the middle of the mixed hand:
    // this is the full suit that the lettering names.
    for (let i = 0; i < 5; i++) tile(g, 140 + 12 * i, 210, 1.1, 2)
    Kit.tears(S, 'zibek', 62, 226, 116, win)
    Kit.lettering(g, 'ЧИСТАЯ МАСТЬ!', 112, 120, Kit.serif(12), Kit.rgba('#ffffff', win))
    // The test on t stands in the loop's condition, so no coin is drawn before 0.8.
    for (let i = 0; i < 6 && t > 0.8; i++) {
      // The hash gives each coin its own place in the fall, so they don't drop in a row. The coin
      // fades as `fall` nears 1 and starts again at the top unseen.
      const fall = (0.8 * T + hx(i, 1, 100)) % 1
      Kit.coin(g, 140 + 50 * hx(i, 2, 100), 170 + 40 * fall, 2.4, 6 * T + i, 1 - fall)
    }
  },

  luck(S, hero) {
    const { g, t, T } = S
    const win = seg(t, 0.58, 0.66)
    // Starts at 0.7, after the win is complete at 0.66, so the hero's luck is seen before the
    // shock at it.
    const shock = seg(t, 0.7, 0.78)
    // Both bounds matter: the picture shakes while the win is coming in, and is still again once
    // `win` reaches 1.
    if (win > 0 && win < 1) Kit.shake(g, T, 3)
    tilesTable(S, [['pugrigre', 70]])
    S.bust(hero, 256, 226, 120, { flip: true, v: shock > 0 ? { mouth: 'open' } : undefined })
    tableFront(g)
    for (let i = 0; i < 4; i++) {
      // Four tiles follow each other by 0.12: the first is laid from 0.1 to 0.2, the last from
      // 0.46 to 0.56, just before the win at 0.58.
      const laid = seg(t, 0.1 + 0.12 * i, 0.2 + 0.12 * i)
      if (laid === 0) continue
      const x = 112 + 26 * i
      // The sine is 0 at both ends and 1 halfway, so a tile hops 24 up and lands where it began,
      // at 198, while its turn runs from 3 down to 0. The four share face 1.
      tile(g, x, 198 - 24 * sin(PI * laid), 1.6, 1, 3 * (1 - laid))
      Kit.addGlow(g, x, 198, 14, '#ffe080', 0.4 * win)
    }
    // The glow, the stars and the shout need a win. The coins and the anger mark further down wait
    // for the shock as well.
    if (win === 0) return
    Kit.addGlow(g, 150, 180, 70, '#ffd860', 0.35 * win)
    for (let i = 0; i < 10; i++) {
      const [x, y] = [90 + 140 * hx(i, 2, 101), 90 + 70 * hx(i, 3, 101)]
      // The place is fixed by `i` and the size swings between 2 and 5, so the stars twinkle
      // without moving.
      Kit.star4(g, x, y, 2 + 3 * abs(sin(8 * T + i)), '#fff4b0', win)
    }
    Kit.shout(g, 'УДАЧА!', 120, 94, 16, '#ffd860', win, '#1a0806')
    if (shock === 0) return
    // Takes the same place, size and flip as the `S.bust` call above. Change one without the other
    // and the anger mark drifts off her head.
    const eye = Kit.bustAt(hero, 256, 226, 120, 1, { flip: true })
    // The offsets are multiplied by `eye.u`, so the mark keeps its distance from the eye when the
    // bust is drawn larger or smaller.
    Kit.anger(g, eye.x + 16 * eye.u, eye.y - 18 * eye.u, 1.2, shock)
    for (let i = 0; i < 5; i++) {
      // Five coins, a fifth of the fall apart, make an even stream, unlike the scattered one in
      // `table`.
      const fall = (1.2 * T + i / 5) % 1
      Kit.coin(g, 236 + 8 * i, 150 + 40 * fall, 2.4, 6 * T + i, 1 - fall)
    }
  },
}

/** The hall with those who play, and the table before them. */
function tilesTable(S: Kit.CineStage, seats: readonly (readonly [who: string, x: number, flip?: boolean])[]): void {
  const { g, T } = S
  // The hall covers what was painted before, so callers draw their own hero after this function.
  Kit.guildBack(g, T)
  // Seated before the table is painted, so that its top hides the lower part of the busts.
  for (const [who, x, flip] of seats) S.bust(who, x, 226, 116, { flip })
  // Ends at 216 + 8 = 224, where `tableFront` goes on in the same colour. Move one and the other
  // has to follow, or a seam shows between them.
  rect(g, '#1e4a34', 20, 216, 280, 8)
  rect(g, '#2a6a4a', 30, 204, 260, 14)
  rect(g, '#3a8a5a', 30, 204, 260, 3)
}

/** Reaches down to the picture's lower edge, so that nobody who sits there ends in the air. */
const tableFront = (g: Kit.Context): void => rect(g, '#1e4a34', 0, 224, Kit.LW, Kit.LH - 224)

// Keyed by beat, each with the speaker first and then the words. In `luck` the one who speaks is
// the loser, not the hero.
Kit.LINES.greglair = {
  table: ['Греглайр', 'М-м... уже мой ход? Ах, уже мои деньги.'],
  luck: ['Пугригре', 'Просыпайтесь. Чисто случайно выиграл я.'],
}
Kit.QUOTES.greglair = 'Вступаю в отряд. Где в нём лежат?'
