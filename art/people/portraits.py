"""The faces that Mom, the guard, the archer and the host of awards night show in popups. From the repository's root:

    blender -b --factory-startup --python art/people/portraits.py [-- names]
"""
import sys
from pathlib import Path

HERE = Path(__file__).resolve().parent
sys.path[:0] = [str(HERE), str(HERE.parent / 'common')]
ASSETS = HERE.parents[1] / 'assets'

import bpy
import studio
from glb import load
from wearer import person

FACES = dict(  # who, clip, time, expression
    mama_face=('mom', 'nag', .05, dict(angry=1)),
    mama_happy=('mom', 'introduction_asks', .52, dict(laugh=1)),
    mama_neutral=('mom', 'introduction_asks', 0, dict(sad=.35)),
    host_face=('host', 'introduction_asks', .2, dict(smile=1)),
    segurata_face=('guard', 'stand_guard', 0, {}),
    arrow_face=('archer', 'introduction_asks', .2, dict(smile=1)))

for name in sys.argv[sys.argv.index('--') + 1:] if '--' in sys.argv else FACES:
    who, clip, time, expression = FACES[name]
    studio.clear()
    person([ASSETS / f'people/cast/{who}.glb'], load(ASSETS / 'people/visitors.glb'), clip, time, **expression)
    studio.portrait_light()
    studio.camera((.35, -2.2, 1.45), (0, 0, 1.365), 108)
    bpy.context.scene.render.film_transparent = True
    studio.shoot(ASSETS / f'Store/Other/{name}.png', 256, 256, 40)
