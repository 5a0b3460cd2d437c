namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Turns about its upright axis, so that all that is seen of it is how wide it gets.</summary>
public sealed class PropellerBlades : Renderer, IUsesPictures
{
    private const float TurnsPerSecond = 1.4f;

    public required Sprite Sprite { get; init; }

    public override Rect Bounds => Rect.Around(default, Sprite.Size / Sprite.PixelsPerUnit);

    public void ListPictures(PictureNeeds needs) => needs.Add(Sprite, Node.WorldScale.X);

    protected override void OnStep() => Node.Scale = new(MathF.Max(0.1f, MathF.Abs(MathF.Cos(Time.Sway * TurnsPerSecond * MathF.Tau))), 1, 1);

    protected override void Draw(DrawList list) => list.Quad(Sprite.Picture, Sprite.Uv, Bounds, Node.WorldMatrix, Color);
}
