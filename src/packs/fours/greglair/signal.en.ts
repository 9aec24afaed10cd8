/*
 * Registers the English for the captions painted on Greglair's television shows, keyed by the
 * Russian text.
 */
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'КУВАРН: ТУРНИР': 'KUVARN: THE FINALS',
  'НОЛЬ ИНИЦИАТИВЫ': 'ZERO INITIATIVE',
  'НОЛЬ ОТКАЗОВ': 'ZERO REFUSALS',
  'НОЛЬ ОТВЕТСТВ.': 'ZERO RESPONSIB.',
  'РАБОТА В УДОВОЛЬСТВИЕ': 'WORK IS A PLEASURE',
})
