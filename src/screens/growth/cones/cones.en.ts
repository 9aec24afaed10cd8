// The English of the cone screen and of the boxes over it.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Наложить: 'Superimpose',
  'Надеть на…': 'Equip on…',
  Эфир: 'Aether',
  Конус: 'Cone',
  Копия: 'Copy',
  'Выберите эфир.': 'Choose some aether.',
  'Эфира нет. Он в Тарвенис, магазинах и наградах проводника.': "No aether. Look in Tarvenis, shops and the conductor's rewards.",
  'Поднимает предел уровня и характеристики.': 'Raises the level cap and the stats.',
  'Нет свободных конусов.': 'There are no spare cones.',

  'Копии этого конуса': 'Copies of this cone',
  'выше S5 нельзя': 'would pass S5',
  'Выше S5 наложить нельзя.': "A cone can't be superimposed past S5.",
  'Копий нет. Дубликаты накладываются сами: режим меняется в настройках.':
    'No copies. Duplicates are superimposed by themselves: change that in the settings.',
  'Копий нет. Получите ещё один такой конус.': 'No copies. Get another cone like this one.',
  'Надетую копию потратить нельзя.': "An equipped copy can't be spent.",
  'Ур. 1, S2: копия исчезнет': 'Lv. 1, S2: this copy will be gone',
  'Вложенный в копию эфир и материалы не вернутся.': "The aether and materials put into the copy won't come back.",
  'Наложение: теперь S2.': 'Superimposition is now S2.',

  'Спецзаказ Кайскин': "Kaiskyn's Special Order",
  'предел S5': 'S5 is the limit',
  'Наложить до S2': 'Superimpose to S2',
  'Открыть Магазин Кайскин': "Open Kaiskyn's Shop",
  'Достигнут максимальный уровень наложения S5.': 'The highest superimposition, S5, is reached.',
  'Все 5 уровней наложения этого конуса открыты.': 'All 5 superimpositions of this cone are open.',
  'Один «Наложитель (спецзаказ)» повышает наложение конуса Кайскин на 1 уровень.':
    "One Superimposer (Special Order) raises the superimposition of a cone from Kaiskyn's Shop by 1.",
  'Продаётся в Магазине Кайскин (Зебрер) за 2 облигации Кайскин.': "Sold in Kaiskyn's Shop (Zebrer) for 2 Kaiskyn Bonds.",
  'Наложение (спецзаказ)': 'Superimposition (Special Order)',
  'Наложитель (спецзаказ) ×1 будет потрачен': 'Superimposer (Special Order) ×1 will be spent',

  'Конусы на опыт': 'Cones for EXP',
  'Выбрано: 1 · опыт +2 · кредиты ×3': 'Selected: 1 · EXP +2 · credits ×3',
  'Вложенное в потраченный конус не возвращается. Надетые здесь не показаны.':
    "What was put into a spent cone doesn't come back. Equipped cones aren't shown.",
  'Опыта уже хватает до предела.': 'That is already enough EXP to reach the cap.',
  'Потратить ценные конусы?': 'Spend valuable cones?',
  'Они исчезнут. Вложенное в них не вернётся.': "They will be gone. What was put into them won't come back.",
  Потратить: 'Spend',
})
