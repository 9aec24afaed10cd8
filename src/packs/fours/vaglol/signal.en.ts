/*
 * Translates the three captions that signal.ts writes on screen.
 */
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'КОМИССИЯ ПО ПОЛЁТАМ': 'FLIGHT COMMISSION',
  'АС ОГНЕННАЯ ЛИСИЦА': 'ACE: THE FIRE FOX',
  '6 РАЗ НА КРАСНЫЙ': 'RED LIGHTS RUN: 6',
})
