"""Draws the pictures of small stories and requests: python3 art/stories/make.py (needs rsvg-convert)."""
import pathlib
import subprocess

ASSETS = pathlib.Path(__file__).resolve().parents[2] / 'assets'
INK, PAPER, SAND, TEAL, SUN, CORAL, SKY, WOOD = '#33294a', '#fffaf2', '#e6d8c4', '#2a9d8f', '#ffc53d', '#f2705f', '#58a8f5', '#c98f5a'


def box(colour, x, y, w, h, r=4):
    return f'<rect x="{x}" y="{y}" width="{w}" height="{h}" rx="{r}" fill="{colour}"/>'


def disc(colour, x, y, r):
    return f'<circle cx="{x}" cy="{y}" r="{r}" fill="{colour}"/>'


def shape(colour, path):
    return f'<path d="{path}" fill="{colour}" stroke="{colour}" stroke-width="2" stroke-linejoin="round"/>'


def line(colour, path, width=3):
    return f'<path d="{path}" fill="none" stroke="{colour}" stroke-width="{width}" stroke-linecap="round" stroke-linejoin="round"/>'


def thing(parts, turn=0):
    """Lies on the ground, with a soft shadow."""
    return f'<g filter="url(#shadow)"><g transform="rotate({turn} 50 50)">{parts}</g></g>'


def dots(colour, x, y):
    return ''.join(disc(colour, x + step, y, 2.4) for step in (-8, 0, 8))


def bubble(colour, x, y, w, h, tail):
    return box(colour, x, y, w, h, min(h / 2, 10)) + shape(colour, f'M{tail} {y + h - 2} v9 l10 -9z')


def gull(colour, x, y):
    return line(colour, f'M{x - 8} {y} q4 -6 8 1 q4 -7 8 -1', 2.6)


def envelope(x, y, w, h):
    return box(PAPER, x, y, w, h) + line(SAND, f'M{x + 3} {y + 3} L{x + w / 2} {y + h * .58} L{x + w - 3} {y + 3}', 2.4)


def phone(screen):
    return box('#f08a34', 28, 14, 38, 72, 9) + box(screen, 33, 21, 28, 52, 4) + disc(PAPER, 47, 79.5, 2.6)


door = (thing(box(PAPER, 18, 12, 48, 78, 7) + box(TEAL, 23, 17, 38, 73, 4) + disc(PAPER, 42, 35, 10) + disc(SKY, 42, 35, 7.5)
              + box('#238579', 29, 62, 26, 21, 3) + disc(SUN, 55, 54, 3) + box(WOOD, 13, 87, 58, 6, 3)
              + box(PAPER, 72, 42, 11, 16, 4) + disc(CORAL, 77.5, 50, 3.2))
        + line(CORAL, 'M76 35 l-1 -7 M84 37 l5 -6 M88 45 l6 -2'))
message = thing(phone('#dcebfd') + box(SKY, 36, 55, 16, 6, 3) + box(PAPER, 42, 64, 16, 6, 3), -8) + thing(bubble(PAPER, 48, 20, 40, 23, 56) + dots(TEAL, 68, 31.5))
call = (thing(phone(INK) + disc('#3db26b', 47, 46, 11) + line(PAPER, 'M42.5 41 q0 9 9 10', 3.4) + disc(PAPER, 43, 41, 2.6) + disc(PAPER, 52, 50.4, 2.6), 10)
        + line(TEAL, 'M76 32 q7 9 3 20 M84 26 q11 14 5 30 M20 44 q-5 10 1 20 M12 40 q-7 15 1 29'))
mail = thing(box(INK, 19, 22, 62, 45, 6) + box(SKY, 23, 26, 54, 37, 3) + box('#b7aec4', 11, 66, 78, 8, 4) + envelope(35, 34, 30, 21) + disc(CORAL, 65, 34, 5))
page = thing(box(PAPER, 13, 20, 74, 60, 7) + shape('#6c4ad9', 'M14 32 v-5 q0 -6 6 -6 h60 q6 0 6 6 v5z') + disc(CORAL, 21, 26.5, 2.2) + disc(SUN, 28, 26.5, 2.2)
             + box(SKY, 19, 39, 30, 24, 4) + gull(PAPER, 34, 51) + line(SAND, 'M56 42 h24 M56 51 h24 M56 60 h14 M21 71 h40', 4)) \
    + thing(shape(INK, 'M68 62 v22 l6 -5 l4 9 l4 -2 l-4 -9 h7z'))
letter = thing(envelope(15, 28, 70, 46) + disc(CORAL, 50, 54, 8) + line(PAPER, 'M45 54 q2.5 -4 5 1 q2.5 -5 5 -1', 1.8), -9)
talk = thing(bubble(TEAL, 42, 47, 46, 27, 68) + dots(PAPER, 65, 60.5)) + thing(bubble(PAPER, 12, 18, 56, 34, 22) + line(SAND, 'M23 30 h34 M23 40 h22', 4.5))
request = thing(box(PAPER, 22, 17, 56, 68, 5) + box(SKY, 30, 30, 40, 26, 5) + shape(PAPER, 'M46 37 v12 l10 -6z')
                + line(SAND, 'M32 66 h36 M32 75 h22', 4) + disc(CORAL, 50, 18, 5.5) + disc('#f9a79c', 48.4, 16.4, 1.7), 6)

PICTURES = {
    'MiniHistorias/icons_historias/TimbreCasa': ('#fff0c9', '#ffd98a', door),
    'MiniHistorias/icons_historias/MensajeMovil': ('#d8f0ea', '#9fd9cc', message),
    'MiniHistorias/icons_historias/LlamadaMovil': ('#ddf3e3', '#a8deb8', call),
    'MiniHistorias/icons_historias/Mail': ('#ece6ff', '#cfc1fb', mail),
    'MiniHistorias/icons_historias/PaginaInternet': ('#dcebfd', '#a9cef8', page),
    'MiniHistorias/icons_historias/Carta': ('#ffe2ec', '#ffb6cf', letter),
    'MiniHistorias/icons_historias/AlguienDice': ('#ffe8d2', '#ffc999', talk),
    'GUI/Histories/imagen_encargo': ('#f0d2ac', '#d9a86c', request),
}

for path, (top, bottom, drawing) in PICTURES.items():
    svg = f'''<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><defs>
      <linearGradient id="ground" x2="0" y2="1"><stop stop-color="{top}"/><stop offset="1" stop-color="{bottom}"/></linearGradient>
      <filter id="shadow" filterUnits="userSpaceOnUse" x="0" y="0" width="100" height="100">
        <feFlood flood-color="{INK}" flood-opacity=".28"/><feComposite in2="SourceAlpha" operator="in"/>
        <feGaussianBlur stdDeviation="1.8"/><feOffset dy="2"/><feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge></filter></defs>
      <rect width="100" height="100" fill="url(#ground)"/><g opacity=".25">{disc('white', 50, 50, 44)}{disc('white', 50, 50, 30)}</g>{drawing}</svg>'''
    subprocess.run(['rsvg-convert', '-w', '256', '-o', ASSETS / f'{path}.png'], input=svg.encode(), check=True)
