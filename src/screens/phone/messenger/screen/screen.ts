// The messenger's screen: contacts on the left, and on the right a conversation whose lines come while the player watches.
import type { Context } from '../../../../art/canvas.ts'
import { t } from '../../../../core/language.ts'
import { clamp } from '../../../../core/math.ts'
import { C } from '../../../../shell/constants.ts'
import { kept } from '../../../../shell/kept.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { Hint } from '../../../../shell/widgets/marks.ts'
import { chatContacts, chatCurrent, chatNext, chatPick, chatSync, chatThread, chatView } from '../../../../world/chats/chats.ts'
import { type ChatLine, isIncoming, ME } from '../../../../world/chats/lines.ts'
import type { Game } from '../../../../world/game.ts'
import { chatList } from './contacts.ts'
import { chatBox, chatItems } from './layout.ts'
import { chatPane } from './pane.ts'
import { type ChatItem, type ChatScreen, SCROLL, type Shown } from './record.ts'

/** Seconds before the first line of a conversation, and before a reply shows. */
const FIRST_WAIT = 0.45
const REPLY_WAIT = 0.12

const HINTS: Readonly<Record<ChatScreen['focus'], readonly Hint[]>> = {
  list: [
    ['↑↓', 'Контакт'],
    ['Enter', 'Открыть'],
    ['Esc', 'Назад'],
  ],
  chat: [
    ['Enter', 'Дальше'],
    ['↑↓', 'Прокрутка'],
    ['←', 'Контакты'],
    ['Esc', 'Назад'],
  ],
}
/**
 * Built at each call, so t is asked at the time of painting and not once on loading.
 */
const replyHints = (): Hint[] => [
  ['↑↓', t('Ответ', 'Reply')],
  ['Enter', 'Отправить'],
  ['PgUp', t('История', 'History')],
  ['←', 'Контакты'],
]

/** Seconds that a line takes to come, at the usual speed of text. */
function delayOf({ who, text }: ChatLine): number {
  if (who === ME) return 0.22
  // A text of 20 letters takes 0.5 + 0.44 = 0.94 seconds. From 64 letters on the cap holds it at
  // 1.9. A line without text, such as a sticker, takes 0.7.
  return text ? 0.5 + Math.min(1.4, 0.022 * text.length) : 0.7
}

/**
 * The clock, Enter and a click on the messages all end in reveal, which brings one line and sets
 * the wait for the next. The threads themselves live in the game; the screen keeps only the
 * selection, focus, scroll and wait. What shown and items give is kept between calls, so a method
 * that changes the threads or the selected contact must call ui.changed.
 */
class Messenger implements ChatScreen {
  readonly name = 'messenger'
  readonly full = true
  readonly draw: (c: Context) => void
  readonly game: Game
  readonly shown: () => Shown
  readonly items: () => ChatItem[]
  sel = 0
  who: string | undefined
  focus: ChatScreen['focus']
  rsel = 0
  scroll = 0
  wait = FIRST_WAIT
  top = 0

  private readonly ui: UI

  constructor(ui: UI, game: Game, who?: string) {
    this.ui = ui
    this.game = game
    this.draw = keptPage(ui, (c) => this.paint(c))
    // Set before current is called, because current looks the selection up by it.
    this.who = who
    this.focus = this.current().contact?.open ? 'chat' : 'list'
    this.shown = kept(ui, () => this.current())
    this.items = kept(
      ui,
      () => {
        const { contact } = this.shown()
        return contact ? chatItems(ui, contact, this) : []
      },
      () => ui.vw,
    )
  }

  /** Also brings the selection to where its contact now stands. */
  private current(): Shown {
    const contacts = chatContacts(this.game)
    const found = contacts.findIndex(({ who }) => who === this.who)
    // A contact that is no longer listed leaves the selection at its old place, cut to the list:
    // place 3 of a list now 2 long becomes 1. An empty list gives 0 and no contact.
    this.sel = found < 0 ? clamp(this.sel, 0, Math.max(0, contacts.length - 1)) : found
    const contact = contacts.at(this.sel)
    this.who = contact?.who
    const id = contact && chatCurrent(this.game, contact.who)
    return { contacts, contact, view: id ? chatView(this.game, id) : null }
  }

  pickContact(i: number): void {
    const { contacts } = this.shown()
    const sel = clamp(i, 0, contacts.length - 1)
    // A step past either end is clamped back to the present contact, so it stops here without a
    // sound.
    if (!contacts.length || sel === this.sel) return
    // who must change together with sel. With the old one left in place, current would move the
    // selection straight back.
    Object.assign(this, { sel, who: contacts[sel].who, scroll: 0, rsel: 0, wait: FIRST_WAIT })
    this.ui.sfx('select')
    this.ui.changed()
  }

