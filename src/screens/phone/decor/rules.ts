// Which looks of the phone the player owns and uses, and the letter that brings the first new one.
import { BRAND } from '../../../core/brand.ts'
import { MAIL } from '../../../core/content/mail.ts'
import { PHONE_SKINS } from '../../../core/content/wardrobe.ts'
import type { Game } from '../../../world/game.ts'
import { ownRecord } from '../../../world/state.ts'
import './letter.en.ts'

/**
 * Keeps the skin in use in game.state.phoneSkin and checks ownership both when it is written and
 * when it is read. Because of the second check, callers of phoneSkinId get an owned id even if the
 * stored one is missing or no longer valid. Loading the module also registers the field and adds
 * the letter to MAIL.
 */
const PLAIN = 'express'

ownRecord('phoneSkin', () => PLAIN)

MAIL.push({
  id: 'v17_growth',
  from: BRAND.team,
  title: 'Версия 1.7: есть куда расти',
  need: 'express_intro',
  give: { skin: 'nexttoyou', credits: 30000, items: { aether3: 20, core1: 5, legion1: 5, silver1: 5, ancient1: 5 } },
  text: [
    'Здравствуйте, Гробракс! Пока вы носили чужие чемоданы, мы кое-что переставили в вагоне.',
    'У возвышения теперь свой экран. Когда герой упрётся в потолок уровня, там видно, чего не хватает и где это водится. Немного материалов на первый раз мы приложили.',
    'Всё, что вы успели вырастить раньше, осталось при вас: каждому герою и конусу зачтена ступень возвышения по его уровню. Доплачивать не нужно, проводник проверял дважды.',
    'А на смартфоне появилась кнопка «…». За ней профиль, обои, наряды и промокоды. Первые обои уже в этом письме. Хидрескан позировал для них сам и просит не закрывать ему уши значками.',
  ],
})

export function ownsSkin(game: Game, id: string): boolean {
  // PLAIN is owned without an entry in phoneSkins. Object.hasOwn rejects inherited names such as
  // 'toString', and !! turns the undefined of a missing list into false.
  return id === PLAIN || (Object.hasOwn(PHONE_SKINS, id) && !!game.state.phoneSkins?.includes(id))
}

export function setPhoneSkin(game: Game, id: string): boolean {
  if (!ownsSkin(game, id)) return false
  game.state.phoneSkin = id
  return true
}

export function phoneSkinId(game: Game): string {
  const { phoneSkin = PLAIN } = game.state
  // The fallback is only returned, not stored, so the saved id counts again once it is owned.
  return ownsSkin(game, phoneSkin) ? phoneSkin : PLAIN
}

declare module '../../../world/state.ts' {
  interface GameState {
    /** The chosen look of the phone. */
    phoneSkin?: string
  }
}
