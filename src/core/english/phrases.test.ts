import { expect, test } from 'vitest'
import '../../rules.ts'
import '../../shell/menu/menu.en.ts'
import '../../shell/menu/phone-entries.en.ts'
import '../../shell/saves/saves.en.ts'
import '../../modes/modes.en.ts'
import { tr } from './translate.ts'

test.each([
  ['Эпизод 3 из 7', 'Episode 3 of 7'],
  ['Встречи · 2 из 5', 'Encounters · 2 of 5'],
  ['Другой выбор в «Навык»', 'Another answer in "Skill"'],
  ['Нужно в сборке: Дашас и Квайник', 'Needs in the build: Dashas and Quainyk'],
  ['Нужно в сборке: Дашас или Квайник', 'Needs in the build: Dashas or Quainyk'],
  ['Атака: Дашас, дальний бой, дальность 4', 'Attack: Dashas, ranged, range 4'],
  ['Навык  ◆  Талант ◆ Техника', 'Skill  ◆  Talent ◆ Technique'],
  ['1,600 очков продвижения, Навык, Талант', '1,600 Promotion Points, Skill, Talent'],
  ['★★  Костюм Хидрескан', '★★  Hidreskan Outfit'],
  ['Эйдолон · Дашас', 'Eidolon · Dashas'],
  [
    'Наносит всем противникам огненный урон, равный 120,5% от силы атаки (3 удара подряд).',
    'Deals Fire DMG equal to 120.5% of ATK to all enemies (3 hits).',
  ],
  [
    'Наносит выбранному противнику урон, равный 50% от силы атаки + 20% от защиты, а соседним целям — 30% от силы атаки + 10% от защиты, игнорируя тип уязвимости при снижении стойкости.',
    'Deals DMG equal to 50% of ATK + 20% of DEF to a single enemy, and 30% of ATK + 10% of DEF to adjacent targets, ignoring Weakness Type when reducing Toughness.',
  ],
  ['«Прыжок» доступно после знакомства с Zadavorero.', '"Warp" opens after you meet Zadavorero.'],
  ['Иван присоединяется к команде!', 'Иван joins the crew!'],
  ['Блок 2 · ур. 14 · 3 ч 5 мин', 'Block 2 · Lv. 14 · 3 h 5 min'],
  ['Новое задание: Прийти в себя', 'New objective: Wake up'],
  ['1,234,567 кредитов', '1,234,567 credits'],
  [
    'Наносит всем противникам огненный урон в размере 250% от силы атаки (Дашас) + 50% от защиты по любой стойкости (урон стойкости: 20). Исцеляет всех союзников на 10% от макс. HP (Вайхо).',
    'Deals Fire DMG equal to 250% of ATK (Dashas) to all enemies + 50% of DEF against any Toughness (Toughness DMG: 20). Heals all allies by 10% of Max HP (Vaiho).',
  ],
  [
    'Накладывает на себя Щит прочностью 12,5% от защиты + 60 ед. на 3 х. Снимает 1 ослабление с выбранного союзника.',
    'Gives the user a Shield of 12.5% of DEF + 60 for 3 turns. Removes 1 debuff from a single ally.',
  ],
  ['Накладывает усиление «Приказ» (Атака% +20%) на 2 х.', 'Grants "Order" (ATK% +20%) for 2 turns.'],
  [
    'Откроется на ур. 40, с Эйдолоном II, когда Дашас будет в отряде.',
    'Unlocks at Lv. 40, at Eidolon II, when Dashas joins the party.',
  ],
  ['Откроется по сюжету.', 'Unlocks with the story.'],
])('%s → %s', (ru, en) => {
  expect(tr(ru)).toBe(en)
})
