import { expect, test } from 'vitest'
import '../../rules.ts'
import { startServer } from '../../../tools/server/server.mjs'
import { befriend, Peer } from '../../../tools/server/test-peer.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { labOnly } from '../../core/lab.ts'
import { type Received, readMessage } from '../../link/messages.ts'
import { roomOf } from '../../screens/train/room/rules/record.ts'
import { ROOM_BUILDS, ROOM_SLOTS } from '../../screens/train/room/tables/index.ts'
import { placePlayer } from '../../world/field/loading.ts'
import { Game } from '../../world/game.ts'
import { netCard, netExpress, netExpressFlags, netGift } from '../train/payloads.ts'
import { visitGame } from './guest-game.ts'

/** The train of `host` as a visitor's client receives it. */
function sent(host: Game, express: object = netExpress(host)): Received['visit'] {
  const frame = { op: 'visit', uid: '712345678', name: 'А|н{я}', gender: 'f', sign: '', on: true, express, book: [], peers: [] }
  return readMessage(JSON.stringify(frame)) as unknown as Received['visit']
}

function hostGame(): Game {
  const host = new Game({ seed: 1 })
  Object.assign(host.state.flags, { departed: true, exp_dashas: true, t_secret: true })
  host.addChar('dashas', 12)
  host.state.party = ['dashas', 'grobrax']
  return host
}

test('a guest walks the train as its owner has it, and the owner game stays as it is', () => {
  const [host, own] = [hostGame(), new Game({ seed: 2 })]
  own.state.name = 'Гость'
  const before = JSON.stringify(own.state)
  const guest = visitGame(sent(host), own)
  expect(guest.guest).toMatchObject({ uid: '712345678', name: 'Аня', lead: { k: 'dashas', lvl: 12 } })
  expect(guest.state).toMatchObject({ map: 'express', name: 'Гость', party: ['dashas', 'grobrax'] })
  // A flag that doesn't shape the train doesn't travel.
  expect([guest.state.flags.departed, guest.state.flags.t_secret]).toEqual([true, undefined])
  expect(JSON.stringify(own.state)).toBe(before)
})

test('the train and the card of a player who has everything come to friends', async () => {
  const game = new Game({ seed: 1 })
  for (const id of Object.keys(CHARS)) if (!labOnly(id)) game.addChar(id)
  for (const flag of netExpressFlags()) game.state.flags[flag] = true
  const slots = Object.fromEntries(ROOM_SLOTS.map(({ id, items }) => [id, items.at(-1)!.id]))
  Object.assign(roomOf(game.state), { built: ROOM_BUILDS.map(({ id }) => id), slots })
  const [express, card] = [netExpress(game), netCard(game)]

  const server = await startServer({ log: console.error })
  const [ann, boris] = [await new Peer(server.url).login(), await new Peer(server.url).login()]
  await befriend(ann, boris)
  ann.send('express', { express })
  ann.send('card', { card })
  await ann.news()
  boris.send('visitEnter', { uid: ann.uid })
  expect(await boris.hear('visit', 'visitNo')).toMatchObject({ express })
  boris.send('cardOf', { uid: ann.uid })
  expect(await boris.hear('cardOf', 'socialError')).toMatchObject({ card })
  await server.close()
})

test('a malformed train gives a plain one', () => {
  const bad = {
    flags: ['t_secret', 7],
    party: ['a', 'b'],
    roster: [7, ['nobody', 5], ['dashas', 'x', -3, 'none']],
    record: 'none',
  }
  const { state } = visitGame(sent(hostGame(), bad), new Game({ seed: 3 }))
  expect([state.party, state.record, state.roster.dashas]).toMatchObject([['grobrax'], null, { lvl: 1, eid: 0, outfit: null }])
})

test('a guest may look, and not touch', () => {
  const game = visitGame(sent(hostGame()), new Game({ seed: 4 }))
  const face = (script: string): void => {
    const ent = game.map.ents.find((one) => 'def' in one && 'script' in one.def && one.def.script === script)!
    placePlayer(game, ent.x, ent.y + 1)
    game.player.dir = 'up'
    game.events = []
    game.interact()
  }
  face('exp_phono')
  expect(game.events).toMatchObject([
    { t: 'toast', text: 'Это чужая коллекция.' },
    { t: 'sfx', id: 'deny' },
  ])
  face('exp_warp')
  expect(game.events).toMatchObject([{ text: 'Это можно только хозяину.' }, {}])
  face('exp_guestbook')
  expect(game.pending).toMatchObject({ ui: 'book' })
})

test('a gift is paid once, and never more than a gift', () => {
  const game = new Game({ seed: 5 })
  const credits = game.state.credits
  const paid = [
    ['a', 5000],
    ['a', 5000],
    ['b', -10],
    ['c', 700],
  ].map(([id, amount]) => netGift(game, { id: String(id), credits: Number(amount) }))
  expect([paid, game.state.credits - credits]).toEqual([[2000, 0, 0, 700], 2700])
})
