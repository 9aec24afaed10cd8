import { afterEach, beforeEach, expect, test } from 'vitest'
import '../../rules.ts'
import { setLang } from '../../core/english/switch.ts'
import { Game } from '../game.ts'
import { setGrobraxLevel } from '../rewards/experience.ts'
import { progressOf } from '../saves/reading.ts'
import { chatAlert, chatAuto, chatContacts, chatCurrent, chatNext, chatPick, chatSync, chatThread, chatView } from './chats.ts'
import { CHAT, type ChatThread } from './tables.ts'

const WRITTEN = [...CHAT.THREADS]
const HOUR = 3_600_000
let now = 0

const use = (...threads: ChatThread[]): void => void CHAT.THREADS.splice(0, Infinity, ...threads)
const thread = (id: string, who: string, more: Partial<ChatThread> = {}): ChatThread => ({
  id,
  who,
  steps: [`${who}|${id}`],
  ...more,
})
const started = (state?: unknown): Game => new Game({ seed: 1, state, clock: () => now })
const reloaded = (game: Game): Game => started(JSON.parse(JSON.stringify(game.state)))
const said = (game: Game, id: string): string[] => chatView(game, id)!.lines.map(({ who, text }) => `${who}|${text}`)

beforeEach(() => {
  now = new Date(2030, 4, 10, 23).getTime()
})
afterEach(() => {
  setLang('ru')
  use(...WRITTEN)
})

test("a contact's threads open one after another, and those of different contacts together", () => {
  use(
    thread('a1', 'dashas'),
    thread('a2', 'dashas', { need: 'later' }),
    thread('a3', 'dashas'),
    thread('a4', 'dashas', { alone: true }),
    thread('b1', 'fogor'),
    thread('c1', 'hook', { lvl: 5 }),
  )
  const game = started()
  game.events = []
  expect([chatSync(game), chatSync(game)]).toEqual([['a1', 'b1'], []])
  expect(game.events).toEqual([{ t: 'chat', ids: ['a1', 'b1'], who: 'fogor' }])
  chatAuto(game, 'a1')
  expect(chatSync(game)).toEqual(['a4'])
  game.state.flags.later = true
  setGrobraxLevel(game, 5)
  expect(chatSync(game)).toEqual(['c1'])
  chatAuto(game, 'a4')
  expect(chatSync(game)).toEqual(['a2'])
  expect(chatContacts(game)).toMatchObject([{ who: 'dashas', threads: ['a1', 'a4', 'a2'] }, { who: 'hook' }, { who: 'fogor' }])
  expect([chatCurrent(game, 'dashas'), chatCurrent(game, 'vaiho')]).toEqual(['a2', null])
})

test('replies branch, nest and meet again, and are taken only when they are on offer', () => {
  const inner = { pick: [['x'], ['y', '@|own words']] } as const
  use(thread('t', 'fogor', { steps: ['fogor|{name}|?', { pick: [['no'], ['yes', 'fogor|so', inner]] }, 'fogor|end'] }))
  const game = started()
  const loaded = progressOf(game.state)
  chatSync(game)
  expect([chatPick(game, 't', 1), progressOf(game.state) === loaded]).toEqual([false, true])
  chatNext(game, 't')
  expect([chatNext(game, 't'), chatView(game, 't')?.wait]).toEqual([null, ['no', 'yes']])
  expect([-1, 2, 0.5, 1].map((i) => chatPick(game, 't', i))).toEqual([false, false, false, true])
  while (chatNext(game, 't'));
  const before = progressOf(game.state)
  chatPick(game, 't', 1)
  // Who has only answered a message has played.
  expect(progressOf(game.state)).not.toBe(before)
  while (chatNext(game, 't'));
  game.state.name = 'Ann'
  expect(said(game, 't')).toEqual(['fogor|Ann|?', '@|yes', 'fogor|so', '@|own words', 'fogor|end'])
  expect(chatAlert(game)).toBe(false)
})

