import { beforeEach, expect, test, vi } from 'vitest'
import '../../load.ts'
import { LAB_TESTING } from '../../core/lab.ts'
import { WarpShow } from '../../draws/film/warp-show.ts'
import { FAMILIES } from '../../draws/screen/families.ts'
import { useUi } from '../../shell/test-ui.ts'
import { ownsOutfit } from '../../world/roster/outfits.ts'
import { debugOutfits } from './grants/chars.ts'
import { nextSub } from './grants/relic-rules.ts'
import { debugForm, toggleDebug } from './menu.ts'
import { openDebugEidolon } from './scenes/eidolon-viewer.ts'
import { sceneKinds, sceneNow } from './scenes/kinds.ts'
import { debugSceneNotes } from './scenes/notes.ts'
import { openDebugShow } from './scenes/viewer.ts'
import type { DebugMenuState } from './state.ts'

const t = useUi()
let state: DebugMenuState
beforeEach(() => {
  t.ui.newGame()
  t.ui.screens = []
  toggleDebug(t.ui)
  state = t.ui.debugState!
})

const game = () => t.ui.game!
const rows = () => debugForm(t.ui, state).rows
const value = (label: string) => rows().find((row) => row.label === label)?.value
const step = (label: string, by = 1) => rows().find((row) => row.label === label)!.step!(by)
const act = (i: number) => debugForm(t.ui, state).acts[i].fn()
const message = () => [state.log?.text, state.log?.refused]

test('F8 closes what the menu has open, then the menu, and finds it again as it was left', () => {
  t.press('Digit3 Enter')
  expect(t.ui.screens.length).toBe(2)
  toggleDebug(t.ui)
  t.press('ArrowDown ArrowDown')
  toggleDebug(t.ui)
  expect(t.ui.screens).toEqual([])
  toggleDebug(t.ui)
  expect([t.ui.debugState, state.tab, state.row]).toEqual([state, 2, 2])
  t.press('Digit9')
  expect(state.tab).toBe(2)
  toggleDebug(t.ui)
  t.ui.mode = 'title'
  expect(toggleDebug(t.ui)).toBe(false)
  expect(t.ui.screens).toEqual([])
})

test('a tab of a mode that was left gives way to the first', () => {
  t.ui.screens.unshift({ draw: () => {}, sel: 0, hd: true, full: true })
  t.press('Digit6')
  expect(value('Проверка')).toBeDefined()
  t.ui.screens.shift()
  state.tab = 99
  expect([value('Персонаж'), state.tab]).toEqual(['Гробракс', 0])
})

test('heroes come at the level, the eidolons and the phase that were chosen', () => {
  step('Персонаж', 3)
  step('Эйдолоны', 4)
  step('Возвышение', -1)
  expect([value('Возвышение'), value('Эйдолоны')]).toEqual(['фаза 6', 'E4 · до IV'])
  t.ui.held = ['ShiftLeft']
  step('Уровень', -1)
  t.ui.held = []
  t.press('Enter')
  expect(game().state.roster.quainyk).toMatchObject({ lvl: 70, eid: 4, asc: 6 })
  expect(message()).toEqual(['новый персонаж Квайник, ур. 70 · E4 · Следы до потолка уровня', false])

  act(2)
  expect(Object.keys(LAB_TESTING).some((id) => game().state.roster[id])).toBe(false)
  expect(game().state.roster.quainyk.lvl).toBe(70)
  act(2)
  expect(message()).toEqual(['все персонажи уже в составе', true])
})

test('an outfit is put on its hero, if that hero is here', () => {
  const id = 'grobrax'
  const [outfit] = debugOutfits(id)
  act(1)
  expect([ownsOutfit(game(), outfit), game().outfitOf(id)]).toEqual([true, outfit])
  state.ch.o = debugOutfits(id).length - 1
  act(1)
  expect(game().state.outfits.length).toBeGreaterThan(1)
  expect(game().outfitOf(id)).toBe(outfit)
})

