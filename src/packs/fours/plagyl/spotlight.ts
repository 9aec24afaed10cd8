// Plagyl juggles fire for two viewers, one of whom has brought a bucket, and asks ten thousand which of them is the eighth.
import { fmt } from '../../../core/format.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.plagyl = {
  brief: 'stream',
  jury: 'pose',
  beats: scene({
    juggle: `${Kit.BAR}: 0.1 whoosh, 0.5 whoosh, 0.9 clap, 1.2 chest`,
    stream: `${Kit.BAR / 2}: 0.05 beep, 0.3 msg_in, 0.5 msg_in`,
    pose: `${Kit.BAR / 2}: 0.05 break, 0.25 sparkle, 0.5 star4`,
  }),
}

const { ell, eOut, lerp, poly, rect, rgba, seg, shine } = Kit
const { abs, cos, floor, min, PI, sin } = Math
const HOT = '#ff6a2a'

const bowl = Kit.prop((g, { coins }: { coins: number }) => {
  ell(g, '#3a1c10', 0, -15, 20, 5)
  for (let i = 0; i < coins; i++) Kit.coin(g, -10 + 10 * (i % 3), -16 - 5 * floor(i / 3), 5, 0.3 * i)
  poly(g, '#a83c20', [-21, -15, 21, -15, 13, 0, -13, 0])
  // Flames are painted on it.
  for (let i = 0; i < 5; i++) poly(g, '#f0a040', [-15 + 7 * i, -2, -12 + 6 * i, -10, -9 + 6 * i, -2])
  rect(g, '#e8b848', -21, -15, 42, 2)
  rect(g, '#5a1c10', -13, -2, 26, 2)
})

/** It hangs from the point. */
const pail = Kit.thing((g) => {
  Kit.arc(g, '#c8dcec', 1.5, 0, 10, 9, 10, PI, 2 * PI)
  poly(g, '#5a8cc0', [-11, 10, 11, 10, 8, 29, -8, 29])
  for (const row of [15, 24]) rect(g, '#2c4a70', -10, row, 20, 2)
  ell(g, '#2c4a70', 0, 10, 11, 3.4)
  ell(g, '#a8e4ff', 0, 10.5, 9, 2.2)
})

const STAND = 130
const SIZE = 0.62
/** One hand catches while the other one throws. */
const TOSSES = [
  Kit.poseOf([-2, -4, [-24, -140], [34, 104], [-9, -2], [10, 2]], 'tosses left'),
  Kit.poseOf([2, 4, [-34, -104], [24, 140], [-9, -2], [10, 2]], 'tosses right'),
]
/** How often a fire goes around in a second. */
const PACE = 0.9

function juggle(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const coins = min(6, floor(7 * seg(t, 0.6, 1.5)))
  Kit.hallShot(S, () => {
    shine(g, STAND, 60, 110, HOT, 0.35 + 0.05 * sin(9 * T))
    const glad = t > 0.8
    Kit.guest(S, 'greglair', 220, 0.52, { hop: glad ? 3 * abs(sin(10 * T)) : 0, pose: glad ? 'cheer' : 'stand', flip: true }, 212)
    Kit.guest(S, 'quadyk', 282, 0.64, {
      pose: Kit.CARRYING,
      flip: true,
      v: { ...Kit.unarmed({ look: S.look('quadyk') }), mood: 'stern' },
      holds: (hand) => pail(S, hand.x, hand.y),
    })
    const fires: Kit.Point[] = []
    Kit.guest(S, Kit.lookWithout(hero, 'firehoop'), STAND, SIZE, {
      // A fire comes down on either side in turn.
      pose: TOSSES[Math.round(6 * PACE * T) % 2],
      v: { mood: 'smile', mouth: 'open' },
      hands: [-1, 1],
      holds: (...hands) => void fires.push(...hands),
    })
    const [left, right] = fires
    for (let i = 0; i < 3; i++) {
      const angle = 2 * PI * (PACE * T + i / 3)
      const k = (1 + cos(angle)) / 2
      Kit.fireball(g, T + i, lerp(left.x - 2, right.x + 2, k), lerp(left.y, right.y, k) - 8 - 62 * abs(sin(angle)), 7)
    }
    ell(g, 'rgba(0, 0, 0, 0.4)', 56, 215, 24, 4)
    bowl(S, 56, 215, { coins })
    for (let i = 0; i < 3; i++) {
      const k = seg(t, 0.6 + 0.3 * i, 0.9 + 0.3 * i)
      if (k > 0 && k < 1) Kit.coin(g, lerp(250 - 20 * i, 56, k), lerp(140, 196, k) - 70 * sin(PI * k), 5, 14 * t)
    }
  })
}

