import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import '../../../load.ts'
import { SCENES } from '../../../cine/pictures/table.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { statAsc } from '../../../world/growth/phases.ts'
import { eidNew } from '../../../world/roster/heroes.ts'
import { setParty } from '../../../world/roster/squads.ts'
import { baseStats } from '../../../world/roster/stats.ts'
import type { QuovRun } from '../../../world/state.ts'
import { richGame } from '../../../world/test-rich-save.ts'
import { type Dossier, INFO } from '../dossiers/info.ts'
import { openCharStats, type StatSheetScreen } from '../stats/sheet.ts'
import { CHAR_HELP_KEYS } from '../stats/table.ts'
import { infoRows } from './info-rows.ts'
import { type CharScreen, SECTIONS } from './record.ts'
import { heroView } from './view.ts'

const page = useUi()
const state = () => page.ui.game!.state

function open(key: string, section = 'details'): CharScreen {
  page.ui.openChars(key)
  const s = page.ui.top() as unknown as CharScreen
  s.sec = SECTIONS.findIndex(({ id }) => id === section)
  page.ui.render()
  return s
}

/** The texts of one frame. */
function drawn(): string[] {
  const text = vi.spyOn(page.ui, 'text')
  page.ui.render()
  const texts = text.mock.calls.map(([line]) => line)
  text.mockRestore()
  return texts
}

beforeEach(() => {
  page.ui.game = richGame()
  page.ui.enterField()
})

test('the strip opens centred, keeps a neighbour in view and follows a new favourite and leader', () => {
  const order = page.ui.rosterKeys()
  const s = open(order[30])
  expect(s.rTop).toBe(26)
  page.press('KeyE KeyE KeyE')
  page.ui.render()
  expect([s.k, s.rTop]).toEqual([order[33], 27])
  page.click(552, 25)
  expect(s.rTop).toBe(34)
  page.press('KeyF')
  page.ui.render()
  expect([page.ui.rosterKeys()[4], s.rTop]).toEqual([order[33], 3])
  page.ui.handle(() => setParty(page.ui.game!, [s.k]))
  page.ui.render()
  expect([page.ui.rosterKeys()[0], s.rTop]).toEqual([s.k, 0])
})

test('the actions refuse what would break the party, and close once they are done', () => {
  const [first, second, ...others] = state().party
  const s = open('vegyx')
  page.press('Enter Enter')
  expect([page.sounds.at(-1), state().party.length]).toEqual(['deny', 4])
  page.press('Escape')
  s.k = second
  page.press('Enter ArrowDown Enter')
  expect(state().party).toEqual([second, first, ...others])
  expect(page.ui.top()).toBe(s)
  state().party = [second]
  page.press('Enter Enter')
  expect([page.sounds.at(-1), state().party]).toEqual(['deny', [second]])
})

test('a guest takes no level: the key does nothing, and the menu only refuses', () => {
  state().roster.vegyx.guest = true
  const s = open('vegyx')
  const heard = page.sounds.length
  page.press('KeyU')
  expect([page.ui.top(), page.sounds.length]).toEqual([s, heard])
  page.press('Enter ArrowDown ArrowDown ArrowDown Enter')
  expect([page.sounds.at(-1), page.toasts()]).toEqual(['deny', []])
})

test('in a blessing run the party keeps its members, but may change its leader', () => {
  const before = [...state().party]
  state().quov = { team: before } as QuovRun
  for (const [key, action] of [
    [before[1], 'Enter'],
    ['vegyx', 'Enter'],
  ]) {
    state().party = before.slice(0, 3)
    open(key)
    page.press(`Enter ${action}`)
    expect([state().party, page.toasts().at(-1)]).toEqual([before.slice(0, 3), '«Команда» доступно вне Зебрер.'])
  }
  open(before[1])
  page.press('Enter ArrowDown Enter')
  expect(state().party).toEqual([before[1], before[0], before[2]])
})

