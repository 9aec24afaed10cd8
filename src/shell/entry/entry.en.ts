// The English of the text entry dialog.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  Очистить: 'Clear',
  Вставить: 'Paste',
  'Браузер не дал доступ к буферу. Нажмите Ctrl+V.': 'The browser denied access to the clipboard. Press Ctrl+V.',
})
