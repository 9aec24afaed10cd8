// The messenger's tables. A feature adds its own in its rules, after this folder's:
//
//   CHAT.CONTACTS.tofex = { sign: '…' }
//   CHAT.THREADS.push({ id: 'tofex_help', who: 'tofex', need: 'ending', steps: ['tofex|…', { quest: 'hook_foreman' }] })
//
// The threads of one contact open in the order of the list, so one that never opens holds up all behind it that aren't `alone`.
// Texts stay Russian here in either language: they are translated when a thread is viewed.
import type { Look } from '../../art/people/look.ts'
import type { GiveRecord } from '../../core/content/rewards.ts'

export interface ChatContact {
  /** The status line. */
  sign: string
  /** Until this condition holds, the contact is "???" with `maskSign` for a status. */
  mask?: string
  maskSign?: string
}

/** The button's text, then what follows. The text is also sent, unless the first step is the player's own message. */
export type ChatOption = readonly [label: string, ...steps: ChatStep[]]

/** A text is `sender|message`. The sender "@" is the player, who also sends a sticker or a photo without `who`. */
export type ChatStep =
  | string
  | { readonly pick: readonly ChatOption[] }
  | { readonly sticker: string; readonly who?: string }
  | { readonly photo: string; readonly who?: string }
  | { readonly quest: string }
  | { readonly flag: string; readonly obj?: string }

export interface ChatThread {
  id: string
  /** The contact that it is filed under; others may write in it too. */
  who: string
  need?: string
  /** The least account level. */
  lvl?: number
  /** Of the pool from which one opens each day. */
  daily?: boolean
  /** Doesn't wait for the contact's earlier threads. */
  alone?: boolean
  /** A letter that says the same: whoever has read it finds the thread finished. */
  mail?: string
  steps: readonly ChatStep[]
}

export interface ChatSticker {
  who: string
  /** Laid over the look. */
  v?: Partial<Look>
  fx: 'star' | 'heart' | 'q'
  cap: string
}

export interface ChatPhoto {
  /** A still. */
  bg: string
  cap: string
  /** Who stands where in a picture 320 wide. */
  figs: readonly (readonly [who: string, x: number])[]
}

const CONTACTS: Record<string, ChatContact> = {
  dashas: { sign: 'Снимаю, не моргать.' },
  veklaith: { sign: 'В архиве.' },
  quainyk: { sign: 'Кофе готов, нужны добровольцы.' },
  lablun: { sign: 'Рисую, спина против.' },
  hidreskan: { sign: 'Приходите ко мне за наградами Гробракс!' },
  kaiskyn: { sign: 'Отвечает кукла.' },
  fogor: { sign: 'На балконе, у телескопа.' },
  peretrain: { sign: 'Цел.' },
  queblik: { sign: 'Ушёл, цены прежние.' },
  vaiho: { sign: 'Приём без очереди, увы.' },
  hook: { sign: 'Великий Мрак занят (уроки).' },
  vegyx: { sign: 'Тихо.' },
  bigroth: { sign: 'Тресодрун пишет за меня.' },
  brokefas: { sign: 'ГРОМЧЕ!' },
  drahubrem: { sign: 'Читаю устав, а не роман.' },
  trikeshal: { sign: 'Наденьте шапку.' },
  gabesku: { sign: 'Многоуважаемый собеседник, я на совещании.' },
  baifam: { sign: 'Вне зоны доступа. Нарочно.' },
  doklo: { sign: 'Осмотр начинается слева.' },
}

const STICKERS: Record<string, ChatSticker> = {
  dashas_yay: { who: 'dashas', v: { mood: 'smile', mouth: 'open' }, fx: 'star', cap: 'Есть кадр!' },
  hidreskan_ok: { who: 'hidreskan', fx: 'star', cap: 'Одобрено!' },
  hidreskan_q: { who: 'hidreskan', fx: 'q', cap: 'Это как?' },
  hook_ha: { who: 'hook', v: { mood: 'sly', mouth: 'open' }, fx: 'star', cap: 'Муа-ха-ха!' },
  bigroth_smile: { who: 'bigroth', v: { mood: 'gentle', blush: true }, fx: 'heart', cap: 'Это он рад' },
}

const PHOTOS: Record<string, ChatPhoto> = {
  window: { bg: 'express', cap: 'У окна, дубль один', figs: [['@', 170]] },
  monument: {
    bg: 'monument',
    cap: 'Дубль сорок четыре',
    figs: [
      ['veklaith', 92],
      ['@', 140],
      ['dashas', 188],
      ['gabesku', 236],
    ],
  },
}

const THREADS: ChatThread[] = []

/** What every daily thread ends with. */
const DAILY_GIVE: GiveRecord = { jade: 5 }

export const CHAT = { CONTACTS, THREADS, STICKERS, PHOTOS, DAILY_GIVE }

export const KAISKYN_AUTO_REPLY = 'kaiskyn|[Автоответ] Кайскин занята. Кукла прочла и ничего не почувствовала.'
