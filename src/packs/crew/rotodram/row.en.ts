// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Щепотка инея': 'A Pinch of Rime',
  'Сад в пробирке': 'Garden in a Test Tube',
  'Пробивание сопротивлений всех союзников +20% на 2 хода. Пробитые враги зацветают: дольше не встают и получают 60% урона пробития.':
    "All allies' RES PEN +20% for 2 turns. Broken enemies bloom: they stay down longer and take 60% of Break DMG.",
  'Скорость остальных союзников повышается на 10%. Каждое пробитие уязвимости наносит врагу ещё 120% ледяного урона пробития.':
    "The other allies' SPD rises by 10%. Each Weakness Break deals another 120% of Ice Break DMG.",
  'Чай на всех': 'Tea for Everyone',
  'Бой начинается с Обертоном: урон союзников +30%, эффективность пробития +50%.':
    "The battle starts with Overtone: allies' DMG +30%, Break Efficiency +50%.",
  'Угостить пирогом': 'Offer Some Cake',
  'Опыт без боли': 'Painless Experiment',
  Обертон: 'Overtone',
  'Цветение: пробитие продлено': 'Bloom: break prolonged',
  Спираль: 'Spiral',
  Закваска: 'Leaven',
  'Эффект пробития всех союзников +20%.': 'Break Effect of all allies +20%.',
  'Пирог в дорогу': 'A Pie for the Road',
  'В начале своего хода восстанавливает 5 энергии.': 'Restores 5 Energy at the start of her turn.',
  'Взошло пышнее': 'Risen Higher',
  'Каждые 10% эффекта пробития сверх 120% усиливают Обертон на 6%, не больше 36%.':
    'Every 10% of Break Effect above 120% strengthen Overtone by 6%, up to 36%.',
  'Щепотка грома': 'A Pinch of Thunder',
  'После абсолютной техники союзники игнорируют 20% защиты врагов 2 хода.':
    'After the Ultimate allies ignore 20% of enemy DEF for 2 turns.',
  'Рецепт без гирь': 'A Recipe Without Weights',
  'Талант повышает скорость союзников на 15%.': 'The Talent raises the SPD of allies by 15%.',
  Пяльцы: 'Embroidery Hoop',
  'Косточка внутри': 'A Stone Inside',
  'Талант наносит ещё 80% ледяного урона пробития.': 'The Talent deals another 80% of Ice Break DMG.',
  'Не взбалтывать': 'Do Not Shake',
  'Поздний сорт': 'A Late Variety',
  'Усиление от абсолютной техники держится на 1 ход дольше.': 'The boost of the Ultimate lasts 1 turn longer.',
  Ротодрам: 'Rotodram',
})
