// How the great moments of a run's fight are shown.

import { floatAt } from '../../../../battle/screen/apply-event.ts'
import { shakeAtLeast, shout } from '../../../../battle/screen/cues.ts'
import { showEvents } from '../../../../battle/screen/on-screen.ts'
import { inLang } from '../../../../core/language.ts'
import { W } from '../../../../shell/constants.ts'
import { PHASE_FX } from '../../tables/rivals.ts'

type Words = readonly [text: string, sub: string, col: string]

/** The bonds at the height of their power. */
const BOND_WORDS: Readonly<Record<string, Words | undefined>> = {
  express: ['REDEZUDI ZEZEVIRA', 'Экипаж экспресса', '#c8a8ff'],
  mabreska: ['ДВИГАТЕЛЬ СОЗИДАНИЯ', 'Мабреска', '#ff9a4a'],
  pugrigre: ['УДАЧНЫЙ ДЕНЬ', 'Отряд Пугригре', '#9affb0'],
  saihy: ['ОБЩАЯ АТАКА', 'Команда расследования', '#ffd060'],
  tromito: ['ВЫХОД НА БИС', 'Тромито', '#ff8ac8'],
  break: ['УДАРНАЯ ВОЛНА', 'Пробитие', '#ffffff'],
}

/** Phases with words of their own; the others are told as their table has them. */
const PHASE_WORDS: Readonly<Record<string, Words | undefined>> = {
  aura: ['АУРА ГАРНИЗОНА', 'Сломайте щит Трикешал', '#8ad0ff'],
  auraBreak: ['АУРА РАЗБИТА', 'Все враги пробиты', '#ffffff'],
  wrath: ['ГНЕВ ЗИМНИХ СВЯТЫХ', 'Трирасом наносит больше урона', '#bfe8ff'],
}

const NEAR_TIME = 1.2
const firstSentence = (text: string): string => text.split(/\.(?:\s|$)/, 1)[0]

/** The HUD reads the value itself. */
const seen = (): void => {}

showEvents({
  yurmNear(ui, { u, cost }, bt) {
    bt.yurmNear = { cost, t: NEAR_TIME }
    floatAt(ui, u, 'О ГИБЕЛИ', '#ffffff', 16)
    bt.flash.set(u, 0.5)
    ui.sfx('deny')
  },

  yurmBond(ui, { k }, bt) {
    const words = BOND_WORDS[k]
    if (words) shout(bt, ...words, 0.9)
    ui.sfx('ult')
  },

  yurmPhase(ui, { k }, bt) {
    const words = PHASE_WORDS[k]
    if (words) shout(bt, ...words, 1)
    else if (PHASE_FX[k]) {
      const { name, text } = PHASE_FX[k]
      shout(bt, inLang(name).toUpperCase(), ui.clip(firstSentence(inLang(text)), W - 20, 13), '#ffb0d0', 1)
      ui.sfx('ult')
    }
    if (k !== 'auraBreak') return
    shakeAtLeast(bt, 10)
    ui.sfx('break')
  },

  yurmOre(ui, { u }) {
    floatAt(ui, u, 'Руда!', '#8ad0ff', 12)
    ui.sfx('glint')
  },

  yurmEngine: seen,
  yurmLord: seen,
  yurmTrail: seen,
  yurmBar: seen,
})
