namespace Activities.RozivedArad;

/// <summary>Two pieces of fence beside the big egg, with seats for whoever was flying about, and a bale of hay for the pilot.</summary>
public sealed class RozivedAradFence : Component
{
    public const int Order = -15; // before the meadow

    private const float Size = 0.92f;
    private const float FootY = -4.42f;
    private const float RailY = -2.66f;
    private const float HalfWidth = 4;
    private const float GoneSeconds = 0.6f;
    private const float NextCheers = 0.12f;

    private static readonly float[] pieces = [-7.24f, 7.24f];
    private static readonly Vector3 bale = new(2.05f, -0.46f, 0); // behind the left piece, in its frame

    /// <summary>High enough to look over the fence.</summary>
    public static Vector3 BaleTop { get; } = new(-5.4f, -3.12f, 0);

    /// <summary>From the middle outwards. The inner one on the left is the pilot's.</summary>
    private static readonly float[] seats = [5.75f, -8.3f, 7.85f];

    private readonly RozivedAradBackgroundElement?[] guests = new RozivedAradBackgroundElement?[seats.Length];
    private Tween sliding;
    private bool isDucked;

    /// <summary>One like it sits there.</summary>
    public bool Seats(RozivedAradBackgroundElementType type) => Array.Exists(guests, guest => guest?.Type == type);

    public bool HasRoom => !isDucked && Array.IndexOf(guests, null) >= 0;

    public static RozivedAradFence Add(Node scene)
    {
        var node = scene.Add("Fence");
        node.Active = false;
        foreach (var x in pieces)
        {
            var piece = node.Add("Piece", new(x, FootY + 1.17f * Size, 0)); // its foot is that far below the drawing's middle
            piece.Scale = new(Size);
            piece.AddParts(Art.Games.RozivedArad.Fence, Order);
        }
        node.Children[0].Add("Bale", bale).Add(new SpriteRenderer { Sprite = Art.Games.RozivedArad.HayBale, Order = Order - 2 });
        return node.Add(new RozivedAradFence());
    }

    /// <summary>With the last bit of the field, each piece from its own side: the big egg is in the middle already.</summary>
    public void SlideIn(float seconds)
    {
        isDucked = false;
        Node.Active = true;
        Slide(0);
        Motion.Of(seconds, Ease.OutSine, Slide, Node).Play(ref sliding);
    }

    public void SeeOffGuests()
    {
        for (var i = 0; i < guests.Length; i++)
        {
            guests[i]?.TakeOff();
            guests[i] = null;
        }
    }

    /// <summary>It stays behind.</summary>
    public void SlideOut()
    {
        if (Node.Active)
            Motion.Of(GoneSeconds, Ease.InSine, share => Slide(1 - share), Node).Play(ref sliding, () => Node.Active = false);
    }

    /// <param name="share">1 is in place.</param>
    private void Slide(float share)
    {
        var outside = Session.MainCamera!.WideView.Right + HalfWidth;
        for (var i = 0; i < pieces.Length; i++)
            Node.Children[i].X = Maths.Lerp(MathF.Sign(pieces[i]) * outside, pieces[i], share);
    }

    /// <returns>False if both seats on its side are taken.</returns>
    public bool TrySeat(RozivedAradBackgroundElement guest)
    {
        for (var i = 0; i < seats.Length; i++)
        {
            if (guests[i] != null || seats[i] * guest.Node.X < 0)
                continue;
            guests[i] = guest;
            guest.SitDown(new(seats[i], RailY));
            return true;
        }
        return false;
    }

    /// <summary>For somebody who comes from behind the fence.</summary>
    public float FreeSeatX => seats[Array.IndexOf(guests, null)];

    public void LeanForward() => ForAll(static (guest, _) => guest.LeanForward());

    public void Duck()
    {
        isDucked = true;
        ForAll(static (guest, _) => guest.Duck());
    }

    /// <summary>Up again, from the middle outwards.</summary>
    public void Cheer()
    {
        isDucked = false;
        ForAll(static (guest, place) => guest.Cheer(place * NextCheers));
    }

    private void ForAll(Action<RozivedAradBackgroundElement, int> action)
    {
        for (var i = 0; i < guests.Length; i++)
        {
            if (guests[i] is { } guest)
                action(guest, i);
        }
    }
}
