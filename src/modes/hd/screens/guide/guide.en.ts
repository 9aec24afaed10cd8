// The English of the rules, the keys and the archive. The rules themselves carry theirs with them.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Архив записей': 'Archive of Records',
  'Абсолютные техники': 'Ultimates',
  'С этой записью вы побеждали в Сборке.': 'You have won a build game with this record.',
  Вид: 'Kind',
  Запись: 'Record',
  'Атака и броня': 'Attack and Armour',
  Развитие: 'Growth',
  Наведение: 'Aiming',
  курсор: 'cursor',
  'Движение в восемь сторон': 'Move in eight directions',
  ПКМ: 'Right click',
  'Идти в точку или бить врага': 'Go to a place or strike a foe',
  'ЛКМ, Space': 'Left click, Space',
  'Выбрать цель': 'Choose a target',
  'Повысить способность': 'Raise an ability',
  'Стоять на месте': 'Hold your ground',
  'Лавка (на площади)': 'Shop (on the plaza)',
  'Начать волну раньше': 'Start the wave early',
  'Срочный вызов, восстановить турель': 'Urgent call, restore a turret',
  'Большая карта': 'Large map',
  'За столом: метка под курсором': 'At a table: a mark under the cursor',
  'За столом: готовые фразы': 'At a table: ready phrases',
  'За столом: пауза для всех': 'At a table: a pause for everybody',
})
