// The heroes of the pack "fives": their rows and their rules in battle.
