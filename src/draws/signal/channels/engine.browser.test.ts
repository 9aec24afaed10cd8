// The television: how it comes on and changes channels, and every hero's clips from end to end.
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest'
import '../../../load.ts'
import type { CineStage } from '../../../cine/stage.ts'
import { getLang, setCurrentLang } from '../../../core/language.ts'
import * as SignalTV from './engine.ts'
import { typed } from './props/texts.ts'

const { SHOWS, POWER, TH, TW } = SignalTV

beforeAll(() => {
  const white = ({ g }: CineStage): void => {
    g.fillStyle = '#ffffff'
    g.fillRect(0, 0, 320, 240)
  }
  // The white clip fills the whole picture, so a dark row can only come from the tube. The lengths
  // add up to 5 seconds, after which the show starts again.
  SHOWS.test = [
    { key: 'white', ch: '06', len: 2, light: '#ff0000', fx: {}, paint: white },
    { key: 'dark', ch: '', len: 3, light: '#00ff00', fx: {}, paint: () => {} },
  ]
  // Vitest runs the function that beforeAll returns once the tests are over.
  return () => void delete SHOWS.test
})

/**
 * Lists the rows whose middle pixel has any red in it.
 */
const lit = (t: number): number[] => {
  const { d } = SignalTV.screen('test', t)
  return Array.from({ length: TH }, (_, y) => y).filter((y) => d[4 * (y * TW + TW / 2)] > 0)
}

test('a set comes on as a line that opens into the picture', () => {
  expect(lit(0)).toEqual([])
  expect(lit(0.2 * POWER)).toEqual([59, 60])
  expect(lit(0.5 * POWER).length).toBeGreaterThan(60)
  expect(lit(POWER)).toHaveLength(TH)
})

// At POWER + 5 the remainder of 5 by 5 is 0, so the first clip is on again, but more than its 2
// seconds have run, which brings the snow.
test.each([
  ['the first run begins without snow', POWER, { i: 0, lt: 0, snow: 0, roll: 0 }, 0.2],
  ['the next channel rolls in through snow', POWER + 2, { i: 1, lt: 0, snow: 1, roll: 108 }, 0.35],
  ['and settles', POWER + 2.3, { i: 1, snow: 0, roll: 0 }, 0.2],
  ['after the last one the first comes back, with snow', POWER + 5, { i: 0, lt: 0, snow: 1 }, 0.35],
])('%s', (_, t, state, strength) => {
  // Only the fields in the row are compared, and loosely, because taking POWER off again can leave
  // a rounding error.
  expect(SignalTV.at('test', t)).toMatchObject(Object.fromEntries(Object.entries(state).map(([k, v]) => [k, expect.closeTo(v)])))
  expect(SignalTV.light('test', t).a).toBeCloseTo(strength)
})

test('the channel’s number shows for a moment, and only where there is one', () => {
  const green = (t: number): boolean => {
    const { d } = SignalTV.screen('test', t)
    // White has equal green and red, while the number's #48ff60 has 183 more green.
    return Array.from({ length: TW * TH }, (_, i) => d[4 * i + 1] - d[4 * i]).some((more) => more > 120)
  }
  // The number goes after 1.3 seconds; the last time falls in the dark clip, whose `ch` is empty.
  expect([green(POWER + 0.5), green(POWER + 1.4), green(POWER + 2.5)]).toEqual([true, false, false])
})

test('what is typed is typed in the language that shows', () => {
  const was = getLang()
  onTestFinished(() => setCurrentLang(was))
  setCurrentLang('en')
  expect([typed('Назад', -1), typed('Назад', 0.5), typed('Назад', 2)]).toEqual(['', 'Ba', 'Back'])
})

const heroes = Object.keys(SHOWS).filter((id) => id !== 'test')

test.each(heroes)('%s: every clip paints a picture that moves, the last one quiet, and makes no canvas', (id) => {
  const clips = SHOWS[id]
  expect(new Set(clips.map(({ key }) => key)).size).toBe(clips.length)
  expect(clips.map(({ ch }) => ch !== '')).toEqual(clips.map((_, i) => i < clips.length - 1))
  const play = (): Set<string> => {
    const pictures = new Set<string>()
    for (let t = 0; t < SignalTV.POWER + clips.reduce((sum, { len }) => sum + len, 0); t += 0.15) {
      // The texture is the same object each time, so a sample of 200 pixels is copied out as text
      // to tell pictures apart.
      pictures.add(
        SignalTV.screen(id, t)
          .d.slice(4 * 2000, 4 * 2200)
          .join(),
      )
    }
    return pictures
  }
  expect(play().size).toBeGreaterThan(20)
  // The first run has already made the shared canvases and cached the numbers, so the spy sees
  // only what painting repeats.
  const made = vi.spyOn(document, 'createElement')
  play()
  expect(made).not.toHaveBeenCalled()
})
