namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>What was seen a moment ago lies over the next place, and melts away.</summary>
public sealed class FadingSight : Renderer
{
    public required Snapshot Sight { get; init; }

    public override Rect Bounds => Rect.Around(default, Sight.Size / Sprite.PixelsPerUnit);

    public static void Add(Node place, Snapshot sight, float seconds, int order)
    {
        var picture = place.Add("A moment ago").Add(new FadingSight { Sight = sight, Order = order });
        picture.FadeTo(0, seconds, Ease.InOutSine).Play(picture.Node.Destroy);
    }

    // As one picture, or what lies behind its things would show through them.
    protected override void Draw(DrawList list)
    {
        list.BeginLayer();
        Sight.Draw(list, Matrix3x2.CreateTranslation(-Sight.Size / 2) * Matrix3x2.CreateScale(1 / Sprite.PixelsPerUnit) * Node.WorldMatrix, Color.White);
        list.EndLayer(Alpha);
    }
}
