import { expect, test } from 'vitest'
import '../../rules.ts'
import '../../shell/menu/menu.en.ts'
import '../../screens/phone/menu/entries.en.ts'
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
  ['Иван присоединяется к команде!', 'Иван joins the crew!'],
  ['Блок 2 · ур. 14 · 3 ч 5 мин', 'Block 2 · Lv. 14 · 3 h 5 min'],
  ['Новое задание: Прийти в себя', 'New objective: Wake up'],
  ['1,234,567 кредитов', '1,234,567 credits'],
  [
    'Откроется на ур. 40, с Эйдолоном II, когда Дашас будет в отряде.',
    'Unlocks at Lv. 40, at Eidolon II, when Dashas joins the party.',
  ],
  ['Откроется по сюжету.', 'Unlocks with the story.'],
])('%s → %s', (ru, en) => {
  expect(tr(ru)).toBe(en)
})
