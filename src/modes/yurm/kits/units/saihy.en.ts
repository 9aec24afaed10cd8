// The English of these kits.
import { addKitEnglish } from '../english.ts'
import { saihy } from './saihy.ts'

addKitEnglish(saihy, {
  'Гонит к кассе самого крупного врага: ветряной урон #, скорость ниже на # и Порыв ветра # на 2 хода.':
    'Calls the biggest enemy to the till: # Wind DMG, # less SPD and a # Wind Shear for 2 turns.',
  'На велосипеде ходит в @ раза чаще. Когда врага пробивает союзник, прилетает со скидками: критический урон #. Скидок за бой: @.':
    'On a bicycle he acts @ times as often. When an ally breaks an enemy, he flies in with discounts: a critical hit for #. Discounts in a battle: @.',
  'Доставляет до двери: враг, у которого после её удара осталось меньше # HP, отправляется в нокаут, один за действие. С элитой и боссами порог втрое ниже.':
    'Delivers to the door: an enemy left with less than # HP by one of her hits is knocked out, one an action. For elites and bosses it takes a third of that.',
  'Сразив врага, Плугрис ходит на # раньше. Заказы стынут.':
    'When she fells an enemy, Plugris acts # sooner. The orders are getting cold.',
  'После абсолютной техники тепло становится всем. Союзники восстанавливают # HP Трегегли, враги получают огненный урон # и Горение # на 2 хода.':
    "After her Ultimate everyone gets warm. Allies regain # of Tregegli's HP, enemies take # Fire DMG and a # Burn for 2 turns.",
  'Наводит прожектор на самого крупного врага: до конца боя он получает на # больше урона, шанс крита по нему +#.':
    'Points the spotlight at the biggest enemy: until the end of the battle it takes # more DMG, and hits on it are # likelier to be critical.',
  'Абсолютная техника поднимает зал: урон союзников +#, скорость +# на 2 хода. Поём все вместе!':
    'Her Ultimate gets the house on its feet: allies gain # DMG and # SPD for 2 turns. Everybody sing!',
  'Сшивает врагов на скорую руку. Каждый удар Бредипал достаётся и другим, им # урона и # урона стойкости, а от абсолютной техники весь урон. Стежков: @.':
    "Sews enemies together in a hurry. Others share each of Bredipal's hits: # of its DMG and # of its Toughness DMG, or all the DMG of his Ultimate. Stitches: @.",
  'После навыка стучит по цели сбоку, пока не поймает её уязвимость: урон #. После абсолютной техники включает все каналы: каждому врагу по его уязвимости, урон #.':
    'After his Skill he knocks on the side of the target until he finds its Weakness: # DMG. After his Ultimate every channel is on: each enemy gets its own Weakness, # DMG.',
  'Пока Пажаглин на поле, урон отряда +#. Первые @ пробития приносят по @ очку навыка.':
    'While Pazhaglyn is on the field, the team deals # more DMG. The first @ Breaks bring Skill Points: @ each.',

  Ветер: 'Wind',
})
