// The box of the hidden banner: a test heroine, her cone, and how much of both the player has.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { RARITY } from '../../art/icons/rarity.ts'
import { ell } from '../../art/shapes.ts'
import { BANNERS } from '../../core/content/banners.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { ELEMENTS, PATHS } from '../../core/elements.ts'
import { inLang, t } from '../../core/language.ts'
import { openConeView } from '../../screens/roster/cones/view.ts'
import { still } from '../../shell/still.ts'
import type { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import type { Game } from '../../world/game.ts'
import { isWide, standHero, titleLines, within } from '../pages/kit.ts'
import { evPicker } from '../pages/picker.ts'
import type { BannerBox, Choose } from '../screen/families.ts'
import { BACKDROPS, heroineX, paintGlass, paintSky, styleOf } from './backdrop.ts'

/**
 * The top is measured from the box's upper edge, before the card's slow bobbing is added.
 */
const CARD = { w: 104, h: 146, top: 62 }
const RULES = ['5★: только эта пара, строго по очереди.', '3★ и 4★: статисты, в сохранение не идут.']
const COMPLETE = 'Эйдолоны и наложения открыты, дальше только копии.'

/** The heroine's eidolon and the best copy of her cone; nothing where the player has none. */
function owned({ state }: Game, hero: string, cone: string): { eid: number | undefined; sup: number } {
  let sup = 0
  // A copy counts as at least 1, so 0 can only mean that the player has no such cone. Copies at 1
  // and 3 give 3.
  for (const copy of state.inv.cones) if (copy.id === cone) sup = Math.max(sup, copy.sup || 1)
  return { eid: state.roster[hero]?.eid, sup }
}

/**
 * Paints the texts left of the cone card. The hero must be a star of the lab banner, since its row
 * is read without a check; labBanner makes sure of that before it calls.
 */
function paintColumn(ui: UI, g: Context, box: BannerBox, hero: string, { eid, sup }: ReturnType<typeof owned>): void {
  const { title, cone = '' } = BANNERS.lab.stars![hero]
  const { name, elem, path } = CHARS[hero]
  const style = styleOf(hero)
  // A wide box gives the column 50 more: the stars then end at bx + 276 instead of bx + 226, and
  // the rules wrap at 264 instead of 214.
  const [x, y, more] = [box.bx + 22, box.by, isWide(box) ? 50 : 0]
  const right = box.bx + 226 + more
  const stars = (top: number): void => ui.text('★★★★★', right, top, { size: 10, align: 'right', col: RARITY[5] })
  const small = { size: 10, col: style.sub }
  ui.text('ЗАКРЫТЫЙ ТЕСТ · Klusaihax', x, y + 16, { size: 10, bold: true, col: style.mark })
  // Each further line is 26 lower and 2 smaller: size 22 at y + 34, then size 20 at y + 60.
  titleLines(title).forEach((line, i) => {
    ui.text(line, x, y + 34 + 26 * i, { size: 22 - 2 * i, bold: true, serif: true, col: style.title })
  })

  Gfx.elemIcon(g, elem, x + 7, y + 107, 7)
  ui.text(name, x + 20, y + 100, { size: 14, bold: true, col: style.title })
  stars(y + 102)
  Gfx.pathIcon(g, path, x + 1, y + 119, 12, style.sub)
  // The test is for undefined and not for a falsy value, because eidolon 0 belongs to a hero who
  // is in the crew.
  const crew = eid === undefined ? t(' · нет в экипаже', ' · not in the crew') : inLang(' · эйдолон ') + eid
  ui.text(`${PATHS[path].name} · ${ELEMENTS[elem].name}${crew}`, x + 20, y + 120, small)

  Gfx.pathIcon(g, CONES[cone].path, x + 1, y + 146, 12, style.title)
  ui.text(ui.fitText(CONES[cone].name, 12, 180 + more, true), x + 20, y + 146, { bold: true, col: style.title })
  stars(y + 164)
  ui.text(t('Световой конус', 'Light cone') + (sup ? ` · S${sup}` : inLang(' · нет')), x + 20, y + 164, small)

  // The extra line needs both at their top, eidolon 6 and superimposition 5. It becomes the third
  // rule, at y + 252, in the accent colour.
  const rules = eid === 6 && sup === 5 ? [...RULES, COMPLETE] : RULES
  rules.forEach((rule, i) => {
    paragraph(ui, rule, x, y + 196 + 28 * i, 214 + more, 99, {
      ...small,
      step: 12,
      ...(rule === COMPLETE && { col: style.mark }),
    })
  })
}

function labBackdrop(ui: UI, c: Context, id: string, bx: number, by: number, bw: number, bh: number, time: number): void {
  const [box, style, own] = [{ bx, by, bw, bh }, styleOf(id), BACKDROPS[id]]
  // A scenery of her own gets the time and can move, so it is drawn directly. The plain sky
  // doesn't depend on time and goes through a still named after the star.
  if (own) own(c, box, time)
  else still(ui, c, `lab sky ${id}`, box, (g) => paintSky(g, box, style))
  // The glass lies over either backdrop and looks the same for each star, so its name has no id.
  still(ui, c, 'lab glass', box, (g) => paintGlass(g, box))
}

/**
 * Draws from back to front: backdrop, heroine, cone card, text column and star picker.
 */
export function labBanner(ui: UI, c: Context, bx: number, by: number, bw: number, bh: number, id: string, pick: Choose): void {
  const { game, t: time } = ui
  const cone = BANNERS.lab.stars?.[id]?.cone
  // Without a game or a cone for this id nothing is drawn. The code below relies on both.
  if (!game || !cone) return
  const box = { bx, by, bw, bh }
  labBackdrop(ui, c, id, bx, by, bw, bh, time)
  within(c, box, () => {
    ell(c, 'rgba(255, 255, 255, 0.16)', heroineX(box), by + bh - 10, 70, 10)
    standHero(ui, c, id, heroineX(box), by + bh - 10, 3)
  })
  // The card drifts up to 2 pixels up and down, rounded to whole pixels. The click area uses the
  // same y and so follows it.
  const [x, y] = [bx + (isWide(box) ? 326 : 256), by + CARD.top + Math.round(2 * Math.sin(1.3 * time))]
  Gfx.drawConeCard(c, cone, x, y, CARD.w, CARD.h, { tilt: -0.05 })
  ui.hit(x, y, CARD.w, CARD.h, () => openConeView(ui, cone))
  const has = owned(game, id, cone)
  // The name holds the eidolon and the superimposition, so a change in either asks for a new
  // painting. The width ends where the card begins, 326 or 256 from the left.
  still(ui, c, `lab ${id} ${has.eid} ${has.sup}`, { ...box, bw: x - bx }, (g) => paintColumn(ui, g, box, id, has))
  evPicker(ui, c, bx + bw - 62, by + 12, id, pick, 'lab')
}
