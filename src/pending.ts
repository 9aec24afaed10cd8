// Operations that are called and not built yet, one line each. The compiler refuses a line once its operation exists.

export {}
