"""Colours are sRGB as one picks them, 0 to 1. The game's shader turns them into light."""
import numpy as np


def srgb(colour):
    """'ffc53d' or (r, g, b) as an array."""
    if isinstance(colour, str):
        return np.array([int(colour[i:i + 2], 16) / 255 for i in (0, 2, 4)])
    return np.asarray(colour, float)


def linear(colour):
    c = srgb(colour)
    return np.where(c <= .04045, c / 12.92, ((c + .055) / 1.055) ** 2.4)


def shade(colour, light):
    """The colour under less or more light; light may be one number a point."""
    c = linear(colour) * np.asarray(light, float)[..., None]
    return np.where(c <= .0031308, c * 12.92, 1.055 * np.clip(c, 0, 1) ** (1 / 2.4) - .055)
