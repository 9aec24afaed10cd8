// The English of buff-texts.ts.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict, addEnFallbacks } from '../../../core/english/record.ts'
import { hasCyrillic, tr } from '../../../core/english/translate.ts'

addEnDict({
  'В начале хода восстанавливает 100 HP.': 'Restores 100 HP at the start of each turn.',
  'Макс. HP +100.': 'Max HP +100.',
  'Ещё раз': 'Once more',
  'Шанс крита бонус-атак': 'CRIT Rate of follow-ups',
  'Шанс крита по цели': 'CRIT Rate against the target',
  'Наносимый урон': 'DMG',
  'Урон абсолютной': 'Ultimate DMG',
  'Урон обычной атаки и призванных': 'DMG of Basic Attacks and summons',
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
  'Враги чаще выбирают этого героя.': 'Enemies pick this hero more often.',
  'Враги реже выбирают этого героя.': 'Enemies pick this hero less often.',
  'Та же команда, что была последней у владельца конуса, наносит больше урона: +20%.':
    "The command that the cone's wearer used last deals more DMG: +20%.",
  'Каждый удар по нему выпускает жука.': 'Every hit lets a bug out.',
  'Пробитие это прекратит.': 'A break ends it.',
  'Нужно не больше половины HP.': 'Needs half of the HP or less.',
  'Нужно не меньше 30% HP.': 'Needs 30% of the HP or more.',
  'Нужен полный Напев.': 'Needs a full Chant.',
})

addEnPhrases({
  'Наносимый {a} урон': '{a} DMG',
  'Получаемый {a} урон': '{a} DMG taken',
  'Сопротивление {a} урону': '{a} DMG RES',
})

addEnFallbacks([
  [
    /^(.+) ([+−]\d[\d.,]*%?)\.$/,
    (text, stat, value) => {
      const english = tr(`${stat} ${value}`)
      return hasCyrillic(english) ? text : `${english}.`
    },
  ],
  [/^(\S+) (\d+) из (\d+)$/, (text, name, n, most) => (hasCyrillic(tr(name)) ? text : `${tr(name)} ${n} of ${most}`), ' из '],
])
