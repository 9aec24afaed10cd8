/*
 * Drives the databank and the bookshelf with key presses, clicks and wheel turns, then checks the
 * state of the screen on top and what was written to the game. Databank tests go through open(),
 * which puts a game under the shared UI and returns the screen with a mock that counts how often
 * it was closed. The shelf test opens its screen directly, and the test of draw notes needs no
 * screen.
 */
import { expect, test, vi } from 'vitest'
import '../../load.ts'
import { useUi } from '../../shell/test-ui.ts'
import { Game } from '../../world/game.ts'
import type { WarpLogEntry } from '../../world/state.ts'
import { BOOK_SERIES } from './content/books.ts'
import { openBank } from './doors.ts'
import { ARTICLES, linksOf } from './model/articles.ts'
import type { BankScreen } from './screen/bank-screen.ts'
import { drawNote } from './screen/chronicles/draw-note.ts'
import { openBookshelf, type ShelfScreen } from './shelf/shelf-screen.ts'

const page = useUi()

/**
 * The stack is emptied before the bank opens, so top() is the new screen and a length of 0 later
 * means that it has gone. With "books" the cast is untrue: the top is then the shelf, of which
 * only the name is checked.
 */
function open(game: Game, section?: string | number, entry?: string) {
  const close = vi.fn()
  page.ui.game = game
  page.ui.enterField()
  page.ui.screens = []
  openBank(page.ui, close, section, entry)
  return { s: page.ui.top() as BankScreen, close }
}

test.each([
  [undefined, { mode: 'hub' }],
  ['nowhere', { mode: 'hub' }],
  ['foes', { mode: 'sec', sec: 'foes', sel: 0 }],
  [0, { mode: 'tabs', tab: 0 }],
  ['warps', { mode: 'tabs', tab: 3 }],
  ['books', { name: 'bookshelf' }],
])('the door %s, and the way out of it', (section, place) => {
  // No entry is called "nobody", so the row for foes also shows that an unknown entry leaves the
  // selection at 0.
  const { s, close } = open(new Game(), section, 'nobody')
  expect(s).toMatchObject(place)
  page.ui.render()
  // From a section the first Escape goes back to the hub and the second leaves; the other places
  // take one.
  page.press(section === 'foes' ? 'Escape Escape' : 'Escape')
  expect([page.ui.screens.length, close.mock.calls.length]).toEqual([0, 1])
})

test('a link is followed by key or by click, and back leads to where it stood', () => {
  // One click point has to hit the middle link, so the article needs an odd number of links. With
  // one link the middle is 0 and the key Digit1; with three it is 1 and Digit2.
  const entry =
    ARTICLES.terms.find((one) => linksOf(one).length === 1) ?? ARTICLES.terms.find((one) => linksOf(one).length === 3)!
  const links = linksOf(entry)
  const middle = Math.floor(links.length / 2)
  const game = new Game()
  game.state.flags[entry.unlock ?? ''] = true
  const { s } = open(game, 'terms', entry.id)
  // The second way starts where the first ended, so the round has to finish on the starting
  // article.
  for (const follow of [() => page.press(`Digit${middle + 1}`), () => page.click(420, 432)]) {
    follow()
    expect([s.sec, s.item?.id]).toEqual([links[middle].sec, links[middle].entry.id])
    page.click(618, 20)
    expect([s.mode, s.sec, s.item?.id]).toEqual(['sec', 'terms', entry.id])
  }
  page.press('Escape')
  expect(s.mode).toBe('hub')
})

test('a set that was looked at before its first piece came is new then', () => {
  const game = new Game()
  const { s } = open(game, 'relics', 'boklil')
  // The piece arrives after the set was opened, so looking at an empty set must not count as
  // having seen it.
  game.keepRelic({ set: 'boklil', slot: 'rope', main: 'atkP', mv: 1, subs: [], lvl: 0 })
  page.press('Escape')
  expect(s.counts().relics.hasNew).toBe(true)
  page.ui.handle(() => s.openSection('relics', 'boklil'))
  expect(s.counts().relics.hasNew).toBe(false)
})

test('the wheel takes a list away from the selection, and a key brings it back', () => {
  const { s } = open(new Game(), 'cones')
  // Rendering comes first because the wheel handlers are taken from the UI's list.
  page.ui.render()
  for (let i = 0; i < 10; i++) page.ui.handle(() => page.ui.wheels[0].fn(1))
  page.ui.render()
  // Ten turns move the top to 20 and leave the selection at 0. The key then selects row 1 and
  // scrolls back just far enough to make it the top row.
  expect([s.sel, s.sc.top]).toEqual([0, 20])
  page.press('ArrowDown')
  page.ui.render()
  expect([s.sel, s.sc.top]).toEqual([1, 1])
})

test('the archive tells of a hero who has not joined all but what the story has yet to tell', () => {
  const { s } = open(new Game(), 'chars', 'dashas')
  page.press('ArrowRight')
  // A function, since the body has to be read afresh after each key press.
  const locks = () =>
    s
      .body()
      .map(({ text }) => String(text))
      .filter((text) => text.startsWith('Откроется'))
  expect(locks()).toEqual(['Откроется позже по сюжету.'])
  page.press('ArrowRight')
  expect(locks()).toEqual([])
})

test('the shelf reads what was found, and says where the rest lies', () => {
  // Two volumes are needed: the first stays missing while the second is found.
  const { world, id, vols } = BOOK_SERIES.find((series) => series.vols.length > 1)!
  const game = new Game()
  page.ui.game = game
  openBookshelf(page.ui, undefined, world, id)
  const shelf = page.ui.top() as ShelfScreen
  page.press('Enter')
  expect([page.ui.top(), page.toasts()]).toEqual([shelf, [`Эта книга ещё не найдена: ${vols[0].where ?? 'исследуйте мир'}`]])
  game.state.flags[`doc_${vols[1].id}`] = true
  // Three presses reach the filter for series with something unread, which is why the list is
  // empty once the book has been read.
  page.press('KeyF KeyF KeyF')
  expect(shelf.seriesList().map((series) => series.id)).toEqual([id])
  // Index 0 now means the found volume, vols[1], as booksSeen shows below.
  shelf.volIdx = 0
  page.press('Enter Escape')
  expect([game.state.bank.booksSeen, shelf.seriesList()]).toEqual([{ [vols[1].id]: true }, []])
})

test('a five-star after a miss was guaranteed; the next one was won', () => {
  const five = (ban?: string, off?: boolean) => ({ rar: 5, kind: 'char', ban, off }) as WarpLogEntry
  // The newest draw comes first, so read from the end: index 3 misses, and index 1 is guaranteed
  // by that miss. Index 2 has no `ban` and lies between them without using up the guarantee. Index
  // 0 follows a hit, so it counts as won.
  const log = [five('sig'), five('sig'), five(), five('sig', true)]
  expect(log.map((_, i) => drawNote(log, i).text)).toEqual(['Победа 50/50', 'Гарант 5★', 'Гарант 5★', 'Проигрыш 50/50'])
})
