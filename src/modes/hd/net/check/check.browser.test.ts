import { onTestFinished, test } from 'vitest'
import '../../../../load.ts'
import { setLang } from '../../../../core/english/switch.ts'
import { expectStamps } from './test-check.ts'

test('the browser computes the arena as the stamps say, in English too', () => {
  setLang('en')
  onTestFinished(() => void setLang('ru'))
  expectStamps()
})
