import { beforeEach, expect, onTestFinished, test } from 'vitest'
import '../../load.ts'
import { context2d, memoryCanvas } from '../../art/canvas.ts'
import { nextShare } from '../../art/first-sight.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { OUTFIT_CUTS } from '../../cine/cut-ins/tables.ts'
import { AURA, figure, has, keyOf, SCENES, sceneOf } from '../../cine/pictures/gallery.ts'
import { OUTFITS } from '../../core/content/wardrobe.ts'
import { useUi } from '../../shell/test-ui.ts'
import { eidNew } from '../../world/roster/heroes.ts'
import { richGame } from '../../world/test-rich-save.ts'
import { openEidolonView } from './screen.ts'

const page = useUi()
const unseen = (hero: string): number => eidNew(page.ui.game!, hero)
const win = (hero: string, eidSeen: number, eid: number) => Object.assign(page.ui.game!.state.roster[hero], { eidSeen, eid })

beforeEach(() => {
  page.ui.game = richGame()
  page.ui.enterField()
})

test('new eidolons are assembled to the end, once', () => {
  win('dashas', 0, 6)
  const s = openEidolonView(page.ui, 'dashas')
  for (let frame = 0; frame < 36; frame++) {
    page.ui.render()
    s.tick?.(0.25)
  }
  expect(unseen('dashas')).toBe(6)
  s.tick?.(0.25)
  page.ui.render()
  expect([unseen('dashas'), s.asm]).toEqual([0, null])
})

test('the first key only skips the assembly; turning wraps around and assembles the next hero', () => {
  const heroes = page.ui.rosterKeys().filter(has)
  const [first, last] = [heroes[0], heroes.at(-1)!]
  win(first, 1, 3)
  const s = openEidolonView(page.ui, first)
  page.ui.render()
  page.press('Escape')
  expect([page.ui.top(), unseen(first)]).toEqual([s, 0])
  win(last, 4, 5)
  page.press('KeyQ')
  page.ui.render()
  expect([s.k, s.asm?.from]).toEqual([last, 4])
  page.press('KeyE KeyE')
  expect(s.k).toBe(first)
  page.press('KeyV')
  expect(page.ui.top()).not.toBe(s)
})

test("an outfit's picture is laid over its own hero's and over nobody else's", () => {
  const [outfit, { char }] = Object.entries(OUTFITS).find(([, { char }]) => has(char))!
  const before = OUTFIT_CUTS[outfit]
  onTestFinished(() => {
    OUTFIT_CUTS[outfit] = before ?? {}
  })
  OUTFIT_CUTS[outfit] = { eidolon: { title: 'Ball' } }
  const game = page.ui.game!
  game.state.roster[char].outfit = outfit
  expect([keyOf(char, game), keyOf(char, game, null), keyOf('other', game, outfit)]).toEqual([outfit, char, 'other'])
  expect(sceneOf(outfit)).toEqual({ ...SCENES[char], title: 'Ball' })
})

test('every picture names an aura that exists', () => {
  expect(Object.getOwnPropertyNames(SCENES).filter((key) => !AURA[SCENES[key].aura])).toEqual([])
})

test('a living hero keeps the eyes open until the closed ones are painted, and then blinks', () => {
  const look = { ...lookOf('dashas'), hair: '#123456' }
  const at = (t: number): string => {
    const g = context2d(memoryCanvas(144, 288))
    nextShare()
    figure(g, look, 72, 279, 3, t, 1, '')
    return g.canvas.toDataURL()
  }
  // At both moments she has breathed out; the second is that of a blink.
  const open = at(2.5)
  expect(at(0.05) === open).toBe(true)
  for (let frame = 0; frame < 30; frame++) at(2.5)
  expect([at(2.5) === open, at(0.05) === open]).toEqual([true, false])
})
