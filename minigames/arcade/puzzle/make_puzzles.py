#!/usr/bin/env python3
"""Writes MiniGamePuzzleData.cpp: 50 puzzles for each size and number of colours.

Each comes from one random path through all cells, cut into pieces: the ends of the pieces are what the
player sees, the pieces are a solution. The first 5x5 and 7x7 puzzles are made by hand.
"""
import random
from pathlib import Path

KINDS = ((5, 4), (5, 5), (6, 5), (6, 6), (7, 6), (7, 7))  # size, colours
COUNT = 50
BY_HAND = {  # rows from the top
    (5, 4): "00120 14000 00302 04003 00000",
    (7, 7): "0000210 2630000 4000500 0000630 0050470 0000000 0000071",
}


def neighbours(cell, size):
    x, y = cell
    return [(a, b) for a, b in ((x, y - 1), (x + 1, y), (x, y + 1), (x - 1, y)) if 0 <= a < size and 0 <= b < size]


def random_path(size):
    """Through all cells. It begins as a snake; each step joins an end to a neighbour and turns round the loop."""
    path = [(x, y if x % 2 == 0 else size - 1 - y) for x in range(size) for y in range(size)]
    for _ in range(size**3):
        if random.random() < 0.5:
            path.reverse()
        joined = path.index(random.choice([c for c in neighbours(path[-1], size) if c != path[-2]]))
        path[joined + 1:] = reversed(path[joined + 1:])
    return path


def puzzle(size, colours):
    while True:
        path = random_path(size)
        cuts = [0, *sorted(random.sample(range(1, len(path)), colours - 1)), len(path)]
        pieces = [path[a:b] for a, b in zip(cuts, cuts[1:])]
        if all(len(p) > 2 and p[-1] not in neighbours(p[0], size) for p in pieces):
            break
    random.shuffle(pieces)
    ends = {cell: colour for colour, p in enumerate(pieces, 1) for cell in (p[0], p[-1])}
    return ",".join(str(ends.get((x, y), 0)) for x in range(size) for y in range(size))


def by_columns(rows):
    return ",".join(cell for column in zip(*rows.split()) for cell in column)


def main():
    random.seed(2005)
    out = ["// Written by make_puzzles.py. Numbers of the cells, column by column: 0 is empty, others are colours.",
           '#include "minigames/arcade/puzzle/MiniGamePuzzleData.h"', "", "// clang-format off"]
    for size, colours in KINDS:
        puzzles = [by_columns(BY_HAND[size, colours])] if (size, colours) in BY_HAND else []
        while len(puzzles) < COUNT:
            new = puzzle(size, colours)
            if new not in puzzles:
                puzzles.append(new)
        out.append(f"const MiniGamePuzzleData::Puzzles MiniGamePuzzleData::data{size}x{size}_{colours}{{")
        out += [f'    "{p}",' for p in puzzles] + ["};"]
    Path(__file__).with_name("MiniGamePuzzleData.cpp").write_text("\n".join(out) + "\n")


if __name__ == "__main__":
    main()
