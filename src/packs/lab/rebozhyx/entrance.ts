// Rebozhyx's entrance: three of her wait for the pass, while a letter gets away.
import { shadow } from '../../../cine/cut-ins/kit.ts'
import { addEntrance, intro5 } from '../../scene-kit.ts'
import * as Lab from '../scenes/props.ts'

const { sin } = Math

// The spoken line is also the key of its translation in entrance.en.ts, so edit both together.
addEntrance(
  'rebozhyx',
  intro5({
    line: 'Вам посылка! Это я. Простите, что так долго шла!',
    col: '#ffd890',
    trail: '#fff4d8',
    from: [20, 20],
    to: [160, 150],
    sfx: [
      [0.2, 'select'],
      [0.85, 'sparkle'],
      [1.55, 'whoosh'],
      [2.2, 'glint'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot, S, P) {
      Lab.goldSky(g, T, shot === 2 ? 192 : 172)
      Lab.seeds(g, T, shot === 2 ? 16 : 10, 175, 0.9)
      if (shot === 0) {
        for (const x of [110, 160, 210]) {
          shadow(g, x, 176, 26)
          // Drawn after its shadow so that she covers it. Only the figure at 210 is flipped.
          S.fig(P.look, x, 176, { tint: '#6a3414', ta: 0.8, flip: x === 210 })
        }
        // The remainder wraps the flight: x runs from -20 up to 340 and starts again each time T
        // grows by 9. At T = 5 it is 180.
        Lab.letter(g, ((40 * T) % 360) - 20, 60 + 8 * sin(2 * T), 1, 0.3 * sin(3 * T))
      }
      // The shot is tested in the loop condition, so in other shots the loop ends at once.
      // Neighbours differ in x and y: the first three flowers stand at (8, 196), (42, 204) and
      // (64, 212).
      for (let i = 0; i < 12 && shot === 2; i++) Lab.petalFlower(g, 8 + 28 * i + 6 * (i % 2), 196 + 8 * (i % 3), 4, 0.9)
    },
    after: (g, T) => Lab.letter(g, 262, 92 + 5 * sin(1.6 * T), 1.1, 0.2),
  }),
)
