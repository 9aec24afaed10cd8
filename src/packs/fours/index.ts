// What is seen of the pack "fours".
