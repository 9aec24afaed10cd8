// What the atlas screen shows and how the player moves in it.
import { clamp } from '../../../../core/math.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { ScrollState } from '../../../../shell/widgets/lists.ts'
import type { Game } from '../../../../world/game.ts'
import { openCinema } from '../../../supply/cinema/cinema.ts'
import type { AtlasLayout } from '../layout.ts'
import { type AtlasNode, type AtlasWorld, atlasLayout, atlasMark, atlasNode, atlasState, atlasWorlds } from '../model.ts'
import { replayBegin } from '../replay/stage.ts'
import { COL_W, cardOf, graphArea, MARGIN } from './measures.ts'

export class AtlasView {
  readonly ui: UI
  readonly game: Game
  /** The story stands still while the atlas is open: the summaries and each world's layout are made once. */
  readonly worlds: readonly AtlasWorld[]
  private readonly layouts = new Map<string, AtlasLayout>()
  /** Beats that the replay which just ended showed for the first time. */
  readonly fresh: ReadonlySet<string>
  world: AtlasWorld
  sel: string | undefined
  /** The selected node had its new-mark until now. */
  selIsNew = false
  focus: 'graph' | 'beats' = 'graph'
  beat = 0
  sc: ScrollState = {}
  /** The scroll of the graph, and where it is going. */
  cam = 0
  camTo = 0
  follow = true
  /** Drawn so far. */
  frames = 0

  constructor(ui: UI, game: Game, id?: string, beat?: string, fresh: readonly string[] = []) {
    this.ui = ui
    this.game = game
    this.fresh = new Set(fresh)
    this.worlds = atlasWorlds(game)
    const { at } = atlasState(game)
    const wanted = atlasNode(game, id ?? at ?? '')
    const home = wanted?.visible ? this.worlds.find((world) => world.id === wanted.world) : undefined
    this.world = home ?? this.worlds.find(({ open }) => open) ?? this.worlds[0]
    this.select([id, at].find((one) => one && this.layout().pos[one]) ?? this.initial(), true)
    const row = this.node()?.beats.findIndex((one) => one.id === beat) ?? -1
    if (row < 0) return
    this.focus = 'beats'
    this.beat = row
  }

  layout(): AtlasLayout {
    const { id } = this.world
    if (!this.layouts.has(id)) this.layouts.set(id, atlasLayout(this.game, id))
    return this.layouts.get(id)!
  }

  /** A closed world shows none. */
  node(): AtlasNode | undefined {
    return this.world.open ? this.layout().nodes.find(({ id }) => id === this.sel) : undefined
  }

  select(id: string | undefined, quiet = false): void {
    if (!id) return
    Object.assign(this, { sel: id, follow: true, beat: 0, sc: {} })
    atlasState(this.game).at = id
    const node = this.node()
    if (!node) return
    this.selIsNew = node.fresh
    node.fresh = false
    atlasMark(this.game, id)
    if (!quiet) this.ui.sfx('select')
  }

  /** How far the story has come. */
  initial(): string | undefined {
    const { nodes } = this.layout()
    const reached = nodes.filter(({ status }) => status !== 'locked')
    return (reached.findLast(({ lane }) => lane === 'grobrax') ?? reached.at(-1) ?? nodes.at(0))?.id
  }

  setWorld(world: AtlasWorld): void {
    if (world === this.world) return
    Object.assign(this, { world, focus: 'graph', sel: undefined, cam: 0, camTo: 0 })
    this.select(this.initial(), true)
    this.ui.sfx('select')
  }

  move(along: number, across: number): void {
    const { nodes, pos, lanes, byLane } = this.layout()
    const here = pos[this.sel ?? '']
    if (!here) return this.select(nodes.at(0)?.id)
    const row = byLane[lanes[lanes.indexOf(here.lane) + across]] ?? []
    const away = (id: string): number => Math.abs(pos[id].col - here.col)
    this.select(across ? row.toSorted((a, b) => away(a) - away(b))[0] : row[row.indexOf(this.sel!) + along])
  }

