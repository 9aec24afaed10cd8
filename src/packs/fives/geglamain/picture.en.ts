// The English of Geglamain's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Луна над застывшей рекой': 'Moon over a Frozen River',
  'Застывшая река': 'The Frozen River',
  'На этой реке была полынья. Никто не приходит затягивать её каждую ночь.':
    'This river had a hole in its ice. Nobody comes every night to close it.',
  'Край льда': 'The Edge of the Ice',
  'Никто не находил у края детскую варежку и не нырял за её хозяйкой.':
    "Nobody found a child's mitten at its edge, or dived in after the owner.",
  'Холодное небо': 'The Cold Sky',
  'Девочка не запомнила холодных рук. И не рассказала о них всей школе.':
    'The girl does not remember cold hands. She has not told the whole school.',
  'Луна вместо фонаря': 'A Moon for a Lantern',
  'Дети не оставляют на берегу фонарь, чтобы никому было не так темно.':
    'The children do not leave a lantern here so that nobody has some light.',
  'Меч в снегу': 'The Sword in the Snow',
  'Лёд здесь сам собой ровный, будто срезан мечом. Вешки тоже выросли сами.':
    'The ice is sword-smooth all by itself. The markers grew by themselves too.',
  Сугроб: 'Snowdrift',
  'В сугробе кто-то оставил коньки её размера. Кривая восьмёрка на льду — не её.':
    'Someone left skates in her size in it. That wobbly figure eight is not hers.',
})
