// The draw screen, its banner pages and the films of the draws.
