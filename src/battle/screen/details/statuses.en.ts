// The English of statuses.ts.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  действует: 'active',
  'Поглощает 100 урона. Пока щит цел, HP не снижается.': 'Absorbs 100 DMG. HP is safe while the shield holds.',
  'Враги атакуют этого героя.': 'The enemies attack this hero.',
  'Пропустит ход.': 'Skips its turn.',
  'Пропустит следующий ход.': 'Skips the next turn.',
  'В начале хода получит 100 ледяного урона.': 'Takes 100 Ice DMG at the start of its turn.',
  'Пробитие уязвимости': 'Weakness Break',
  'Стойкость пробита. В начале своего хода враг восстановит её.':
    'Toughness is broken. The enemy restores it at the start of its turn.',
  'Следующим ходом применит этот навык.': 'Uses this move on its next turn.',
  'Следующий удар врага направлен на этого героя.': "The enemy's next blow is aimed at this hero.",
  'Внутри жабы': 'Inside a Toad',
  'Пропускает ходы и получает урон, пока жаба не отпустит.': 'Skips turns and takes DMG until the toad lets go.',
  Вызов: 'Provoked',
  Щит: 'Shield',
})

addEnPhrases({
  'Готовит: {a}': 'Prepares: {a}',
  'Цель: {a}': 'Target: {a}',
  'Атакует только этого героя: {a}.': 'Attacks only this hero: {a}.',
  'В начале хода получает {a} {b} урона.': 'Takes {a} {b} DMG at the start of each turn.',
  'Сейчас: {a}.': 'Now: {a}.',
})
