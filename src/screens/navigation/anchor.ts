// The menu of a space anchor: rest, save, travel.
import { Gfx } from '../../art/gfx.ts'
import { extend } from '../../core/extend.ts'
import { C, W } from '../../shell/constants.ts'
import { UI } from '../../shell/ui.ts'
import { type MenuRow, menuKey, menuRows } from '../../shell/widgets/rows.ts'
import type { AnchorEnt } from '../../world/field.ts'
import { restParty } from '../../world/roster/health.ts'
import { openNav } from './chart/screen.ts'

const menuIcon =
  (id: string): MenuRow['icon'] =>
  (c, x, y) =>
    Gfx.menuIcon(c, id, x - 2, y - 8, 16)

const anchor = extend(UI, {
  openAnchor(ent: AnchorEnt | undefined, close: () => void): void {
    const leave = (): void => {
      this.drop(screen)
      close()
    }
    const restHere = (): void => {
      if (this.game) restParty(this.game)
      this.sfx('heal')
      this.toast('Команда полностью восстановлена.')
    }
    const rows: MenuRow[] = [
      {
        label: 'Отдохнуть',
        right: 'полное лечение',
        icon: (c, x, y) => Gfx.itemIcon(c, 'medkit', x - 2, y - 8, 16),
        run: restHere,
      },
      { label: 'Сохранить игру', right: 'карта памяти', icon: menuIcon('save'), run: () => this.openSaves('save') },
      {
        label: 'Телепорт',
        right: 'карта навигации',
        icon: menuIcon('nav'),
        run: () => openNav(this),
      },
      { label: 'Закрыть', icon: menuIcon('exit'), run: leave },
    ]
    const screen = this.push({
      name: 'anchor',
      draw: () => {
        const x = (W - 340) / 2
        this.win(x, 150, 340, 150, { title: 'Якорь пространства' })
        this.text(ent?.name ?? '', W / 2, 170, { size: 13, bold: true, serif: true, align: 'center', col: C.cyan })
        menuRows(this, x + 14, 192, 312, rows, screen, { rowH: 24 })
      },
      key: (key) => {
        if (key !== 'back') return menuKey(this, key, rows, screen)
        this.sfx('cancel')
        leave()
      },
    })
  },
})

type Anchor = typeof anchor
declare module '../../shell/ui.ts' {
  interface UI extends Anchor {}
}
