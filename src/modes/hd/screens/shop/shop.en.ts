// The English of the shop's window.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Лавка Хидрескан': "Hidreskan's Shop",
  Устройства: 'Devices',
  устройство: 'device',
  припас: 'supply',
  Ячейка: 'Slot',
})
