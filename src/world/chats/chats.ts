// The messenger's rules: when threads open, how far each is read, and what reading does.
import { addObjectives } from '../../core/english/objectives.ts'
import { inLang } from '../../core/language.ts'
import { dayKey, hadToday } from '../days.ts'
import type { Game } from '../game.ts'
import { grobraxLevel } from '../rewards/experience.ts'
import { between, listOf, MOST, mapOf, mark, orNull, recordLike, text, whole } from '../saves/checks.ts'
import { changesByItself } from '../saves/reading.ts'
import { ownRecord } from '../state.ts'
import { type ChatLine, everyStep, expand } from './lines.ts'
import { CHAT, type ChatThread } from './tables.ts'

export interface ChatProgress {
  /** When it opened, in milliseconds. */
  at: number
  /** Its place among all threads that opened, from 1. */
  k: number
  /** Lines revealed. */
  n: number
  /** The option taken at each reply point. */
  picks: number[]
  done?: true
}

export interface ChatRecord {
  th: Record<string, ChatProgress>
  /** How many threads have opened. */
  seq: number
  /** The day on which the last daily thread opened. */
  day: string | null
}

export interface ChatView {
  def: ChatThread
  st: ChatProgress
  /** All that the picks lead to, ready to show; the first `n` are revealed. */
  lines: ChatLine[]
  n: number
  /** The replies on offer. */
  wait: string[] | null
  done: boolean
  next: ChatLine | null
}

export interface ChatSummary {
  who: string
  /** In the order of opening. */
  threads: string[]
  /** The place of the newest. */
  k: number
  /** One of them isn't finished. */
  open: boolean
}

const AUTO_STEPS = 200
/** The last moment that has a date. */
const END_OF_TIME = 8.64e15

const first = (): ChatRecord => ({ th: {}, seq: 0, day: null })
const count = between(0, MOST)
const progress = recordLike(
  { at: 0, k: 0, n: 0, picks: [] },
  { at: between(0, END_OF_TIME), k: count, n: count, picks: listOf(whole, () => 0), done: mark },
)
const chatsOf = ownRecord('chats', first, recordLike(first(), { th: mapOf(progress), seq: count, day: orNull(text) }))
// Threads arrive while the hero stands still, and those that only repeat a letter are read by themselves.
changesByItself('chats', ({ th }) => {
  const read = CHAT.THREADS.flatMap(({ id, mail }) => (mail || !th[id]?.n ? [] : [[id, th[id].n, th[id].picks]]))
  return read.length ? read : null
})

addObjectives(() =>
  CHAT.THREADS.flatMap(({ steps }) => everyStep(steps)).flatMap((step) =>
    typeof step === 'object' && 'flag' in step ? (step.obj ?? []) : [],
  ),
)

function unfinished(game: Game): ChatThread[] {
  const { th } = chatRecord(game)
  return CHAT.THREADS.filter(({ id }) => th[id] && !th[id].done)
}

/** A thread with nothing left to read or to answer is done. */
function settle(game: Game, id: string): void {
  const view = chatView(game, id)
  if (view && !view.next && !view.wait) view.st.done = true
}

/** True when there is something to read in it. */
function open(game: Game, { id, mail }: ChatThread, now: number): boolean {
  const chats = chatRecord(game)
  chats.th[id] = { at: now, k: ++chats.seq, n: 0, picks: [] }
  if (!mail || !game.state.mail[mail]?.read) return true
  chatAuto(game, id, true)
  return false
}

function openStories(game: Game, now: number): ChatThread[] {
  const { th } = chatRecord(game)
  const opened: ChatThread[] = []
  /** Contacts with a thread further up the list that is still to come or to be read. */
  const behind = new Set<string>()
  const busy = new Set(unfinished(game).map(({ who }) => who))
  for (const thread of CHAT.THREADS) {
    if (thread.daily) continue
    const { id, who, alone, lvl = 0, need } = thread
    const itsTurn = !th[id] && !busy.has(who) && (alone || !behind.has(who))
    if (itsTurn && grobraxLevel(game) >= lvl && game.cond(need) && open(game, thread, now)) {
      opened.push(thread)
      busy.add(who)
    }
    if (!th[id]?.done) behind.add(who)
  }
  return opened
}

function openDaily(game: Game, now: number): ChatThread[] {
  const chats = chatRecord(game)
  if (hadToday(chats.day, now) || !game.state.flags.express_intro) return []
  const unread = unfinished(game)
  if (unread.some(({ daily }) => daily)) return []
  const thread = CHAT.THREADS.find(
    ({ id, who, daily, need }) => daily && !chats.th[id] && !unread.some((other) => other.who === who) && game.cond(need),
  )
  if (!thread) return []
  chats.day = dayKey(now)
  return open(game, thread, now) ? [thread] : []
}

