"""A few words for flat pictures. Each gives a piece of SVG; pieces are joined with +."""
import subprocess

INK, WHITE, CREAM, SAND = '#33294a', '#ffffff', '#fffaf2', '#f5ebdc'
TEAL, CORAL, SUN, SKY, VIOLET, PINK, LEAF, MINT = '#2f9c8d', '#ea7762', '#ffc53d', '#58a8f5', '#9b7dff', '#ff9fc0', '#55b56d', '#a5e0cd'
RED, BROWN, TAN, NAVY, PLUM, STEEL = '#d9484d', '#9a6442', '#e0b07c', '#27508f', '#7a3f8f', '#c9cbdc'


def box(colour, x, y, wide, high, round=0):
    return f'<rect x="{x}" y="{y}" width="{wide}" height="{high}" rx="{round}" fill="{colour}"/>'


def disc(colour, x, y, radius, high=None):
    return f'<ellipse cx="{x}" cy="{y}" rx="{radius}" ry="{high or radius}" fill="{colour}"/>'


def ring(colour, x, y, radius, thick):
    return f'<circle cx="{x}" cy="{y}" r="{radius}" fill="none" stroke="{colour}" stroke-width="{thick}"/>'


def shape(colour, path):
    """Filled, with softened corners."""
    return f'<path d="{path}" fill="{colour}" stroke="{colour}" stroke-width="3" stroke-linejoin="round"/>'


def line(colour, path, thick=5):
    return f'<path d="{path}" fill="none" stroke="{colour}" stroke-width="{thick}" stroke-linecap="round" stroke-linejoin="round"/>'


def placed(drawing, x=0, y=0, size=1, turn=0):
    """A drawing of 100 x 100, moved, and sized and turned round its middle."""
    return f'<g transform="translate({x + 50} {y + 50}) rotate({turn}) scale({size}) translate(-50 -50)">{drawing}</g>'


def faint(drawing, alpha):
    return f'<g opacity="{alpha}">{drawing}</g>'


def face(x, y, apart=8, colour=INK):
    return disc(colour, x - apart, y, 2.6) + disc(colour, x + apart, y, 2.6) + line(colour, f'M{x - 4} {y + 6} q4 4 8 0', 2.6)


def save(drawing, path, wide=100, high=100, pixels=128):
    path.parent.mkdir(parents=True, exist_ok=True)
    svg = f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 {wide} {high}">{drawing}</svg>'
    picture = subprocess.run(['rsvg-convert', '-w', str(pixels)], input=svg.encode(), stdout=subprocess.PIPE, check=True).stdout
    if path.suffix == '.jpg':  # which the game reads sooner, if it is a large one
        picture = subprocess.run(['convert', 'png:-', '-quality', '92', 'jpg:-'], input=picture, stdout=subprocess.PIPE, check=True).stdout
    path.write_bytes(picture)
