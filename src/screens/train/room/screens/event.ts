// The room's event screen: its cursors and what can be done on it. The pages draw it and take its keys.
import type { Context } from '../../../../art/canvas.ts'
import { poly } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { t } from '../../../../core/language.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { rehearsePreview } from '../art/preview.ts'
import { playRoomDutyCard, startRoomDuty } from '../rules/duty.ts'
import {
  roomBuilt,
  roomNextBuild,
  roomSlotItem,
  roomSlotUnlocked,
  roomZoneBuilds,
  roomZoneStars,
  setRoomDecor,
} from '../rules/furnishing.ts'
import { entryName } from '../rules/gains.ts'
import type { RoomShift } from '../rules/record.ts'
import { roomOf } from '../rules/record.ts'
import { ROOM_CREW, ROOM_SLOTS, ROOM_ZONES, type RoomBuildDef, type RoomSlotDef, type RoomZoneDef } from '../tables/index.ts'
import { CHECKLIST } from './pages/checklist.ts'
import { DECOR, slotBuildName } from './pages/decor.ts'
import { DUTY } from './pages/duty.ts'
import { GIFT } from './pages/gift.ts'
import { HUB } from './pages/hub.ts'
import { JOURNAL } from './pages/journal.ts'
import { REWARDS } from './pages/rewards.ts'
import { RULES } from './pages/rules-text.ts'
import { cyclic, say } from './parts.ts'

export interface RoomPage {
  draw(s: RoomEvent, c: Context): void
  key(s: RoomEvent, key: Key | undefined, code: string): void
  /** The name of what the next press decides here. */
  decides?(s: RoomEvent): string
  /** It shows the room itself, and is painted in every frame. The others are kept as a picture. */
  live?: boolean
}

export type RoomMode = 'hub' | 'checklist' | 'decor' | 'duty' | 'log' | 'rewards' | 'charpick' | 'rules'

const PAGES: Readonly<Record<RoomMode, RoomPage>> = {
  hub: HUB,
  checklist: CHECKLIST,
  decor: DECOR,
  duty: DUTY,
  log: JOURNAL,
  rewards: REWARDS,
  charpick: GIFT,
  rules: RULES,
}

type Cursor = 'sel' | 'bIdx' | 'iIdx' | 'pIdx' | 'cIdx' | 'lIdx' | 'rIdx' | 'chIdx'

const SPARK_TIME = 0.65
const HOPS_A_SECOND = 2.4
/** Seconds that the first page has to itself. */
const REHEARSAL_WAIT = 0.2

export class RoomEvent implements Screen {
  readonly name = 'room event'
  readonly full = true
  readonly roomEvent = true
  readonly ui: UI
  readonly game: Game
  readonly onClose?: () => void
  mode: RoomMode
  /** The hub's entry, or the button under a shift's result. */
  sel = 0
  /** The zone, and in it the build, the decor slot and the slot's variant. */
  zIdx: number
  bIdx = 0
  sIdx = 0
  iIdx = 0
  /** A shift's partner and card. */
  pIdx = 0
  cIdx = 0
  /** The story, the star milestone and the gift hero. */
  lIdx = 0
  rIdx = 0
  chIdx = 0
  /** The conductor's hop, from 1 down to 0, and what he says. */
  hop = 0
  sayIdx = 0
  /** The shift whose result is on show. */
  lastShift: RoomShift | null = null
  sparks: { x: number; y: number; t: number }[] = []
  private readonly drawKept: (c: Context) => void
  /** Gets the room's picture ready while other pages are on show. */
  private readonly rehearsal: Generator<void>
  private age = 0

  constructor(ui: UI, game: Game, mode = 'hub', done?: () => void) {
    this.ui = ui
    this.game = game
    this.onClose = done
    this.rehearsal = rehearsePreview(ui, game)
    this.drawKept = keptPage(
      ui,
      (c) => PAGES[this.mode].draw(this, c),
      () => this.mode,
    )
    this.mode = Object.hasOwn(PAGES, mode) ? (mode as RoomMode) : 'hub'
    this.zIdx = Math.max(
      0,
      ROOM_ZONES.findIndex(({ id }) => roomNextBuild(game, id)),
    )
  }

