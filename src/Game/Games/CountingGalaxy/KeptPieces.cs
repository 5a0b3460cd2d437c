namespace Activities.CountingGalaxy;

/// <summary>Where small pieces lie in a row below a face, in world units from the drawing's middle.</summary>
/// <param name="Rise">How much higher its ends are: round things have a bow.</param>
public readonly record struct PieceRow(float HalfWidth, float Down, float Rise = 0)
{
    private const float WidestStep = 0.45f;

    public Vector2 PlaceOf(int index, int count)
    {
        var x = (index - (count - 1) / 2f) * MathF.Min(WidestStep, 2 * HalfWidth / MathF.Max(count - 1, 1));
        return new(x, Rise * x * x / (HalfWidth * HalfWidth) - Down);
    }
}

/// <summary>What came back stays to be seen, small and in order: so one can count at the end.</summary>
public sealed class KeptPieces : Component
{
    private const float Size = 0.12f;
    private const float AppearSeconds = 0.35f;

    public required PieceRow Row { get; init; }

    public void Keep(Sprite picture, int index, int count)
    {
        var piece = Node.Add("Piece", Row.PlaceOf(index, count).WithZ(-0.01f));
        piece.Add(new SpriteRenderer { Sprite = picture });
        piece.Scale = Vector3.Zero;
        piece.ScaleTo(Size, AppearSeconds, Ease.OutBack).Play();
    }

    public void ShowBefore(int order)
    {
        foreach (var piece in Node.Children)
            piece.Get<SpriteRenderer>()!.Order = order + 1;
    }
}
