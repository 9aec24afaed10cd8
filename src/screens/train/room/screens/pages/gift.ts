// The housewarming gift: one hero out of twelve, once.
import type { Context } from '../../../../../art/canvas.ts'
import { paintGradually } from '../../../../../art/first-sight.ts'
import { Gfx } from '../../../../../art/gfx.ts'
import { RARITY, rarityCell } from '../../../../../art/icons/rarity.ts'
import { lookOf } from '../../../../../art/people/look-of.ts'
import { rect } from '../../../../../art/shapes.ts'
import { CHARS } from '../../../../../core/content/heroes.ts'
import { ELEMENTS, PATHS } from '../../../../../core/elements.ts'
import { inLang, t } from '../../../../../core/language.ts'
import { C } from '../../../../../shell/constants.ts'
import { GLANCE } from '../../../../../shell/ui.ts'
import type { Hint } from '../../../../../shell/widgets/marks.ts'
import type { Game } from '../../../../../world/game.ts'
import { guideOwned } from '../../../../../world/guide/chosen.ts'
import { claimRoomChar, roomCharReady } from '../../rules/claims.ts'
import { roomStars } from '../../rules/furnishing.ts'
import { roomOf } from '../../rules/record.ts'
import { ROOM_REWARDS } from '../../tables/index.ts'
import type { RoomEvent, RoomPage } from '../event.ts'
import { box, CENTRED, fitted, lines, panel, say, sideways, spacePage, upDown } from '../parts.ts'

const HINTS: Hint[] = [
  ['←↑↓→', 'Персонаж'],
  ['Enter', 'Выбрать'],
  ['Esc', 'Назад'],
]
const COLUMNS = 4
const ALL_EIDOLONS = 6

const shortName = (id: string): string => CHARS[id].short ?? CHARS[id].name

function claimChar({ ui, game, chIdx }: RoomEvent): void {
  const got = claimRoomChar(game, ROOM_REWARDS.chars[chIdx])?.join(', ')
  if (got) say(ui, 'star4', `${t('Подарок новоселья: ', 'Housewarming gift: ')}${inLang(got)}!`)
  else
    say(
      ui,
      'deny',
      roomOf(game.state).charGot ? 'Подарок новоселья уже получен.' : 'Сначала достигните 10/30★ обустройства комнаты.',
    )
}

/** The hero's eidolons; a guest has yet to join. */
const eidolonsOf = (game: Game, id: string): number | undefined => (guideOwned(game, id) ? game.state.roster[id].eid : undefined)

function rosterState(game: Game, id: string): [text: string, col: string] {
  const eid = eidolonsOf(game, id)
  if (roomOf(game.state).charGot === id) return ['Выбран!', C.ok]
  if (eid === undefined) return ['Новый', '#80e8ff']
  return [t('Эйд. ', 'Eid. ') + (eid < ALL_EIDOLONS ? `${eid} → ${eid + 1}` : ALL_EIDOLONS), C.sub]
}

function noteOf(game: Game, id: string): string {
  const { charGot } = roomOf(game.state)
  const eid = eidolonsOf(game, id)
  const stars = roomStars(game)
  if (charGot) return `${t('Подарок получен: ', 'Gift received: ')}${CHARS[charGot]?.name ?? charGot}.`
  if (!roomCharReady(game)) {
    return t(
      `Достигните 10/30★ обустройства комнаты (сейчас ${stars}/30★), чтобы пригласить персонажа.`,
      `Furnish the room to 10/30★ (now ${stars}/30★) to invite a character.`,
    )
  }
  if (eid === undefined) return 'Персонаж присоединится к вашему экипажу!'
  if (eid >= ALL_EIDOLONS) return 'У персонажа уже все 6 Эйдолонов: вы получите 20 неугасаемого звёздного света.'
  return t(
    `Персонаж уже в отряде: вы получите Эйдолон ${eid + 1} и звёздный свет.`,
    `Already on your team: you will receive Eidolon ${eid + 1} and starlight.`,
  )
}

function drawCell(s: RoomEvent, c: Context, id: string, i: number): void {
  const { ui, game } = s
  const [x, y] = [28 + 90 * (i % COLUMNS), 68 + 124 * Math.floor(i / COLUMNS)]
  const lit = i === s.chIdx
  if (lit) panel(c, box(x - 2, y - 2, 88, 118), C.brassHi)
  rarityCell(c, x, y, 84, 114, 4)
  Gfx.drawPortraitSoon(c, lookOf(id, game), x + 8, y + 6, 68)
  Gfx.elemIcon(c, CHARS[id].elem, x + 12, y + 12, 6)
  rect(c, 'rgba(8,10,26,0.88)', x + 2, y + 80, 80, 32)
  fitted(ui, shortName(id), x + 42, y + 83, 78, { size: 10, bold: lit, col: lit ? C.gold : C.cream, ...CENTRED })
  const [state, col] = rosterState(game, id)
  ui.text(state, x + 42, y + 98, { size: 9, col, ...CENTRED })
  const press = (): void => {
    if (i !== s.chIdx || !roomCharReady(game)) s.select('chIdx', i)
    // The second of two quick clicks chooses the hero once more.
    else if (ui.looked >= ui.clickedAt + GLANCE) claimChar(s)
  }
  ui.hit(x, y, 84, 114, press, { spends: lit })
}

function drawDetail(s: RoomEvent, c: Context, id: string): void {
  const { ui, game } = s
  const { name, path, elem } = CHARS[id]
  const ready = roomCharReady(game)
  const taken = !!roomOf(game.state).charGot
  ui.win(400, 42, 224, 408)
  ui.platform(c, 512, 240, 64)
  paintGradually(() => Gfx.drawFigure(c, lookOf(id, game), 512, 244, 2.5))
  fitted(ui, name, 512, 260, 208, { size: 16, bold: true, serif: true, col: C.gold, ...CENTRED })
  fitted(ui, `★★★★ · ${PATHS[path].name} · ${ELEMENTS[elem].name}`, 512, 282, 208, { size: 10, col: RARITY[4], ...CENTRED })
  lines(ui, noteOf(game, id), 414, 310, 196, { size: 10, step: 14, most: 5, col: taken ? C.ok : ready ? C.cream : C.sub })
  const label = taken ? 'Уже получен' : ready ? t('Пригласить: ', 'Invite: ') + shortName(id) : 'Нужно 10/30★'
  ui.button(416, 402, 192, 32, label, () => claimChar(s), { bold: true, active: ready, disabled: !ready })
}

function drawCharPick(s: RoomEvent, c: Context): void {
  const { ui } = s
  spacePage(ui, c, 'Персонаж 4★ в подарок новоселья')
  ui.closeBtn(608, 10, () => s.setMode('hub'))
  ui.win(16, 42, 376, 408, { title: 'Пул Станции «Кайскин», Мабрески и Гретакса' })
  ROOM_REWARDS.chars.forEach((id, i) => {
    drawCell(s, c, id, i)
  })
  drawDetail(s, c, ROOM_REWARDS.chars[s.chIdx])
  ui.hints(HINTS, 14, 464)
}

export const GIFT: RoomPage = {
  draw: drawCharPick,
  decides: () => 'gift',
  key(s, key) {
    if (key === 'back') s.setMode('hub')
    else if (key === 'ok') claimChar(s)
    else s.step('chIdx', sideways(key) + COLUMNS * upDown(key), ROOM_REWARDS.chars.length)
  },
}
