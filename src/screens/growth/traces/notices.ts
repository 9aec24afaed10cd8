// What the player is told of a shadow that opens an eidolon, and of the materials that an old save was given back.
import { Gfx } from '../../../art/gfx.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { TRACE_PATH_LINES, TRACES } from '../../../core/content/traces.ts'
import { t, tr } from '../../../core/language.ts'
import { HGT, W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { useShadow } from '../../../world/growth/traces.ts'
import { itemList } from '../widgets/parts.ts'

const NOTICE_W = 440
const LINE = 15

/** Spends a shadow on an eidolon of the player's hero. */
export function useShadowFlow(ui: UI, id: string): boolean {
  const game = ui.game!
  const { roster, inv, mcPath } = game.state
  // `useShadow` does the spending and its result decides the rest. On a refusal the bag tells the
  // reason: if the item is still held, the eidolons are all open; if not, there was nothing to
  // spend.
  if (!useShadow(game, id)) {
    const { name } = ITEMS[id]
    ui.sfx('deny')
    ui.toast(inv.items[id] ? 'Все Эйдолоны этого Пути уже открыты.' : t(`Нет предмета «${name}».`, `You have no ${name}.`))
    return false
  }
  // Any id but the shadow of `grobrax` is taken to belong to `grobrax_p`. The second value is the
  // key under which the path's name is found.
  const [kit, line] = TRACES.grobrax.shadow === id ? ['grobrax', 'shyhax'] : ['grobrax_p', 'glaiqua']
  // The count of the path now being played is in `eid`, that of the other one in `eidBy`.
  const count = kit === mcPath ? roster.grobrax.eid : roster.grobrax.eidBy?.[kit]
  const [, path] = TRACE_PATH_LINES[line]
  ui.sfx('star4')
  ui.toast(t(`Эйдолон Гробракс на Пути ${path}: ${count} из 6.`, `Grobrax's Eidolon on the Path of ${tr(path)}: ${count} of 6.`))
  return true
}

/** Opens once in a game; true when it does. */
export function traceBackNotice(ui: UI): boolean {
  const { state } = ui.game!
  if (!state.trBack || state.trBackSeen) return false
  // Marked before the window opens, so a second call returns false even while the first window is
  // still up.
  state.trBackSeen = true
  const given = itemList(Object.entries(state.trBack))
  const text = t(
    `Следы героев экипажа открыты до потолка их уровня. За то, что вы уже прошли, начислено: ${given}.`,
    `Your crew's Traces are unlocked as far as their levels allow. For what you have already cleared, you receive: ${given}.`,
  )
  // Uses `screen`, which is assigned below, so it must not run before `push` has returned.
  const close = (): void => {
    ui.drop(screen)
    ui.sfx('confirm')
  }
  const screen = ui.push({
    name: 'traces given',
    draw: (c) => {
      const lines = ui.wrap(text, NOTICE_W - 40)
      // The window grows with the wrapped text: four lines make it 80 + 60 = 140 high.
      const h = 80 + LINE * lines.length
      const [x, y] = [(W - NOTICE_W) / 2, Math.round((HGT - h) / 2)]
      ui.win(x, y, NOTICE_W, h, { title: 'Патч 1.6: Следы', alpha: 1 })
      Gfx.menuIcon(c, 'traces', W / 2 - 16, y + 12)
      lines.forEach((line, i) => {
        ui.text(line, x + 20, y + 48 + LINE * i)
      })
      ui.hints([['Enter', 'Понятно']], W / 2, y + h - 24, { align: 'center' })
      // The zone spans the whole view, so a click outside the window closes it too.
      ui.hit(ui.left, 0, ui.vw, HGT, close)
    },
    key: (key) => {
      if (key === 'ok' || key === 'back') close()
    },
  })
  return true
}
