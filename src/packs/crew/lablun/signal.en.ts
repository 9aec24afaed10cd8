/*
 * Registers the English of the captions on Lablun's television channels, each under the Russian
 * text that signal.ts uses.
 */
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ДО ПОСЛЕДНЕЙ ЗВЕЗДЫ!': 'TO THE LAST STAR!',
  ХИТАЙХАЙ: 'KHITAIKHAI',
  'СЕРИЯ 26': 'EPISODE 26',
  '«Господин Лаблун, теперь меня!»': '"Mister Lablun, me next!"',
  'ЛАЙН-ТЕСТ': 'LINE TEST',
  '«Где одна сказка сходит с рельсов...»': '"Where one tale runs off the rails..."',
  'сц. 3 · кадр': 'sc. 3 · frame',
  дом: 'home',
})
