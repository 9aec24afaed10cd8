// What the player is told of a shadow that opens an eidolon, and of the materials that an old save was given back.
import { Gfx } from '../../../art/gfx.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { TRACE_PATH_LINES, TRACES } from '../../../core/content/traces.ts'
import { extend } from '../../../core/extend.ts'
import { t, tr } from '../../../core/language.ts'
import { HGT, W } from '../../../shell/constants.ts'
import { UI } from '../../../shell/ui.ts'
import { useShadow } from '../../../world/growth/traces.ts'
import { itemList } from '../widgets/parts.ts'

const NOTICE_W = 440
const LINE = 15

const notices = extend(UI, {
  /** Spends a shadow on an eidolon of the player's hero. */
  useShadowFlow(id: string): boolean {
    const game = this.game!
    const { roster, inv, mcPath } = game.state
    if (!useShadow(game, id)) {
      const { name } = ITEMS[id]
      this.sfx('deny')
      this.toast(inv.items[id] ? 'Все Эйдолоны этого Пути уже открыты.' : t(`Нет предмета «${name}».`, `You have no ${name}.`))
      return false
    }
    const [kit, line] = TRACES.grobrax.shadow === id ? ['grobrax', 'shyhax'] : ['grobrax_p', 'glaiqua']
    const count = kit === mcPath ? roster.grobrax.eid : roster.grobrax.eidBy?.[kit]
    const [, path] = TRACE_PATH_LINES[line]
    this.sfx('star4')
    this.toast(
      t(`Эйдолон Гробракс на Пути ${path}: ${count} из 6.`, `Grobrax's Eidolon on the Path of ${tr(path)}: ${count} of 6.`),
    )
    return true
  },

  /** Opens once in a game; true when it does. */
  traceBackNotice(): boolean {
    const { state } = this.game!
    if (!state.trBack || state.trBackSeen) return false
    state.trBackSeen = true
    const given = itemList(Object.entries(state.trBack))
    const text = t(
      `Следы героев экипажа открыты до потолка их уровня. За то, что вы уже прошли, начислено: ${given}.`,
      `Your crew's Traces are unlocked as far as their levels allow. For what you have already cleared, you receive: ${given}.`,
    )
    const close = (): void => {
      this.drop(screen)
      this.sfx('confirm')
    }
    const screen = this.push({
      name: 'traces given',
      toastFoot: 478,
      draw: (c) => {
        const lines = this.wrap(text, NOTICE_W - 40)
        const h = 80 + LINE * lines.length
        const [x, y] = [(W - NOTICE_W) / 2, Math.round((HGT - h) / 2)]
        this.win(x, y, NOTICE_W, h, { title: 'Патч 1.6: Следы', alpha: 1 })
        Gfx.menuIcon(c, 'traces', W / 2 - 16, y + 12)
        lines.forEach((line, i) => {
          this.text(line, x + 20, y + 48 + LINE * i)
        })
        this.hints([['Enter', 'Понятно']], W / 2, y + h - 24, { align: 'center' })
        this.hit(this.left, 0, this.vw, HGT, close)
      },
      key: (key) => {
        if (key === 'ok' || key === 'back') close()
      },
    })
    return true
  },
})

type Notices = typeof notices
declare module '../../../shell/ui.ts' {
  interface UI extends Notices {}
}
