// The English of claims.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({ 'звёздный свет +20': 'Starlight +20' })
