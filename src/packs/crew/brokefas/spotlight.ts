// Brokefas gives a concert, and somebody in the first row can't help nodding.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.brokefas = {
  brief: 'brother',
  jury: 'pose',
  beats: scene({
    gig: `${Kit.BAR}: 0.05 strum, 0.5 strum, 0.95 strum, 1.2 cheer`,
    brother: `${Kit.BAR / 2}: 0.05 strum, 0.4 text, 0.7 cheer`,
    pose: `${Kit.BAR / 2}: 0.05 tech, 0.2 strum, 0.5 star4`,
  }),
}

const { line, seg, shine } = Kit
const { abs, sin, PI } = Math
const BLUE = '#8ac8ff'
const STICKS = ['#ff7ac0', '#7ad8ff', '#ffd860', '#8af0a0', '#ff7ac0', '#ffd860']

/** Notes that rise from the point and drift to one side. */
function music(
  g: Kit.Context,
  T: number,
  x: number,
  y: number,
  n: number,
  drift: number,
  colours: readonly string[],
  a = 1,
): void {
  for (let i = 0; i < n; i++) {
    const k = (0.9 * T + i / n) % 1
    Kit.note(
      g,
      x + drift * k + 8 * sin(5 * k + i),
      y - 74 * k,
      1.9,
      colours[i % colours.length],
      a * Math.min(1, 5 * k) * (1 - k),
    )
  }
}

/** The first row from behind; each waves a glow stick. */
function firstRow(S: Kit.CineStage, jump: number): void {
  const { g, T } = S
  const wide = g._wide
  const row = ['shozhim', 'blipefor', 'klidryfax', 'pugrigre', 'shozhim', 'blipefor']
  const places = wide ? [20, 88, 240, 304, -40, 358] : [20, 88, 240, 304]
  for (const [i, x] of places.entries()) {
    const who = row[i] === 'pugrigre' ? 'pugrigre' : Kit.lookOf(row[i], S.game, true)
    const up = jump * abs(sin((PI * T) / Kit.BEAT + 0.6 * i))
    const sway = 0.35 * sin(6 * T + i)
    const arm = { x: x + 24, y: 186 - up }
    const tip = { x: arm.x + 34 * sin(sway), y: arm.y - 34 }
    S.fig(who, x, 318 - up, { k: 1.75, tint: '#1a123c' })
    line(g, '#1a123c', 7, x + 12, 212 - up, arm.x, arm.y)
    line(g, STICKS[i], 4, arm.x, arm.y, tip.x, tip.y)
    line(g, '#ffffff', 1.5, arm.x, arm.y, tip.x, tip.y)
    shine(g, (arm.x + tip.x) / 2, (arm.y + tip.y) / 2, 26, STICKS[i], 0.8)
  }
}

/** One hand on the strings, and one on the neck. */
const PLAYS = Kit.poseOf([-4, 4, [-30, 55], [58, 96], [-20, -6], [22, 2]], 'guitar')

function gig(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.stageFloor(g, T, 0.55)
  for (const [i, col] of ['#2d5bd3', '#ff6aa8', '#ffd060'].entries())
    Kit.beam(g, 80 + 80 * i, col, 0.5 + 0.5 * sin(4 * T + 2 * i), 44)
  const beat = abs(sin((PI * T) / Kit.BEAT)) ** 4
  for (const x of [70, 206]) Kit.amp(g, x, 136, 44, 60, beat)
  const hop = 3 * beat
  Kit.guest(
    S,
    hero,
    Kit.CX,
    0.62,
    {
      hop,
      pose: PLAYS,
      v: { ...Kit.unarmed({ look: hero }), mouth: 'open' },
      hands: [1, -1],
      holds: (neck, strings) => void Kit.playing(g, neck, { x: strings.x, y: strings.y + sin(14 * T) }, 0.85),
    },
    200,
  )
  music(g, T, 196, 90, 5, 46, [BLUE, '#ffffff'])
  music(g, T + 0.3, 126, 90, 4, -46, ['#ff9ad0', '#ffffff'])
  firstRow(S, 5 * seg(t, 0.3, 0.5))
  Kit.vignette(g, 0.4)
}