function takeEffect(game: Game, { quest, give, flag, obj }: ChatLine): void {
  if (quest && !game.state.quests[quest]) game.setQuest(quest, 'talk')
  if (give) game.give(give)
  if (!flag) return
  game.state.flags[flag] = true
  if (obj) game.state.obj = inLang(obj)
  game.missionTick()
}

/** Reads a thread to its end with the first reply everywhere; `quiet` leaves out what its lines do. */
export function chatAuto(game: Game, id: string, quiet = false): boolean {
  for (let i = 0; i < AUTO_STEPS; i++) {
    const view = chatView(game, id)
    if (!view || view.done) return !!view
    if (view.wait) chatPick(game, id, 0)
    else if (!view.next) view.st.done = true
    else if (quiet) view.st.n++
    else chatNext(game, id)
  }
  return !!chatThread(game, id)?.done
}

/** The contact has a thread that isn't finished. @public */
export function chatOpenFor(game: Game, who: string): boolean {
  return unfinished(game).some((thread) => thread.who === who)
}

export function chatView(game: Game, id: string): ChatView | null {
  const def = CHAT.THREADS.find((thread) => thread.id === id)
  const st = chatThread(game, id)
  if (!def || !st) return null
  const shown = (words: string): string => game.fill(inLang(words))
  const { lines: written, replies } = expand(def.steps, st.picks)
  const lines = written.map((line) => (line.text ? { ...line, text: shown(line.text) } : line))
  if (def.daily && !replies) lines.push({ give: CHAT.DAILY_GIVE })
  // What is done stays done, and paid, even when a later version has more lines in it.
  if (st.done) return { def, st, lines, n: lines.length, wait: null, done: true, next: null }
  const n = Math.min(st.n, lines.length)
  const next = lines.at(n) ?? null
  return { def, st, lines, n, wait: replies && !next ? replies.map(shown) : null, done: false, next }
}

/** Who has written, the latest first. */
export function chatContacts(game: Game): ChatSummary[] {
  const { th } = chatRecord(game)
  const contacts = new Map<string, ChatSummary>()
  for (const { id, who } of CHAT.THREADS.filter(({ id }) => th[id]).sort((a, b) => th[a.id].k - th[b.id].k)) {
    const before = contacts.get(who)
    contacts.set(who, { who, threads: [...(before?.threads ?? []), id], k: th[id].k, open: before?.open || !th[id].done })
  }
  return [...contacts.values()].sort((a, b) => b.k - a.k)
}

/** The contact's first unfinished thread, or else the last one. */
export function chatCurrent(game: Game, who: string): string | null {
  const threads = chatContacts(game).find((contact) => contact.who === who)?.threads ?? []
  return threads.find((id) => !chatThread(game, id)?.done) ?? threads.at(-1) ?? null
}

/** Reveals a line. Its effect and the count of revealed lines change together, so no save holds one without the other. */
export function chatNext(game: Game, id: string): ChatLine | null {
  const view = chatView(game, id)
  if (!view?.next) return null
  view.st.n = view.n + 1
  takeEffect(game, view.next)
  settle(game, id)
  return view.next
}

/** Takes a reply; the next reveal shows it. */
export function chatPick(game: Game, id: string, i: number): boolean {
  const view = chatView(game, id)
  if (view?.wait?.[i] === undefined) return false
  view.st.n = view.n
  view.st.picks.push(i)
  return true
}

/** Null until the thread has opened. */
export function chatThread(game: Game, id: string): ChatProgress | null {
  return chatRecord(game).th[id] ?? null
}

/** Opens the threads that are due, announces them and gives their ids. */
export function chatSync(game: Game): string[] {
  // A thread that a later version has shortened would hold up its contact for ever.
  for (const { id } of unfinished(game)) settle(game, id)
  const now = game.now()
  const opened = [...openStories(game, now), ...openDaily(game, now)]
  const ids = opened.map(({ id }) => id)
  if (ids.length) game.emit({ t: 'chat', ids, who: opened[opened.length - 1].who })
  return ids
}

export function chatRecord(game: Game): ChatRecord {
  return chatsOf(game.state)
}

/** Something waits to be read. */
export function chatAlert(game: Game): boolean {
  chatSync(game)
  return unfinished(game).length > 0
}

declare module '../state.ts' {
  interface GameState {
    chats?: ChatRecord
  }
}