test('a relic stays one that can exist', () => {
  t.press('Digit3')
  const { rl } = state
  step('Слот', 2)
  step('Основная', 3)
  expect([rl.main, rl.subs]).toEqual(['critR', ['', 'critD', 'atkP', 'spd']])
  expect(nextSub(rl, 0, 1)).toBe('hpF')
  expect(nextSub({ main: 'hpF', subs: ['', 'atkF', '', ''] }, 0, 1)).toBe('defF')
  rl.subs[0] = 'hpP'
  step('Комплект', -1)
  expect([value('Слот'), rl.main, rl.subs[0]]).toEqual(['Планарная сфера', 'hpP', ''])
  const before = game().state.inv.relics.length
  act(0)
  expect(game().state.inv.relics.length).toBe(before + 1)
  expect(game().state.inv.relics.at(-1)).toMatchObject({ slot: 'sphere', main: 'hpP', lvl: 15 })
})

test('amounts keep to what an item allows, and the purses tell when they are full', () => {
  t.press('Digit4')
  const { jade } = game().state
  state.it.q = 3
  act(0)
  expect(game().state.jade).toBe(jade + 160000)
  state.it.i = 2
  step('Количество', 9)
  expect(value('Количество')).toBe('99')

  t.click(620, 446)
  expect(message()[1]).toBe(false)
  t.ui.held = ['ShiftLeft']
  for (let i = 0; i < 40; i++) t.click(620, 446)
  expect(message()).toEqual(['энергия уже на пределе 3 000', true])
})

/** Goes through every kind of scene. */
function* kinds() {
  t.press('Digit5')
  for (let i = 0; i < sceneKinds().length; i++, step('Сцена')) yield sceneNow(game(), state.sc).kind.id
}

test('every kind of scene is previewed, and no preview can be clicked or leaves a trace', () => {
  t.ui.render()
  const before = JSON.stringify(game().state)
  for (const kind of kinds()) {
    t.ui.t = 0.9
    t.ui.render()
    expect(debugSceneNotes(t.ui, state), kind).toHaveLength(3)
    expect(t.ui.hits.some(({ w, h }) => w >= 640 && h >= 480)).toBe(false)
  }
  expect(JSON.stringify(game().state)).toBe(before)
})

test.each([
  ['guild', 'dashas', 'Своя сцена: 4 плана с репликами, затем поза.'],
  ['mid', 'dashas', 'Карта XVII · Звезда, затем синее пламя и поза.'],
  ['sig', 'dashas', 'Ранг A. Сцена с прожекторами.'],
])('the notes of %s tell what %s gets there', (kind, hero, note) => {
  for (const id of kinds()) if (id === kind) break
  state.sc.id = hero
  expect(debugSceneNotes(t.ui, state)[1]).toBe(note)
})

test('a film plays on the whole screen, one after the other if wanted, and F8 stops its song', () => {
  const songs: unknown[] = []
  vi.spyOn(t.ui.audio, 'song').mockImplementation((...song) => void songs.push(song))
  vi.spyOn(t.ui.audio, 'stopSong').mockImplementation((fade) => void songs.push(fade ?? 'fades'))
  const family = FAMILIES.mid
  const own = { ...family }
  Object.assign(family, { film: WarpShow, cine: 7 })
  try {
    for (const kind of kinds()) if (kind === 'mid') break
    step('Ролик')
    openDebugShow(t.ui, state, true)
    expect(songs).toEqual([0, ['aria', 7]])
    const [first, second] = sceneNow(game(), state.sc).ids
    expect(state.sc.id).toBe(first)
    t.press('Escape')
    expect(state.sc.id).toBe(second)
    expect(t.toasts()).toEqual([])
    toggleDebug(t.ui)
    expect([songs.at(-1), t.ui.screens.length]).toEqual(['fades', 1])
  } finally {
    Object.assign(family, own)
  }
})

test('the end of a film offers it again, and follow-ups have one too', () => {
  for (const kind of kinds()) if (kind === 'follow') break
  const viewer = openDebugShow(t.ui, state, false)
  const id = state.sc.id
  viewer.tick!(9)
  t.press('ArrowRight')
  expect(state.sc.id).not.toBe(id)
  t.press('Backspace Escape')
  expect(t.ui.top()).not.toBe(viewer)
})

test('an assembly from the bare picture ends with the whole one, and any key only ends it', () => {
  for (const kind of kinds()) if (kind === 'eid') break
  state.sc.stage = 0
  const viewer = openDebugEidolon(t.ui, state, true)
  t.press('ArrowRight')
  expect(state.sc.stage).toBe(3)
  t.press('ArrowRight Escape')
  expect([state.sc.stage, t.ui.screens.includes(viewer)]).toEqual([0, false])
})
