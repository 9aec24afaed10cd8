import { MAIL } from '../../core/content/mail.ts'
import { HIDRESKAN_OUTFITS } from '../../core/content/wardrobe.ts'
import type { Looks, Scene } from '../../look.ts'
import { openTextEntry } from '../../shell/entry/entry.ts'
import type { UI } from '../../shell/ui.ts'
import type { Game } from '../../world/game.ts'
import { rich } from '../../world/test-rich-save.ts'
import { openWardrobe } from '../supply/wardrobe/screen.ts'
import { paintWall, WALL } from './decor/painted-wall.ts'
import { setPhoneSkin } from './decor/rules.ts'
import { openPhoneDecor } from './decor/screen.ts'
import { openMail } from './mail/inbox.ts'
import { mailLetter } from './mail/letter.ts'
import { setProfileSign } from './profile/card.ts'
import { openPromo } from './promo/dialog.ts'
import { redeemPromo } from './promo/rules.ts'

const aboard = (open: (ui: UI, game: Game) => unknown, play = '0.2'): Scene => ({
  show(ui) {
    ui.newGame()
    ui.banner = undefined
    ui.game!.state.flags.express_intro = true
    open(ui, ui.game!)
  },
  play,
})

/** The inbox with this letter on top. */
const letter = (id: string, play?: string): Scene =>
  aboard((ui, game) => {
    game.mailSync()
    game.state.mail[id] = { read: false, got: false, at: game.now() + 1 }
    openMail(ui)
  }, play)

function decorate(game: Game): void {
  game.give({ skin: 'nexttoyou' })
  setPhoneSkin(game, 'nexttoyou')
  setProfileSign(game, 'Щедрейший ШШШШШШШШШШШШШШШШШШШШ багаж')
}

const LETTERS = [...'абвгдеёжзийклмнопрстуфхцчшщъыьэюя.,!?-:;()«»']

export default {
  'phone-menu': aboard((ui) => ui.openMenu(), 'Tab ArrowDown*2 0.2'),
  'phone-wallpaper': aboard((ui, game) => {
    decorate(game)
    ui.openMenu()
  }),
  'phone-wall-painted': { size: [WALL.w, WALL.h], paint: paintWall },
  'phone-decor': aboard((ui) => openPhoneDecor(ui), 'ArrowRight 0.2'),
  'phone-mail': rich(openMail, 'ArrowDown Enter 4'),
  'phone-mail-gifts': letter('v17_growth', 'ArrowRight 0.2'),
  'phone-mail-costumes': aboard((ui) => {
    const give = { outfit: 'dashas_snowball', hidreskan: Object.keys(HIDRESKAN_OUTFITS).slice(0, 3) }
    const entry = { m: { ...MAIL[0], give }, st: { read: true, got: false, at: 0 } }
    const draw = (c: CanvasRenderingContext2D): void => {
      ui.fullBg(c)
      mailLetter(ui, c, entry, () => ui.pop(), {}, {})
    }
    ui.push({ full: true, draw, key: () => ui.pop() })
  }),
  'phone-mail-long': letter('v16_glaiklor', 'PageDown 0.2'),
  'phone-mail-delete': letter('welcome', 'Enter 4 Delete 0.2'),
  'phone-mail-empty': aboard((ui, game) => {
    for (const { id } of MAIL) game.state.mail[id] = { read: true, got: true, at: 0, gone: true }
    openMail(ui)
  }),
  'phone-promo': aboard((ui, game) => {
    redeemPromo(game, 'VASKINO27')
    ui.openMenu()
    openPromo(ui)
  }, 'type:keltur41 Enter type:bronk Enter 0.2'),
  'phone-entry-pages': aboard(
    (ui, game) =>
      openTextEntry(ui, {
        title: 'Профиль Гробракс',
        max: 40,
        value: 'Щедрейший ШШШШШШШШШШШШШШШШШШШШ багаж',
        cols: 11,
        pages: [
          { label: 'абв', grid: LETTERS },
          { label: 'АБВ', grid: LETTERS.map((cell) => cell.toUpperCase()) },
        ],
        read: (_code, event) => (event?.key.length === 1 ? event.key : undefined),
        okLabel: 'Готово',
        submit: (value) => setProfileSign(game, value),
      }),
    'ArrowUp 0.2',
  ),
  'phone-wardrobe': aboard((ui, game) => {
    game.state.outfits = ['dashas_snowball', 'grobrax_trashlord']
    openWardrobe(ui)
  }, '0.5'),
} satisfies Looks
