namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// A layer of a road without end: its pieces follow one another wherever the camera is. They need to cover the widest window and
/// one piece more.
/// </summary>
public sealed class InfiniteBackground : Component
{
    /// <summary>Each one's place is its middle.</summary>
    public required IReadOnlyList<Node> Backgrounds { get; init; }

    /// <summary>From the middle of a piece to that of the next.</summary>
    public float PieceWidth { get; init; } = 19.2f;

    /// <summary>How fast it passes by: 1 with the road, 0 not at all, more for what is nearer than the road.</summary>
    public float Nearness { get; init; } = 1;

    /// <summary>Puts drawings side by side, each as often as is needed. Tall windows see their first and last rows go on.</summary>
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
        return layer.Add(new InfiniteBackground { Backgrounds = pieces, Nearness = nearness });
    }

    protected override void OnLateStep()
    {
        var eye = Session.MainCamera!.Node.WorldPosition.X;
        var shift = eye * (1 - Nearness);
        var middle = (int)MathF.Round((eye - shift) / PieceWidth);
        var first = middle - Backgrounds.Count / 2;
        for (var i = first; i < first + Backgrounds.Count; i++)
        {
            var piece = Backgrounds[(i % Backgrounds.Count + Backgrounds.Count) % Backgrounds.Count];
            piece.WorldPosition = piece.WorldPosition with { X = shift + i * PieceWidth };
        }
    }
}
