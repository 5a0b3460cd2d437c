namespace Activities.NumbersParty;

/// <summary>What a piñata hangs on. It is tied to the garland: above that are the buttons and the bar.</summary>
public sealed class Rope : Renderer
{
    public const float Length = 14;

    private const float Width = 0.09f;
    private const float GarlandY = 2.9f;

    public Rope() => Color = Palette.Cocoa;

    public override Rect Bounds => new(-Width / 2, 0, Width, Math.Clamp((GarlandY - Node.WorldPosition.Y) / Node.WorldScale.Y, 0, Length));

    protected override void Draw(DrawList list) => list.Quad(null, default, Bounds, Node.WorldMatrix, Color);
}
