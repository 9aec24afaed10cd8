// What the server remembers: a file for each account, written a moment after a change and never left half written.
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { rename, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'

const WRITE_AFTER = 200
const TRY_AGAIN = 1000
const AT_ONCE = 16
const NAME = /^(7\d{8})\.json$/

const readJson = (path) => JSON.parse(readFileSync(path, 'utf8'))

/** Earlier versions kept all accounts in one file. It stays beside the folder as it was. */
function takeOver(file, folder) {
  if (!existsSync(file)) return
  const { accounts = {} } = readJson(file)
  for (const [uid, account] of Object.entries(accounts)) {
    writeFileSync(join(folder, `${uid}.json`), JSON.stringify(account), { mode: 0o600 })
  }
  renameSync(file, `${file}.old`)
}

/** The folder of `NAME.json` is `NAME`. Without a file the server forgets everything when it ends. */
export function openStore(file, { log }) {
  /** @type {Record<string, any>} */
  const accounts = {}
  const folder = file?.replace(/(\.json)?$/, (ending) => (ending ? '' : '.d'))
  if (folder) {
    mkdirSync(folder, { recursive: true, mode: 0o700 })
    takeOver(file, folder)
    for (const name of readdirSync(folder)) {
      const [, uid] = NAME.exec(name) ?? []
      try {
        if (uid) accounts[uid] = readJson(join(folder, name))
      } catch (error) {
        log(`${name} holds no account: ${error.message}`)
      }
    }
  }

  const waiting = new Set()
  let timer = null
  let writing = Promise.resolve()
  let failed = false

  async function keep(uid) {
    const path = join(folder, `${uid}.json`)
    if (!Object.hasOwn(accounts, uid)) return rm(path, { force: true })
    await writeFile(`${path}.next`, JSON.stringify(accounts[uid]), { mode: 0o600, flush: true })
    await rename(`${path}.next`, path)
  }

  /** Some side by side: a disk confirms them together. After a failure, such as a full disk, the rest waits. */
  async function write() {
    const uids = [...waiting]
    waiting.clear()
    let fault = null
    const lane = async () => {
      while (uids.length && !fault) {
        const uid = uids.pop()
        await keep(uid).catch((error) => {
          fault = error
          waiting.add(uid)
        })
      }
    }
    await Promise.all(Array.from({ length: AT_ONCE }, lane))
    for (const uid of uids) waiting.add(uid)
    if (fault && !failed) log(`Accounts can't be written, and wait: ${fault.message}`)
    if (!fault && failed) log('Accounts are written again')
    failed = fault !== null
  }

  function plan(after) {
    timer ??= setTimeout(async () => {
      writing = write()
      await writing
      timer = null
      if (waiting.size) plan(failed ? TRY_AGAIN : WRITE_AFTER)
    }, after).unref()
  }

  return {
    accounts,
    folder,
    changed(...uids) {
      if (!folder) return
      for (const uid of uids) waiting.add(uid)
      plan(WRITE_AFTER)
    },
    async close() {
      clearTimeout(timer)
      await writing
      await write()
      clearTimeout(timer)
    },
  }
}
