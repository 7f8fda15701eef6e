"""The onlookers of a crowd: whole people in one light piece, put together from what everybody wears.

    blender -b --factory-startup --python art/people/extras.py

Each comes twice: NAME for nearby, NAME_far with half the triangles. The tints are skin, hair, top and trousers.
"""
import sys
from pathlib import Path

HERE = Path(__file__).resolve().parent
sys.path[:0] = [str(HERE), str(HERE.parent / 'common')]
PEOPLE = HERE.parents[1] / 'assets/people'

import glb
import numpy as np
import skeleton
from colours import srgb
from meshes import lighten

FACE = 'head/round eyes/button brows/plain mouth/soft'
LOOKS = [
    ('woman', 'hair/bob torso/tshirt legs/jeans shoes/sneakers'), ('man', 'hair/short torso/hoodie legs/jeans shoes/sneakers'),
    ('woman', 'hair/ponytail torso/turtleneck legs/skirt shoes/loafers'), ('man', 'hair/afro torso/shirt legs/cargo shoes/loafers'),
    ('woman', 'hair/bun torso/shirt legs/flared shoes/sneakers'), ('man', 'hair/quiff torso/tshirt legs/joggers shoes/sneakers'),
    ('woman', 'hair/afro torso/hoodie legs/leggings shoes/sneakers'), ('man', 'hair/bowl torso/turtleneck legs/jeans shoes/loafers')]
TRIANGLES = dict(head=230, eyes=90, brows=24, mouth=30, hair=300, torso=420, legs=190, shoes=70)
FAR = dict(head=.55, eyes=.4, brows=0, mouth=0, hair=.6, torso=.5, legs=.55, shoes=.5)
TINTS = {1: 'f0b892', 2: '6b4630', 3: 'ea7762', 4: '4f6a9c'}


def tint_of(slot, material):
    if material['name'].startswith('skin'):
        return 1
    if material['name'].startswith('hair') or slot in ('hair', 'brows'):
        return 2
    return dict(torso=3, legs=4).get(slot, 0) if material['extras']['tint'] == 1 else 0


def read_piece(path, slot):
    """Its points with all they carry, and its triangles with their tints."""
    j, read = glb.load(path)
    columns, faces, tints, count = [], [], [], 0
    for primitive in j['meshes'][0]['primitives']:
        a, material = primitive['attributes'], j['materials'][primitive['material']]
        tint, colour = tint_of(slot, material), read(a['COLOR_0'])[:, :3]
        if not tint and material['extras'].get('colour'):
            colour = colour * srgb(material['extras']['colour'])
        columns.append((glb.back(read(a['POSITION'])), glb.back(read(a['NORMAL'])), colour, read(a['JOINTS_0']), read(a['WEIGHTS_0'])))
        faces.append(read(primitive['indices']).reshape(-1, 3).astype(int) + count)
        tints += [tint] * len(faces[-1])
        count += len(colour)
    return [np.concatenate(c) for c in zip(*columns)], np.concatenate(faces), np.array(tints)


def nearest(points, among):
    return np.linalg.norm(points[:, None] - among[None], axis=2).argmin(1)


def light_parts(path, slot, triangles):
    (points, normals, colours, joints, weights), faces, tints = read_piece(path, slot)
    welded, index = np.unique(np.round(points, 4), axis=0, return_inverse=True)
    joined = index.ravel()[faces]
    few, cut = lighten(welded, joined[(joined != np.roll(joined, 1, 1)).all(1)], triangles)
    cut_tints, source = tints[nearest(few[cut].mean(1), points[faces].mean(1))], nearest(few, points)
    for tint in np.unique(cut_tints):
        own = np.unique(faces[tints == tint])
        paint = glb.Paint(.8, tint=int(tint), colour=TINTS.get(tint, ''))
        yield glb.Part(few, cut[cut_tints == tint], colours[own[nearest(few, points[own])]], paint, glb.smooth(few, cut), joints[source], weights[source])


for number, (sex, clothes) in enumerate(LOOKS):
    for ending, share in (('', dict.fromkeys(FAR, 1)), ('_far', FAR)):
        g = glb.Glb()
        skin = skeleton.skin(g)
        slots = {name.split('/')[0]: name for name in f'{FACE} {clothes}'.split()}
        g.mesh(g.node('extra'), [part for slot, name in slots.items() if share[slot]
                                 for part in light_parts(PEOPLE / sex / f'{name}.glb', slot, TRIANGLES[slot] * share[slot])], skin)
        g.save(PEOPLE / f'extras/extra{number}{ending}.glb')
        print(f'extra{number}{ending}', g.triangles(), 'triangles')
