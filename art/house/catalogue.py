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


def pieces(name, first, last):
    """Marks a function that makes NAME with each number from first to last; it gets the piece and the number."""
    def register(build):
        for n in range(first, last + 1):
            def make(n=n):
                p = Piece(f'{name}{n}')
                build(p, n)
                return p
            PIECES[f'{name}{n}'] = make
        return build
    return register


def named(name):
    """Marks a function that fills the piece of this name."""
    def register(build):
        def make():
            p = Piece(name)
            build(p)
            return p
        PIECES[name] = make
        return build
    return register