/** That is how he dances. */
const NODS = [
  Kit.poseOf([0, -4, [-20, -8], [20, 8], [-8, -2], [8, 2]], 'nods up'),
  Kit.poseOf([4, 12, [-26, -16], [26, 16], [-8, -2], [8, 2]], 'nods down'),
]

function brother(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const into = seg(t, 0.2, 0.4)
  const beat = abs(sin((PI * T) / Kit.BEAT))
  Kit.hallShot(
    S,
    () => {
      Kit.waistUp(S, 'trikeshal', 228, {
        k: 4.2,
        top: 34 + Math.round(into * 5 * beat),
        flip: true,
        pose: into < 1 ? 'stand' : NODS[beat > 0.5 ? 1 : 0],
        v: into < 1 ? { mood: 'calm' } : { closed: true, mood: 'smile' },
      })
      Kit.waistUp(S, hero, 84, {
        k: 4.2,
        top: 52,
        pose: PLAYING[Math.floor(6 * T) % 2],
        v: { ...Kit.unarmed({ look: hero }), mood: 'smile' },
        hands: [1, -1],
        holds: (neck, strings) => void Kit.playing(g, neck, strings, 1.7),
      })
      music(g, T, 290, 92, 3, 16, ['#ffd860'], into)
      music(g, T + 0.4, 164, 82, 2, -8, ['#ffd860'], into)
      if (t > 0.55) Kit.twinkle(g, 122, 80, 9, 1 - seg(t, 0.6, 0.85))
    },
    0.4,
  )
}

/** The hand over the strings, and on them. */
const RAISED = Kit.poseOf([-6, 0, [-66, -150], [58, 96], [-14, -4], [14, 2]], 'strikes the strings')
const PLAYING = [
  Kit.poseOf([-4, 4, [-30, 44], [58, 96], [-14, -4], [14, 2]], 'plays'),
  Kit.poseOf([-4, 4, [-30, 66], [58, 96], [-14, -4], [14, 2]], 'plays on'),
]

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const beat = abs(sin((PI * T) / Kit.BEAT)) ** 3
  const strum = seg(t, 0.2, 0.28)
  Kit.poseShot(S, hero, BLUE, {
    x: 150,
    top: 40 - Math.round(3 * beat),
    pose: strum < 0.5 ? RAISED : PLAYING[Math.floor(6 * T) % 2],
    v: { ...Kit.unarmed({ look: hero }), mood: 'smile', mouth: 'open' },
    hands: [1, -1],
    behind() {
      for (const x of [-46, 14, 262, 322]) Kit.amp(g, x, 150, 48, 62, beat)
      shine(g, 150, 150, 150, BLUE, 0.5 * beat)
    },
    holds(neck, strings) {
      // The hand that is up comes down on them.
      Kit.playing(g, neck, strum < 0.5 ? { x: neck.x - 84, y: neck.y + 40 } : strings, 1.9)
    },
    before() {
      music(g, T, 240, 110, 4, 40, ['#ffffff', BLUE], strum)
      music(g, T + 0.3, 70, 110, 4, -40, ['#ff9ad0', '#ffffff'], strum)
    },
  })
}

Kit.PAINTERS.brokefas = { gig, brother, pose }
Kit.CUT_LINES.brokefas = {
  gig: 'Задний ряд! Стены! Не слышу вас!',
  brother: 'Брат кивнул! Он так танцует!',
  pose: 'На бис! Я ещё первую не доиграла!',
}
Kit.QUOTES.brokefas = 'Раз, два, раз-два-три! Кто оглох, тот сидел в первом ряду.'
