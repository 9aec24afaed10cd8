// The English of changes.ts.
import { addEnPhrases } from '../core/english/phrases.ts'
import { addEnDict, addEnFallbacks } from '../core/english/record.ts'
import { hasCyrillic, tr } from '../core/english/translate.ts'

// The keys repeat the wording of `what` in changes.ts letter for letter. Whoever rewords a row
// there has to reword its key here too.
addEnDict({
  'Шанс крита бонус-атак': 'CRIT Rate of follow-ups',
  'Шанс крита по цели': 'CRIT Rate against the target',
  'Наносимый урон': 'DMG',
  'Урон абсолютной': 'Ultimate DMG',
  'Периодический урон': 'DoT DMG',
  'Урон по замороженным': 'DMG to the Frozen',
  'Урон по целям, у которых не меньше половины HP': 'DMG to targets with half of their HP or more',
  'Урон Хаоса': 'Chaos DMG',
  'Сопротивление целей': 'RES of the targets',
  'Защита целей': 'DEF of the targets',
  'Защита целей от бонус-атак': 'DEF of the targets against follow-ups',
  'Защита целей от урона Глайклор': 'DEF of the targets against Glaiklor DMG',
  'Получаемый урон': 'DMG taken',
  'Получаемый периодический урон': 'DoT DMG taken',
  'Получаемый урон Глайклор': 'Glaiklor DMG taken',
  'Получаемый урон стойкости': 'Toughness DMG taken',
  'Сопротивление урону': 'DMG RES',
  'Сопротивление эффектам': 'Effect RES',
  'Восстановление энергии': 'Energy Regen',
  'Лечение союзников': 'Outgoing healing',
  'Получаемое лечение': 'Healing received',
  'Прочность своих щитов': 'Strength of own Shields',
  'Прочность получаемых щитов': 'Strength of Shields received',
  'Эффективность пробития': 'Break Efficiency',
})

// These cover the rows that the loop in changes.ts builds by element: `{a}` stands where the word
// of the element goes, so a new element needs no new line here.
addEnPhrases({
  'Наносимый {a} урон': '{a} DMG',
  'Получаемый {a} урон': '{a} DMG taken',
  'Сопротивление {a} урону': '{a} DMG RES',
})

// Takes apart a whole sentence of `statText`: in `Скорость +12.` the stat is `Скорость` and the
// value `+12`. The last full stop stays outside the value, though a number may contain points.
addEnFallbacks([
  [
    /^(.+) ([+−]\d[\d.,]*%?)\.$/,
    (text, stat, value) => {
      // If the stat has no English, the Russian sentence comes back untouched, not half
      // translated.
      const english = tr(`${stat} ${value}`)
      return hasCyrillic(english) ? text : `${english}.`
    },
  ],
])
