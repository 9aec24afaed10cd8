// The phone package's bridge: what the game may ask of the phone. The phone answers by calling operations of the interface.
import type { UI } from './ui.ts'

export interface PhoneBridge {
  /** Saves a text as a file; answered by `fileSaved`. */
  saveFile?(name: string, text: string): void
  /** Lets the player pick a file; answered by `fileOpened`. */
  openFile?(): void
  /** Fetches what the update server offers on a channel; answered by `updateInfo` or `updateError`. */
  checkUpdate?(channel: string): void
  downloadUpdate?(address: string, digest: string, bytes: string): void
  cancelUpdate?(): void
  installUpdate?(): void
  openInstallSettings?(): void
  clipboardText?(): string | null
  copyText?(text: string): void
  versionCode?(): number | string
}

/** What the phone calls. */
export type PhoneAnswers = Pick<
  UI,
  | 'fileSaved'
  | 'fileOpened'
  | 'updateInfo'
  | 'updateError'
  | 'updateProgress'
  | 'updateReady'
  | 'updateNeedsPermission'
  | 'updatePermissionBack'
  | 'updateWaiting'
  | 'updateResult'
>

/** The bridge, when the game runs in the phone package. */
export const phoneBridge = (): PhoneBridge | undefined => (globalThis as { ZlkAndroid?: PhoneBridge }).ZlkAndroid
