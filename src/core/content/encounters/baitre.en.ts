// The English of baitre.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({ 'Клетка Зибек': "Zibek's Cage" })
