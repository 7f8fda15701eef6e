#!/usr/bin/env python3
"""Draws the mouse pointers of the game: an arrow, and a small badge that tells what a click would do.

Usage: art/cursors/make.py        (needs rsvg-convert, from the package librsvg2-bin)
To add one: give it a glyph below, run this, and name it in ui/input/GameCursor.cpp.
"""
import subprocess
from pathlib import Path

ASSETS = Path(__file__).resolve().parents[2] / "assets/GUI"
FOLDERS = {"Cursor": 32, "CursorSprite": 96}  # the system's pointer; the one that a gamepad moves
INK, PAPER, LINE = "#33294A", "#FFFAF2", 'fill="none" stroke="#FFFAF2" stroke-width="2.6"'

ARROW = f'<path d="M1.500 1.500L1.500 21L6.600 16.400L15 16Z" fill="{INK}" stroke="{PAPER}" stroke-width="1.8"/>'
BADGE = f'<circle cx="22.6" cy="22.6" r="8.2" fill="{INK}" stroke="{PAPER}" stroke-width="1.6"/>'

GLYPHS = {  # on a grid of 24, in the middle of the badge
    "normal": "",
    "loading": f'<path d="M12 5a7 7 0 1 1-6.6 4.600" {LINE}/>',
    "interact": f'<circle cx="12" cy="12" r="3.600" fill="{PAPER}"/><path d="M12 3.500v1M12 19.500v1M3.500 12h1M19.500 12h1" {LINE}/>',
    "pan": f'<path d="M12 4v16M4 12h16M9.500 6L12 3.500L14.500 6M9.500 18l2.500 2.500l2.500-2.500M6 9.500L3.500 12L6 14.500M18 9.500l2.500 2.500l-2.500 2.500" {LINE}/>',
    "zoom": f'<circle cx="10.5" cy="10.5" r="5.500" {LINE}/><path d="M15 15l4.500 4.500" {LINE}/>',
    "rotate": f'<path d="M5 9a7.500 7.500 0 0 1 14 0M19.500 4v5.500h-5.500M19 15a7.500 7.500 0 0 1-14 0M4.500 20v-5.500H10" {LINE}/>',
    "grab": f'<path d="M7 13V8.500M10.500 12V6M14 12V6.500M17.500 13V9M7 13c0 8 10.500 8 10.500 0" {LINE}/>',
    "bin": f'<path d="M5 7.500h14M10 4.500h4M7 7.500l1 12h8l1-12" {LINE}/>',
    "drag": f'<path d="M12 4v11M7 10.500l5 5l5-5M6 20h12" {LINE}/>',
}

for folder, size in FOLDERS.items():
    (ASSETS / folder).mkdir(parents=True, exist_ok=True)
    for name, glyph in GLYPHS.items():
        badge = f'{BADGE}<g transform="translate(16 16) scale(0.55)">{glyph}</g>' if glyph else ""
        svg = (f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32" stroke-linecap="round" '
               f'stroke-linejoin="round">{ARROW}{badge}</svg>')
        subprocess.run(["rsvg-convert", "-w", str(size), "-h", str(size), "-o", ASSETS / folder / f"{name}.png"],
                       input=svg.encode(), check=True)
