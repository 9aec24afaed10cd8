// Players for tests of online play: each has an interface, a link and a store of their own, and all of them share a page.
import { afterEach, beforeEach, expect, vi } from 'vitest'
import { commands } from 'vitest/browser'
import '../load.ts'
import { lumox } from '../link/client.ts'
import { createLumox, type LumoxClient } from '../link/lumox.ts'
import type { NetMessage } from '../link/messages.ts'
import { handleKey } from '../shell/input.ts'
import { KEYMAP } from '../shell/keys.ts'
import { UI } from '../shell/ui.ts'

declare module 'vitest/browser' {
  interface BrowserCommands {
    startServer(): Promise<string>
    stopServer(): Promise<void>
    forgetServer(): Promise<void>
  }
}

export class Player {
  readonly client: LumoxClient
  readonly ui: UI
  private stored: Record<string, string> = {}
  /** What the link keeps on this device: its account among others. */
  readonly texts: Map<string, string>

  constructor(url: string, texts = new Map([['lumox.url', url]])) {
    this.texts = texts
    this.client = createLumox({
      getItem: (key) => texts.get(key) ?? null,
      setItem: (key, value) => void texts.set(key, value),
      removeItem: (key) => void texts.delete(key),
    })
    this.ui = this.do(() => {
      const ui = new UI(document.createElement('div'))
      // The test makes the frames.
      ui.running = false
      return ui
    })
    // Whoever hears the messages hears them as this player.
    let hear = this.client.onNet
    Object.defineProperty(this.client, 'onNet', {
      get: () => hear && ((message: NetMessage) => this.do(() => hear!(message))),
      set: (other: typeof hear) => {
        hear = other
      },
    })
    this.frames(1)
  }

  /** Runs something with this player's link and store in place. */
  do<T>(action: () => T): T {
    const [client, others] = [lumox.client, { ...localStorage }]
    const put = (texts: Record<string, string>): void => {
      localStorage.clear()
      for (const [key, value] of Object.entries(texts)) localStorage.setItem(key, value)
      dispatchEvent(new Event('storage'))
    }
    lumox.client = this.client
    put(this.stored)
    try {
      return action()
    } finally {
      this.stored = { ...localStorage }
      lumox.client = client
      put(others)
    }
  }

  /** The link is dead, and nobody knows it yet. What goes out is lost, or it is heard and the answers are lost. */
  deaden(heard = false): void {
    const socket = this.client['socket']!
    Object.assign(socket, { onmessage: null, close() {} }, !heard && { send() {} })
  }

  /** The page notices that its link is dead, and soon has another one. */
  giveUpLink(): void {
    this.client['waitAt'] = Number.NEGATIVE_INFINITY
    this.do(() => this.client['ping']())
  }

  frames(n = 5): void {
    this.do(() => {
      for (let i = 0; i < n; i++) {
        this.ui.update(0.05)
        this.ui.render()
      }
    })
  }

  press(codes: string): void {
    this.do(() => {
      for (const code of codes.split(' ')) handleKey(this.ui, KEYMAP[code], code)
    })
  }

  /** A game that has got as far as the train, on this map. */
  play(name: string, map: string): void {
    this.do(() => {
      this.ui.newGame()
      const game = this.ui.game!
      Object.assign(game, { script: null, pending: null })
      Object.assign(game.state, { name })
      Object.assign(game.state.flags, {
        express_intro: true,
        departed: true,
        events_note: true,
        ks_note: true,
        net_visited: true,
      })
      game.loadMap(map, null, { silent: true })
    })
  }

  /** The state in the autosave. */
  saved(): unknown {
    const [, text] = Object.entries(this.stored).find(([key]) => key.endsWith('auto')) ?? []
    return text && JSON.parse(text).state
  }

  toasts = (): string[] => this.ui.toasts.map(({ text }) => text)
}

/** A server for each test of a file, and those who play on it. */
export function usePlayers() {
  const players: Player[] = []
  const page = lumox.client
  let url = ''

  /** Frames go by for everybody until it holds. */
  const until = (holds: () => unknown): Promise<void> =>
    vi.waitFor(
      () => {
        for (const player of players) player.frames(1)
        expect(holds()).toBeTruthy()
      },
      { timeout: 60_000, interval: 60 },
    )

  beforeEach(async () => {
    url = await commands.startServer()
  })
  afterEach(async () => {
    for (const player of players.splice(0)) {
      player.do(() => player.ui.destroy())
      player.client.disconnect('off')
    }
    lumox.client = page
    await commands.forgetServer()
  })

  function join(name: string, map = 'express'): Player {
    const player = new Player(url)
    players.push(player)
    player.play(name, map)
    return player
  }

  /** The player's page was closed, and is opened anew. */
  function reopen(player: Player, name: string, map = 'express'): Player {
    player.do(() => player.ui.destroy())
    player.client.disconnect('off')
    const again = new Player(url, player.texts)
    players[players.indexOf(player)] = again
    again.play(name, map)
    return again
  }

  return { join, reopen, until }
}
