// The menus that open over a battle: contact, combo attacks, pause.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { extend } from '../../core/extend.ts'
import { C, HGT } from '../../shell/constants.ts'
import type { Key } from '../../shell/keys.ts'
import { thumbRow } from '../../shell/touch/rows.ts'
import { UI } from '../../shell/ui.ts'
import type { MenuRow } from '../../shell/widgets/rows.ts'
import { tryToTalk } from '../foes/contact.ts'
import { availableFusions, useFusion } from '../turns/commands.ts'
import { flee } from '../turns/ending.ts'
import type { BattleUnit } from '../unit.ts'
import { keepsAuto, switchAuto } from './auto.ts'
import { drawAlliesAside } from './hud/ally-field.ts'
import { TAGS } from './marks.ts'
import { MENUS } from './on-screen.ts'
import { pullEvents, type SubMenu } from './state.ts'

export type SubRow = MenuRow

const TITLE: Readonly<Partial<Record<SubMenu['type'], string>>> = {
  fusion: 'Слияние',
  pause: 'Пауза',
}

const ROW = 26
const WIDTH = 340

/** Whether it asks what to do with the foes. Any other menu stands over a battle without a word. */
export const needsBars = ({ type }: SubMenu): boolean => type === 'contact' || type === 'fusion' || type in MENUS

/** The members of a combo attack stand before its name, large where there are few. */
const pairRow = (count: number): number => (count > 4 ? 30 : 48)

/** Darkens the battle, but for the foe that is spoken to. */
function drawVeil(ui: UI, c: Context, foe: BattleUnit | null): void {
  const at = foe && ui.enemyLayout().get(foe)
  if (at) {
    const light = c.createRadialGradient(at.x, at.y - at.s / 2, 0.5 * at.s, at.x, at.y - at.s / 2, 1.1 * at.s)
    light.addColorStop(0, 'rgba(2, 3, 12, 0)')
    light.addColorStop(1, 'rgba(2, 3, 12, 0.62)')
    c.fillStyle = light
  } else c.fillStyle = 'rgba(2, 3, 12, 0.45)'
  c.fillRect(ui.left, 0, ui.vw, HGT)
}

const subMenu = extend(UI, {
  subOptions(): SubRow[] {
    const { bt } = this
    const battle = this.game?.battle
    if (!bt?.sub || !battle) return []
    const menu = MENUS[bt.sub.type]
    if (menu) return menu.rows(this)
    switch (bt.sub.type) {
      case 'contact':
        return (battle.current?.kit.contact ?? []).map(({ name, tag }, i) => ({
          label: name,
          right: TAGS[tag],
          run: () => {
            if (tryToTalk(battle, i, bt.target)) pullEvents(this)
          },
        }))
      case 'fusion': {
        const pairs = availableFusions(battle)
        const face = pairRow(pairs.length) - 6
        return pairs.map(({ id, f, ready, members }) => ({
          label: f.name,
          right: ready
            ? 'готово'
            : members.every(({ energy, maxEnergy }) => energy >= maxEnergy)
              ? 'не все в строю'
              : 'нужна энергия',
          rcol: ready ? C.ok : C.dim,
          disabled: !ready,
          icon: (c, x, y) => {
            c.globalAlpha = ready ? 1 : 0.5
            for (const [i, u] of members.entries()) {
              Gfx.drawPortrait(c, lookOf(u.charId, this.game), x + (face + 2) * i, Math.round(y - face / 2), face)
            }
            c.globalAlpha = 1
          },
          iconW: (face + 2) * members.length + 6,
          run: () => {
            if (useFusion(battle, id, bt.target)) pullEvents(this)
          },
        }))
      }
      case 'pause':
        return [
          { label: 'Продолжить бой', run() {} },
          {
            label: battle.noFlee ? 'Отступить нельзя' : 'Отступить',
            disabled: battle.noFlee,
            run: () => {
              if (flee(battle)) pullEvents(this)
            },
          },
          { label: `Авто-бой: ${keepsAuto(this) ? 'вкл' : 'выкл'}`, run: () => switchAuto(bt) },
          { label: 'Настройки', run: () => this.openSettings() },
        ]
      default:
        return []
    }
  },

  subKey(key: Key | undefined, code: string): void {
    const { bt } = this
    if (!bt?.sub) return
    const { sub } = bt
    const rows = this.subOptions()
    if (this.listNav(sub, key, rows.length)) return
    if (key === 'back') {
      bt.sub = null
      this.sfx('cancel')
      return
    }
    const again = (sub.type === 'contact' && code === 'KeyT') || (sub.type === 'fusion' && code === 'KeyR')
    if (key !== 'ok' && !again) return
    const row = rows[sub.sel]
    if (!row || row.disabled) {
      this.sfx('deny')
      return
    }
    bt.sub = null
    row.run()
  },

  drawSub(c: CanvasRenderingContext2D): void {
    const { bt, game } = this
    if (!bt?.sub) return
    const { type, sel } = bt.sub
    const rows = this.subOptions()
    const contact = type === 'contact'
    // Many of them stand closer together, so that the foes stay in sight.
    const rowH = thumbRow(this, type === 'fusion' ? pairRow(rows.length) : rows.length > 6 ? 21 : ROW, 300 / rows.length)
    const h = (contact ? 46 : 30) + rowH * rows.length
    const [left, top] = [this.right - 10 - WIDTH, HGT - 10 - h]
    drawVeil(this, c, contact ? bt.target : null)
    const speaker = contact && game?.battle?.current
    if (speaker) Gfx.drawBust(c, lookOf(speaker.charId, game), left - 134, HGT - 10 - 128, 2)
    else if (game?.battle && !this.wide()) drawAlliesAside(this, c, game.battle)
    // A click beside the menu closes it. Whatever else can be clicked lies above this zone.
    const aside = (): void => this.subKey('back', 'Escape')
    this.hits.unshift({ x: this.left, y: 0, w: this.vw, h: HGT, fn: aside }, { x: left, y: top, w: WIDTH, h, fn() {} })
    this.win(left, top, WIDTH, h, { title: contact ? `Контакт — ${bt.target?.name ?? ''}` : (MENUS[type]?.title ?? TITLE[type]) })
    this.list(left + 10, top + 16, WIDTH - 20, rows, sel, {
      rowH,
      size: type === 'fusion' ? 11 : 12,
      onClick: (row) => {
        if (bt.sub) bt.sub.sel = row
        this.subKey('ok', 'Enter')
      },
    })
    if (contact) {
      this.text('Исход решают 3 очка одного настроения.', left + WIDTH / 2, top + h - 19, {
        size: 10,
        align: 'center',
        col: C.sub,
      })
    }
  },
})

type SubMenus = typeof subMenu
declare module '../../shell/ui.ts' {
  interface UI extends SubMenus {}
}
