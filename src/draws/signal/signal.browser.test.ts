// The signal's film: its sounds and lights on the beat, whose voice the song has, and its words in both languages.
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import '../../load.ts'
import { EFFECTS } from '../../audio/effect-table.ts'
import { setLang } from '../../core/english/switch.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { coneResult, heroResult, tenResults } from '../film/samples.ts'
import { useFilms, wait } from '../film/test-stage.ts'
import { logoTex, wordTex } from './screens.ts'
import { SignalShow } from './signal-show.ts'
import { slotOf, TVS } from './units.ts'

/**
 * Plays films on a test stage by moving their time with wait, then checks cue times, sounds heard,
 * voices asked for and painted pixels. The tests share this stage and the voices list, which is
 * emptied before each one. Russian is set again after each test, so a switch of language does not
 * reach the next.
 */
const it = useFilms()
let voices: string[]

beforeEach(() => {
  voices = []
  // The film asks for its voice on every tick, so repeats are dropped and the list holds only the
  // changes.
  vi.spyOn(it.ui.audio, 'songVoice').mockImplementation((part) => void (voices.at(-1) === part || voices.push(part)))
})
afterEach(() => setLang('ru'))

test('ten televisions light up half a beat apart, the last one a beat before the best result flares', () => {
  const film = new SignalShow(it.ui, tenResults())
  // 5.6 lies between the rumble at about 5.552 and the first light at 5.66, leaving ten lights and
  // the flare.
  const lights = film.cues.filter(([at]) => at > 5.6)
  expect(lights.map(([at]) => at)).toEqual(
    [5.66, 5.8683, 6.0767, 6.285, 6.4933, 6.7017, 6.91, 7.1183, 7.3267, 7.535, 7.9517].map((at) => expect.closeTo(at, 3)),
  )
  const b = 'select'
  const a = 'star4'
  expect(lights.map(([, sound]) => sound)).toEqual([b, a, b, a, b, a, a, b, a, b, 'star5'])
  // The two upper rows stay dark.
  expect(new Set(film.res.map((_, i) => TVS.indexOf(slotOf(i))))).toEqual(new Set([0, 1, 2, 3, 4, 5, 6, 7, 8, 9]))
})

test.each<[string, () => WarpResult, string[], string]>([
  ['a hero of five stars on a television', () => heroResult('lablun'), ['star5', 'glint'], 'star5'],
  ['a cone of three stars', () => coneResult(3), ['glint'], 'chest'],
])('%s comes with the sounds of the wall and its own', (_, result, own, flare) => {
  const film = new SignalShow(it.ui, [result()])
  wait(film, film.cineLength + 0.1)
  expect(film).toMatchObject({ phase: 'reveal', hop: 0 })
  wait(film, film.length(film.item()))
  // Even five stars light up with star4; their own sound waits for the flare.
  const light = film.best > 3 ? 'star4' : 'select'
  expect(it.heard).toEqual(['shutter', 'glint', 'lever', 'lever', 'lever', 'break', 'rumble', light, flare, ...own])
  expect(it.heard.filter((id) => !(id in EFFECTS))).toEqual([])
})

test('the song gets a voice with the snow, and that of each hero of five stars who comes', () => {
  const film = new SignalShow(it.ui, [coneResult(5), heroResult('lablun'), heroResult('dashas'), heroResult('gabesku')])
  // Just short of the snow at about 4.618; the next wait passes it. The voice is then that of the
  // first hero of five stars, although a cone of five stars comes before.
  wait(film, 4.55)
  expect(voices).toEqual([])
  wait(film, 0.2)
  expect(voices).toEqual(['m'])
  film.begin([2, 3])
  wait(film, 1)
  film.next()
  // The hop takes 0.5 seconds: after 0.4 the old voice must still sing, after 0.6 the new one.
  wait(film, 0.4)
  expect(voices).toEqual(['m'])
  wait(film, 0.2)
  expect(voices).toEqual(['m', 'f'])
})

// A given gender decides the voice, and without one the look does. The last row shows that a
// gender alone makes no singer.
test.each([
  ['grobrax', 'f', ['f']],
  ['grobrax', 'm', ['m']],
  ['scar', undefined, ['m']],
  ['dashas', 'm', []],
])('%s as %s: the voices are %j', (id, gender, expected) => {
  const film = new SignalShow(it.ui, [{ ...heroResult(id), gender } as WarpResult])
  film.enter()
  wait(film, 1)
  expect(voices).toEqual(expected)
})

test('what is written in the room follows the language', () => {
  const written = () => [logoTex(), wordTex(['КОНТРАКТ'], '#ffffff')]
  const [logo, word] = written()
  setLang('en')
  expect(written()[0].d).not.toEqual(logo.d)
  expect(written()[1].d).not.toEqual(word.d)
  setLang('ru')
  // Going back to Russian must give the first pictures again, not the English ones.
  expect(written()).toEqual([logo, word])
})
