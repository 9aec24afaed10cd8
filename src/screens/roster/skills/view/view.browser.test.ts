import { expect, test, vi } from 'vitest'
import '../../../../load.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { newRosterEntry } from '../../../../world/state.ts'
import type { CharScreen } from '../../hero/record.ts'
import { SkillsInfo } from '../model/nodes.ts'

const page = useUi()

function skillsOf(key: string, lvl = 1): CharScreen {
  page.ui.newGame()
  page.ui.game!.state.roster[key] = newRosterEntry(lvl)
  page.ui.openChars(key)
  page.press('ArrowDown ArrowDown ArrowDown')
  return page.ui.top() as unknown as CharScreen
}

/** The texts of one frame, with their places. */
function drawn() {
  const text = vi.spyOn(page.ui, 'text')
  page.ui.render()
  const calls = [...text.mock.calls]
  text.mockRestore()
  return calls
}

function clickOn(label: string): void {
  const [, x, y] = drawn().find(([text]) => text === label) ?? expect.unreachable(label)
  page.click(x, y + 4)
}

test('keys open the card, walk its nodes and levels, and close it before the screen', () => {
  const s = skillsOf('dashas')
  page.press('Enter ArrowDown BracketRight Tab')
  expect(s).toMatchObject({ skillFocus: true, skillNode: 'skill', skillLvPreview: 2, skillBrief: true })
  page.press('Digit6 ArrowRight')
  expect(s).toMatchObject({ skillNode: 'contact', skillSub: 1, skillLvPreview: null })
  page.press('Escape')
  expect([s.skillFocus, page.ui.top()]).toEqual([false, s])
})

test('a click on an entry of the list opens its card, and the card works by mouse', () => {
  const s = skillsOf('dashas')
  clickOn('Талант')
  expect(s).toMatchObject({ skillFocus: true, skillNode: 'talent' })
  clickOn('+')
  clickOn('Краткое описание')
  expect(s).toMatchObject({ skillLvPreview: 2, skillBrief: true })
  clickOn('Назад')
  expect(s.skillFocus).toBe(false)
  clickOn('Подробнее · Enter')
  expect(s.skillFocus).toBe(true)
})

test("the list's rows open the form that they name, and a previewed level stays with its hero", () => {
  const s = skillsOf('pugrigre')
  clickOn(drawn().find(([text]) => text.startsWith('Навык Глайклор'))![0])
  const titles = drawn().flatMap(([text, , , style]) => (style?.serif ? text : []))
  expect(titles).toContain(CHARS.pugrigre.glaiklorSkill!.name)
  page.press('BracketRight KeyL ArrowRight Enter')
  expect([s.k, s.skillLvPreview]).toEqual([expect.not.stringMatching('pugrigre'), null])
})

test("the list tells a flat amount at the hero's level, also right after a new one", () => {
  skillsOf('trikeshal', 11)
  const list = () =>
    drawn()
      .map(([text]) => text)
      .join(' ')
  expect(list()).toContain('+66')
  page.ui.handle(() => Object.assign(page.ui.game!.state.roster.trikeshal, { lvl: 16 }))
  expect(list()).toContain('+84')
})

test('the card of a technique names the key that prepares it', () => {
  const { ui } = page
  ui.newGame()
  const game = ui.game!
  Object.assign(game, { script: null, pending: null })
  const { stats } = SkillsInfo.buildNode(game, 'grobrax', 'grobrax', 'tech')!.forms[0]
  const key = /клавиша (.)/.exec(stats.flat().join())?.[1]
  page.press(`Key${key}`)
  expect(game.state.pendingTechs).toHaveLength(1)
})
