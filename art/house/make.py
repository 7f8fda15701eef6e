"""Makes assets/house/*.glb:   python3 art/house/make.py [names]   (all without names)"""
import sys
from pathlib import Path

HERE = Path(__file__).resolve().parent
sys.path += [str(HERE), str(HERE.parent / 'common')]

import numpy as np

import awards, building, channel, chef_desks, comfort, computers, consoles, cosmetics, decor, dishes, foods, gags, green_screens, headphones, ingredients, keyboards, keys, kitchen, kitchenware, mice, microphones, monitors, old_room, old_room_things, old_room_walls, ovens, phones, props, servings, software, strings, tram, webcams, winds, work, workshops  # noqa: E401,F401  (they fill PIECES)
import glb
from catalogue import PIECES
from shade import bake

OUT = HERE.parent.parent / 'assets' / 'house'


def write(piece, file, parent=None):
    half = np.radians(piece.turn) / 2
    turn = (0, np.sin(half), 0, np.cos(half)) if piece.turn else None
    node = file.node(piece.name, parent, glb.back(piece.at), turn)
    parts = []
    for paint in dict.fromkeys(paint for paint, _ in piece.meshes):   # one draw call for each
        same = [mesh for (other, _), mesh in piece.meshes.items() if other == paint]
        p, n, c = (np.concatenate([a for mesh in same for a in mesh[i]]) for i in range(3))
        starts = np.cumsum([0] + [sum(map(len, mesh[0])) for mesh in same])
        t = np.concatenate([a + start for mesh, start in zip(same, starts) for a in mesh[3]])
        parts.append(glb.Part(glb.back(p), t, c, paint, glb.back(n)))
    if parts:
        file.mesh(node, parts)
    for part in piece.parts:
        write(part, file, node)


def make(name):
    piece = PIECES[name]()
    bake(piece)
    file = glb.Glb()
    write(piece, file)
    file.save(OUT / f'{name}.glb')
    return piece


def below(piece):
    return [p for part in piece.parts for p in (part, *below(part))]


def row(piece):
    """What one needs to know to use it in a scene."""
    parts, tints = below(piece), {paint.tint: paint.colour for p in (piece, *below(piece)) for paint, _ in p.meshes if paint.tint}
    moving = ' '.join(p.name for p in parts if p.meshes)
    spots = ' '.join(p.name for p in parts if not p.meshes)
    return f"| {piece.name} | {piece.count()} | {moving} | {spots} | {' '.join(f'{tints[t]}' for t in sorted(tints))} |"


LIST = """# Furniture and house

Made by `art/house/`, which also writes this list. Use them as `<ModelRenderer model="house/desk"/>`.
Moving parts and spots become objects of these names; a spot says where one stands, sits, lies or reaches, and one looks
along its z. Colours are the first values of `tint1`, `tint2` … A `.controller` of a model's name moves its parts:
`<Animator controller="house/parcel"/>`.

| Model | Triangles | Moving parts | Spots | Colours |
|---|---|---|---|---|
"""

if __name__ == '__main__':
    from multiprocessing import Pool  # Blender, which imports this file too, would crash at its end

    names = sys.argv[1:] or list(PIECES)
    unknown = [n for n in names if n not in PIECES]
    if unknown:
        sys.exit(f"No such piece: {', '.join(unknown)}. There are: {', '.join(PIECES)}")
    with Pool(4) as pool:
        made = pool.map(make, names)
    for piece in made:
        print(f'{piece.count():5} triangles  {piece.name}')
    if len(made) == len(PIECES):
        (OUT / 'README.md').write_text(LIST + '\n'.join(map(row, sorted(made, key=lambda p: p.name))) + '\n')
