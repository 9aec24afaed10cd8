// What the server tells of visits, on both ends, and what friends leave for the player.

import { RECORDS } from '../../core/content/records.ts'
import { wrap } from '../../core/extend.ts'
import { t } from '../../core/language.ts'
import { counted } from '../../core/plural.ts'
import { playerName } from '../../link/clean.ts'
import { lumox } from '../../link/client.ts'
import type { NetMessage, Received } from '../../link/messages.ts'
import { netDeny } from '../../shell/link/wire.ts'
import { autosave } from '../../shell/saves/slots.ts'
import { UI } from '../../shell/ui.ts'
import type { Game } from '../../world/game.ts'
import { own } from '../presence/texts.ts'
import { NET } from '../train/net.ts'
import { netGift } from '../train/payloads.ts'
import { visitBegin, visitEnd, visitWhy } from './session.ts'

const SAY_S = 3.2

const NO_TEXT: Readonly<Record<string, string>> = {
  none: 'Такого Гробракс нет',
  notFriend: 'В гости ходят только к друзьям',
  closed: 'Хозяин не принимает гостей',
  noExpress: 'Rudazara ещё не приехал',
  full: 'В вагоне уже три гостя',
}

/** A train was sent. It is entered only when it is the one that was asked for, and the player still can. */
function visitAnswered(ui: UI, message: Received['visit']): void {
  const { client } = lumox
  const asked = ui.visitAsked === message.uid
  if (asked) ui.visitAsked = undefined
  if (ui.game?.guest?.uid === message.uid) {
    ui.visitPosKey = undefined
    return
  }
  if (asked && !visitWhy(ui)) return visitBegin(ui, message)
  if (client) client.room = undefined
  // Another train may be on its way, and leaving would leave that one.
  if (!ui.visitAsked) client?.send('visitLeave')
}

/** Gifts and the guests of the time away are told when the player can see it. */
export function visitHomeNotes(ui: UI): void {
  const { client } = lumox
  const { game } = ui
  if (!client || !game || game.passing || ui.mode !== 'field' || game.busy()) return
  if (client.gifts.length && ui.giftsPaidTo !== game) {
    for (const gift of client.gifts) {
      const credits = netGift(game, gift)
      const from = playerName(gift.from)
      if (credits)
        ui.toast(
          t(`Гостинец от ${from}: `, `A treat from ${from}: `) + counted(credits, 'кредит|кредита|кредитов', 'credit|credits'),
        )
    }
    ui.giftsPaidTo = game
    autosave(ui)
  }
  if (client.awayNames?.length) {
    const names = client.awayNames.map((name) => playerName(name)).join(', ')
    ui.toast(t(`Пока вас не было, заходили: ${names}`, `While you were away, these came by: ${names}`))
  }
  client.awayNames = undefined
}

export function netVisitMessage(ui: UI, message: NetMessage): void {
  const { client } = lumox
  const { game } = ui
  if (!client || !game) return
  const { guest } = game
  switch (message.op) {
    case 'me':
      // The link was lost and is back: the same train once more.
      if (guest) client.send('visitEnter', { uid: guest.uid, look: guest.ref ?? null })
      break
    case 'visit':
      visitAnswered(ui, message)
      break
    case 'visitNo':
      ui.visitAsked = undefined
      if (guest) visitEnd(ui, own(NO_TEXT, message.code) ?? 'Визит прервался')
      else netDeny(ui, own(NO_TEXT, message.code) ?? 'Сервер отказал')
      break
    case 'visitEnd':
      visitEnd(ui, message.why === 'closed' ? 'Хозяин закрыл двери' : 'Этот Rudazara больше не отвечает')
      break
    case 'visitRecord':
      if (!guest) break
      game.state.record = RECORDS.some(({ id }) => id && id === message.record) ? message.record : null
      ui.audio.music(game.mapMusic(game.map.def) ?? '')
      break
    case 'peerIn':
      ui.visitPosKey = undefined
      if (game.passing || message.peer.host) break
      ui.toast(
        t(
          `Гость в вашем Экспрессе: ${playerName(message.peer.name)}`,
          `A guest on your Express: ${playerName(message.peer.name)}`,
        ),
      )
      ui.sfx('msg_in')
      break
    case 'visitSay': {
      const say = { text: NET.PHRASES[message.id], t: SAY_S }
      const peer = client.room?.peers.get(message.uid)
      if (!say.text) break
      if (message.uid === client.uid()) ui.visitMine = say
      else if (peer) peer.say = say
      ui.sfx('msg_in')
      break
    }
    case 'gift':
      ui.giftsPaidTo = undefined
  }
}

// A gift is confirmed once the game that it was paid to is stored. Until then the server sends it again.
wrap(
  UI,
  'storeGame',
  (previous) =>
    function (slot) {
      const stored = previous.call(this, slot)
      const { client } = lumox
      if (stored && slot === 'auto' && client?.gifts.length && this.giftsPaidTo === this.game) {
        client.gifts = client.gifts.filter(({ id }) => !client.send('giftAck', { id }))
      }
      return stored
    },
)

declare module '../../shell/ui.ts' {
  interface UI {
    /** The game that has been paid all the gifts that wait to be confirmed. */
    giftsPaidTo?: Game
  }
}
