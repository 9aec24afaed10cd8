// The English of pack.ts and one-more.ts.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Два шута в колоде': 'Two Fools in the Deck',
  'Бита и молния по всем врагам, по любой стойкости.': 'Bat and lightning on all enemies, against any Toughness.',
  'Два по цене одного': 'Two for the Price of One',
  'Молния и ветер по всем врагам.': 'Lightning and wind on all enemies.',
  'Если все они пробиты, следует Атака всем отрядом.': 'If all of them are broken, an All-Out Attack follows.',
  'Ужин в номер': 'Room Service',
  'Лёд и огонь по всем врагам, Горение на 2 хода. Союзники 2 хода лечатся на 10% своего макс. HP.':
    'Ice and fire on all enemies, Burn for 2 turns. For 2 turns allies heal by 10% of their Max HP.',
  'Примерка при зрителях': 'A Fitting, Live on Stage',
  'Анализ всех врагов на 3 хода, Стежок на первых двух и удар стулом по всем.':
    'Analysis of all enemies for 3 turns, a Stitch on the first two and a chair for everybody.',
  'Стол находок открыт': 'Lost and Found Is Open',
  'Четыре стихии по всем врагам, по любой стойкости.': 'Four elements on all enemies, against any Toughness.',
  'Стол находок: вас ждут': 'Lost and Found: You Are Expected',
  'Пишет стол находок универмага «Скупоглар», город Сайхи. В полночь наши выключенные телевизоры показали ваш поезд. Вариант первый: вас потеряли. Вариант второй: нас.':
    'This is the lost-and-found desk of the Skupoglar department store in Saihy. At midnight our unplugged television sets showed your train. Option one: somebody lost you. Option two: us.',
  'Нас шестеро, и каждый расписался за своего рагефлета. Это двойник, который кричит всё, о чём вы молчали. В бою он очень кстати.':
    'There are six of us, and each has signed for a ragefleth. That is a double who shouts everything you kept quiet about. Very handy in a fight.',
  'Кто из нас пробьёт врага обычной атакой или навыком, тот ходит ещё раз. А если пробиты все враги, можно навалиться всем отрядом. Беплар называет это распродажей.':
    'Whichever of us breaks an enemy with a Basic Attack or a Skill acts again. And when all enemies are broken, the whole party may pile in. Beplar calls it a clearance sale.',
  'Ищите нас на ночном канале. Материалы Пути Вагрен приложены: за ними год никто не приходил.':
    'Look for us on the night channel. Materials of the Path of Vagren are enclosed: nobody has claimed them for a year.',
  'Атака всем отрядом': 'All-Out Attack',
  'Следующий навык бесплатно': 'Next Skill is free',
})
