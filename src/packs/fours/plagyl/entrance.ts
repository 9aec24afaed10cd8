// The pass turns up among the balls that Plagyl juggles on air.
import { FONT } from '../../../art/stage.ts'
import { inLang } from '../../../core/language.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { firework, hoop } from '../../../draws/intros/props/trades.ts'
import { addEntrance } from '../../scene-kit.ts'
import { alley } from '../scenes/sets.ts'

/**
 * Plays Plagyl's entrance as three shots that follow the pass: it takes the place of a juggled
 * ball, is shown off inside a burning hoop on stream, and ends up by her hand. The shots are plain
 * functions, drawn afresh from k and T without stored state. They are handed to addEntrance at the
 * end, together with the line and the sounds. The cuts at 1.1 and 2.1 have sounds at the same
 * times, so the two lists should be changed together.
 */
const { rect } = Kit
const { sin, cos, PI } = Math
const ORANGE = '#ff8a30'
/**
 * The fourth entry is the ball that the pass replaces, so it is seen only before k 0.3.
 */
const BALLS = [ORANGE, '#ffe060', '#58b0ff', ORANGE]
const CHAT = ['+1', 'Малышка Плагил!', 'донат: 50 стрел', 'ещё фокус!']

const juggling: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  alley(g, T)
  Kit.walker(S, P, 'down', 0, 160, 204)
  for (const [i, col] of BALLS.entries()) {
    const turn = 2 * PI * (1.4 * T + i / 4)
    // The absolute value folds the lower half of the circle upwards, so a ball bounces between y
    // 150 and 110 twice a turn instead of dipping below the hands.
    const [x, y] = [160 + 22 * cos(turn), 150 - 40 * Math.abs(sin(turn))]
    // The pass takes over the position of ball 3 in mid-flight, so the rhythm of the other three
    // does not change.
    if (i === 3 && k >= 0.3) Kit.pass(g, P, x, y, { s: 0.9, spin: 9 * T })
    else Kit.ell(g, col, x, y, 3.5, 3.5)
  }
}

const onAir: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  // One line shows from the start, the second from about k 0.33, the third from 0.57 and the
  // fourth at 0.8. The factor 3 is the length of CHAT less one.
  const lines = 1 + Math.floor(3 * Kit.seg(k, 0.1, 0.8))
  alley(g, T)
  S.bust(P.look, 150, Kit.BASELINE, 160, { v: { mouth: 'open' } })
  Kit.pass(g, P, 250, 100, { s: 1.5, rot: 0.2 })
  hoop(g, 250, 100, 26, T, 0.8)
  // The four rows end at y 99, inside a panel that ends at 110. A longer CHAT needs a taller
  // panel.
  rect(g, 'rgba(0, 0, 0, 0.5)', 8, 40, 92, 70)
  Kit.lettering(g, inLang('● ЭФИР'), 13, 52, `bold 8px ${FONT}`, '#ff5050', 'left')
  for (const [i, line] of CHAT.slice(0, lines).entries()) {
    Kit.lettering(g, inLang(line), 13, 66 + 11 * i, `9px ${FONT}`, '#fff0d8', 'left')
  }
}

const finale: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    alley(g, T)
    firework(g, 76, 92, (0.6 * T) % 1, '#ffd060', 1)
    // Half a cycle apart from the first, so the two bursts take turns.
    firework(g, 274, 88, (0.6 * T + 0.5) % 1, ORANGE, 2)
    Kit.stand(g, ORANGE)
    Kit.pose(S, P)
    // The hand is asked for its position, and the pass and the hoop share one offset from it, so
    // the ring stays centred on the ticket.
    const { x, y } = Kit.hand(P, 1)
    Kit.pass(g, P, x + 14, y - 4, { s: 0.8, rot: 0.2, glow: 0.5 })
    hoop(g, x + 14, y - 4, 14, T, 0.9)
  })
}

// The whoosh and the cheer fall on the two cuts. The beeps and the coin fall within the middle
// shot, while the chat fills up.
addEntrance('plagyl', {
  d: 3.2,
  line: 'Зрителей семь... ВОСЕМЬ! Это же вы! Не уходите, билет почти не горит!',
  sfx: [
    [0.3, 'ticket'],
    [1.1, 'whoosh'],
    [1.35, 'beep'],
    [1.6, 'coin'],
    [1.85, 'beep'],
    [2.1, 'cheer'],
  ],
  act: Kit.shots([1.1, 2.1], [juggling, onAir, finale]),
})
