namespace Activities.CountingGalaxy;

/// <summary>Light and a ring that widens, behind the number whose turn it is.</summary>
public sealed class NextNumberSign : Component
{
    private const float RingSeconds = 1.2f;
    private const float RingSize = 3.1f;

    private NumberObject? number;
    private Tween flash;

    /// <summary>Of the ring, as it is seen.</summary>
    public float Radius => RingSize / 2 * Node.Scale.X;

    public static NextNumberSign Add(Node parent, Color color)
    {
        var node = parent.Add("NextNumberSign");
        node.Add("Glow").Add(new SpriteRenderer { Sprite = Wumbles.Art.Particles.Glow, Size = new(4.6f), Color = Color.Lerp(color, Color.White, 0.6f).WithAlpha(0.7f) }); // light, also before a pale sky
        var ring = node.Add("Ring");
        var picture = ring.Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.CountingGalaxy.NextRing, Size = new(RingSize), Alpha = 0.9f });
        Motion.Together(ring.ScaleTo(1.25f, RingSeconds, Ease.OutSine), picture.FadeTo(0, RingSeconds, Ease.InQuad)).Loop();
        node.Active = false;
        return node.Add(new NextNumberSign());
    }

    public void ShowAt(NumberObject number)
    {
        flash.Stop();
        this.number = number;
        Node.Active = true;
        OnStep();
    }

    /// <summary>For a moment, unless it is there already.</summary>
    public void FlashAt(NumberObject number)
    {
        if (Node.Active)
            return;
        ShowAt(number);
        flash = Motion.Pause(RingSeconds).Play(Hide);
    }

    public void Hide()
    {
        flash.Stop();
        Node.Active = false;
    }

    protected override void OnStep()
    {
        var picture = number!.Picture;
        Node.WorldPosition = picture.WorldPosition + new Vector3(0, 0, 0.01f);
        Node.Scale = picture.WorldScale;
    }
}
