// What the server remembers: a file for each account, written a moment after a change and never left half written.
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { rename, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'

const WRITE_AFTER = 200
const TRY_AGAIN = 1000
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
      if (uid) accounts[uid] = readJson(join(folder, name))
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

  /** One after another. After a failure, such as a full disk, the rest waits. */
  async function write() {
    for (const uid of waiting) {
      waiting.delete(uid)
      try {
        await keep(uid)
      } catch (error) {
        waiting.add(uid)
        if (!failed) log(`Accounts can't be written, and wait: ${error.message}`)
        failed = true
        return
      }
      if (failed) log('Accounts are written again')
      failed = false
    }
  }

  function plan(after) {
    timer ??= setTimeout(async () => {
      writing = write()
      await writing
      timer = null
      if (waiting.size) plan(TRY_AGAIN)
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
