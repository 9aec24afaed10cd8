// The English of quests.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Продолжение освоения: Космическая станция «Кайскин»': 'The Journey Continues: Kaiskyn Space Station',
  'Пирог с громом': 'Thunder Pie',
  'Командировка сквозь стену': 'Through the Wall on Business',
  'Бирка для второго': 'A Tag for the Second',
  'Восемь ходов чая': 'Eight Turns of Tea',
  'Вома прогрызли дыру между мирами. Двое из Майскайзо хотят её закрыть, но сначала оформить.':
    'The Voma have gnawed a hole between two worlds. Two officials of Maiskaizo want to close it, but first it has to be registered.',
  'Посмотреть, кто стоит у дыры в стене': 'See who is standing by the hole in the wall',
  'Найти на складе лишнюю посылку': "Find the parcel that doesn't belong",
  'Отнести посылку к дыре': 'Take the parcel to the hole',
  'Кто-то на станции доделывает по ночам чужую работу. Медленно, зато навсегда. Спасибо говорят не тому.':
    "Somebody on the station finishes other people's work at night. Slowly, and for good. The wrong person gets the thanks.",
  'Узнать у Панфа, за что спасибо': 'Ask Panfa what the thanks are for',
  'Осмотреть новую полку в Тумрабет': 'Look at the new shelf in Tumrabet',
  'Проверить витрину в офисе Кайскин': "Check the glass case in Kaiskyn's office",
  'Дождаться ночи у главного пульта': 'Wait for night at the main console',
  'Эвакуацию объявили и забыли отменить. Отменить может только тот, кто объявлял.':
    'The evacuation was announced, and nobody has called it off. Only the man who announced it can.',
  'Поговорить с Орсел у главного пульта': 'Talk to Orsel at the main console',
  'Собрать подписи за последние коробки': 'Have the last boxes signed for',
  'Найти дежурного, который объявил эвакуацию': 'Find the officer who announced the evacuation',
  'Объявить отбой с главного пульта': 'Give the all-clear from the main console',
  'За стеклом снова и снова вылупляется то, что живёт восемь ходов. Ротодрам не может на это смотреть.':
    "Behind the glass something that lives for eight turns hatches again and again. Rotodram can't bear to watch.",
  'Спросить Кайскин о Ротодрам': 'Ask Kaiskyn about Rotodram',
  'Взять у Панфа чай для Ротодрам': 'Fetch tea for Rotodram from Panfa',
  'Отнести чай на дальний склад': 'Take the tea to the far store',
  'Проверить, не осталось ли нового яйца': 'See whether there is a new egg',
})
