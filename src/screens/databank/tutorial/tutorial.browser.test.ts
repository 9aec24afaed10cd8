/*
 * Plays the tutorial through the real interface, with key presses, clicks and battle time. All
 * tests share one page, and `open` gives each a fresh rich game with the tutorial as its only
 * screen. Battles move only when `until` advances them, so a test waits for a state before it
 * presses the next keys. Covered are the ways in and out, the search, a whole trial with its
 * retry, saving during a trial, and whether the texts fit their boxes.
 */
import { expect, onTestFinished, test } from 'vitest'
import '../../../load.ts'
import { takesCommands } from '../../../battle/screen/state.ts'
import { autoStep } from '../../../battle/turns/auto.ts'
import { flee } from '../../../battle/turns/ending.ts'
import { inLang } from '../../../core/language.ts'
import { handleKey } from '../../../shell/input.ts'
import { readSlot } from '../../../shell/saves/slot-records.ts'
import type { OpenScreen } from '../../../shell/screen.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { richGame } from '../../../world/test-rich-save.ts'
import { openIpg } from '../../navigation/guide/book.ts'
import { guideBox } from '../../navigation/guide/widgets.ts'
import { phoneRail } from '../../phone/menu/entries.ts'
import { TUTORIAL_ENTRIES } from './content/index.ts'
import { TRAINING_TRIALS } from './content/trials.ts'
import { isTutorialRead } from './progress.ts'
import { openTutorial } from './screen/open.ts'
import { COACH_TEXT, PAGE_TEXT, SUMMARY_TEXT } from './screen/parts.ts'
import { wrapRichTutorial } from './screen/rich-text.ts'
import type { TutorialOptions, TutorialScreen } from './screen/tutorial-screen.ts'
import { tutorialStepOf } from './trials.ts'

const page = useUi()

/**
 * The screen list is emptied first, so closing the tutorial must leave nothing behind it.
 * `options` choose the starting article or trial.
 */
function open(options?: TutorialOptions) {
  const { ui } = page
  const game = richGame()
  ui.game = game
  ui.enterField()
  ui.screens = []
  openTutorial(ui, options)
  return { ui, game, s: ui.top() as OpenScreen<TutorialScreen> }
}

function until(reached: () => unknown): void {
  // At most 3000 updates of 0.1, which is 300 units of battle time. A state that never comes
  // therefore fails at the check below instead of hanging the test.
  for (let n = 0; n < 3000 && !reached(); n++) page.ui.updateBattle(0.1)
  expect(reached()).toBeTruthy()
}

test("the phone's rail leads to the articles and the guide's daily page to the trials, and back leads to each", () => {
  const { ui } = open()
  // Checks the mode that was reached, then that Escape returns to the screen it was opened from.
  const leadsTo = (mode: number, from: string): void => {
    expect(ui.top()).toMatchObject({ name: 'tutorial', mode })
    page.press('Escape')
    expect(ui.top()?.name).toBe(from)
  }
  ui.screens = []
  ui.openMenu()
  page.press('ArrowLeft')
  // Down is pressed as often as the entry's index says, so the test survives a new order of the
  // rail.
  for (let n = phoneRail(ui).findIndex(({ label }) => label === 'Обучение'); n > 0; n--) page.press('ArrowDown')
  page.press('Enter')
  leadsTo(0, 'menu')
  openIpg(ui, 'daily')
  page.press('KeyT')
  leadsTo(1, 'guide')
  const { body } = guideBox(ui)
  page.click(body.x + 100, body.y + body.h - 22)
  leadsTo(1, 'guide')
})

test('an article is found, read and left for its trial; back clears the search before it closes', () => {
  const { ui, game, s } = open()
  page.press('KeyF')
  // The letters come from the event's `key`; the code is the same for each. The leading space
  // shows that the query is trimmed.
  for (const key of ' плолок') handleKey(ui, undefined, 'KeyG', new KeyboardEvent('keydown', { key }))
  page.press('Enter')
  ui.render()
  expect([s.query, isTutorialRead(game, 'glaiklor'), isTutorialRead(game, 'fusion')]).toEqual(['плолок', true, false])
  // Two presses to the right end on page 1, because the second finds no further page. KeyT then
  // leaves for the article's trial.
  page.press('ArrowRight ArrowRight KeyT')
  expect([s.page, s.mode, s.trials()[s.trow].id]).toEqual([1, 1, 'glaiklor'])
  // Tab returns to the articles, Escape clears only the search, and Q wraps from category 0 to the
  // last one, 5.
  page.press('Tab Escape KeyQ')
  expect([ui.top(), s.query, s.cat]).toEqual([s, '', 5])
  page.press('Escape')
  expect(ui.screens).toEqual([])
})

test('a trial is played by its keys, repeated, and leads back to its row', () => {
  const { ui, game } = open({ trialId: 'fusion' })
  page.click(540, 420)
  for (const keys of ['KeyQ', 'KeyR Enter']) {
    until(() => takesCommands(ui))
    page.press(keys)
  }
  expect(tutorialStepOf(game.battle)?.done).toBe(true)
  page.press('KeyV')
  until(() => ui.bt?.result)
  expect(ui.bt?.result?.tutorial?.firstWin).toBe(true)
  page.press('KeyR')
  expect(tutorialStepOf(game.battle)?.idx).toBe(0)
  // The repeated trial is abandoned, as only the way back to its row matters now.
  if (game.battle) flee(game.battle)
  until(() => ui.bt?.result)
  page.press('Enter')
  const s = ui.top() as OpenScreen<TutorialScreen>
  expect([ui.mode, s.mode, s.trials()[s.trow].id]).toEqual(['field', 1, 'fusion'])
})

test('a page that is closed in a trial stores the game as it was before', () => {
  const { ui, game } = open({ trialId: 'guard' })
  game.state.roster.veklaith.hp = 11
  // Copied before the trial starts, since the live state could be changed in place and would then
  // be compared with itself.
  const { party, roster, inv, jade } = structuredClone(game.state)
  page.press('Enter')
  for (let n = 0; n < 3; n++) if (game.battle) autoStep(game.battle)
  // Saves while the trial is still open, as closing the page would.
  ui.keepGame()
  expect(readSlot('auto')?.state).toMatchObject({ party, roster, inv, jade })
})

test.each(['ru', 'en'] as const)('every text fits its box in %s, also with big text', (lang) => {
  const { ui } = open()
  Object.assign(ui.options, { bigText: 'on' })
  ui.setLang(lang)
  // The page is shared, so the language has to be put back even when the test fails.
  onTestFinished(() => ui.setLang('ru'))
  const boxed = [
    ...TUTORIAL_ENTRIES.flatMap(({ pages }) => pages.map(({ text }) => ({ text, ...PAGE_TEXT }))),
    ...TRAINING_TRIALS.map(({ summary }) => ({ text: summary, ...SUMMARY_TEXT })),
    ...TRAINING_TRIALS.flatMap(({ steps }) => steps.map(({ text }) => ({ text, ...COACH_TEXT }))),
  ]
  // A text is cut when wrapping it at its box's width and size gives more lines than the box
  // allows. The list of such texts is compared with an empty one, so a failure names them.
  const cut = boxed.filter(({ text, w, size, maxLines }) => wrapRichTutorial(ui, text, w, size).length > maxLines)
  expect(cut.map(({ text }) => inLang(text))).toEqual([])
})
