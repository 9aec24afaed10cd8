// The English of row.ts, and of this hero's rules.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Рыцарская заря': 'Knightly Dawn',
  'Строго по уставу': 'Strictly by the Book',
  'Стойте, я вас спасаю!': "Hold Still, I'm Saving You",
  'Урон 200% выбранному врагу. С шансом 33% следует Добавочный взмах в 100% атаки, по пробитому врагу наверняка.':
    '200% DMG to a single enemy. An Extra Swing of 100% of ATK follows with a 33% chance, and for certain on a broken enemy.',
  'Доброе дело номер два': 'Good Deed Number Two',
  'Урон 320%, и Квадик сразу ходит. Рыцарская заря на 2 хода: атака +30%, у навыка ещё 2 попытки Добавочного взмаха вполсилы.':
    '320% DMG, and Quadyk acts at once. Knightly Dawn for 2 turns: ATK +30%, and the Skill tries 2 more Extra Swings at half strength.',
  'Когда уязвимость любого врага пробита, Квадик бежит на помощь: скорость +20% на 2 хода.':
    "Whenever an enemy's weakness is broken, Quadyk runs to help: SPD +20% for 2 turns.",
  'Патруль прибыл': 'The Patrol Is Here',
  'Все враги получают физический урон в 80% атаки.': 'All enemies take Physical DMG of 80% of ATK.',
  'Перевести через дорогу': 'Help Across the Road',
  'Рассказать о рыцарях': 'Tell of the Knights',
  'Мама велела беречься': 'Mother Said Take Care',
  'Пока здоровья не больше половины, враги реже выбирают Квадик.': 'At half HP or less, enemies pick Quadyk less often.',
  'Прошу засчитать': 'Please Count That',
  'Каждый Добавочный взмах усиливает следующие на 2,5%, не больше чем на 25%.':
    'Each Extra Swing makes the later ones 2.5% stronger, up to 25%.',
  'Кому ещё помочь?': 'Who Else Needs Help?',
  'Пока есть пробитый враг, обычная атака и навык продвигают следующий ход на 15%.':
    'While an enemy is broken, the Basic Attack and the Skill advance her next turn by 15%.',
  'Первая запись': 'The First Entry',
  'Навык по пробитому врагу возвращает очко навыка.': 'The Skill returns a Skill Point against a broken enemy.',
  'Наплечники на вырост': 'Pauldrons to Grow Into',
  'После Добавочного взмаха Квадик 1 ход получает на 20% меньше урона.':
    'After an Extra Swing, Quadyk takes 20% less DMG for 1 turn.',
  'Письмо домой': 'A Letter Home',
  'Ведро наготове': 'Bucket at the Ready',
  'Эффект пробития +40%.': 'Break Effect +40%.',
  'Огненная птица': 'The Bird of Fire',
  'Шестой рыцарь': 'The Sixth Knight',
  'Скорость от таланта складывается до 2 раз. Первая прибавка действует с начала боя.':
    "The Talent's SPD stacks up to 2 times. The first stack holds from the start of the battle.",
  'Добавочный взмах': 'Extra Swing',
  'Бегу на помощь': 'Running to Help',
})
