namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// A layer of a road without end: its pieces follow one another wherever the camera is. They need to cover the widest window and
/// one piece more.
/// </summary>
public sealed class InfiniteBackground : Component
{
    /// <summary>All of the same width.</summary>
    public required IReadOnlyList<OutOfScreenDetectableBackground> Backgrounds { get; init; }

    /// <summary>Puts drawings side by side, each as often as is needed. Tall windows see their first and last rows go on.</summary>
    /// <param name="nearness">How fast it passes by: 1 with the road, 0 not at all, more for what is nearer than the road.</param>
    public static InfiniteBackground Add(Node road, int order, float nearness, params IReadOnlyList<DrawingName> drawings)
    {
        // What stands still needs no neighbours, and goes on at its sides without a seam.
        var (stands, fewest) = (nearness == 0, nearness == 0 ? 1 : 3);
        const float Overlap = 1.002f; // or light falls through between them
        var layer = road.Add("Layer");
        List<Node> pieces = [];
        while (pieces.Count < fewest)
        {
            foreach (var drawing in drawings)
            {
                var piece = layer.Add(drawing.Path);
                piece.Scale = new(Overlap);
                piece.Add(new Backdrop { Sprite = drawing, Order = order, HeightOnly = !stands });
                pieces.Add(piece);
            }
        }
        return Add(layer, nearness, pieces);
    }

    /// <summary>For pieces of any kind, which lie on this layer.</summary>
    public static InfiniteBackground Add(Node layer, float nearness, IReadOnlyList<Node> pieces, float width = 19.2f)
    {
        layer.Add(new ParallaxLayer { ParallaxMultiplier = 1 - nearness });
        return layer.Add(new InfiniteBackground { Backgrounds = [.. pieces.Select(piece => piece.Add(new OutOfScreenDetectableBackground { Width = width }))] });
    }

    /// <summary>The one that lies furthest to the right.</summary>
    public OutOfScreenDetectableBackground GetLastBackground() => Backgrounds.MaxBy(static piece => piece.RightX)!;

    public float GetLastBackgroundRightPositionX() => GetLastBackground().RightX;

    protected override void OnLateStep()
    {
        var (start, width) = (Node.WorldPosition.X, Backgrounds[0].Width);
        var middle = (int)MathF.Round((Session.MainCamera!.Node.WorldPosition.X - start) / width);
        var first = middle - Backgrounds.Count / 2;
        for (var i = first; i < first + Backgrounds.Count; i++)
        {
            var piece = Backgrounds[(i % Backgrounds.Count + Backgrounds.Count) % Backgrounds.Count].Node;
            piece.WorldPosition = piece.WorldPosition with { X = start + i * width };
        }
    }
}
