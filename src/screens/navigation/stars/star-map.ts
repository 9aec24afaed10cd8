// The star map: the worlds in their brass rings, the rails that are laid between them, and how much of each is explored.
import { type Context, crisp } from '../../../art/canvas.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { Gfx, GfxKit } from '../../../art/gfx.ts'
import { wrap as around } from '../../../art/numbers.ts'
import type { Point } from '../../../art/pen.ts'
import { hasPicture } from '../../../art/pixel-art.ts'
import { ell, line, rect, ring } from '../../../art/shapes.ts'
import { WORLDS, type WorldDef } from '../../../core/content/worlds.ts'
import { extend } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { C, HGT, W } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { anchorCount, areaOf, areaOpen, chestCount, currentWorld, expressWorld, worldOpen } from '../../../world/travel/areas.ts'
import { hereMark, navTitle } from '../chart/fittings.ts'
import { openNav } from '../chart/screen.ts'
import { OUTLINE } from '../chart/view.ts'
import { bezier, drawRail, expressSprite, planetCanvas, spaceSoon } from './pictures.ts'

const WORLD_POS: Record<string, Point> = { kaiskyn: [150, 292], queklim: [322, 166], grevrar: [492, 120], grethax: [500, 312] }
const WORLD_POS_WIDE: Record<string, Point> = {
  kaiskyn: [86, 292],
  queklim: [298, 166],
  grevrar: [524, 120],
  grethax: [544, 312],
}
/** The radius of a world's disc. */
const R = 46
const TURN = 2 * Math.PI

const OPEN = { ring: C.brass, gem: C.brassHi, rule: 'rgba(201, 164, 92, 0.6)', pin: C.brass, name: C.cream }
const CLOSED = { ring: '#4a4030', gem: '#5a5040', rule: 'rgba(90, 80, 64, 0.6)', pin: '#5a5040', name: C.dim }

type WorldPick = (world: WorldDef) => void

interface WorldView {
  world: WorldDef
  open: boolean
  /** The hero is here; the train stands here; the main mission leads here. */
  here: boolean
  train: boolean
  goal: boolean
  /** Found of all, as they are written. Anchors and chests are those of the known areas. */
  zones: string
  anchors: string
  chests: string
}

function viewOf(game: Game, world: WorldDef): WorldView {
  const areas = world.groups.flatMap((group) => group.areas)
  const known = areas.filter((area) => areaOpen(game, area))
  const tally = (count: (map: string) => { got: number; total: number }): string => {
    const counts = known.map(({ map }) => count(map))
    return (['got', 'total'] as const).map((part) => counts.reduce((sum, one) => sum + one[part], 0)).join('/')
  }
  return {
    world,
    open: worldOpen(game, world),
    here: world === currentWorld(game),
    train: world === expressWorld(game),
    goal: world === areaOf(game.objTarget()?.map ?? '')?.world,
    zones: `${known.length}/${areas.length}`,
    anchors: tally((map) => anchorCount(game, map)),
    chests: tally((map) => chestCount(game, map)),
  }
}

function drawDial(ui: UI, c: Context, [x, y]: Point, open: boolean, selected: boolean): void {
  const look = open ? OPEN : CLOSED
  const at = (angle: number, r: number): Point => [x + r * Math.cos(angle), y + r * Math.sin(angle)]
  for (let i = 0; selected && i < 36; i++) {
    const [dotX, dotY] = at((i / 36) * TURN + 0.4 * ui.t, R + 10)
    rect(c, i % 3 ? 'rgba(242, 220, 154, 0.55)' : C.brassHi, dotX - 1, dotY - 1, 2, 2)
  }
  ell(c, '#060a20', x, y, R, R)
  ring(c, OUTLINE, 4, x, y, R)
  ring(c, selected ? C.brassHi : look.ring, 2, x, y, R)
  for (let i = 0; i < 8; i++) {
    const angle = ((i + 0.5) / 8) * TURN
    line(c, look.ring, 2, ...at(angle, R + 2), ...at(angle, R + (i % 2 ? 5 : 8)))
  }
  for (let i = 0; i < 4; i++) ui.diamond(...at((i / 4) * TURN, R), 4, look.gem, OUTLINE)
}