  zone(): RoomZoneDef {
    return ROOM_ZONES[this.zIdx] ?? ROOM_ZONES[0]
  }

  zoneBuilds(): RoomBuildDef[] {
    return roomZoneBuilds(this.zone().id)
  }

  zoneSlots(): RoomSlotDef[] {
    const { id } = this.zone()
    return ROOM_SLOTS.filter(({ zone }) => zone === id)
  }

  curSlot(): RoomSlotDef {
    const slots = this.zoneSlots()
    return slots[Math.min(this.sIdx, slots.length - 1)] ?? ROOM_SLOTS[0]
  }

  /** The shift that is being played. */
  running(): RoomShift | null {
    const { shift } = roomOf(this.game.state)
    return shift && !shift.done ? shift : null
  }

  select(cursor: Cursor, i: number): void {
    this[cursor] = i
    this.ui.sfx('select')
  }

  /** Moves a cursor round its list; a step of 0 is a key that meant something else. */
  step(cursor: Cursor, by: number, count: number): void {
    if (by) this.select(cursor, cyclic(this[cursor] + by, count))
  }

  /** A click highlights; a click on what is highlighted acts. */
  click(cursor: Cursor, i: number, act: () => void): void {
    if (this[cursor] === i) act()
    else this.select(cursor, i)
  }

  setMode(mode: RoomMode): void {
    this.mode = mode
    this.sel = 0
    if (mode === 'decor') this.sIdx = 0
    if (mode === 'duty') this.cIdx = 0
    this.aim()
  }

  setZone(i: number): void {
    this.zIdx = cyclic(i, ROOM_ZONES.length)
    this.sIdx = 0
    this.aim()
  }

  setSlot(i: number): void {
    const { length } = this.zoneSlots()
    if (!length) return
    this.sIdx = cyclic(i, length)
    this.aim()
  }

  /** Highlights the zone's next build, or the variant that stands in the slot. */
  private aim(): void {
    if (this.mode === 'checklist') this.bIdx = Math.max(0, this.nextBuildIdx())
    if (this.mode === 'decor') {
      const { id, items } = this.curSlot()
      const placed = roomSlotItem(this.game, id)
      this.iIdx = Math.max(
        0,
        items.findIndex((item) => item.id === placed),
      )
    }
    this.ui.sfx('select')
  }

  private nextBuildIdx(): number {
    return this.zoneBuilds().findIndex(({ id }) => !roomBuilt(this.game, id))
  }

  doBuild(build: RoomBuildDef | undefined): void {
    if (!build) return
    const { ui, game } = this
    const { id, name, cost } = build
    const zone = this.zone()
    const next = roomNextBuild(game, zone.id)
    if (!next || roomBuilt(game, id)) this.showBuilt(build)
    else if (next !== build) {
      say(
        ui,
        'deny',
        t(
          `Сначала установите предыдущий предмет в этой зоне: «${next.name}».`,
          `First install the previous item of this zone: "${next.name}".`,
        ),
      )
    } else if (roomOf(game.state).fund < cost) {
      say(
        ui,
        'deny',
        t(
          `Не хватает средств Фонда Экспресса (${fmt(cost)}). Выйдите на дежурство!`,
          `The Express Fund is short (${fmt(cost)}). Go on duty!`,
        ),
      )
    } else if (game.buildRoomItem(id)) {
      const stars = roomZoneStars(game, zone.id)
      say(
        ui,
        'chest',
        t(`Установлено: «${name}»! Зона «${zone.name}»: ${stars}/5★.`, `Installed: "${name}"! ${zone.name}: ${stars}/5★.`),
      )
      this.burst(14, 240, 230, (i) => [30 + 18 * (i % 3), 24 + 14 * (i % 2)])
      if (roomNextBuild(game, zone.id)) this.bIdx = this.nextBuildIdx()
    }
  }

