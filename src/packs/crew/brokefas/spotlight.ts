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

const { eOut, lerp, line, placed, seg, shine } = Kit
const { abs, floor, sin, PI } = Math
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
const PLAYS = Kit.poseOf([-4, 4, [26, 84], [46, 128], [-20, -6], [22, 2]], 'guitar')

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
      hands: [-1],
      holds: ({ x, y }) => Kit.guitar(g, x, y, -0.42 + 0.05 * sin(14 * T), 0.95),
    },
    200,
  )
  music(g, T, 196, 90, 5, 46, [BLUE, '#ffffff'])
  music(g, T + 0.3, 126, 90, 4, -46, ['#ff9ad0', '#ffffff'])
  firstRow(S, 5 * seg(t, 0.3, 0.5))
  Kit.vignette(g, 0.4)
}

function brother(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const into = seg(t, 0.2, 0.4)
  const nod = Math.round(into * 4 * abs(sin((PI * T) / Kit.BEAT)))
  Kit.hallShot(
    S,
    () => {
      const at = [226, 236 + nod, 158] as const
      Kit.closeUp(S, 'trikeshal', ...at, { v: { mood: 'calm' } })
      Kit.wink(S, 'trikeshal', ...at, into, { v: { mood: 'calm' } })
      music(g, T, 290, 132, 3, 16, ['#ffd860'], seg(t, 0.3, 0.5))
      music(g, T + 0.4, 176, 96, 2, -8, ['#ffd860'], seg(t, 0.3, 0.5))
      Kit.closeUp(S, hero, 82, 240, 140, { v: { mood: 'smile' } })
      Kit.wink(S, hero, 82, 240, 140, seg(t, 0.55, 0.65), { side: 1, v: { mood: 'smile' } })
      if (t > 0.55) Kit.twinkle(g, 116, 152, 8, 1 - seg(t, 0.6, 0.85))
      Kit.guitar(g, 70, 214, -0.32 + 0.04 * sin(14 * T), 1.5)
      Kit.hand(g, 60, 214, 0.6, 1, false, hero)
    },
    0.4,
  )
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const up = eOut(seg(t, 0, 0.3))
  Kit.poseShot(S, hero, BLUE, {
    v: { mood: 'smile' },
    behind() {
      const beat = abs(sin((PI * T) / Kit.BEAT)) ** 3
      for (const x of [-46, 8, 268, 322]) Kit.amp(g, x, 150, 48, 62, beat)
      g.globalAlpha = up
      for (let i = 0; i < 6; i++) Kit.bolt(g, 22 + 54 * i, 36, 22 + 54 * i + 8 * sin(i), 118, floor(10 * T) + 17 * i, BLUE, 1)
      g.globalAlpha = 1
    },
    before() {
      shine(g, 252, 82, 66, BLUE, 0.6 * up)
      Kit.hand(g, 252, 132, 1.05, up, true, hero)
      placed(g, 250, lerp(240, 118, up), 0, 1, () => Kit.guitar(g, 0, 0, -1.35 + 0.05 * sin(9 * T), 1.45 * Math.max(0.05, up)))
      music(g, T, 284, 110, 3, 12, ['#ffffff', BLUE], up)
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
