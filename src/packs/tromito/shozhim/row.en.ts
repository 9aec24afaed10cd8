// The English of Shozhim: her row, her traces and her rules.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Шожим: 'Shozhim',
  'Отстаньте, пожалуйста': 'Please Go Away',
  'Ладно, превращаюсь': 'Fine, Transforming',
  'До конца боя она Розовая Защитница. Получает кокон: щит в 45% защиты +60 на 3 хода. Ход не заканчивается.':
    'She is the Pink Defender for the rest of the battle. Gains a cocoon: a shield of 45% DEF +60 for 3 turns. Her turn goes on.',
  'Объятие по инструкции': 'A Hug by the Manual',
  'Союзник получает кокон: щит в 45% защиты +60 на 3 хода.': 'An ally gains a cocoon: a shield of 45% DEF +60 for 3 turns.',
  'Обязательная речь о любви': 'Mandatory Speech on Love',
  'Превращается и даёт всем коконы: щит в 30% защиты +40 на 2 хода. Провокация и защита +30% на 2 хода.':
    'Transforms and gives everybody a cocoon: a shield of 30% DEF +40 for 2 turns. Taunt and DEF +30% for 2 turns.',
  'Зов защитницы: если удар врага оставил союзнику меньше 30% HP, а Шожим ещё не превратилась, она превращается и даёт ему кокон в 45% защиты. Разбитый врагом кокон наносит всем врагам урон в 60% её защиты.':
    "Defender's Call: if an enemy's blow has left an ally with less than 30% HP before Shozhim has transformed, she does so and gives them a cocoon of 45% of DEF. A cocoon that an enemy breaks deals DMG of 60% of her DEF to all enemies.",
  'Переодеться заранее': 'Change Beforehand',
  'Шожим начинает бой Розовой Защитницей и в коконе.': 'Shozhim starts the battle as the Pink Defender, in a cocoon.',
  'Прочесть по бумажке': 'Read from the Card',
  'Устало посмотреть': 'Give a Tired Look',

  'Надбавка за костюм': 'Costume Allowance',
  'Превращение восстанавливает 30 энергии.': 'Transforming restores 30 Energy.',
  'Химчистка включена': 'Dry Cleaning Included',
  'Кокон снимает с союзника 1 ослабление.': 'A cocoon removes 1 debuff from the ally.',
  'Сердце вдребезги': 'Heartbreak',
  'Разрыв кокона наносит на 30% больше урона.': 'A Cocoon Burst deals 30% more DMG.',
  'Второй слой рюшей': 'A Second Layer of Frills',
  'Коконы прочнее на 20%.': 'Cocoons are 20% stronger.',
  'Корсет держит удар': 'The Corset Can Take It',
  'После превращения Шожим получает на 15% меньше урона.': 'Once transformed, Shozhim takes 15% less DMG.',
  'Испытательный срок': 'Probation',
  'Моль своё дело знает': 'Moths Know Their Trade',
  'Разрыв кокона снижает защиту всех врагов на 15% на 2 хода.': "A Cocoon Burst lowers all enemies' DEF by 15% for 2 turns.",
  'Сверхурочное чудо': 'Overtime Miracle',
  'Это можно записать': 'You May Write That Down',
  'Разрыв кокона наносит ещё на 100% больше урона.': 'A Cocoon Burst deals another 100% more DMG.',

  'Розовая Защитница': 'Pink Defender',
  'Зов защитницы': "The Defender's Call",
  'Разрыв кокона': 'Cocoon Burst',
  'Все смотрят': 'All Eyes on Her',
  'Зал рыдает и просит повторить!': 'The hall weeps and wants it again!',
})