function drawPlanet(ui: UI, c: Context, [x, y]: Point, { world, open }: WorldView): void {
  const picture = hasPicture(`planet|${world.id}`) ? planetCanvas(world.id) : paintSoon(() => planetCanvas(world.id))
  if (!picture) return
  c.globalAlpha = open ? 1 : 0.4
  crisp(c, () => c.drawImage(picture, Math.round(x - picture.width / 2), Math.round(y - picture.height / 2)))
  c.globalAlpha = 1
  if (!open) ui.text('?', x, y - 16, { size: 28, bold: true, serif: true, align: 'center', col: '#c8c0e0' })
}

function drawName(ui: UI, c: Context, [x, y]: Point, { world, open, here, goal }: WorldView, selected: boolean): void {
  const look = open ? OPEN : CLOSED
  const nameW = ui.measure(world.name, 14, true, true)
  const w = Math.max(160, Math.round(nameW + 36))
  const ly = y + R + 14
  // A long name stays inside the stage.
  const mid = Math.max(x, ui.left + 14 + Math.max(w / 2, nameW / 2 + (goal ? 26 : 0)))
  // A track may run behind the name.
  rect(c, 'rgba(6, 10, 32, 0.78)', Math.round(mid - nameW / 2 - 6), ly - 2, Math.round(nameW + 12), 23)
  for (const ruleY of [ly - 3, ly + 21]) rect(c, look.rule, Math.round(mid - w / 2), ruleY, w, 1)
  ui.diamond(x, ly - 3, 3, look.pin)
  ui.text(world.name, mid, ly + 2, {
    size: 14,
    bold: true,
    serif: true,
    align: 'center',
    col: selected && open ? C.gold : look.name,
  })
  if (here) hereMark(c, mid + nameW / 2 + 12, ly + 9, 12)
  if (goal) Gfx.mapIcon(c, 'goal', Math.round(mid - nameW / 2 - 26), ly + 2, 14)
}

function drawInfo(ui: UI, c: Context, { world, open, here, train, zones, anchors, chests }: WorldView): void {
  const wide = ui.wide()
  const w = wide ? 420 : 340
  const [x, y] = [(W - w) / 2 + 14, 398]
  ui.win(x - 14, y, w, 48, { alpha: 0.9 })
  const note = !open ? '' : here ? 'Вы здесь' : train ? 'Здесь стоит Rudazara' : ''
  const name = ui.clip(world.name, w - 34 - ui.measure(note, 10), 13, true, true)
  ui.text(name, x, y + 9, { size: 13, bold: true, serif: true, col: open ? C.gold : C.dim })
  if (!open) return ui.text('Путь сюда ещё не проложен.', x, y + 29, { size: 11, col: C.sub })
  ui.text(note, x + w - 28, y + 11, { size: 10, align: 'right', col: C.cyan })
  ui.text(t(`Зоны ${zones}`, `Zones ${zones}`), x, y + 29, { size: 11 })
  const count = (at: number, icon: string, text: string): void => {
    Gfx.mapIcon(c, icon, at, y + 27, 14)
    ui.text(text, at + 17, y + 29, { size: 11 })
  }
  count(x + (wide ? 96 : 76), 'anchor', anchors)
  count(x + (wide ? 168 : 132), 'chest', chests)
}

class StarMap implements Screen {
  readonly name = 'starmap'
  readonly full = true
  sel: number

  private readonly ui: UI
  private readonly views: () => WorldView[]
  private readonly pick: WorldPick
  private readonly close?: () => void

