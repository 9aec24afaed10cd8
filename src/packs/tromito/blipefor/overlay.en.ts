// The English of what battles show of this hero.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

// Supplies English for the strings that the battle overlay draws: floating words, the portal card,
// the banner and the explanations of her states. Keys repeat the literals of overlay.ts letter for
// letter, so a rewording there needs the same change here. The title that goes with the portal
// lines, "В другом измерении", has its entry in row.en.ts, since the rules send it too.
addEnDict({
  'Блестяшка +1': 'Shiny +1',
  'вернётся с ударом': 'back with a strike',
  'Мяу.': 'Meow.',
  'Копятся от краж, усиливают налёт и тратятся на него.': 'They come from thefts, strengthen the Heist and are spent on it.',
  'Враги её не достанут. Вернётся с критическим ударом по самому крупному врагу.':
    'Enemies cannot reach her. She will return with a CRIT on the largest enemy.',
  'Украденное время': 'Stolen Time',
  'Столько хода уже украдено. Счёт обнулится в ход врага.':
    "So much of a turn is stolen. The count starts again at the enemy's turn.",
})

// The banner puts the unit's name into this sentence at run time, so the sentence is kept as a
// pattern with a slot and not as a whole-string key.
addEnPhrases({ '{a} выходит из портала': '{a} steps out of the portal' })
