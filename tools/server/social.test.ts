import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { accountKeeper } from './accounts.mjs'
import { addSocial } from './social.mjs'
import { openStore } from './store.mjs'

const [ann, boris] = ['700000001', '700000002']
beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout'] }))
afterEach(() => void vi.useRealTimers())

test('whoever asks for friendship and takes it back pays for all the lists that follow', async () => {
  const store = await openStore(null, { log: console.error })
  const times = { now: Date.now, clock: () => 0 }
  const keeper = accountKeeper(store, { ...times, isOnline: () => true })
  for (const uid of [ann, boris]) await keeper.login({ uid, secret: '0123456789ABCDEF', fresh: true }, uid)

  let payer = ''
  const paid: string[] = []
  const onBehalf = (purse: string, action: () => void): void => {
    const before = payer
    payer = purse
    action()
    payer = before
  }
  const ops: Record<string, (uid: string, message: object) => void> = {}
  const links = {
    ...{ ops, came: [], left: [], addresses: new Map(), isOnline: () => true },
    online: new Map([ann, boris].map((uid) => [uid, {}])),
    send: () => paid.push(payer),
    charged() {
      const purse = payer
      return (_: string, action: () => void) => onBehalf(purse, action)
    },
  }
  addSocial(links, store, times)
  onBehalf(ann, () => ops.friends(ann, {}))
  for (let i = 0; i < 30; i++) {
    onBehalf(boris, () => ops[i % 2 ? 'cancelReq' : 'req'](boris, { uid: ann }))
    vi.advanceTimersByTime(110)
  }
  expect(paid.filter((purse) => purse === ann)).toHaveLength(1)
  expect(paid.filter((purse) => purse === boris).length).toBeGreaterThan(20)
})
