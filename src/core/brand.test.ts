import { expect, test } from 'vitest'
import { buildVersion } from './brand.ts'

test('only a version that begins with a digit names the build', () => {
  expect([buildVersion({ version: '1.9.2' }), buildVersion({ version: 'v2' }), buildVersion()]).toEqual(['1.9.2', '1.9', '1.9'])
})
