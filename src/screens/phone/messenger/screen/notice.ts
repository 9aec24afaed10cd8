// On the field: threads open while the player walks, and a notice slides in to say so.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { extend, wrap } from '../../../../core/extend.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { circlePortrait } from '../../../../shell/menu/common.ts'
import { UI } from '../../../../shell/ui.ts'
import { dotted } from '../../../../shell/widgets/text.ts'
import { chatSync, chatThread, chatView } from '../../../../world/chats/chats.ts'
import type { Game } from '../../../../world/game.ts'
import type { EventOf } from '../../../../world/script.ts'
import { contactName } from './names.ts'
import { openChats } from './screen.ts'

export interface ChatNote {
  who: string
  /** The thread whose first line is shown. */
  id: string
  /** How many threads it announces. */
  n: number
  /** Seconds left, and seconds on show. */
  t: number
  age: number
}

const POLL = 0.5
const NOTICE = { x: 236, w: 264, h: 40, time: 4.5, slide: 0.25, ground: 'rgba(4,6,20,0.9)' }

/** The game, while nothing but its field is on show. */
function idleGame({ mode, screens, dlg, game }: UI): Game | undefined {
  return mode === 'field' && !screens.length && !dlg && game && !game.busy() && !game.cg ? game : undefined
}

function chatEvent(ui: UI, { ids, who }: EventOf<'chat'>): void {
  const before = ui.chatNote && ui.chatNote.t > 0 ? ui.chatNote.n : 0
  ui.chatNote = { who, id: ids[ids.length - 1], n: before + ids.length, t: NOTICE.time, age: 0 }
}

function updateChat(ui: UI, dt: number): void {
  const game = idleGame(ui)
  if (!game) return
  ui.chatPoll = (ui.chatPoll ?? 0) - dt
  if (ui.chatPoll <= 0) {
    ui.chatPoll = POLL
    chatSync(game)
  }
  // What was read in the meantime is no news.
  if (ui.chatNote && chatThread(game, ui.chatNote.id)?.done) ui.chatNote = undefined
  const note = ui.chatNote
  if (!note || !dt) return
  if (!note.age) ui.sfx('msg_in')
  note.age += dt
  note.t -= dt
  if (note.t <= 0) ui.chatNote = undefined
}

const notice = extend(UI, {
  drawChatNotice(c: Context): void {
    const note = this.chatNote
    const game = idleGame(this)
    // A visit or a replay holds the notice's clock, and it would never leave.
    if (!note || !game || game.passing) return
    const view = chatView(game, note.id)
    if (!view) {
      this.chatNote = undefined
      return
    }
    const { x, w, h, slide } = NOTICE
    const y = Math.round(6 - (1 - Math.min(1, note.age / slide, note.t / slide)) * 48)
    rect(c, NOTICE.ground, x, y, w, h)
    rect(c, C.brass, x, y + h - 1, w, 1)
    rect(c, C.brassHi, x, y, 2, h)
    circlePortrait(c, lookOf(note.who, game), x + 8, y + 5, 30, C.brassHi, { soon: true })
    Gfx.menuIcon(c, 'chat', x + 45, y + 5, 12, C.gold)
    const heading = note.n > 1 ? t(`Новых сообщений: ${note.n}`, `New messages: ${note.n}`) : 'Новое сообщение'
    this.text(heading, x + 61, y + 6, { size: 10, col: C.gold })
    const preview = `${contactName(game, note.who)}: ${view.lines.at(0)?.text ?? inLang('стикер')}`
    dotted(this, preview, x + 45, y + 21, w - 53, { size: 11, bold: true })
    this.hit(x, y, w, h, () => {
      this.chatNote = undefined
      openChats(this, note.who)
    })
  },
})

wrap(
  UI,
  'showEvent',
  (previous) =>
    function (event) {
      previous.call(this, event)
      if (event.t === 'chat') chatEvent(this, event)
    },
)

wrap(
  UI,
  'fieldTick',
  (previous) =>
    function (dt) {
      previous.call(this, dt)
      updateChat(this, dt)
    },
)

wrap(
  UI,
  'drawFieldNotices',
  (previous) =>
    function (c) {
      previous.call(this, c)
      this.drawChatNotice(c)
    },
)

type Announcing = typeof notice
declare module '../../../../shell/ui.ts' {
  interface UI extends Announcing {
    chatNote?: ChatNote
    /** Seconds until threads are looked for again. */
    chatPoll?: number
  }
}
