// The English of this folder.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Промах: 'Miss',
  'Авто-бой': 'Auto-battle',
  'очки навыка': 'skill points',
  ПРОБИТ: 'BROKEN',
  'ЗАРЯД!': 'CHARGE!',
  АВТО: 'AUTO',
  'Пров.': 'Taunt',
  Лёд: 'Ice',
  'испыт.': 'trial',
  'Связать 1': 'Bind 1',
  'Не связать': "Can't bind",
  '←→ союзник': '←→ ally',
  'Ход противника…': 'Enemy turn…',
  'Внести уязвимость': 'Implant a Weakness',
  'уже есть': 'has it',
  'Усиленная атака': 'Enhanced Attack',
  'Воскрешение · 2 очка': 'Revival · 2 points',
  '{0} отск.': '{0} bounces',
  '+{0} отск.': '+{0} bounces',
  'ур.1': 'Lv.1',
})