  chapterJump(by: number): void {
    const { chapters } = this.layout()
    const main = chapters.filter(({ lane }) => lane === 'grobrax')
    const list = main.length ? main : chapters
    const ch = this.node()?.ch
    const at = list.findIndex((chapter) => chapter.ch === ch)
    this.select(list[clamp(Math.max(0, at) + by, 0, list.length - 1)]?.first)
  }

  /** Replays the selected node, from a beat or from its start. */
  play(beat?: string): void {
    const { ui } = this
    const node = this.node()
    if (!node) return
    const why = refusal(node, beat)
    if (why) {
      ui.toast(why)
      ui.sfx('deny')
    } else replayBegin(ui, node.id, beat, (id, fresh) => ui.openAtlas(id, fresh[0] ?? beat, { fresh }))
  }

  /** Plays what has the focus. */
  playFocused(): void {
    this.play(this.focus === 'beats' ? this.node()?.beats[this.beat]?.id : undefined)
  }

  /** Lets go of the selection and scrolls to a place. */
  scrollTo(x: number): void {
    this.follow = false
    this.camTo = clamp(x, 0, this.scrollRoom())
  }

  private scrollRoom(): number {
    return Math.max(0, 2 * MARGIN + this.layout().cols * COL_W - graphArea(this.ui).w)
  }

  tick(dt: number): void {
    const at = this.follow && this.layout().pos[this.sel ?? '']
    if (at) this.camTo = MARGIN + at.col * COL_W + (cardOf(at.lane).w - graphArea(this.ui).w) / 2
    this.camTo = clamp(this.camTo, 0, this.scrollRoom())
    this.cam += (this.camTo - this.cam) * Math.min(1, 10 * dt)
    if (Math.abs(this.camTo - this.cam) < 0.5) this.cam = this.camTo
  }

  key(key: Key | undefined, code: string): void {
    const { worlds } = this
    if (code === 'KeyK' && this.focus === 'graph') this.openFilms()
    else if (code === 'KeyQ' || code === 'KeyE') {
      this.setWorld(worlds[(worlds.indexOf(this.world) + (code === 'KeyE' ? 1 : worlds.length - 1)) % worlds.length])
    } else if (this.focus === 'beats') this.beatsKey(key, code)
    else this.graphKey(key, code)
  }

  openFilms(): void {
    openCinema(this.ui)
  }

  private beatsKey(key: Key | undefined, code: string): void {
    const rows = { sel: this.beat }
    if (this.ui.listNav(rows, key, this.node()?.total ?? 0)) this.beat = rows.sel
    else if (key === 'ok') this.playFocused()
    else if (key === 'back' || key === 'left' || code === 'Tab') {
      this.focus = 'graph'
      this.ui.sfx('cancel')
    }
  }

  private graphKey(key: Key | undefined, code: string): void {
    const node = this.node()
    if (key === 'back') this.ui.pop()
    else if (code === 'Tab') {
      const listed = node?.total && node.status !== 'locked'
      if (listed) Object.assign(this, { focus: 'beats', beat: 0 })
      this.ui.sfx(listed ? 'select' : 'deny')
    } else if (code === 'PageUp' || code === 'PageDown') this.chapterJump(code === 'PageUp' ? -1 : 1)
    else if (key === 'left' || key === 'right') this.move(key === 'left' ? -1 : 1, 0)
    else if (key === 'up' || key === 'down') this.move(0, key === 'up' ? -1 : 1)
    else if (key === 'ok') this.play()
  }
}

function refusal({ status, need, beats, got }: AtlasNode, beat?: string): string | undefined {
  if (status === 'locked') return need
  if (!beat) return got ? undefined : 'Здесь пока нечего пересматривать'
  return beats.some(({ id, state }) => id === beat && state !== 'unseen') ? undefined : 'Эпизод ещё не встречался.'
}
