/*
 * Builds a basket from a back and a front picture and lays accepted socks between them. Whoever
 * owns it decides whether a sock fits, then calls Take or Refuse; neither checks TakesWhite. Both
 * use shakeTween, so one shake ends before the next begins.
 */
namespace Activities.VuzaDadaraz;

/// <summary>Takes white socks or colourful ones.</summary>
public sealed class Basket_VuzaDadaraz : Component
{
    private const float Scale = 1.04f;
    private const float SockScale = 0.68f;
    private const float DropSeconds = 0.25f;
    private const int Order = 20;

    private static readonly (float X, float Y, float Angle)[] places =
        [(-0.96f, 2.9f, 18), (0.84f, 2.9f, -14), (-0.08f, 2.98f, 4), (-1.26f, 2.52f, 28), (1.18f, 2.54f, -26), (-0.04f, 2.52f, -6)];

    private int count;
    private Tween shakeTween;

    public required bool TakesWhite { get; init; }

    public static Basket_VuzaDadaraz Add(Node room, bool takesWhite, DrawingName back, DrawingName front, Vector2 foot)
    {
        var node = room.Add(takesWhite ? "White basket" : "Colourful basket", foot.WithZ(0));
        node.Scale = new(Scale);
        node.Add("Back", new(0, 1.7f, 0)).Add(new SpriteRenderer { Sprite = back, Order = Order });
        node.Add("Front", new(0, 1.7f, 0)).Add(new SpriteRenderer { Sprite = front, Order = Order + 10 });
        node.Add(new BoxCollider { Size = new(4.6f, 4), Offset = new(0, 2), CatchesTouches = false });
        return node.Add(new Basket_VuzaDadaraz { TakesWhite = takesWhite });
    }

    public void Take(Sock_VuzaDadaraz sock)
    {
        // After six socks the places start over, so the seventh lies where the first does. The
        // count is already raised when the order is set: the first sock gets 21, just above the
        // back's 20.
        var (x, y, angle) = places[count++ % places.Length];
        sock.Settle();
        // Comes before the moves, as the places are measured from the basket.
        sock.Node.SetParent(Node);
        sock.Picture.Order = Order + count;
        sock.Node.MoveTo(new(x, y, 0), DropSeconds, Ease.OutQuad).Play();
        // The basket scales its children too: 0.68 / 1.04 is about 0.654, which shows as 0.68.
        sock.Node.ScaleTo(SockScale / Scale, DropSeconds, Ease.OutQuad).Play();
        sock.Node.TurnTo(angle, DropSeconds, Ease.OutQuad).Play();
        // Finishes a running punch, so the new one starts from the true scale.
        shakeTween.Complete();
        shakeTween = Node.PunchScale(new(0.08f, -0.08f, 0), 0.3f, 4).Play();
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, Node.WorldPosition + new Vector3(0, 3, 0));
        SoundData_VuzaDadaraz.Play("SortingSocksCorrect");
    }

    public void Refuse()
    {
        shakeTween.Complete();
        shakeTween = Node.PunchPosition(new(0.06f, 0, 0), 0.3f, 8).Play();
        SoundData_VuzaDadaraz.Play("SortingSocksWrong");
    }
}
