// The English of lumox.ts.
import { addEnDict } from '../core/english/record.ts'

addEnDict({
  'Проверяем код…': 'Checking the code…',
  'Код набран неверно': 'The code is mistyped',
  'Этот код уже здесь': 'This code is already here',
  'Нет связи с сервером': 'No connection to the server',
  'Аккаунт перенесён': 'The account has been moved',
  'Сервер не принял этот код': 'The server refused this code',
})
