// Operations that are called and not built yet, one line each. The compiler refuses a line once its operation exists.

declare module './shell/ui.ts' {
  interface UI {
    // The arena: the screens around its live one, and what a game at a table brings to it.
    toggleDebug?(): void
    openDebug?(): unknown
  }
}
export {}
