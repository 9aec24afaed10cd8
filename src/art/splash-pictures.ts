// Splash pictures as PNG data addresses of 200×280 pixels, by kit; the hero's kits have one for "-m" and one for "-f".
// Whoever has none here is painted.

export const SPLASH_PIX: Readonly<Record<string, string>> = {}
