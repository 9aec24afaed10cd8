// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Бормелунта 1': 'Bormelunta 1',
  Бормелунта: 'Bormelunta',
  'Обычная атака усилена.': 'The basic attack is stronger.',
  Ясность: 'Clarity',
  'Отменит удар врага.': 'Cancels an enemy blow.',
  'Цель видна как при луне: Гладрин наносит ей больше урона.': 'Clear as in moonlight: Gladryn deals more DMG to the target.',
})
