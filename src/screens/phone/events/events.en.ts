// The English of this folder.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Подарок кометы': "The Comet's Gift",
  'Круг: 7 часов подарков и 5 часов перерыва': 'A round: 7 hours of gifts and a 5-hour break',
  'Каждый час открывается следующий подарок.': 'The next gift opens every hour.',
  'Все подарки открыты: заберите оставшиеся.': 'All gifts are open: claim the rest.',
  'Подарки не сгорают: новый круг начнётся через 5 ч после последнего.':
    'Gifts never expire: a new round begins 5 h after the last is claimed.',
  'Особые пропуски принимают прыжки события: герои и их световые конусы.':
    'Special passes are for event warps: heroes and their light cones.',
  'Воля Гробракс': 'The Will of Grobrax',
  'Опыт новичка': "Beginner's journey",
  'Постоянное событие': 'Permanent event',
  'Повышайте уровень освоения: на каждой станции пути ждёт награда.':
    'Raise your Rarorezo Level: a reward waits at every station.',
  'Дальний путь до 70 уровня: на последней станции ждёт особый наряд.':
    'The long road to level 70: a special outfit waits at the last station.',
  'Особый наряд': 'Special outfit',
  'Новое в телефоне': 'New on your phone',
  'Открыты события': 'Events are open',
  'В телефоне (Esc) появился раздел «События».': 'Your phone (Esc) now has an Events section.',
  'Каждый час новый подарок: 10 Особых звёздных пропусков за 7 часов. Через 5 часов круг повторится.':
    'A new gift every hour: 10 Special Star Passes in 7 hours. The round repeats 5 hours later.',
  'Награды за уровни освоения с 5 по 70: пропуски, нефрит и особый наряд.':
    'Rewards for Rarorezo Levels 5 to 70: passes, jade and a special outfit.',
  'Открыть события': 'Open events',
  Награда: 'Reward',
  'Получить всё': 'Claim all',
  'Всё получено': 'All claimed',
  'Сейчас нечего получать.': 'Nothing to claim right now.',
})
