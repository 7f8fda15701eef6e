"""Every piece registers here; its file has the name of its function."""
from forms import Piece

PIECES = {}


def piece(build):
    """Marks a function that fills a new piece."""
    def make():
        p = Piece(build.__name__)
        build(p)
        return p
    PIECES[build.__name__] = make
    return make
