namespace Activities.CountingGalaxy;

/// <summary>What came back stays to be seen, small and in order: so one can count at the end.</summary>
public sealed class KeptPieces : Component
{
    private const float Size = 0.12f;
    private const int MostInRow = 6;
    private const float RowStep = 0.33f;
    private const float ScaleInTwoRows = 1.25f; // or two on top of each other look like one
    private const float LandSeconds = 0.3f;

    public required PieceRow Row { get; init; }

    /// <summary>In the world, as the next two.</summary>
    public Vector3 PlaceOf(int index, int count) => Node.ToWorld(PlaceIn(index, count).WithZ(0));

    public float SizeOf(int count) => SizeIn(count) * Node.WorldScale.X;

    /// <summary>It has just landed there.</summary>
    public void Keep(Sprite picture, int index, int count)
    {
        var piece = Node.Add("Piece", PlaceIn(index, count).WithZ(-0.01f));
        piece.Add(new SpriteRenderer { Sprite = picture });
        piece.Scale = new(SizeIn(count));
        piece.PunchScale(piece.Scale * 0.3f, LandSeconds, 2).Play();
    }

    private bool HasTwoRows(int count) => count > MostInRow && Row.PieceScale > 1;

    private float SizeIn(int count) => Size * (HasTwoRows(count) ? ScaleInTwoRows : Row.PieceScale);

    private Vector2 PlaceIn(int index, int count)
    {
        if (!HasTwoRows(count))
            return Row.PlaceOf(index, count);
        var first = (count + 1) / 2;
        return index < first
            ? Row.PlaceOf(index, first) + new Vector2(0, RowStep / 2)
            : Row.PlaceOf(index - first, count - first) - new Vector2(0, RowStep / 2);
    }

    public void ShowBefore(int order)
    {
        foreach (var piece in Node.Children)
            piece.Get<SpriteRenderer>()!.Order = order + 1;
    }
}
