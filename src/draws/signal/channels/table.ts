// The television channels of drawn heroes: each hero has a short programme of clips that plays over and over, in the signal.ts of
// its room.
import type { BeatPainter } from '../../film/beats.ts'

/** What an old television does to the picture; what is left out it doesn't do. */
export interface TubeFx {
  /** The share of snow in every pixel. */
  readonly noise?: number
  /** How strong the echo is that stands 8 pixels further right. */
  readonly ghost?: number
  /** Pixels by which red and blue part. */
  readonly chroma?: number
  /** Pixels by which the rows sway. */
  readonly wobble?: number
  /** A played tape: a band of snow travels down, and rows tear. */
  readonly track?: boolean
  /** How dark the band is that rolls down the picture. */
  readonly hum?: number
}

export interface ChannelClip {
  /** Its word, once in a list. */
  readonly key: string
  /** What the corner shows when the channel is switched: a number, or "AV" for a tape. Empty for nothing. */
  readonly ch: string
  readonly len: number
  /** The light that the screen throws into the room. */
  readonly light: string
  readonly fx: TubeFx
  /** Paints the whole 320 × 240 picture, which is black before it. `S.t` and `S.T` are the clip's own time. */
  readonly paint: BeatPainter
}

/** By hero, in the order in which they play. The last clip of each is a quiet moment of its own, without a channel. */
export const SHOWS: Record<string, readonly ChannelClip[]> = {}
