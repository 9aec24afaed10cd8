// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Погасить лампу': 'Put Out the Lamp',
  'Пять ламп': 'Five Lamps',
  'Без шума': 'No Noise',
  'Ночь бабочек': 'Night of Butterflies',
  'Получает усиление таланта и наносит врагу урон 425%.': "Gains her Talent's boost and deals 425% DMG to the enemy.",
  'Сразив врага в свой ход, Вегикс получает дополнительный. В нём и в двух следующих ходах её урон выше на 80%. Дополнительный ход нового не приносит.':
    'When Vegyx defeats an enemy in her turn, she gains an extra one. In it and in her next two turns her DMG is 80% higher. An extra turn earns no other.',
  Тихо: 'Quiet',
  'В начале боя Вегикс получает усиление таланта на 1 ход.': "Vegyx starts the battle with her Talent's boost for 1 turn.",
  'Встать за спиной': 'Stand Behind Them',
  'Тихо. Пять ламп': 'Quiet. Five Lamps',
  Усиление: 'Boost',
  'Вегикс: Возрождение! Дополнительный ход.': 'Vegyx: Rebirth! An extra turn.',
  'Усиление: кванты': 'Boost: Quantum',
  'Тень от лампы': 'Shadow of a Lamp',
  'При здоровье не больше половины враги атакуют Вегикс вдвое реже.':
    'With at most half of her HP Vegyx is attacked half as often.',
  Пыльца: 'Pollen',
  'Усиление таланта даёт и пробивание сопротивлений 20%.': 'The boost of the Talent gives RES PEN 20% too.',
  'Короткий шаг': 'A Short Step',
  'Обычная атака продвигает следующий ход Вегикс на 20%.': "The Basic Attack advances Vegyx's next turn by 20%.",
  'Шестая лампа': 'The Sixth Lamp',
  'Шанс крита по врагам, у которых не больше 80% здоровья, +15%.': 'CRIT Rate against enemies with at most 80% HP +15%.',
  'Ещё тише': 'Quieter Still',
  'Навык повышает скорость ещё на 10%.': 'The Skill raises SPD by another 10%.',
  'Пари с командиром': 'A Bet With the Commander',
  'Проход открыт': 'The Passage Is Open',
  'Сразив врага, восстанавливает 15 энергии.': 'Restores 15 Energy after defeating an enemy.',
  'Ключи без спроса': 'Keys Without Asking',
  'Бабочки не спят': "Butterflies Don't Sleep",
  'Абсолютная техника метит врага на 1 ход: каждый удар союзника бьёт его ещё на 30% атаки Вегикс.':
    "The Ultimate marks the enemy for 1 turn: every hit of an ally adds one of 30% of Vegyx's ATK.",
  Вегикс: 'Vegyx',
})
