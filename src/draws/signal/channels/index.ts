// The channels of every hero who has any. Each hero is a file in `heroes/`, with its English beside it.
