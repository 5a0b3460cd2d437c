namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Cut hair: dry it sails, turning, wet it drops straight. It stays on the cape and the counter for a while.</summary>
public sealed class Clippings : Component
{
    private const float Gravity = -14;
    private const float LiesFor = 6;
    private const float LeastPiece = 0.12f; // of a lock: so much falls even from its very end
    private const float WholePiece = 0.4f; // of a lock: less of it is drawn smaller

    private readonly List<(Node Node, float Floor, Vector2 Speed)> falling = [];

    /// <param name="share">Of its whole length, from the root: the rest falls.</param>
    /// <returns>False if it is as short as it gets.</returns>
    public bool Cut(HairLock strand, float share)
    {
        var longest = strand.Length - LeastPiece;
        if (strand.LeastLength > longest)
            return false;
        share = Math.Clamp(share, strand.LeastLength, longest);
        var place = strand.PlaceAt(share / strand.Length);
        var size = Math.Clamp((strand.Length - share) / WholePiece, 0.5f, 1);
        strand.Cut(share);
        strand.Physics.Push(new(0, 160));
        Drop(strand, place, size);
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

    private void Drop(HairLock strand, Vector3 place, float size)
    {
        var piece = Node.Add("Cut hair");
        piece.WorldPosition = place;
        piece.Scale = new(1.5f * strand.Drawing.Scale * size);
        piece.Angle = Session.Random.Range(-110f, -60);
        piece.Add(new SpriteRenderer { Sprite = new DrawingName($"games/Hairdresser/hair-cut-{strand.HairColor}"), Order = Salon.OnHair, Color = strand.Tint });
        piece.Wake();
        falling.Add((piece, Props.At(0, Session.Random.Range(800f, 960)).Y, new Vector2(Session.Random.Range(-1.6f, 1.6f), 2.5f) * (1 - strand.Poses[HairPose.Wet])));
    }
}
