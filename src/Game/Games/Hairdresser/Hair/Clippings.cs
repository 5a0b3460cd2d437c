namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Cut hair: dry it sails, turning, wet it drops straight. It stays on the cape and the counter for a while.</summary>
public sealed class Clippings : Component
{
    private const float Gravity = -14;
    private const float LiesFor = 6;
    private const float LeastPiece = 0.12f; // of a lock: the rest is none

    private readonly List<(Node Node, float Floor, Vector2 Speed)> falling = [];

    /// <param name="share">Of its whole length, from the root: the rest falls.</param>
    /// <returns>False if there is next to nothing to cut off.</returns>
    public bool Cut(HairLock strand, float share)
    {
        share = MathF.Max(strand.LeastLength, share);
        if (share > strand.Length - LeastPiece)
            return false;
        var place = strand.PlaceAt(share / strand.Length);
        strand.Cut(share);
        strand.Push(new(0, 160));
        Drop(strand, place);
        return true;
    }

    public void SweepUp()
    {
        falling.Clear();
        Node.DestroyChildren();
    }

    protected override void OnStep()
    {
        for (var i = falling.Count - 1; i >= 0; i--)
        {
            var (node, floor, speed) = falling[i];
            speed.Y += Gravity * Time.Delta;
            node.WorldPosition += (speed * Time.Delta).WithZ(0);
            node.Angle += speed.X * 90 * Time.Delta;
            falling[i] = (node, floor, speed);
            if (node.WorldPosition.Y > floor)
                continue;
            falling.RemoveAt(i);
            Motion.Sequence(
                node.PunchScale(new(0.2f, -0.2f, 0), 0.25f, 5), Motion.Pause(LiesFor), node.Get<SpriteRenderer>()!.FadeTo(0, 0.6f, Ease.InSine)).Play(node.Destroy);
        }
    }

    private void Drop(HairLock strand, Vector3 place)
    {
        var piece = Node.Add("Cut hair");
        piece.WorldPosition = place;
        piece.Scale = new(1.5f * strand.Drawing.Scale);
        piece.Angle = Session.Random.Range(-110f, -60);
        piece.Add(new SpriteRenderer { Sprite = new DrawingName($"games/Hairdresser/hair-cut-{strand.HairColor}"), Order = Salon.OnHair, Color = strand.Tint });
        piece.Wake();
        falling.Add((piece, Props.At(0, Session.Random.Range(800f, 960)).Y, new Vector2(Session.Random.Range(-1.6f, 1.6f), 2.5f) * (1 - strand.Wet)));
    }
}
