"""Draws a wisp of steam, which has no edge:   python3 art/homes/wisp.py   (needs librsvg2-bin)"""
import sys
from math import cos, pi
from pathlib import Path

ROOT = Path(__file__).resolve().parents[2]
sys.path.append(str(ROOT / 'art/common'))

from pen import disc, faint, save

softer = ''.join(f'<stop offset="{i / 8}" stop-color="#fff" stop-opacity="{(1 + cos(pi * i / 8)) / 2:.2f}"/>' for i in range(9))
puffs = ''.join(disc('url(#soft)', *puff) for puff in ((42, 108, 30, 40), (58, 78, 34, 42), (46, 46, 36, 44)))
save(f'<radialGradient id="soft">{softer}</radialGradient>' + faint(puffs, .8), ROOT / 'assets/effects/wisp.png', 100, 150, 64)