  enter(): void {
    if (!this.shown().contact) return this.ui.sfx('deny')
    if (this.focus === 'chat') return
    this.focus = 'chat'
    // Leaving during a long wait and coming back never costs more than the first wait, and a
    // shorter rest is kept.
    this.wait = Math.min(this.wait, FIRST_WAIT)
    this.ui.sfx('select')
  }

  reply(i: number): void {
    const { view } = this.shown()
    // When chatPick turns the choice down, the cursor, scroll and wait stay as they were.
    if (!view || !chatPick(this.game, view.def.id, i)) return
    Object.assign(this, { rsel: 0, scroll: 0, wait: REPLY_WAIT })
    this.ui.sfx('msg_out')
    this.ui.changed()
  }

  reveal(): void {
    const { ui, game } = this
    const id = this.shown().view?.def.id
    const line = id && chatNext(game, id)
    if (!line) return
    // Jumps down to the new line, even if the player had scrolled back.
    this.scroll = 0
    if (isIncoming(line)) ui.sfx('msg_in')
    // A finished thread may make room for the contact's next one. Syncing before ui.changed lets
    // the view read below already include it.
    if (chatThread(game, id)?.done) chatSync(game)
    ui.changed()
    const next = this.shown().view?.next
    // At a text speed of 2 the delay is as delayOf gives it; a speed of 4 halves it. A line of
    // 0.94 seconds then takes 0.47.
    this.wait = next ? (delayOf(next) * 2) / ui.options.textSpeed : 0
  }

  get asks(): boolean {
    return !!this.instead()
  }

  /** The replies. */
  instead(): object | null | undefined {
    const { view } = this.shown()
    return view?.wait && view.st
  }

  tick(dt: number): void {
    // The wait runs down only while this screen is on top, the conversation has the focus and a
    // line is due. Under another screen it stops and later goes on from the same value.
    if (this.ui.top() !== this || this.focus !== 'chat' || !this.shown().view?.next) return
    this.wait -= dt
    if (this.wait <= 0) this.reveal()
  }

  key(key: Key | undefined, code: string): void {
    // Paging is tested before the focus, so it works from the list too and while the arrows are
    // busy choosing a reply. The range is left to drawMessages.
    if (code === 'PageUp') this.scroll += SCROLL.page
    else if (code === 'PageDown') this.scroll -= SCROLL.page
    else if (this.focus === 'list') this.listKey(key)
    else this.chatKey(key, code)
  }

  private listKey(key: Key | undefined): void {
    if (key === 'back') this.ui.pop()
    else if (key === 'up' || key === 'down') this.pickContact(this.sel + (key === 'up' ? -1 : 1))
    else if (key === 'ok' || key === 'right') this.enter()
  }

  private chatKey(key: Key | undefined, code: string): void {
    const replies = this.shown().view?.wait
    if (key === 'back' || key === 'left' || code === 'Tab') {
      this.focus = 'list'
      this.ui.sfx('cancel')
    } else if (replies) {
      // listNav moves the sel field of the object it is given. On this screen sel is the contact,
      // so the reply's index travels in an object of its own.
      const cursor = { sel: this.rsel }
      if (this.ui.listNav(cursor, key, replies.length)) this.rsel = cursor.sel
      else if (key === 'ok') this.reply(this.rsel)
    } else if (key === 'up') this.scroll += SCROLL.step
    else if (key === 'down') this.scroll -= SCROLL.step
    else if (key === 'ok') this.reveal()
  }

  private paint(c: Context): void {
    const { ui } = this
    const box = chatBox(ui)
    const { contacts, view } = this.shown()
    const { x } = box.list
    ui.fullBg(c)
    const plate = ui.plate(x, 10, 'Сообщения')
    ui.text(t(`Контактов: ${contacts.length}`, `Contacts: ${contacts.length}`), x + plate + 12, 14, { size: 11, col: C.sub })
    ui.closeBtn(box.right - 32, 10, () => this.key('back', 'Escape'))
    chatList(ui, c, this, contacts, box)
    chatPane(ui, c, this, box)
    ui.hints(this.focus === 'chat' && view?.wait ? replyHints() : HINTS[this.focus], x, 462)
  }
}

/** Opens on this contact, or else on the one who wrote last. */
export function openChats(ui: UI, who?: string): ChatScreen | undefined {
  if (!ui.game) return undefined
  // Brings the threads up to date before the constructor reads them, since the selected contact
  // decides which side gets the focus.
  chatSync(ui.game)
  return ui.push(new Messenger(ui, ui.game, who))
}
