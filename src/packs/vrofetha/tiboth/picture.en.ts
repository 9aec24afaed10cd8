// The English of Tiboth's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ночь у ремонтной стойки': 'Night at the Repair Rack',
  'Два пистолета': 'Two Pistols',
  'Стрелять он учился по сериалу. Каждую серию видел раз сто, кроме одной.':
    'The show taught him to shoot. He has seen each episode 100 times, but one.',
  'Тёмная стена': 'The Dark Wall',
  'За этой стеной девять лет спрятана кассета с финалом.':
    'The tape of the finale has been hidden behind this wall for nine years.',
  'Гаечные ключи': 'Spanners',
  'Пока она не включена, Рыцарь ещё летит и всюду успевает.':
    'As long as it is not played, the Knight is still flying, and still in time.',
  'Звезда на экране': 'The Star on the Screen',
  'Финал он сочиняет сам, по ночам. Вариантов уже двести.':
    'He makes up the ending himself, at night. There are two hundred so far.',
  'Старый телевизор': 'The Old Television',
  'В каждом у Рыцаря глохнет мотор, а мимо идёт один механик.':
    "In every one the Knight's engine stalls, and a mechanic happens by.",
  'Вторая кружка': 'The Second Mug',
  'Чинят молча, потом пьют чай. Вторая кружка на всякий случай вымыта.':
    'They fix it in silence, then have tea. He keeps a mug washed, just in case.',
})
