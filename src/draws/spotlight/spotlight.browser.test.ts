// The spotlight's film: its songs, what a second copy of a hero shows, and the wall at its end.
import { beforeEach, expect, test, vi } from 'vitest'
import '../../load.ts'
import { context2d } from '../../art/canvas.ts'
import { closeForBattle } from '../../battle/screen/playback.ts'
import { CineStage, paintMoment } from '../../cine/stage.ts'
import { useUi } from '../../shell/test-ui.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { Game } from '../../world/game.ts'
import { coneResult, heroResult, tenResults } from '../film/samples.ts'
import { expectWhole, wait } from '../film/test-stage.ts'
import type { WarpScreen } from '../screen/warp.ts'
import { BAR, PAINTERS } from './cuts.ts'
import { SPOT_CINE, SpotlightShow } from './show.ts'

const it = useUi()
/** What the audio was asked for, themes with their position. */
let music: unknown[]

beforeEach(() => {
  music = []
  const { audio } = it.ui
  vi.spyOn(audio, 'theme').mockImplementation((id, at = 0) => void music.push(`${id} ${at.toFixed(1)}`))
  vi.spyOn(audio, 'stopTheme').mockImplementation(() => void music.push('stop'))
})

const film = (...res: WarpResult[]): SpotlightShow => new SpotlightShow(it.ui, res)

test('a heroine brings her theme, at the place that fits her turn, and it ends with her reveal', () => {
  const show = film(heroResult('blipefor'), heroResult('shozhim', 'eid'), heroResult('klidryfax'), coneResult(3))
  expect(show.lead).toBe('blipefor')
  wait(show, SPOT_CINE + 0.1)
  show.enter()
  show.enter()
  wait(show, 0.2)
  expect(music).toEqual(['blipefor 2.8', 'stop', 'shozhim 40.5'])
  show.skip()
  wait(show, 0.1)
  show.skip()
  expect(show.phase).toBe('rack')
  expect(music.slice(3)).toEqual(['stop', 'klidryfax 8.8', 'stop'])
})

type Frame = readonly [heard: number, step: number]

/** How far a film gets in frames before each of which its output tells such a time. */
function pace(...frames: readonly Frame[]): number {
  it.ui.audio.init()
  const clock = vi.spyOn(BaseAudioContext.prototype, 'currentTime', 'get').mockReturnValue(5)
  const show = film(heroResult('lablun'))
  for (const [heard, step] of frames) {
    clock.mockReturnValue(5 + heard)
    show.tick(step)
  }
  return show.t
}

test('a frame that took long does not part the film from its song', () => {
  const frames: Frame[] = [
    [0.016, 0.016],
    [0.4, 0.05],
    [0.416, 0.016],
  ]
  expect(pace(...frames)).toBeCloseTo(0.416)
  // A player who was away misses nothing.
  expect(pace(...frames, [60, 0.05])).toBeCloseTo(0.466)
})

test.each([20, 100, 250])('a film keeps its pace where the output tells its time in steps of %d ms', (length) => {
  const frames = Array.from({ length: 300 }, (_, i): Frame => {
    const now = ((i + 1) * 1000) / 60
    return [(now - (now % length)) / 1000, 1 / 60]
  })
  expect(Math.abs(pace(...frames) - 5)).toBeLessThan(0.1)
})

test('a film catches up again once its output no longer stands still', () => {
  const still = Array.from({ length: 60 }, (): Frame => [0, 0.05])
  const frames: Frame[] = [...still, [0.4, 0.05], [0.8, 0.05]]
  expect(pace(...frames, [1.2, 0.05]) - pace(...frames)).toBeCloseTo(0.4)
})

test('whatever takes the draw screen away silences its film', () => {
  const game = new Game({ seed: 1 })
  it.ui.newGame()
  it.ui.game = game
  game.state.warpBan = 'con'
  it.ui.openWarp()
  const screen = it.ui.top() as WarpScreen
  screen.start([heroResult('blipefor')])
  expect(it.ui.audio.wantedSong).toBe('dusaith')
  closeForBattle(it.ui)
  expect(it.ui.audio.wantedSong).toBe(null)
})

test('a hero who is drawn again enters in the middle, and the last picture stays', () => {
  const painted: [string, number][] = []
  const beat = (name: string) => (S: { t: number }) => void painted.push([name, S.t])
  const own = PAINTERS.dashas
  PAINTERS.dashas = { selfie: beat('selfie'), hidreskan: beat('hidreskan'), pose: beat('pose') }
  try {
    const show = film(heroResult('dashas', 'eid'))
    show.begin([0])
    it.sounds.length = 0
    wait(show, 0.5)
    show.render()
    wait(show, 4)
    show.render()
    expect(it.sounds).toEqual(['sparkle', 'cheer', 'tech', 'star4'])
    expect(painted.map(([name]) => name)).toEqual(['hidreskan', 'pose'])
    expect(painted[1][1]).toBeCloseTo(BAR / 2, 2)
  } finally {
    PAINTERS.dashas = own
  }
})

test('whom Bethoth judges last comes in anew until the shot ends', () => {
  const fig = vi.spyOn(CineStage.prototype, 'fig')
  const comesIn = [0.95, 1.3, 1.4, 1.7, 1.82].map((t) => {
    fig.mockClear()
    paintMoment(context2d(document.createElement('canvas')), (S) => PAINTERS.bethoth.judge(S, {}), { i: 0, t, d: BAR, T: t })
    return fig.mock.calls.some(([, x]) => x > 201)
  })
  expect(comesIn).toEqual([true, false, true, false, true])
})

test('on the wall the portrait blinks once, and the chosen snapshot ends the film', () => {
  const show = new SpotlightShow(it.ui, tenResults())
  show.toRack()
  it.sounds.length = 0
  wait(show, 0.9)
  for (const key of ['up', 'down', 'right', 'down', 'down'] as const) show.key(key)
  expect([show.sel, it.sounds]).toEqual([9, ['select', 'select', 'select']])
  wait(show, 2)
  expect(it.sounds.slice(3)).toEqual(['glint'])
  show.choose(4)
  expect(show.done).toBe(false)
  show.choose(4)
  expect(show.done).toBe(true)
})

test.each(['opening', 'cone', 'vegyx', ...Object.keys(PAINTERS)])(
  '%s: every frame is painted whole, from pictures made ahead',
  (id) => {
    const result = id === 'opening' ? undefined : id === 'cone' ? coneResult(5) : heroResult(id)
    expectWhole(it.ui, () => film(result ?? heroResult('lablun')), result)
  },
)