test('a daily thread waits for four in the morning, for the last one to be read and for its sender to be free', () => {
  const daily = true
  use(
    thread('story', 'dashas'),
    thread('d1', 'dashas', { daily }),
    thread('d2', 'fogor', { daily }),
    thread('d3', 'hook', { daily }),
  )
  const game = started()
  expect(chatSync(game)).toEqual(['story'])
  game.state.flags.express_intro = true
  expect(chatSync(game)).toEqual(['d2'])
  chatAuto(game, 'story')
  chatAuto(game, 'd2')
  now += 4 * HOUR
  expect(chatSync(game)).toEqual([])
  now += 2 * HOUR
  expect(chatSync(game)).toEqual(['d1'])
  now += 48 * HOUR
  expect(chatSync(game)).toEqual([])
  chatAuto(game, 'd1')
  expect(chatSync(game)).toEqual(['d3'])
})

test('the gift is paid once, at whichever line the game is closed, and when the thread grows afterwards', () => {
  const steps = ['fogor|a', { pick: [['b']] }] as const
  use(thread('d', 'fogor', { daily: true, steps }))
  let game = started()
  game.state.flags.express_intro = true
  chatSync(game)
  for (let i = 0; i < 6; i++) {
    if (!chatNext(game, 'd')) chatPick(game, 'd', 0)
    game = reloaded(game)
  }
  expect(game.state.jade).toBe(5)
  CHAT.THREADS[0].steps = [...steps, 'fogor|more']
  while (chatNext(game, 'd'));
  expect(game.state.jade).toBe(5)
})

test.each([true, false])('lines start quests and set flags, unless the letter was read before: %s', (read) => {
  use(thread('t', 'fogor', { mail: 'letter', steps: [{ quest: 'rotodram_star' }, { flag: 'told', obj: 'Go' }] }))
  const game = started()
  game.state.mail.letter = { read, got: false, at: 0 }
  expect(chatSync(game)).toEqual(read ? [] : ['t'])
  expect(chatThread(game, 't')?.done ?? false).toBe(read)
  chatAuto(game, 't')
  const { quests, flags, obj } = game.state
  expect([quests.rotodram_star === 'talk', !!flags.told, obj === 'Go']).toEqual([!read, !read, !read])
})

test('a damaged or outdated record holds nobody up', () => {
  use(thread('shortened', 'fogor'), thread('next', 'fogor'), thread('odd', 'hook', { steps: [{ pick: [['a'], ['b']] }] }))
  const th = { shortened: { at: 1, k: 1, n: 9, picks: [] }, odd: { at: 'x', k: 2, n: -3, picks: [7] }, gone: { k: 3 }, next: 5 }
  const game = started({ ...started().state, chats: { th, seq: 3, day: 4 } })
  expect(chatSync(game)).toEqual(['next'])
  expect(chatNext(game, 'odd')).toEqual({ who: '@', text: 'a' })
  expect(chatContacts(game).map(({ who }) => who)).toEqual(['fogor', 'hook'])
})

test.each([
  ['ru', 'm', 0],
  ['ru', 'f', 1],
  ['en', 'm', 1],
  ['en', 'f', 0],
] as const)('every written thread can be read to its end: %s, %s, reply %i', (lang, gender, reply) => {
  setLang(lang)
  const game = started()
  game.state.gender = gender
  game.cond = () => true
  setGrobraxLevel(game, 60)
  game.state.flags.express_intro = true
  for (let ids = chatSync(game); ids.length; ids = chatSync(game)) {
    for (const id of ids) while (chatNext(game, id) || chatPick(game, id, reply) || chatPick(game, id, 0));
    now += 24 * HOUR
  }
  expect(WRITTEN.filter(({ id }) => !chatThread(game, id)?.done)).toEqual([])
  expect(new Set(WRITTEN.map(({ id }) => id)).size).toBe(WRITTEN.length)
  const wrong = lang === 'en' ? /[{}а-яё]/i : /[{}]/
  expect(WRITTEN.flatMap(({ id }) => said(game, id)).filter((line) => wrong.test(line))).toEqual([])
})

test('after the feast Kaiskyn sends the hero to Rotodram, with nothing of the later story needed', () => {
  const game = started()
  for (const flag of ['calyx_seen', 'settle_in', 'ending']) game.state.flags[flag] = true
  for (let ids = chatSync(game); ids.length; ids = chatSync(game)) for (const id of ids) chatAuto(game, id)
  expect(game.state.quests.rotodram_star).toBe('talk')
})
