// What the painters of the messenger know of its screen and of the things in a conversation.
import type { Screen } from '../../../../shell/screen.ts'
import type { ChatSummary, ChatView } from '../../../../world/chats/chats.ts'
import type { ChatLine } from '../../../../world/chats/lines.ts'
import type { Game } from '../../../../world/game.ts'

export interface Box {
  x: number
  y: number
  w: number
  h: number
}

export interface ChatBox {
  wide: boolean
  list: Box
  chat: Box
  /** The widest bubble. */
  bubble: number
  right: number
}

interface Placed {
  h: number
  /** The room above it. */
  gap: number
}

export interface MessageItem extends Placed {
  /** A message, or the dots that stand for one while it is typed. */
  kind: 'message' | 'typing'
  who: string
  me: boolean
  /** Begins a run of one sender. */
  first: boolean
  line: ChatLine
  rows: readonly string[]
  w: number
  /** The height of the bubble, the sticker or the photo. */
  bh: number
}

export type ChatItem = MessageItem | (Placed & ({ kind: 'date'; text: string } | { kind: 'system'; line: ChatLine }))

/** All that the screen shows of the game. */
export interface Shown {
  contacts: ChatSummary[]
  contact: ChatSummary | undefined
  /** The contact's current thread. */
  view: ChatView | null
}

export interface ChatScreen extends Screen {
  readonly game: Game
  sel: number
  /** The selected contact: the selection follows it when the list changes its order. */
  who: string | undefined
  focus: 'list' | 'chat'
  /** The selected reply. */
  rsel: number
  /** Pixels up from the newest message. */
  scroll: number
  /** Seconds until the next line. */
  wait: number
  /** The first visible contact. */
  top: number
  shown(): Shown
  items(): ChatItem[]
  pickContact(i: number): void
  enter(): void
  reply(i: number): void
  reveal(): void
}

/** The size of the portrait beside a message. */
export const AV = 26
export const OTHERS_RING = '#5a64a0'
export const STICKER = 68
export const PHOTO = { w: 156, h: 132 }
/** Pixels of one step of scrolling, and of one page. */
export const SCROLL = { step: 40, page: 120 }
