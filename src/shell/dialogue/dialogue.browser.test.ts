import { expect, test, vi } from 'vitest'
import '../../load.ts'
import { Game } from '../../world/game.ts'
import { resetGameCaches } from '../../world/scenes/story-index.ts'
import type { ScriptStep } from '../../world/script.ts'
import { SCRIPTS } from '../../world/tables.ts'
import { untilRead, useUi } from '../test-ui.ts'

const it = useUi()

function play(...steps: ScriptStep[]): void {
  SCRIPTS.trial = steps
  it.ui.game = new Game({ seed: 1 })
  it.ui.enterField()
  it.ui.game.runScript('trial')
  delete SCRIPTS.trial
  // It may have been read with the story's scenes.
  resetGameCaches()
  it.ui.update(0.01)
}

test('a long line is told page by page', () => {
  const words = Array.from({ length: 120 }, (_, i) => `слово${i}`)
  play(`v|${words.join(' ')}`)
  const told: string[] = []
  while (it.ui.dlg) {
    told.push(...it.ui.dlg.pages[it.ui.dlg.page])
    expect(it.ui.dlg.pages[it.ui.dlg.page].length).toBeLessThanOrEqual(4)
    it.press('Enter Enter')
  }
  expect(told.join(' ')).toBe(words.join(' '))
})

test('a line that nobody has seen yet can not be passed', () => {
  play('v|Раз.', 'v|Два.')
  it.press('Enter Enter Enter')
  it.ui.update(0.01)
  expect(it.ui.dlg?.pages).toEqual([['Два.']])
})

test('whoever clicks through a scene does not answer or dismiss what nobody has read', () => {
  play(
    'v|Раз.',
    { tut: 'Совет.' },
    'v|Два.',
    {
      choice: [
        ['Да', 'end'],
        ['Нет', 'end'],
      ],
    },
    '#end',
  )
  const pending = (): string | undefined => it.ui.game?.pending?.type
  const hurry = (): string | undefined => {
    for (let i = 0; i < 3; i++) {
      it.ui.render()
      it.ui.keydown(new KeyboardEvent('keydown', { code: 'Enter' }))
      it.ui.update(0.05)
    }
    return pending()
  }
  const read = (): void => {
    it.ui.render()
    it.ui.looked += 0.4
  }
  expect(hurry()).toBe('tut')
  read()
  it.press('Enter')
  it.ui.update(0.01)
  expect([pending(), hurry()]).toEqual(['say', 'choice'])
  read()
  it.press('Enter')
  expect(pending()).toBeUndefined()
})

test('a question that the player has asked for lets them move at once, and answer when it can be read', () => {
  play(
    'v|Куда?',
    {
      choice: [
        ['Туда', 'go'],
        ['Сюда', 'go'],
        ['Остаться', 'stay'],
      ],
    },
    '#go',
    { flag: 't_gone' },
    '#stay',
  )
  const { ui } = it
  const press = (code: string): void => {
    ui.keydown(new KeyboardEvent('keydown', { code }))
    ui.frame(ui.last + 50)
  }
  for (const code of ['Enter', 'Enter', 'ArrowDown', 'Enter', 'Escape']) press(code)
  expect([ui.top()?.name, ui.top()?.sel]).toEqual(['choice', 1])
  untilRead(ui)
  // It can't be refused.
  press('Escape')
  expect(ui.top()?.name).toBe('choice')
  press('Enter')
  expect([ui.game?.pending, ui.game?.state.flags.t_gone]).toEqual([null, true])
})

test('whoever leaves lines with Escape does not skip the film after them', () => {
  play('v|Раз.', { cine: 'c_fort' })
  const { ui } = it
  const press = (): void => {
    ui.keydown(new KeyboardEvent('keydown', { code: 'Escape' }))
    ui.frame(ui.last + 50)
  }
  for (let i = 0; i < 8; i++) press()
  expect(ui.top()?.film).toBe(true)
  const film = ui.top()
  untilRead(ui)
  press()
  for (let i = 0; i < 40; i++) ui.frame(ui.last + 50)
  expect(ui.top()).not.toBe(film)
})

test('the line on show follows the language', () => {
  play('v|Говорить')
  it.ui.setLang('en')
  it.ui.update(0.01)
  expect(it.ui.dlg?.pages).toEqual([['Talk']])
  it.ui.setLang('ru')
})

test('a screen that fails to open does not hold the scene', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {})
  play({ ui: 'carts', id: 'no such board', fail: 'on' }, 'v|Решено.', '#on', 'v|Дальше.')
  expect(log).toHaveBeenCalledOnce()
  log.mockRestore()
  it.ui.update(0.01)
  expect(it.ui.dlg?.pages).toEqual([['Дальше.']])
})

test('a double click within one frame answers one step, not the following one too', () => {
  play({ tut: 'Раз.' }, { tut: 'Два.' })
  const { ui } = it
  const doubleClick = () => {
    untilRead(ui)
    for (let i = 0; i < 2; i++) ui.click(new MouseEvent('mousedown'))
    ui.update(0.01)
  }
  doubleClick()
  expect(ui.game?.pending).toMatchObject({ type: 'tut', text: 'Два.' })
  doubleClick()
  expect([ui.game?.pending, ui.screens]).toEqual([null, []])
})

test('whoever skips a scene reads what is asked, and its notices', () => {
  const { ui } = it
  play(
    { recap: 'Рассказ', text: 'Раз, два.' },
    'v|Раз.',
    { give: { credits: 5 } },
    'v|Налево или направо?',
    {
      choice: [
        ['Налево', 'end'],
        ['Направо', 'end'],
      ],
    },
    'v|Пришли.',
    '#end',
  )
  const notice = 'Получено: 5 кредитов'
  const written = vi.spyOn(ui.ctx, 'fillText')
  const seen = (): boolean => written.mock.calls.some(([text]) => text === notice)
  ui.openSkip()
  it.press('Enter')
  ui.update(0.01)
  ui.render()
  expect([ui.top()?.name, ui.dlg?.pages, seen()]).toEqual(['choice', [['Налево или направо?']], true])
})

test('a press beside the question whether to skip does not skip', () => {
  play({ recap: 'Рассказ', text: 'Раз, два.' }, 'v|Раз.', 'v|Два.')
  const { ui } = it
  ui.openSkip()
  ui.render()
  // In the corner of the stage.
  ui.click(new MouseEvent('mousedown'))
  expect([ui.top()?.name, ui.game?.pending?.type]).toEqual(['skip', 'say'])
})
