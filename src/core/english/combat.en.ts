// Words of battle that heroes, foes and screens share.
import { addEnDict } from './record.ts'

addEnDict({
  ходов: 'turns',
  '+1 очко навыка': '+1 skill point',
  Добыча: 'Loot',
  Путь: 'Path',
  След: 'Trace',
  Следы: 'Traces',
  Эйдолон: 'Eidolon',
  Эйдолоны: 'Eidolons',
  Навык: 'Skill',
  Навыки: 'Skills',
  Талант: 'Talent',
  Техника: 'Technique',
  'Одиночная атака': 'Single Target',
  'Взрывная атака': 'Blast',
  'Групповая атака': 'AoE',
  Отскок: 'Bounce',
})
