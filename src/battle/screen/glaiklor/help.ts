// Three pages over the battle that explain the Glaiklor Path. The battle waits while they are open.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { extend } from '../../../core/extend.ts'
import { C, HGT } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import { UI } from '../../../shell/ui.ts'
import { PINK } from '../../glaiklor/formulas.ts'

const GLAIKLOR_HELP = [
  {
    mask: 'punch',
    title: 'Юмор',
    text: 'Юмор общий на весь отряд. Его приносят способности Пугригре и любая неудача в бою, своя или чужая: промах, провал, отражённый эффект.',
  },
  {
    mask: 'plolok',
    title: 'Плолок и Миг Плолок',
    text: 'Пока есть Юмор, в очереди ходов стоит Плолок. В его ход, Миг Плолок, герои Пути применяют навык Глайклор: чем больше Юмора, тем сильнее удар.',
  },
  {
    mask: 'stat',
    title: 'Настоящий хит',
    text: 'После Мига весь Юмор становится Настоящим хитом каждого героя Пути на два его хода. Пока хит держится, «Кража», «Связывание» и абсолютная техника Пугригре добавляют урон Глайклор.',
  },
] as const

const LAST = GLAIKLOR_HELP.length - 1

const help = extend(UI, {
  drawElHelp(c: Context): void {
    const page = this.bt?.elHelp?.page
    if (page === undefined) return
    const { mask, title, text } = GLAIKLOR_HELP[page]
    c.fillStyle = 'rgba(0, 0, 0, 0.55)'
    c.fillRect(this.left, 0, this.vw, HGT)
    this.win(130, 120, 380, 196, { border: PINK, title: `Путь Глайклор · ${page + 1}/${GLAIKLOR_HELP.length}` })
    Gfx.plolokMask(c, mask, 148, 160, 48)
    this.text(title, 210, 160, { size: 14, bold: true, serif: true, col: PINK })
    this.wrap(text, 280, 11).forEach((line, i) => {
      this.text(line, 210, 184 + 15 * i, { size: 11 })
    })
    const footer = page < LAST ? 'Enter: дальше · Esc: закрыть' : 'Enter: в бой'
    this.text(footer, 320, 290, { size: 10, align: 'center', col: C.sub })
    this.hit(this.left, 0, this.vw, HGT, () => this.elHelpKey('ok'))
  },

  elHelpKey(key: Key | undefined): void {
    const { bt, game } = this
    if (!bt?.elHelp) return
    if (key === 'ok' && bt.elHelp.page < LAST) {
      bt.elHelp.page++
      this.sfx('select')
    } else if (key === 'ok' || key === 'back') {
      bt.elHelp = null
      if (game) game.state.flags.seen_glaiklor = true
      this.sfx('confirm')
    }
  },
})

type Help = typeof help
declare module '../../../shell/ui.ts' {
  interface UI extends Help {}
}
