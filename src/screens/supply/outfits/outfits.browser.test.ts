import { expect, test } from 'vitest'
import '../../../load.ts'
import { OUTFITS } from '../../../core/content/wardrobe.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { openSupply } from '../hub/hub.ts'
import { openOutfitCuts, outfitCutSteps } from './preview.ts'
import { outfitShowcase, SCENES } from './showcase/showcase.ts'

const t = useUi()
const BIN = 'grobrax_trashlord'
const ARMOUR = 'quainyk_vermilion'

function store(pick: string, jade: number) {
  t.ui.newGame()
  t.ui.screens = []
  const game = t.ui.game!
  game.state.jade = jade
  game.state.shop.intro = true
  return { game, hub: openSupply(t.ui, 'fashion', pick) }
}
const top = () => t.ui.top()?.name

test('the store refuses short funds, sells once and dresses the hero', () => {
  const { game } = store(BIN, 679)
  t.press('Enter')
  game.state.jade = 1400
  t.press('Enter ArrowRight Enter')
  expect([game.state.outfits, top()]).toEqual([[], 'supply'])
  t.press('Enter Enter Enter Enter')
  expect([game.state.jade, game.outfitOf('grobrax'), top()]).toEqual([720, BIN, 'supply'])
  expect(t.toasts()).toEqual([
    'Не хватает звёздного нефрита: нужно 680.',
    'Гробракс: надет наряд «Повелитель баков».',
    'Этот наряд уже надет.',
  ])
})

test('the outfit of a hero who has not joined is bought and stays in the collection', () => {
  const { game } = store(ARMOUR, 2000)
  t.press('Enter Enter ArrowRight Enter Enter')
  expect([game.state.outfits, game.state.roster.quainyk, top()]).toEqual([[ARMOUR], undefined, 'supply'])
  expect(t.toasts()).toEqual(['Наряд в коллекции. Наденьте его, когда Квайник будет в экипаже.'])
})

test('the grid picks with Enter and not with F, and down reaches a short last row', () => {
  const { hub } = store(ARMOUR, 0)
  t.press('KeyF ArrowRight KeyF')
  expect(hub.fsel).toBe(0)
  t.press('KeyF ArrowRight ArrowRight ArrowDown ArrowDown ArrowDown ArrowDown Enter')
  expect(hub.fsel).toBe(hub.outfits.length - 1)
  t.press('ArrowDown')
  expect(hub.fsel).toBe(0)
})

test('the preview plays every film of an outfit that is not owned, and ends by itself or by Backspace', () => {
  store(ARMOUR, 0)
  expect(outfitCutSteps(ARMOUR).map(([kind]) => kind)).toEqual(['ult', 'skill', 'fus', 'warp', 'eid'])
  const preview = openOutfitCuts(t.ui, ARMOUR)!
  for (let frames = 0; top() !== 'supply' && frames < 200; frames++) {
    preview.draw(t.ui.ctx, true)
    preview.tick!(0.2)
  }
  expect([preview.i, top()]).toEqual([4, 'supply'])
  t.press('KeyV Escape')
  expect(t.ui.top()).toMatchObject({ i: 1 })
  t.press('Backspace ArrowDown KeyV')
  expect(top()).toBe('supply')
})

test("the hero's panel leads to the store, and dresses and undresses", () => {
  const { game } = store(ARMOUR, 700)
  t.ui.openChars('grobrax')
  t.press('ArrowUp Enter ArrowRight Enter Enter Enter Escape Escape')
  expect([game.state.outfits, game.outfitOf('grobrax'), top()]).toEqual([[BIN], undefined, 'characters'])
  t.press('Enter')
  expect(game.outfitOf('grobrax')).toBe(BIN)
  t.press('ArrowLeft Enter')
  expect(game.outfitOf('grobrax')).toBeUndefined()
})

test('jade that came back is told of once', () => {
  store(BIN, 0).game.state.shop.outfitBack = 600
  openSupply(t.ui)
  expect(top()).toBe('outfit-back')
  t.press('Enter')
  openSupply(t.ui)
  expect(top()).toBe('supply')
})

test('every outfit has a backdrop that leaves no hole, in either layout', () => {
  for (const [id, { scene = '' }] of Object.entries(OUTFITS)) {
    expect(SCENES).toHaveProperty(scene)
    for (const wide of [false, true]) {
      const canvas = outfitShowcase(id, wide)
      const { data } = canvas.getContext('2d')!.getImageData(0, 0, wide ? 198 : 152, 206)
      expect(data.filter((value, i) => i % 4 === 3 && value < 255).length, id).toBe(0)
    }
  }
})