  private showBuilt({ slot, name }: RoomBuildDef): void {
    const i = this.zoneSlots().findIndex(({ id }) => id === slot)
    if (i < 0) {
      say(this.ui, 'select', t(`Предмет «${name}» уже установлен в комнате.`, `"${name}" is already installed in the room.`))
      return
    }
    this.setMode('decor')
    this.setSlot(i)
  }

  doPlaceDecor(): void {
    const { ui, game } = this
    const slot = this.curSlot()
    const item = slot.items[this.iIdx]
    if (!item) return
    if (!roomSlotUnlocked(game, slot.id)) {
      const build = slotBuildName(slot)
      say(ui, 'deny', t(`Сначала постройте в чек-листе: «${build}».`, `First build it in the checklist: "${build}".`))
    } else if (roomSlotItem(game, slot.id) === item.id) {
      say(ui, 'select', t(`Вариант «${item.name}» уже размещён.`, `"${item.name}" is already placed.`))
    } else if (setRoomDecor(game, slot.id, item.id)) {
      say(ui, 'confirm', t(`Размещено: «${item.name}» (${slot.name}).`, `Placed: "${item.name}" (${slot.name}).`))
      this.burst(10, 300, 210, () => [36, 24])
    }
  }

  startShift(): void {
    startRoomDuty(this.game, (ROOM_CREW[this.pIdx] ?? ROOM_CREW[0]).id)
    this.cIdx = 0
    this.ui.sfx('confirm')
  }

  playCard(i: number): void {
    const shift = playRoomDutyCard(this.game, i)
    if (!shift) return
    if (shift.done) {
      this.lastShift = shift
      this.sel = 0
      this.ui.sfx('star4')
      return
    }
    this.cIdx = 0
    const task = shift.history[shift.history.length - 1]
    say(this.ui, 'confirm', `${entryName(task)}: +${fmt(task.gain)}${t(' в Фонд Экспресса', ' to the Express Fund')}`)
  }

  /** Tells what a claim gave; false, and silent, when it gave nothing. */
  report(got: readonly string[] | null): boolean {
    if (got?.length) say(this.ui, 'chest', `Получено: ${got.join(', ')}`)
    return !!got?.length
  }

  private burst(count: number, x: number, y: number, radii: (i: number) => [number, number]): void {
    for (let i = 0; i < count; i++) {
      const angle = (2 * Math.PI * i) / count
      const [rx, ry] = radii(i)
      this.sparks.push({ x: x + rx * Math.cos(angle), y: y + ry * Math.sin(angle), t: 0 })
    }
  }

  drawSparks(c: Context): void {
    for (const { x, y: from, t: age } of this.sparks) {
      const life = 1 - age / SPARK_TIME
      const r = 4 + 5 * life
      const [y, waist] = [from - 26 * age, 0.3 * r]
      c.globalAlpha = life
      // biome-ignore format: four points, and the corners between them
      poly(c, '#fff4c8', [
        x, y - r, x + waist, y - waist, x + r, y, x + waist, y + waist,
        x, y + r, x - waist, y + waist, x - r, y, x - waist, y - waist,
      ])
    }
    c.globalAlpha = 1
  }

  tick(dt: number): void {
    this.age += dt
    if (this.age > REHEARSAL_WAIT) this.rehearsal.next()
    this.hop = Math.max(0, this.hop - HOPS_A_SECOND * dt)
    for (const spark of this.sparks) spark.t += dt
    if (this.sparks.length) this.sparks = this.sparks.filter((spark) => spark.t < SPARK_TIME)
  }

  draw(c: Context): void {
    const page = PAGES[this.mode]
    if (page.live) page.draw(this, c)
    else this.drawKept(c)
  }

  get asks(): boolean {
    return !!this.instead()
  }

  instead(): string | undefined {
    return PAGES[this.mode].decides?.(this)
  }

  key(key: Key | undefined, code: string): void {
    PAGES[this.mode].key(this, key, code)
  }
}
