// The pitch of notes.

/** Frequency of a MIDI note in Hz; 69 is 440. */
export const hertz = (note: number): number => 440 * 2 ** ((note - 69) / 12)
