/*
 * Plays the messenger through its keys, clicks and clock, on a small set of threads that replaces
 * the written ones. Each test starts a game with begin, which sets the flags that let threads
 * start, then moves time with pass and checks both the screen and the state of the threads. The
 * table of threads is shared by the whole program, so it is swapped in place and put back after
 * each test.
 */
import { afterEach, expect, test } from 'vitest'
import '../../../../load.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { chatThread, chatView } from '../../../../world/chats/chats.ts'
import { CHAT, type ChatThread } from '../../../../world/chats/tables.ts'
import { Game } from '../../../../world/game.ts'
import { contactName, contactSign } from './names.ts'
import { openChats } from './screen.ts'

const page = useUi()
/**
 * A copy, taken before the first test empties the table itself.
 */
const WRITTEN = [...CHAT.THREADS]
const THREADS: ChatThread[] = [
  { id: 'f1', who: 'fogor', need: 'f', steps: ['fogor|one', 'fogor|two', { pick: [['a'], ['b', 'fogor|bee']] }] },
  { id: 'f2', who: 'fogor', steps: ['fogor|again'] },
  { id: 'h1', who: 'hook', need: 'h', steps: [{ sticker: 'hook_ha', who: 'hook' }] },
]

function begin(...flags: string[]): Game {
  // Replaces the contents and keeps the array, so code that already holds it sees the test's
  // threads.
  CHAT.THREADS.splice(0, Infinity, ...THREADS)
  const game = new Game({ seed: 1 })
  for (const flag of flags) game.state.flags[flag] = true
  page.ui.game = game
  page.ui.enterField()
  return game
}

function pass(seconds: number): void {
  // Goes in steps of 0.05 because one tick of the messenger brings at most one line. A single
  // update of 5 seconds would not play a conversation.
  for (let i = 0; i < Math.round(seconds / 0.05); i++) page.ui.update(0.05)
}

afterEach(() => void CHAT.THREADS.splice(0, Infinity, ...WRITTEN))

test('lines come by themselves up to a reply, and the selection follows its contact to the top', () => {
  const game = begin('f', 'h')
  const screen = openChats(page.ui, 'fogor')!
  expect([screen.sel, screen.focus]).toEqual([1, 'chat'])
  pass(0.6)
  expect(chatThread(game, 'f1')?.n).toBe(1)
  pass(5)
  expect(chatView(game, 'f1')?.wait).toEqual(['a', 'b'])
  // Up from the first of two replies wraps to the second. The first Enter picks it, the next shows
  // the player's line and the last shows the answer, which ends the thread.
  page.press('ArrowUp Enter Enter Enter')
  expect(chatThread(game, 'f1')).toMatchObject({ picks: [1], done: true })
  page.ui.render()
  expect([screen.sel, screen.who, screen.shown().view?.def.id]).toEqual([0, 'fogor', 'f2'])
  // Escape gives the focus back to the list, where the clock of the lines stands still, so f2
  // stays at no lines after 3 seconds.
  page.press('Escape')
  pass(3)
  expect(chatThread(game, 'f2')?.n).toBe(0)
  page.press('Escape')
  expect(page.ui.screens).toEqual([])
})

test('the mouse alone chooses a contact, hurries its lines, replies and closes', () => {
  const game = begin('f', 'h')
  openChats(page.ui)
  page.click(100, 120)
  page.click(400, 250)
  page.click(400, 250)
  page.click(400, 426)
  expect(chatThread(game, 'f1')?.picks).toEqual([1])
  // The close button acts as Escape: the first click leaves the conversation and the second closes
  // the screen.
  page.click(618, 20)
  expect(page.ui.screens).toHaveLength(1)
  page.click(618, 20)
  expect(page.ui.screens).toEqual([])
})

test('an empty messenger refuses to enter', () => {
  begin()
  openChats(page.ui)
  page.press('ArrowDown Enter')
  page.ui.render()
  expect(page.sounds.at(-1)).toBe('deny')
})

test('the notice counts what comes while it shows, waits for an open screen and leads to the sender', () => {
  const game = begin('f')
  pass(2)
  game.state.flags.h = true
  pass(1)
  expect(page.ui.chatNote).toMatchObject({ who: 'hook', n: 2 })
  expect(page.sounds.filter((id) => id === 'msg_in')).toHaveLength(2)
  page.ui.openMenu()
  pass(10)
  page.press('Escape')
  page.click(300, 20)
  expect(page.ui.top()).toMatchObject({ name: 'messenger', who: 'hook' })
  expect(page.ui.chatNote).toBeUndefined()
})

test('no notice announces what has been read already', () => {
  begin('h')
  openChats(page.ui)
  pass(1)
  page.press('Escape Escape')
  pass(0.1)
  expect(page.ui.chatNote).toBeUndefined()
})

test('a masked contact has no name until its condition holds', () => {
  const game = begin()
  CHAT.CONTACTS.stranger = { sign: 'here', mask: 'met', maskSign: '...' }
  const seen = (): string[] => [contactName(game, 'stranger'), contactSign(game, 'stranger')]
  expect(seen()).toEqual(['???', '...'])
  game.state.flags.met = true
  expect(seen()).toEqual(['stranger', 'here'])
  // The clean-up after each test restores only the threads, so the added contact is removed by
  // hand.
  delete CHAT.CONTACTS.stranger
})
