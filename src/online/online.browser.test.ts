// Consent, visits, gifts, and a server that comes back.

import { expect, test, vi } from 'vitest'
import '../load.ts'
import { commands } from 'vitest/browser'
import { openBook } from '../screens/train/memories/screen.ts'
import { openNetLink } from '../shell/link/consent.ts'
import { SAVE_KEY } from '../shell/local-store.ts'
import { autosave } from '../shell/saves/slots.ts'
import { emptyStore } from '../shell/test-ui.ts'
import { placePlayer } from '../world/field/loading.ts'
import { type Player, usePlayers } from './test-players.ts'
import { openVisitLost } from './visits/menus.ts'
import { visitGo } from './visits/session.ts'

const { join, until } = usePlayers()

/** A host and a friend, both online. */
async function friends(): Promise<[host: Player, guest: Player]> {
  const [host, guest] = [join('Аня'), join('Боря', 'express_cabin')]
  for (const player of [host, guest]) player.client.setConsent(true)
  await until(() => host.client.friends && guest.client.friends)
  guest.client.send('req', { uid: host.client.uid() })
  await until(() => host.client.friends!.in.length)
  host.client.send('answer', { uid: guest.client.uid(), yes: true })
  await until(() => guest.client.friends!.list[0]?.expr)
  return [host, guest]
}

const visitOf = async ({ client }: Player, guest: Player): Promise<void> => {
  const row = guest.client.friends!.list.find(({ uid }) => uid === client.uid())!
  expect(guest.do(() => visitGo(guest.ui, row))).toBe(true)
  await until(() => guest.ui.game!.guest)
}

test('no connection is opened before the player has agreed', async () => {
  let opened = 0
  class Socket extends WebSocket {
    constructor(address: string) {
      super(address)
      opened++
    }
  }
  vi.stubGlobal('WebSocket', Socket)
  const player = join('Аня')
  const { ui, client } = player
  client.boot()
  player.frames(50)
  player.do(() => openNetLink(ui))
  player.press('Enter')
  expect([ui.screens.some((screen) => 'netConsent' in screen), client.hasConsent(), opened]).toEqual([false, false, 0])
  player.do(() => openNetLink(ui))
  player.press('ArrowLeft Enter')
  expect([ui.top()?.name, opened]).toEqual(['net settings', 1])
  await until(() => client.state === 'online')
})

test('a visit: both see each other walk and speak, the book is signed, and the guest comes home to an unchanged game', async () => {
  const [host, guest] = await friends()
  guest.do(() => autosave(guest.ui))
  const home = guest.ui.game!
  // On a slow machine the toast may be gone before the guest has arrived.
  const told = vi.spyOn(host.ui, 'toast')
  await visitOf(host, guest)
  const before = structuredClone(home.state)
  const saved = guest.saved()
  expect(told).toHaveBeenCalledWith('Гость в вашем Экспрессе: Боря')
  const seenByHost = () => host.client.room?.peers.get(guest.client.uid())
  const seenByGuest = () => guest.client.room?.peers.get(host.client.uid())
  guest.do(() => placePlayer(guest.ui.game!, 20, 8))
  host.do(() => placePlayer(host.ui.game!, 20, 7))
  await until(() => seenByHost()?.fy === 8 && seenByGuest()?.fy === 7)

  guest.press('KeyT Digit3')
  await until(() => seenByHost()?.say?.text === 'Багаж!' && guest.ui.visitMine?.text === 'Багаж!')
  // The host stands in front of the guest.
  guest.ui.game!.player.dir = 'up'
  guest.press('Enter')
  expect(guest.ui.top()).toMatchObject({ visitPeer: true })
  guest.press('Escape')

  guest.do(() => openBook(guest.ui, 'guests'))
  guest.press('KeyR Enter KeyF Enter')
  expect(guest.ui.top()).toMatchObject({ visitSign: true })
  guest.press('Digit1')
  await until(() => host.client.book?.[0]?.id === 0)
  expect(guest.toasts()).toContain('Запись оставлена')

  // Nothing of the visit is ever stored, however it ends.
  guest.ui.game!.state.credits += 1e6
  guest.do(() => {
    autosave(guest.ui)
    guest.ui.keepGame()
  })
  expect(guest.saved()).toEqual(saved)
  let after: unknown
  vi.spyOn(guest.ui, 'enterField').mockImplementation(() => {
    after = structuredClone(guest.ui.game!.state)
  })
  host.client.send('settings', { guests: 'none' })
  await until(() => guest.ui.game === home)
  expect(guest.toasts()).toContain('Хозяин закрыл двери')
  expect([after, guest.saved()]).toEqual([before, saved])
})

test('friends visit each other at the same time, and see each other again at home', async () => {
  const [host, guest] = await friends()
  await visitOf(host, guest)
  await until(() => host.client.friends!.list[0]?.expr)
  await visitOf(guest, host)
  await until(() => !guest.client.room?.peers.size)
  expect([guest.ui.game!.guest?.uid, host.ui.game!.guest?.uid]).toEqual([host.client.uid(), guest.client.uid()])
  host.press('Escape Digit4')
  expect(host.ui.game!.guest).toBeUndefined()
  await until(() => guest.client.room?.peers.has(host.client.uid()) && host.client.room?.peers.has(guest.client.uid()))
})

test('a gift is paid once, and confirmed when the game is stored', async () => {
  const [host, guest] = await friends()
  const game = host.ui.game!
  const credits = game.state.credits
  // Another window has the autosave for now.
  host.do(() => localStorage.setItem(`${SAVE_KEY}auto`, '{}'))
  await visitOf(host, guest)
  await until(() => game.state.credits > credits)
  const paid = game.state.credits
  expect(host.client.gifts).toHaveLength(1)

  // It was not confirmed, so it comes again with the next login.
  host.client.disconnect('off')
  host.client.connect()
  await until(() => host.client.gifts.length)
  host.do(() => {
    emptyStore()
    autosave(host.ui)
  })
  await until(() => !host.client.gifts.length)
  host.client.disconnect('off')
  host.client.connect()
  await until(() => host.client.friends)
  host.frames(10)
  expect([host.client.gifts, game.state.credits]).toEqual([[], paid])
})

test('the server restarts: the visit goes on when the link is back', async () => {
  const [host, guest] = await friends()
  await visitOf(host, guest)
  const visited = guest.ui.game!
  await commands.stopServer()
  await until(() => guest.client.state === 'offline' && !guest.client.room)
  expect(guest.ui.game).toBe(visited)
  guest.do(() => openVisitLost(guest.ui))
  await commands.startServer()
  await until(() => guest.client.room?.peers.has(host.client.uid()) && host.client.room?.peers.has(guest.client.uid()))
  expect(guest.ui.game).toBe(visited)
  guest.press('Escape Escape Digit4')
  expect([guest.ui.game!.guest, guest.ui.game!.state.name]).toEqual([undefined, 'Боря'])
  await until(() => !host.client.room)
})
