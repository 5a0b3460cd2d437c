"""Mechanic."""
from props import *
from silhouettes import *


def _piece(name, x=0, y=0, size=1.0, angle=0, middle=(0, 0)):
    return art(f"games/Mechanic/{name}", x, y, size, angle, middle)


def _finest_car(driver):
    """Granny's car on its own sheet, 1100 x 720, as dressed up as can be."""
    wheels = "".join(_piece("wheel-donut", x, 590, 0.887, 16, (130, 130)) + _piece("wheel-light", x, 590, 0.887, 0, (130, 130)) for x in (276, 828))
    return (_piece("car-shadow", 0, 662) + _piece("flag-star", 128, 352, 0.84, -8, (39, 396)) + _piece("car-back") + driver
            + _piece("roof-ice-cream", 474, 84, 0.68, 0, (220, 306)) + _piece("car-body") + _piece("car-lid") + _piece("lid-hearts") + wheels)


def mechanic():
    def granny():
        return wumble(478, 424, 0.57, ROSE, arms=(120, -120), look=(8, 2))
    def overall():
        return _piece("uniform-overall", 0, 350)
    def cap():
        return _piece("uniform-cap", 88, 52, 1.05)
    return card(
        rays(196, 168, ("#F9C98F", "#FCD6A4", "#FFE5C0"), (236, 164)), flat("M0 306H512V384H0Z", "#B6A3DA"), flat("M0 298H512V310H0Z", "#FFF6E6"),
        line("M60 384L104 310M196 384L206 310M330 384L312 310M460 384L412 310", "#9F8BC8", 4, .6),
        put(lambda: _finest_car(granny()), -12, 92, 0.372),
        shadow(410, 362, 78), wumble(410, 364, 0.41, TANGERINE, arms=(0, -128), look=(-9, -3), hide=("tuft",), worn={"belly": overall, "nose": cap}),
        twinkles([(40, 60, 12), (304, 50, 13), (338, 92, 8)]))


def wrench_icon():
    jaws = circle(76, 76, 62).difference(turned(box(-20, 50, 92, 52, 18), 45, (76, 76)))
    return soft(jaws.union(stroke("M92 92L186 186", 50)).union(circle(190, 190, 42)), 5).difference(circle(190, 190, 18))


def _garage():
    def car_nose():
        return (form("M-40 -34C-36 -58 -26 -64 0 -64C26 -64 36 -58 40 -34Z", CREAM, (-4, -5), 0) + flat("M-30 -36C-27 -52 -20 -56 0 -56C20 -56 27 -52 30 -36Z", "#7DBBE8")
                + "".join(form(rr(x - 9, -10, 18, 20, 6), ("#5A4A7E", "#42345F", "#7A6A9C"), (-2, -3), 0) for x in (-32, 32))
                + form(rr(-50, -38, 100, 38, 14), LAGOON, (-5, -6)) + "".join(form(ell(x, -22, 9), SUNNY, (-2, -3), 0) for x in (-34, 34)) + form(rr(-17, -26, 34, 12, 6), STEEL, (-2, -2), 0))
    def tyre():
        return form(ell(0, 0, 34), ("#5A4A7E", "#42345F", "#7A6A9C"), (-5, -6)) + form(ell(0, 0, 18), ROSE, (-3, -4), 0) + flat(ell(0, 0, 6), CREAM[0])
    return (put(tyre, 0, -160) + form(rr(-94, -118, 188, 120, 14), CREAM, (-10, -7)) + flat("M-66 2V-76A12 12 0 0 1 -54 -88H54A12 12 0 0 1 66 -76V2Z", "#7E6A9E")
            + "".join(flat(rr(-66, y, 132, 7, 2), "#9C89BC") for y in (-84, -72)) + put(car_nose, 0, 0, 1.06)
            + form(rr(-106, -138, 212, 32, 14), TANGERINE, (-6, -8)))


CARDS = {"Professions_Mechanic": mechanic}
ICONS = {"Professions_Mechanic": wrench_icon}
LANDMARK = ("Professions_Mechanic", _garage, 44)  # the last number: free rows above it, which the map leaves out