  constructor(ui: UI, start: WorldDef, pick: WorldPick, close?: () => void) {
    this.ui = ui
    this.pick = pick
    this.close = close
    this.sel = Math.max(0, WORLDS.indexOf(start))
    this.views = kept(ui, () => WORLDS.map((world) => viewOf(ui.game!, world)))
  }

  exit(): void {
    this.ui.pop()
    this.close?.()
  }

  choose(i: number): void {
    const world = WORLDS[i]
    if (worldOpen(this.ui.game!, world)) return this.pick(world)
    this.ui.sfx('deny')
    this.ui.toast(t(`Путь в «${world.name}» ещё не проложен.`, `No track leads to ${world.name} yet.`))
  }

  private select(i: number): void {
    this.sel = around(i, WORLDS.length)
    this.ui.sfx('select')
  }

  key(key: Key | undefined, code: string): void {
    if (key === 'back' || code === 'Tab') this.exit()
    else if (key === 'left' || key === 'up') this.select(this.sel - 1)
    else if (key === 'right' || key === 'down') this.select(this.sel + 1)
    else if (key === 'ok') this.choose(this.sel)
  }

  draw(c: Context): void {
    const { ui } = this
    const wide = ui.wide()
    const views = this.views()
    const places = views.map(({ world }) => (wide ? WORLD_POS_WIDE : WORLD_POS)[world.id])
    const space = spaceSoon(ui.vw)
    if (space) crisp(c, () => c.drawImage(space, ui.left, 0))
    else rect(c, C.night, ui.left, 0, ui.vw, HGT)
    for (let i = 1; i < views.length; i++) {
      // The ends of the curve lie under the discs.
      const track = bezier(places[i - 1], places[i], 0.22, 32).slice(5, 28)
      if (views[i].open) drawRail(c, track, C.brass, '#4a3a1c')
      else
        for (let dot = 0; dot < track.length; dot += 2)
          rect(c, 'rgba(120, 110, 160, 0.5)', track[dot][0] - 1, track[dot][1] - 1, 2, 2)
    }
    views.forEach((view, i) => {
      const [x, y] = places[i]
      const selected = i === this.sel
      drawDial(ui, c, places[i], view.open, selected)
      drawPlanet(ui, c, places[i], view)
      drawName(ui, c, places[i], view, selected)
      if (view.train && ui.game!.state.flags.doom) {
        crisp(c, () => c.drawImage(expressSprite(), x + R - 6, y - R - 4 + Math.round(1.5 * Math.sin(2 * ui.t)), 52, 22))
      }
      const reach = R + 8
      ui.hit(x - reach, y - reach, 2 * reach, 2 * reach + 40, () => (selected ? this.choose(i) : this.select(i)))
    })
    navTitle(ui, c, ui.left + 22, 20, 'Навигация', 'Вуплимский путь')
    ui.closeBtn(ui.right - 42, 22, () => this.exit())
    drawInfo(ui, c, views[this.sel])
    const enter = views[this.sel].open ? 'карта мира' : 'недоступно'
    ui.hints(
      [
        ['←→', 'мир'],
        ['Enter', enter],
        ['Esc', 'назад'],
      ],
      W / 2,
      453,
      { align: 'center' },
    )
  }
}

const starMap = extend(UI, {
  /** Without `pick`, the chosen world opens on a navigation screen above the star map. */
  openStarMap(close?: () => void, pick?: WorldPick, start?: WorldDef): Screen {
    const chart: WorldPick = (world) => openNav(this, undefined, { world })
    return this.push(new StarMap(this, start ?? currentWorld(this.game!), pick ?? chart, close))
  },
})

const planets = extend(GfxKit, { navPlanet: planetCanvas })

type StarMapOps = typeof starMap
declare module '../../../shell/ui.ts' {
  interface UI extends StarMapOps {}
}
type Planets = typeof planets
declare module '../../../art/gfx.ts' {
  interface GfxKit extends Planets {}
}
