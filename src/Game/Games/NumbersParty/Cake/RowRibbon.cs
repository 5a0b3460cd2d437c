namespace Activities.NumbersParty;

/// <summary>Holds the guests of a round together, and says at last how many they are.</summary>
public sealed class RowRibbon : Renderer, IUsesPictures
{
    private const float Cap = 26; // of the drawing, at each end
    private const float SmallScale = 0.86f / Sprite.PixelsPerUnit;
    private const float GrowSeconds = 0.3f;
    private const float NumberLift = 8; // a digit hangs lower than its line's middle

    private readonly Sprite ribbon = Art.Games.NumbersParty.RowRibbon;
    private float length;
    private Tween growth;

    public required Label Number { get; init; }

    /// <summary>Pixels of the drawing in world units.</summary>
    public required float Scale { get; init; }

    public override Rect Bounds => new(0, -ribbon.Size.Y * Scale, length, ribbon.Size.Y * Scale);

    public static RowRibbon Add(Node node, Color color, float size, int order)
    {
        // Larger than the ribbon, so that one reads it from afar, and before the ears and feelers of the row below.
        var number = node.Add("Number").Add(new Label { Size = 62 * size, Weight = 180, OutlineColor = Color.Lerp(color, Palette.Ink, 0.3f), OutlineWidth = 90, Order = order + 1 });
        number.Node.Scale = Vector3.Zero;
        return node.Add(new RowRibbon { Color = color, Order = order, Number = number, Scale = SmallScale * size });
    }

    public void ListPictures(PictureNeeds needs) => needs.Add(ribbon);

    public void GrowTo(float right)
    {
        var target = right - Node.X;
        Motion.Value(length, target, GrowSeconds, Ease.OutBack, value => length = value, Node).Play(ref growth);
    }

    public void ShowNumber(int number)
    {
        growth.Complete();
        Number.Text = $"{number}";
        Number.Node.Position = new(length / 2, Bounds.Center.Y + NumberLift * Scale, -0.01f);
        Number.Node.ScaleTo(1, 0.35f, Ease.OutBack).Play();
    }

    protected override void Draw(DrawList list)
    {
        if (length <= 0)
            return;
        var cap = MathF.Min(Cap * Scale, length / 2);
        var share = Cap / ribbon.Size.X;
        Draw(list, 0, cap, 0, share);
        Draw(list, cap, length - cap, share, 1 - share);
        Draw(list, length - cap, length, 1 - share, 1);
    }

    private void Draw(DrawList list, float left, float right, float from, float to) =>
        list.Quad(ribbon.Picture, new(ribbon.Uv.X + from * ribbon.Uv.Width, ribbon.Uv.Y, (to - from) * ribbon.Uv.Width, ribbon.Uv.Height), new(left, Bounds.Y, right - left, Bounds.Height), Node.WorldMatrix, Color);
}