const CHAT = [
  ['ого!!', '#ffd060'],
  ['огонь!', '#ff9a4a'],
  ['♥♥♥', '#ff8ac0'],
  ['Малышка Плагил!', '#a8dcff'],
  ['ещё!', '#7ae89a'],
] as const

function stream(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const viewers = floor(1200 + 8800 * seg(t, 0, 0.9))
  Kit.stageFloor(g, T, 0.55)
  Kit.beam(g, Kit.CX, '#ff8a3a', 1, 50)
  const [x, y, size] = [96, 236, 154] as const
  Kit.closeUp(S, hero, x, y, size, { v: { mood: 'smile', mouth: 'open', blush: t > 0.5 } })
  rect(g, '#e8303c', 10, 28, 136, 26)
  rect(g, '#140c1c', 12, 30, 132, 22)
  ell(g, rgba('#ff3040', 0.65 + 0.35 * sin(8 * T)), 24, 41, 5, 5)
  Kit.lettering(g, 'LIVE ·', 34, 46, `bold 14px ${Kit.FONT}`, '#ffffff', 'left')
  Kit.lettering(g, fmt(viewers), 87, 46, `bold 15px ${Kit.FONT}`, '#ffd060', 'left')
  rect(g, rgba('#ffb080', 0.6), 199, 37, 116, 126)
  rect(g, '#140c1c', 200, 38, 114, 124)
  for (const [i, [text, col]] of CHAT.entries()) {
    const a = seg(t, 0.1 + 0.12 * i, 0.2 + 0.12 * i)
    if (a <= 0) continue
    const row = 58 + 22 * i + 6 * (1 - a)
    ell(g, rgba(col, a), 210, row - 4, 4, 4)
    Kit.lettering(g, text, 219, row, `bold 10px ${Kit.FONT}`, rgba(col, a), 'left')
  }
  const shown = seg(t, 0.3, 0.5)
  for (let i = 0; i < 5; i++) {
    const k = (0.8 * T + i / 5) % 1
    Kit.heartAt(g, 296 - 12 * (i % 3) + 4 * sin(6 * k + i), 200 - 76 * k, 13, shown * (1 - k))
  }
  Kit.vignette(g, 0.4)
}

const BURSTS = [
  [232, 46, '#ffd060'],
  [52, 62, '#ff9a3a'],
  [288, 84, '#ff8ac0'],
] as const

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0, 0.3))
  Kit.poseShot(S, Kit.lookWithout(hero, 'firehoop'), HOT, {
    behind() {
      for (const [i, [x, y, col]] of BURSTS.entries()) {
        // The first of each goes off with its sound; then they go on.
        const first = seg(t, 0.05 + 0.25 * i, 0.6 + 0.25 * i)
        const k = t < S.d - 0.01 ? first : (0.7 * T + i / 3) % 1
        Kit.Trades.firework(g, x, y, k, col, i)
      }
    },
    before() {
      const y = lerp(290, 130, up)
      Kit.hand(g, 254, y, 1.1, 1, true, hero)
      Kit.fireball(g, T, 254, y - 42, 17 * up)
    },
  })
}

Kit.PAINTERS.plagyl = { juggle, stream, pose }
Kit.CUT_LINES.plagyl = {
  juggle: 'Зрителей две! Одна с ведром!',
  stream: 'Десять тысяч! Восьмой, ты который?',
  pose: 'Это не пожар, это анонс!',
}
Kit.QUOTES.plagyl = 'Огонь погас, а вы не ушли! Шесть, семь... восемь!'
