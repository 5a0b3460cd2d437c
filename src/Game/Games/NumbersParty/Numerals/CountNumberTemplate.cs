using Activities.Scenery;

namespace Activities.NumbersParty;

/// <summary>A numeral from its drawing's groups: frame, empty face, the filling in the shape of that face, a shine.</summary>
internal static class CountNumberTemplate
{
    private const int Order = -2; // guests come before it
    private const float HalfHeight = 3.3f;

    private static readonly Color[] palette =
        [Palette.Tomato, Palette.Tangerine, Palette.Sunny, Palette.Leaf, Palette.Lagoon, Palette.Sky, Palette.Plum, Palette.Rose];

    public static CountNumber Add(Node parent, DrawingName numeral, NumberName number)
    {
        var place = Props.At(960, 610);
        var node = parent.Add("CountNumber", place with { Z = 0.5f });
        var frame = node.AddParts(numeral, only: ["frame", "empty"]).Part("frame").Get<SpriteRenderer>()!;
        var fill = node.Add("Fill").AddParts(numeral, only: "empty").Part("empty").Get<SpriteRenderer>()!;
        node.AddParts(numeral, only: "shine");
        node.Add(new TreeRenderer { Order = Order });
        var shadow = parent.Add("Shadow", place - new Vector3(0, HalfHeight, 0));
        shadow.Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(frame.Bounds.Width, 0.7f), Order = Order - 1 });
        node.Add(new BoxCollider { Size = frame.Bounds.Size });
        return node.Add(new CountNumber
        {
            NumberValue = number,
            FillRenderer = fill,
            StripeTops = FindStripeTops(numeral, (int)number, fill.Sprite!),
            Shadow = shadow.Add(new ShadowFollow()),
            FillColors = [.. Enumerable.Range(0, (int)number).Reverse().Select(i => palette[i % palette.Length])],
            MovementCurves = [Curve.Through((0, 0), (0.3f, 0.5f), (0.7f, -0.3f), (1, 0)), Curve.Through((0, 0), (0.4f, -0.5f), (0.8f, 0.2f), (1, 0))],
        });
    }

    // In the drawing each stripe stands on its joint, so that of the next one is where it ends.
    private static float[] FindStripeTops(DrawingName numeral, int count, Sprite face)
    {
        var drawings = Session.Current.Get<Drawings>();
        var bottom = face.Offset.Y - face.Size.Y / 2;
        return [.. Enumerable.Range(2, count - 1).Select(stripe => (drawings.Part(numeral, $"stripe-{stripe}").Offset.Y - bottom) / face.Size.Y), 1];
    }
}
