// Reports that could not be sent wait here for a later start.

export interface BugOutboxItem {
  /** The report's. */
  id: string
  at: number
  /** The file as it will be posted. */
  body: string
  tries: number
}

const NAME = 'ploxa_bugs'
const TABLE = 'outbox'

const open = (): Promise<IDBDatabase> =>
  new Promise((resolve, reject) => {
    const opening = indexedDB.open(NAME, 1)
    opening.onupgradeneeded = () => opening.result.createObjectStore(TABLE, { keyPath: 'id' })
    opening.onsuccess = () => resolve(opening.result)
    opening.onerror = () => reject(opening.error)
    opening.onblocked = () => reject(new Error('the outbox is in use'))
  })

/** One access: opens the database, does the work in a transaction of its own and closes it in any case. */
export async function outbox<T>(mode: IDBTransactionMode, work: (table: IDBObjectStore) => IDBRequest<T>): Promise<T> {
  const database = await open()
  try {
    return await new Promise<T>((resolve, reject) => {
      const transaction = database.transaction(TABLE, mode)
      const request = work(transaction.objectStore(TABLE))
      transaction.oncomplete = () => resolve(request.result)
      transaction.onerror = () => reject(transaction.error)
      transaction.onabort = () => reject(transaction.error)
    })
  } finally {
    database.close()
  }
}

export function hasOutbox(): boolean {
  try {
    return !!globalThis.indexedDB
  } catch {
    // A browser may refuse even to say.
    return false
  }
}
export const readOutbox = (): Promise<BugOutboxItem[]> => outbox<BugOutboxItem[]>('readonly', (table) => table.getAll())
export const keepItem = (item: BugOutboxItem): Promise<unknown> => outbox('readwrite', (table) => table.put(item))
export const dropItem = (id: string): Promise<unknown> => outbox('readwrite', (table) => table.delete(id))
