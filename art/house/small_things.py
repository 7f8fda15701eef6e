"""What small things on a desk are made of. Three surfaces do for all of them, because each is a draw call."""
import numpy as np
from edible import grid, soft_normals
from forms import Look


def soft(colour, even=False):
    """Cloth, fur, wood, paper; `even` for what is thin, or it bakes dark."""
    return Look(colour, .8, even=even)


def shiny(colour):
    """Metal, china, glass, keys."""
    return Look(colour, .3)


def lit(colour):
    return Look(colour, .6, glow=.7)


INK, GOLD, IVORY = shiny('40375a'), shiny('f2b233'), soft('f3ebdf')


def drape(p, look, rows, at=(0, 0, 0), turn=(0, 0, 0)):
    """A cloth without thickness, through rows of points; one sees both sides."""
    rows = np.array(rows, float)
    points, triangles = rows.reshape(-1, 3), grid(*rows.shape[:2])
    normals = soft_normals(points, triangles)
    p.add(look, points, normals, triangles, at, turn)
    return p.add(look, points, -normals, triangles[:, ::-1], at, turn)
