namespace Activities.CountingGalaxy;

/// <summary>Light and a ring that widens, behind the number whose turn it is.</summary>
public sealed class NextNumberSign : Component
{
    private const float RingSeconds = 1.2f;

    public static NextNumberSign Add(Node parent, Color color)
    {
        var node = parent.Add("NextNumberSign");
        node.Add("Glow").Add(new SpriteRenderer { Sprite = Wumbles.Art.Particles.Glow, Size = new(4.6f), Color = Color.Lerp(color, Color.White, 0.6f).WithAlpha(0.7f) }); // light, also before a pale sky
        var ring = node.Add("Ring");
        var picture = ring.Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.CountingGalaxy.NextRing, Size = new(3.1f), Alpha = 0.9f });
        Motion.Together(ring.ScaleTo(1.25f, RingSeconds, Ease.OutSine), picture.FadeTo(0, RingSeconds, Ease.InQuad)).Loop();
        node.Active = false;
        return node.Add(new NextNumberSign());
    }

    public void ShowAt(NumberObject number)
    {
        Node.SetParent(number.Picture, keepWorld: false);
        Node.Position = new(0, 0, 0.01f);
        Node.Scale = Vector3.One;
        Node.Index = 0;
        Node.Active = true;
    }

    public void Hide() => Node.Active = false;
}
