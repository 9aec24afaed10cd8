// The English of those files of this folder that have none of their own.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Мы рады гостям. Напомните, во сколько отходит ваш поезд?': 'We are glad of guests. Remind us, when does your train leave?',
  'Досточтимые гости, кресло не занимать. Сестра в нём не сидит, но помнит, как стояло.':
    'Honoured guests, kindly leave that seat free. My sister never sits in it, but she remembers exactly how it stood.',
  Фотография: 'Photograph',
  'Две сестры в снегу. Старшая держит младшую за руку, младшая держит снежок.':
    'Two sisters in the snow. The elder holds the younger by the hand, the younger holds a snowball.',
  'В форте не бегать. За вами не бегаем тоже.': "No running in the fort. We don't run after you either.",
  'Кто идёт?': 'Who goes there?',
  'Завтра.': 'Tomorrow.',
  'Проходи.': 'Pass.',
  'Скевдара принимает сегодня, решает завтра.': 'Skevdara receives today and decides tomorrow.',
  'Параграф четыре: посетитель стоит. Параграф пять: если устал, стоит дальше.':
    'Paragraph four: the visitor stands. Paragraph five: when tired, he goes on standing.',
  'Параграф один...': 'Paragraph one...',
  'Параграф один, пункт «а»...': 'Paragraph one, item "a"...',
  'Хозяйка гостиницы': 'Landlady',
  'Номер сегодня, завтрак завтра. Четырнадцать лет без единой жалобы на кашу.':
    'A room today, breakfast tomorrow. Fourteen years without one complaint about the porridge.',
  Часы: 'Clock',
  'У часов нет стрелок. Зато они ни разу не опоздали.': 'The clock has no hands. But it has never once been late.',
  'Я приехал к празднику. Чемодан не распаковываю, чего зря мять.':
    "I've come for the feast. I'm not unpacking, it would only crease things.",
  'Чур, первая каша моя!': 'The first porridge is mine!',
  'А скоро завтра?': 'Is it tomorrow soon?',
  Цветочница: 'Florist',
  'Ледяные не вянут. Живые вянут от заботы. Капитан Трикешал заботится изо всех сил.':
    'The ice ones never wilt. The live ones wilt from too much care, and Captain Trikeshal cares with all his might.',
  'Этому воды не давать.': 'No water for this one.',
  'И этому. И капитану не говорить.': 'Nor for this one. And not a word to the captain.',
  Заказ: 'Order',
  'Заказ на имя Трикешал. К горшку привязана записка: «Дышите носом».':
    'An order in the name of Trikeshal. A note is tied to the pot: "Breathe through the nose".',
  'Красная гитара': 'Red guitar',
  'Старая красная гитара. Струн пять. Шестая держит дверь.': 'An old red guitar. Five strings. The sixth holds the door.',
  'Сапоги тёплые, сапоги сухие, сапоги молчат, откуда они. Три цены.':
    "Warm boots, dry boots, boots that won't say where they come from. Three prices.",
  'Ворота держит магнит. Панель рядом, на стене.': 'A magnet holds the gate. The panel is beside it, on the wall.',
  Насос: 'Pump',
  'Люк вмёрз в брусчатку. Нужна горячая вода, и побольше.':
    'The hatch is frozen into the cobbles. It takes hot water, and plenty of it.',
  'Площадь отдыха': 'Leisure Square',
  'Я охрана. По выходным я посетитель. Билет проверяю сам у себя.':
    "I'm the guard. At weekends I'm the visitor. I check my own ticket.",
  'Руками не трогать.': "Don't touch.",
  'Лабрак, вы один.': 'Labrak, you are alone.',
  'Вот именно.': 'Exactly.',
  'Янтарная запись': 'Amber recording',
  Янтарь: 'Amber',
  'Янтарь ещё тёплый. Этот вечер наконец закончился.': 'The amber is still warm. This evening has ended at last.',
  'Снаружи снег по дверную ручку. Ручка высоко.': 'Outside, the snow comes up to the door handle. It is a high door handle.',
  Кабина: 'Cabin',
  'Кабина качается над городом. На двери написано: «Мест восемь, вид один».':
    'The cabin sways above the city. On its door: "Eight seats, one view".',
  Смотритель: 'Keeper',
  'Трос целый, мотор целый. Ехать некуда: все уже приехали.':
    "The cable's sound, the motor's sound. There's nowhere to go, that's all: everybody has arrived.",
  'Осторожно, двери думают.': 'Mind the doors, they are thinking.',
})
