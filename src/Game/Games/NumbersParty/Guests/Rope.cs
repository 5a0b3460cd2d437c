namespace Activities.NumbersParty;

/// <summary>What a piñata hangs on, from far above the screen.</summary>
public sealed class Rope : Renderer
{
    private const float Length = 28;
    private const float Width = 0.09f;

    public Rope() => Color = Palette.Cocoa;

    public override Rect Bounds => new(-Width / 2, 0, Width, Length);

    protected override void Draw(DrawList list) => list.Quad(null, default, Bounds, Node.WorldMatrix, Color);
}
