// What a profile card tells: the player's own, from the game, and the rows of another player's card.
import { type Context, context2d, mkCanvas } from '../../art/canvas.ts'
import { paintingsPutOff, pictureAwaited } from '../../art/first-sight.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { lasting } from '../../core/cache.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { inLang, t } from '../../core/language.ts'
import { clean } from '../../link/clean.ts'
import { profileAvatar, profileSlots, profileStageHero } from '../../screens/phone/profile/card.ts'
import { profileCollections, profileMerits } from '../../screens/phone/profile/summaries.ts'
import { HGT, W, WIDE_W } from '../../shell/constants.ts'
import { profileUid } from '../../shell/link/signal.ts'
import type { UI } from '../../shell/ui.ts'
import { playerProfile, profileLogText } from '../../world/profile/log.ts'
import { COLLECTIONS, MERITS } from '../../world/profile/sums.ts'
import type { HeroView, ProfileSource } from '../presence/views.ts'
import { paintRoom } from './room.ts'
import { type ProfileStop, stopsOf } from './stops.ts'

const DAY = 86_400_000
const MOST_DAYS = 9999
const ROW_ID_LENGTH = 20

/**
 * The hero 'grobrax' bears the name kept by the running game, so ui.game must be set for that key.
 * Other keys must exist in CHARS, and the full name serves where there is no short one.
 */
export function heroTitle(ui: UI, key: string): string {
  return key === 'grobrax' ? ui.game!.heroName() : (CHARS[key].short ?? CHARS[key].name)
}

/**
 * Needs a running game. Name, level, birthday, looks and log lines are read once, when the source
 * is made; merits, coll, slot and view ask the game again at each call, so they follow later
 * changes.
 */
export function profileSource(ui: UI): ProfileSource {
  const game = ui.game!
  const { name, tl } = game.state
  const { bday, sign, log } = playerProfile(game)
  const lookOfKey = (key: string) => lookOf(game.kitOf(key), game)
  const view = (key: string | null | undefined): HeroView | undefined => {
    // No key, or a hero who isn't in the roster, gives undefined, which the painters show as an
    // empty slot.
    const entry = key && game.state.roster[key]
    if (!entry) return undefined
    const { rarity, elem, path } = CHARS[game.kitOf(key)]
    return { rarity, elem, path, lvl: entry.lvl, eid: entry.eid, look: lookOfKey(key), title: heroTitle(ui, key) }
  }
  const stage = profileStageHero(game)
  return {
    own: true,
    name,
    tl: tl?.lvl ?? 1,
    bday,
    uid: profileUid(),
    sign,
    avatarLook: lookOfKey(profileAvatar(game)),
    stageLook: lookOfKey(stage),
    stageTitle: heroTitle(ui, stage),
    log: log.map((entry) => `${profileAgo(ui, entry.at)} ${inLang(profileLogText(entry))}`),
    merits: () => profileMerits(game),
    coll: () => profileCollections(game),
    slot: (list, i) => view(profileSlots(game)[list][i]),
    view,
  }
}

export function profileStops(ui: UI, tab: number): readonly ProfileStop[] {
  return stopsOf(tab, ui.wide())
}

/** The room in the size of the stage. */
const profileRoom = (width: number, stageX: number): (() => HTMLCanvasElement) =>
  lasting(() => {
    const canvas = mkCanvas(width, HGT)
    paintRoom(context2d(canvas), width, stageX)
    pictureAwaited()
    return canvas
  })
const profileRoomCv = profileRoom(W, 200)
/**
 * The wide canvas is wider by WIDE_W - W, and half of that shifts the stage. The bases 200 and 156
 * put its middle at 308 and 264, the middles of the two 'room' stops, so stage and stop must be
 * moved together.
 */
const profileRoomWideCv = profileRoom(WIDE_W, 156 + (WIDE_W - W) / 2)

/** False in the frame that paints it for the first time: everything else comes in the next ones. */
export function drawProfileRoom(ui: UI, c: Context): boolean {
  // Has to be read before the drawing, which may paint the room and call pictureAwaited. A value
  // that differs afterwards tells that this frame did the painting.
  const awaited = paintingsPutOff()
  c.drawImage(ui.wide() ? profileRoomWideCv() : profileRoomCv(), ui.left, 0)
  return paintingsPutOff() === awaited
}

/** How long ago it was, in days. */
export function profileAgo(ui: UI, at: number): string {
  // Whole days only: 47 hours give 1. Less than a day, or a time ahead of the clock, comes out as
  // 0 or below and reads as today; the top is 9999. The game's clock goes before the system's.
  const days = Math.min(MOST_DAYS, Math.floor(((ui.game?.now() ?? Date.now()) - at) / DAY))
  return days > 0 ? t(`${days} д. назад`, `${days} d ago`) : inLang('Сегодня')
}

/** The rows of another player's card with their labels. */
export function friendRows<Row extends { id: string }>(
  rows: readonly Row[],
  kind: 'merit' | 'coll',
): (Row & { label: string })[] {
  // The rows arrive with ids but no labels, so the labels come from this game's own tables. An id
  // that isn't in them stands in as its own label, after passing through clean with a length of
  // 20.
  const entries = kind === 'merit' ? MERITS : COLLECTIONS
  return rows.map((row) => ({
    ...row,
    label: entries.find(({ id }) => id === row.id)?.label ?? clean(row.id, ROW_ID_LENGTH),
  }))
}
