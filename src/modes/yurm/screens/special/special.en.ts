// The English of what the special units do between the fights.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Нужен владелец связи.': 'You need the hero who owns this bond.',
  'Лайдут носит только эмблемы.': 'Laiduth wears emblems only.',
  'У Лайдут больше нет места. Поднимите звёздность Перетрайн.': 'Laiduth has no room left. Raise the stars of Peretrain.',
  'Такая эмблема у Лайдут уже есть.': 'Laiduth already has this emblem.',
  'Вклад уже лежит в копилке.': 'There are coins in the bank already.',
  'Предел исчерпан.': 'The limit is used up.',
  'В этом узле уже было.': 'Already done at this node.',
  'Эта связь уже выбрана.': 'This bond is already chosen.',
  'Сюда нельзя.': 'Not there.',

  'Скофиблак сразу становится 1★ версией стоимости 5: «Скофиблак: Klusaihax».':
    'Skofyblak becomes her 1★ self of cost 5 at once: "Skofyblak: Klusaihax".',
  'На 3★ откроется «Консоль ГМ».': 'At 3★ she opens the GM Console.',

  Вложить: 'Put in',
  'Первая смена в узле бесплатна.': 'The first change at a node is free.',

  'Консоль ГМ': 'GM Console',
  Монеты: 'Coins',
  'выдано в узле': 'given at this node',
  'НР врагов действует до конца узла.': "The foes' HP holds until the node ends.",
})
