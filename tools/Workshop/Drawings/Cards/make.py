#!/usr/bin/python3
"""Makes the drawings of menu, onboarding, logo and map again: python3 make.py [part of a name ...]

`icons` needs shapely (Debian: python3-shapely); the rest needs only Python.
"""
import importlib
import sys

import kit

CARD_SETS = ("counting_cards", "letters_cards", "everyday_cards", "professions_cards")


def write(path, svg):
    target = kit.ART / path
    target.parent.mkdir(parents=True, exist_ok=True)
    target.write_text(svg)


def cards(wanted):
    for name in CARD_SETS:
        for activity, draw in importlib.import_module(name).CARDS.items():
            if wanted(activity):
                kit.begin()
                write(f"cards/{activity}.svg", draw())


def icons(wanted):
    drawings = importlib.import_module("icons")
    for name, shape in drawings.ICONS.items():
        if wanted(name):
            write(f"icons/{name}.svg", drawings.icon(shape()))


def drawings(wanted):
    for name in ("shell_drawings", "logo", "map_drawings"):
        source = importlib.import_module(name)
        for path, draw in source.DRAWINGS.items():
            if wanted(path):
                kit.begin()
                write(f"{path}.svg", draw())
        for figure, rig in getattr(source, "RIGS", {}).items():
            if wanted(figure):
                write(f"../characters/{figure}.json", rig())


if __name__ == "__main__":
    parts = sys.argv[1:]
    def wanted(name):
        return not parts or any(part in name for part in parts)
    cards(wanted)
    icons(wanted)
    drawings(wanted)
