import type { Looks, Scene } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { chatAuto, chatSync, chatThread } from '../../../world/chats/chats.ts'
import { CHAT } from '../../../world/chats/tables.ts'
import { standing } from '../../../world/maps/test-standing.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { chatPhoto, chatSticker } from './screen/pictures.ts'
import { openChats } from './screen/screen.ts'

/** Everybody has written, day after day, and all is read that came before this thread. */
function readUpTo(ui: UI, last: string): void {
  const game = ui.game!
  let now = game.now() - 40 * 86_400_000
  game.now = () => now
  for (const { need } of CHAT.THREADS) if (need) game.state.flags[need] = true
  for (let day = 0; day < 60 && !chatThread(game, last); day++) {
    for (const { id } of CHAT.THREADS) chatAuto(game, id)
    now += 86_400_000
    chatSync(game)
  }
  game.events = []
}

const reading = (id: string, play: string): Scene =>
  rich((ui) => {
    readUpTo(ui, id)
    openChats(ui, CHAT.THREADS.find((thread) => thread.id === id)?.who)
  }, play)

const onTrain = (then: (ui: UI) => void, play: string): Scene => ({
  show(ui) {
    standing('express', 20, 8).show(ui)
    ui.banner = undefined
    then(ui)
  },
  play,
})

export default {
  messenger: reading('dashas_monument', '8'),
  'messenger-typing': reading('vegyx_above', '4 Enter 0.6'),
  'messenger-quest': reading('rotodram_kaiskyn_news', '2 Enter 6 Escape'),
  'messenger-gift': reading('daily_herself', '4 Enter 12'),
  'messenger-history': reading('daily_past', '4 Enter 9 PageUp 0.2'),
  'messenger-empty': onTrain((ui) => openChats(ui), '0.2'),
  'messenger-notice': onTrain(
    (ui) => Object.assign(ui.game!.state.flags, { storm: true, doom: true, events_note: true, ks_note: true }),
    '1',
  ),
  'messenger-pictures': rich((ui) => {
    const draw = (c: CanvasRenderingContext2D): void => {
      ui.fullBg(c)
      for (const [i, id] of Object.keys(CHAT.STICKERS).entries()) chatSticker(ui, c, id, 24 + 100 * i, 30)
      for (const [i, id] of Object.keys(CHAT.PHOTOS).entries())
        chatPhoto(ui, c, id, 24 + 170 * (i % 3), 130 + 150 * Math.floor(i / 3))
    }
    ui.push({ full: true, draw, key: () => ui.pop() })
  }, '0.5'),
} satisfies Looks
