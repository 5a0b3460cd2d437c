using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>A clean sock that lies about. Its size is always 1: what it lies in makes it larger or smaller.</summary>
public sealed class Sock_VuzaDadaraz : DraggableWorldObject
{
    private const float AppearSeconds = 0.5f;
    private const float HoverSeconds = 0.25f;
    private const float HoverScale = 1.08f;
    private const float HoverAngle = 5;
    private const float MarkScale = 1.14f;
    private const float FlySeconds = 0.4f;

    private const float FootAngle = 10;
    private const float FootScale = 0.8f;

    private static readonly Vector3 footPlace = new(0.36f, -0.42f, 0);
    private static readonly Vector3 shadowFall = new(0.12f, -0.14f, 0);

    private Tween pivotTween;
    private Tween hopTween;
    private SpriteRenderer? foot;

    public required SockDesign Design { get; init; }

    /// <summary>All that one sees of it.</summary>
    public required Node ScalePivot { get; init; }

    public required SpriteRenderer SockSpriteRenderer { get; init; }

    /// <summary>Until it is put away.</summary>
    public required SpriteRenderer Shadow { get; init; }

    public required SpriteHoverFade SpriteHoverFade { get; init; }

    public required IdleShake_VuzaDadaraz IdleShake { get; init; }

    /// <summary>Where its partner is dropped. Closed until it has one.</summary>
    public required SortObject_VuzaDadaraz SortObject { get; init; }

    public SockPair? Pair { get; set; }

    /// <summary>Where it lies unless it is carried.</summary>
    public Vector3 Home => InitPosition;

    public static Sock_VuzaDadaraz Add(Node parent, SockDesign design, Vector3 at, int order)
    {
        var node = parent.Add($"Sock {design.Name}", at);
        node.Add(new CircleCollider { Radius = 1.3f });
        var pivot = node.Add("Pivot");
        var shadow = pivot.Add("Shadow", shadowFall);
        var body = pivot.Add("Body"); // the light moves with the sock
        var glow = body.Add("Glow");
        glow.Add(new SpriteRenderer { Sprite = SockGlow, Alpha = 0 });
        node.Add(new HeldLook { Shadow = shadow });
        var sock = node.Add(new Sock_VuzaDadaraz
        {
            Design = design,
            ScalePivot = pivot,
            SockSpriteRenderer = body.Add("Picture").Add(new SpriteRenderer { Sprite = design.NormalSockSprite }),
            Shadow = shadow.Add(new SpriteRenderer { Sprite = SockShadow }),
            SpriteHoverFade = glow.Add(new SpriteHoverFade()),
            IdleShake = body.Add(new IdleShake_VuzaDadaraz()),
            SortObject = node.Add(new SortObject_VuzaDadaraz { IsEnabled = false }),
            ReturnOnRelease = true,
            ReturnDuration = 0.8f,
            ZDragOffset = 0,
            ClickSound = GenericSoundName.Pop01,
            TapsMaySlide = true,
        });
        sock.SetNewSortingOrder(order);
        return sock;
    }

    public void SetNewSortingOrder(int order)
    {
        SockSpriteRenderer.Order = order;
        Shadow.Order = SpriteHoverFade.Get<SpriteRenderer>()!.Order = order - 1;
        if (foot != null)
            foot.Order = order - 1;
    }

    public void AnimateToDefaultScale(float delay)
    {
        ScalePivot.Scale = Vector3.Zero;
        Motion.Sequence(Motion.Pause(delay), ScalePivot.ScaleTo(1, AppearSeconds, Ease.OutBack)).Play(ref pivotTween);
    }

    /// <summary>It shines, and leans towards its partner.</summary>
    public void StartHover(Sock_VuzaDadaraz partner)
    {
        SpriteHoverFade.HoverEnter();
        Lean(partner.Node.WorldPosition.X > Node.WorldPosition.X ? -HoverAngle : HoverAngle, HoverScale);
        SoundType_VuzaDadaraz.SockMatchingDrawerHint.PlayClip();
    }

    public void StopHover()
    {
        hopTween.Complete();
        SpriteHoverFade.HoverExit();
        Lean(0, 1);
    }

    /// <summary>It was tapped, hops, and waits for its twin to be tapped, too.</summary>
    public void Mark()
    {
        SpriteHoverFade.HoverEnter();
        Lean(0, MarkScale);
        hopTween.Complete(); // small children tap in bursts
        hopTween = IdleShake.Node.HopTo(() => ScalePivot.WorldPosition, 0.6f, 0.3f, Ease.Linear).Play();
    }

    /// <summary>Both were tapped: it flies onto its twin, and no finger stops it.</summary>
    public void FlyTo(Sock_VuzaDadaraz twin, Action onThere)
    {
        BeginIdle(); // it may have been on its way home
        foreach (var sock in (Sock_VuzaDadaraz[])[this, twin])
            sock.IsInteractive = sock.CanDrag = sock.SortObject.IsEnabled = false;
        Get<HeldLook>()!.Lift();
        Node.HopTo(() => twin.Node.WorldPosition, 1, FlySeconds, Ease.InOutSine).Play(onThere);
    }

    /// <summary>As if a finger had let go of it.</summary>
    public void ManualEndDraggingInvoke()
    {
        Get<HeldLook>()!.Lift(); // or it would have nothing to go back to
        EndDragging();
    }

    /// <summary>It lies where it belongs, and nobody takes it out again.</summary>
    public void Settle()
    {
        IsInteractive = CanDrag = SortObject.IsEnabled = false;
        IdleShake.StopAndReset();
        Shadow.Node.Active = SpriteHoverFade.Node.Active = false;
        CancelScaleTween();
    }

    /// <summary>Its partner is in it now. One foot hangs out, or it would look like a jar.</summary>
    public void Fold(int order)
    {
        Settle();
        pivotTween.Stop();
        (ScalePivot.Angle, ScalePivot.Scale) = (0, Vector3.One);
        SockSpriteRenderer.Sprite = Pair!.ResultSprite;
        var below = ScalePivot.Add("Foot", footPlace);
        (below.Angle, below.Scale, below.Index) = (FootAngle, new(FootScale), 0); // a copy draws its pictures in that order
        foot = below.Add(new SpriteRenderer { Sprite = Design.NormalSockSprite });
        SetNewSortingOrder(order);
    }

    protected override void BeginDragging()
    {
        IdleShake.Pause();
        base.BeginDragging();
    }

    protected override void EndDragging()
    {
        IdleShake.Unpause();
        base.EndDragging();
    }

    private void Lean(float angle, float scale) =>
        Motion.Together(ScalePivot.TurnTo(angle, HoverSeconds, Ease.OutSine), ScalePivot.ScaleTo(scale, HoverSeconds, Ease.OutSine)).Play(ref pivotTween);
}
