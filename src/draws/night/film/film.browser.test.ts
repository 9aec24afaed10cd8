// The night channel's film: its sounds, whose card is shown, and every scene from end to end.
import { expect, test, vi } from 'vitest'
import '../../../load.ts'
import { context2d, memoryCanvas } from '../../../art/canvas.ts'
import { LH, LW } from '../../../art/numbers.ts'
import { inSteps } from '../../../art/pixel-art.ts'
import { CineStage } from '../../../cine/stage.ts'
import { coneResult, heroResult, tenResults } from '../../film/samples.ts'
import { expectWhole, useFilms, wait } from '../../film/test-stage.ts'
import { ARCANA, ROMAN } from '../arcana.ts'
import { MIDNIGHT_CINE, MIDNIGHT_CUTS } from './cuts.ts'
import { spirit } from './people.ts'
import { MidnightShow } from './show.ts'

const it = useFilms()

test.each([
  [3, ['glint', 'chest', 'glint']],
  [4, ['star4', 'star4', 'star4']],
  [5, ['star4', 'star5', 'star5']],
])('a cone of %i stars is heard in the static, on the table and on its card', (rarity, [static_, table, card]) => {
  const film = new MidnightShow(it.ui, [coneResult(rarity)])
  expect(film.shadow).toBe('grobrax')
  wait(film, MIDNIGHT_CINE + 0.1)
  wait(film, 3)
  const midnight = ['step', 'step', 'glint', 'shutter', 'rumble', static_, 'splash', 'whoosh', 'break', 'door', table]
  expect(it.heard).toEqual([...midnight, 'ticket', 'swing', card])
})

test.each([...Object.keys(MIDNIGHT_CUTS), 'vegyx'])('%s: every frame is painted whole, from pictures made ahead', (id) => {
  const result = heroResult(id)
  expectWhole(it.ui, () => new MidnightShow(it.ui, [result]), result)
})

test.each([
  ['bredipal', 'Император'],
  ['rise', 'Влюблённые'],
  ['pazhaglyn', 'Шут'],
])('%s has the card of his or her banner: %s', (id, arcana) => {
  const film = new MidnightShow(it.ui, [heroResult(id, 'eid')])
  film.begin([0])
  film.enter()
  film.draw(context2d(it.ui.canvas))
  expect(it.read).toContain(ROMAN[ARCANA.indexOf(arcana)])
  expect([...it.read].some((text) => text.includes(`★ · ${arcana} · `))).toBe(true)
})

test('a spread that nobody has seen coming still shows the face of every card, a little in each frame', async () => {
  const film = new MidnightShow(it.ui, tenResults())
  const faces = vi.spyOn(film, 'cardCanvas')
  film.toRack()
  wait(film, 1)
  const c = context2d(it.ui.canvas)
  let frames = 0
  for (; new Set(faces.mock.calls.flat()).size < 10 && frames < 600; frames++) {
    film.draw(c)
    await Promise.resolve()
  }
  expect(frames).toBeGreaterThan(2)
  expect(frames).toBeLessThan(600)
})

test('a spirit that fades in is seen, though its painting was broken off before', () => {
  const g = context2d(memoryCanvas(LW, LH))
  const steps = inSteps(() => spirit(new CineStage(g, undefined, 0), 'lanux', 160, 230, 170, 0.5))
  let taken = 0
  while (!steps.next().done) taken++
  expect(taken).toBeGreaterThan(0)
  expect(g.getImageData(160, 150, 1, 1).data[3]).toBeGreaterThan(100)
})
