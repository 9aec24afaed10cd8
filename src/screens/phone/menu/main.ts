// The main menu of the field: the leader on a pedestal beside the phone.
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { PATHS } from '../../../core/elements.ts'
import { extend } from '../../../core/extend.ts'
import { C, HGT } from '../../../shell/constants.ts'
import { KeptPiece } from '../../../shell/kept-piece.ts'
import { FIELD_KEYS, isDirection, type Key } from '../../../shell/keys.ts'
import { netPingText } from '../../../shell/link/signal.ts'
import { closedYet } from '../../../shell/menu/closed.ts'
import { shadeStage } from '../../../shell/stage.ts'
import { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { powerShown } from '../../shops/power.ts'
import { type PhoneEntry, phoneRail, phoneTiles } from './entries.ts'
import { openPhoneMenu } from './menu.ts'
import { drawPhone, type PhoneFocus } from './phone.ts'

const COLUMNS = 3

function moveOnTiles(ui: UI, menu: PhoneFocus, key: Key): boolean {
  const column = menu.sel % COLUMNS
  const count = phoneTiles(ui).length
  if (key === 'left' && column === 0) menu.toRail?.(menu.sel + COLUMNS - 1)
  else if (key === 'right' && column === COLUMNS - 1) menu.toRail?.(menu.sel)
  else {
    const step = { left: -1, right: 1, up: -COLUMNS, down: COLUMNS }[key as 'left' | 'right' | 'up' | 'down']
    menu.sel = (menu.sel + step + count) % count
  }
  return true
}

function moveOnRail(ui: UI, menu: PhoneFocus & { from: number }, key: Key): boolean {
  if (key === 'left' || key === 'right') {
    menu.sel = key === 'left' ? menu.from : menu.from - (menu.from % COLUMNS)
    menu.rail = -1
    return true
  }
  const count = phoneRail(ui).length
  menu.rail = (menu.rail + (key === 'down' ? 1 : count - 1)) % count
  menu.railSel = menu.rail
  return true
}

function drawMenuLeader(ui: UI, c: CanvasRenderingContext2D): void {
  const game = ui.game!
  const kit = game.kitOf(game.state.party[0])
  const { name, path } = CHARS[kit]
  shadeStage(ui, c, 0.64, '2, 3, 14')
  const glow = c.createRadialGradient(160, 300, 10, 160, 300, 210)
  glow.addColorStop(0, 'rgba(120, 130, 230, 0.35)')
  glow.addColorStop(1, 'rgba(120, 130, 230, 0)')
  c.fillStyle = glow
  c.fillRect(ui.left, 60, 318 - ui.left, HGT - 60)
  ui.platform(c, 160, 452, 92)
  Gfx.drawFigure(c, lookOf(kit, game), 160, 456, 3)
  const shown = kit.startsWith('grobrax') ? game.heroName() : name
  ui.text(shown, 20, 20, { size: 20, bold: true, serif: true, col: C.gold })
  Gfx.pathIcon(c, path, 20, 46, 14)
  ui.text(`${PATHS[path].name} · лидер команды`, 38, 47, { size: 11, col: C.sub })
}

const mainMenu = extend(UI, {
  openMenu(): void {
    const piece = new KeptPiece()
    const run = (entry: PhoneEntry): void => {
      if (!entry.disabled) return entry.fn()
      this.sfx('deny')
      this.toast(closedYet(entry.label, entry.why))
    }
    const menu = this.push({
      name: 'menu',
      sel: 0,
      rail: -1,
      railSel: 0,
      /** The tile to which Left leads back from the rail. */
      from: COLUMNS - 1,
      toRail(from: number): void {
        this.from = from
        this.rail = this.railSel
      },
      draw: (c: CanvasRenderingContext2D) => {
        const stage = { x: this.left, y: 0, w: this.vw, h: HGT }
        const byItself = [netPingText(), powerShown(this.game!)]
        piece.draw(this, c, stage, [this.revision, ...byItself], (own) => {
          drawMenuLeader(this, own)
          drawPhone(this, own, menu)
          const hints: Hint[] = [
            ['←↑↓→', 'Выбор'],
            ['Enter', 'Открыть'],
            ['Tab', 'Меню'],
            ['Esc', 'Закрыть'],
          ]
          this.hints(hints, 14, 462, { end: 318 })
        })
      },
      key: (key: Key | undefined, code: string) => {
        if (code === 'Tab') openPhoneMenu(this)
        else if (key === 'back') this.pop()
        else if (key === 'ok') run(menu.rail < 0 ? phoneTiles(this)[menu.sel] : phoneRail(this)[menu.rail])
        else if (isDirection(key)) {
          const moved = menu.rail < 0 ? moveOnTiles(this, menu, key) : moveOnRail(this, menu, key)
          if (moved) this.sfx('select')
        }
      },
    })
  },
})

FIELD_KEYS.back = (ui) => ui.openMenu()
FIELD_KEYS.Tab = FIELD_KEYS.back

type MainMenu = typeof mainMenu
declare module '../../../shell/ui.ts' {
  interface UI extends MainMenu {}
}