test('the sheet of stats turns the screen under it, but not through the menu of actions', () => {
  const s = open('dashas')
  page.press('KeyD KeyE Escape')
  expect(s.k).toBe('veklaith')
  page.press('Enter ArrowUp Enter KeyE')
  const sheet = page.ui.top() as unknown as StatSheetScreen
  expect([s.k, sheet.k, page.ui.screens.length]).toEqual(['veklaith', 'quainyk', 3])
  for (const key of [...CHAR_HELP_KEYS, undefined, CHAR_HELP_KEYS[0]]) {
    page.press('KeyI')
    expect(sheet.helpKey).toBe(key)
  }
})

test('the sheet tells what equipment adds and takes', () => {
  const game = page.ui.game!
  const { lvl, eid } = state().roster.dashas
  const base = baseStats('dashas', lvl, eid, statAsc(game, 'dashas'))
  vi.spyOn(game, 'charStats').mockReturnValue({ ...base, spd: base.spd + 1.5, atk: base.atk - 7, err: 0.05 })
  openCharStats(page.ui, 'dashas')
  const texts = drawn()
  expect(texts.filter((text) => /^[+−]\d/.test(text))).toEqual(['−7', '+1,5'])
  expect(texts).toContain('105%')
})

test('among the relic slots A equips, the directions go round and Q stays', () => {
  const s = open('lablun', 'relics')
  page.press('KeyA')
  expect([s.k, Object.keys(state().roster.lablun.relics).length]).toEqual(['lablun', 6])
  page.press('Enter ArrowUp ArrowRight KeyQ Delete')
  expect([s.k, s.slot, state().roster.lablun.relics.rope]).toEqual(['lablun', 5, undefined])
  expect(drawn()).toContain('Слот пуст.')
})

test.each([
  [2, 'ArrowUp', 2],
  [2, 'ArrowRight', 3],
  [3, 'ArrowDown', 4],
  [0, 'ArrowDown', 0],
  [5, 'ArrowRight', 5],
])('from star %i %s leads to star %i', (from, key, to) => {
  const s = open('dashas', 'eidolons')
  s.star = from
  page.press(`Enter ${key}`)
  expect(s.star).toBe(to)
})

test('a dossier keeps its locked pieces to itself', () => {
  const dossier: Dossier = {
    full: '{name}',
    ...{ faction: '', home: '', about: '', intro: [], extra: [] },
    story: [{ text: '#Head\n~Quote' }, { text: 'Secret', need: { eid: 6 } }],
    voice: [],
    battle: [],
  }
  const before = INFO.dashas
  INFO.dashas = dossier
  const rows = infoRows(page.ui, heroView(page.ui.game!, 'dashas'), 1, 200)
  INFO.dashas = before
  expect(rows.map(({ text }) => text)).toEqual(['История I', 'Head', 'Quote', '', 'История II', 'Откроется с Эйдолоном VI.'])
})

test.each(['ru', 'en'] as const)('every section of every hero is whole in %s', (lang) => {
  page.ui.setLang(lang)
  const s = open('grobrax')
  const fault = lang === 'en' ? /undefined|NaN|[{}а-яёА-ЯЁ]/ : /undefined|NaN|[{}]/
  const faults = new Set<string>()
  state().name = 'Anna'
  for (s.k of page.ui.rosterKeys()) {
    for (const id of ['details', 'relics', 'skills', 'eidolons', 'info']) {
      s.sec = SECTIONS.findIndex((section) => section.id === id)
      const ink = vi.spyOn(page.ui.ctx, 'fillText').mockImplementation((text) => {
        if (fault.test(text)) faults.add(text)
      })
      page.ui.render()
      ink.mockRestore()
    }
  }
  page.ui.setLang('ru')
  expect([...faults]).toEqual([])
})

test('a look at the stars clears the mark of new eidolons where no picture is assembled', () => {
  const { dashas } = SCENES
  delete SCENES.dashas
  onTestFinished(() => {
    SCENES.dashas = dashas
  })
  state().roster.dashas.eidSeen = 3
  const s = open('dashas')
  s.tick?.(0.1)
  expect(eidNew(page.ui.game!, 'dashas')).toBe(2)
  page.press('ArrowUp ArrowUp ArrowUp')
  s.tick?.(0.1)
  expect(eidNew(page.ui.game!, 'dashas')).toBe(0)
})
