// The English of Greplek's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Греплек, отдел стратегических инвестиций. Добрый день!': 'Greplek, Strategic Investments. Good afternoon!',
})
