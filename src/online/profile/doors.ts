// The ways from the phone to the player's own card.
import type { Context } from '../../art/canvas.ts'
import { rect } from '../../art/shapes.ts'
import { wrap } from '../../core/extend.ts'
import { phoneSkin } from '../../screens/phone/menu/phone.ts'
import { C } from '../../shell/constants.ts'
import { BODY, PHONE_MENU } from '../../shell/menu/phone-doors.ts'
import { typedText } from '../../shell/typed-text.ts'
import { UI } from '../../shell/ui.ts'
import { openProfile } from './own-profile.ts'

PHONE_MENU.push({ at: 1, plan: (ui) => ({ label: 'Профиль Гробракс', icon: 'chars', fn: () => openProfile(ui) }) })

/** The signature in the head of the phone whose body stands at (x, y). */
function phoneSign(ui: UI, c: Context, x: number, y: number, w: number): void {
  const [left, top, width] = [x + 74, y + 65, w - 86]
  const sign = ui.game?.state.profile?.sign
  rect(c, 'rgba(0,0,0,0.35)', left, top, width, 15)
  if (sign) typedText(ui, sign, left + 4, top + 3, width - 8, { size: 10 })
  else ui.text('Просмотр профиля', left + 4, top + 3, { size: 10, col: phoneSkin(ui).wall ? C.sub : C.dim })
  ui.hit(left, top, width, 15, () => openProfile(ui))
}

wrap(
  UI,
  'drawPhoneHead',
  (previous) =>
    function (c) {
      previous.call(this, c)
      const { x, y, w } = BODY
      this.hit(x + 12, y + 28, 52, 52, () => openProfile(this))
      phoneSign(this, c, x, y, w)
    },
)
