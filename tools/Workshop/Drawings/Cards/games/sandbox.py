"""The little town."""
from props import *
from silhouettes import *


def _piece(name, x=0, y=0, size=1.0, angle=0, middle=(0, 0)):
    return art(f"games/Sandbox/{name}", x, y, size, angle, middle)


def _big_wheel():
    """As it stands in the town: the middle of its ring is at (204, 28) of its stand."""
    cabins = ("tomato", "sunny", "lagoon", "rose") * 2
    hung = "".join(_piece(f"ferris-wheel-cabin-{colour}", 204 + 183 * math.cos(math.radians(a)), 28 + 183 * math.sin(math.radians(a)), 0.72, 0, (42, 8))
                   for colour, a in zip(cabins, range(12, 372, 45)))
    return _piece("ferris-wheel") + _piece("ferris-wheel-ring", 4, -172) + hung


def town():
    def thing(name, x, y, size):
        return shadow(x, y, 104 * size) + _piece(f"thing-{name}", x, y, size, 0, (128, 244))
    return card(
        flat("M0 0H512V384H0Z", "#CDEBFB"), flat(ell(408, 62, 40), "#FFE79A"), flat(ell(408, 62, 66), "#FFF6D0", .5), cloud(70, 60, .5), cloud(300, 34, .36),
        flat("M0 196Q120 150 256 186T512 170V384H0Z", "#C7EBB4"), flat("M0 262Q160 228 512 250V384H0Z", "#A9DC90"),
        put(_big_wheel, 14, 128, 0.46), put(lambda: _piece("police-station"), 296, 104, 0.42),
        flat("M0 268H512V316H0Z", "#CEC6E9"), line("M14 292H512", "#FFFFFF", 5, 1, "34 30"),
        thing("bus", 120, 306, .5), thing("car", 262, 308, .44),
        thing("tulips", 56, 372, .34), thing("cow", 160, 374, .46),
        shadow(398, 368, 74), wumble(398, 370, 0.4, SKY, arms=(-128, 0), look=(-9, -3)),
        twinkles([(206, 40, 11), (470, 130, 10)]))


def wheel_icon():
    spokes = stroke("M128 24V208M48 70L208 162M208 70L48 162", 12)
    ring = circle(128, 116, 92).difference(circle(128, 116, 70))
    cabins = [circle(128 + 92 * math.cos(math.radians(a)), 116 + 92 * math.sin(math.radians(a)), 22) for a in range(30, 390, 60)]
    stand = stroke("M128 116L70 232", 20).union(stroke("M128 116L186 232", 20)).union(stroke("M66 236H190", 20))
    whole = ring.union(spokes).union(circle(128, 116, 24)).union(stand)
    for cabin in cabins:
        whole = whole.union(cabin)
    return soft(whole, 3)


def _little_town():
    return (put(lambda: hut(SKY, PLUM, w=44, h=74), -62, 0) + put(tree, 78, 0, 0.9) + put(lambda: hut(CREAM, TOMATO, w=50, h=92), 24, 2)
            + put(lambda: flower(ROSE, 10), -10, -6))


CARDS = {"Sandbox": town}
ICONS = {"Sandbox": wheel_icon}
LANDMARK = ("Sandbox", _little_town, 80)  # the last number: free rows above it, which the map leaves out
