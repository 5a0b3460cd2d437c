using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>Is filled, and then brought to the Wumble, who drinks it up. Tapped, it goes there by itself. Empty it stands where it came from.</summary>
public sealed class ToolMouthWashCup : ToolBase
{
    /// <summary>Of what is seen through its front.</summary>
    public const int Inside = Order - 4;

    private const float ScaleAtMouth = 0.9f;
    private const float CupTravelTime = 0.35f;
    private const float GulpSeconds = 0.25f;
    private const int Gulps = 3;
    private const float MouthReach = 1.8f;

    private static readonly Vector2 foot = new(140, 306); // in the drawings
    private static readonly Vector3 lips = new(0, -1.4f, 0); // its foot then, from the middle of the mouth
    private static readonly Vector2 gripOnStand = new(1, 1.7f);
    private static readonly Vector2 gripAtMouth = new(1.75f, 1.05f); // of the right paw
    private static readonly DrawingName[] fills = [CupFill1, CupFill2, CupFill3, CupFill4];

    public override ToolType ToolType => ToolType.MouthwashCup;

    public required WumbleTeethCleaningAnimator Wumble { get; init; }

    /// <summary>Where the bottle is to be held.</summary>
    public required Collider Above { get; init; }

    public required SpriteRenderer Liquid { get; init; }

    public required Node Back { get; init; }

    /// <summary>The left one lies on the cup, and comes along when a child lifts that.</summary>
    public required HoldingArm Paw { get; init; }

    /// <summary>Helps while it is drunk up.</summary>
    public required HoldingArm RightPaw { get; init; }

    public bool IsIntersectingMouth => HasArrivedAt(Wumble.Mouth.WorldPosition.XY(), MouthReach);

    public event Action? OnCupFilled;

    public event Action? OnMouthWashCupSipStarted;

    public event Action? OnMouthWashCupSipEnded;

    /// <summary>It is back in its place.</summary>
    public event Action? OnMouthWashCupSipCompleted;

    public static ToolMouthWashCup Add(Node room, WumbleTeethCleaningAnimator wumble)
    {
        var picture = AddPicture(room, CupClear, foot);
        var cup = picture.Parent!;
        cup.Add(new LaterPictures { Sprites = [CupTipped, .. fills.Select(static fill => (Sprite)fill)] });
        var back = picture.Add("Back");
        back.Add(new SpriteRenderer { Sprite = CupClearBack, Order = Inside });
        return cup.Add(new ToolMouthWashCup
        {
            Picture = picture,
            Wumble = wumble,
            Above = cup.Add("Above the cup", new(0, 3, 0)).Add(new BoxCollider { Size = new(2.1f, 6.4f), CatchesTouches = false }),
            Liquid = picture.Add("Liquid").Add(new SpriteRenderer { Order = Inside + 1 }),
            Back = back,
            Paw = AddPaw(gripOnStand, isLeft: true),
            RightPaw = AddPaw(gripAtMouth, isLeft: false),
            Tip = cup.Add("Tip", new(0, 2.42f, 0)),
            PositionWhenActive = new(-4.36f, -4.32f, 0),
            ScaleWhenActive = 0.95f,
            ShadowWidth = 2.8f,
        });

        HoldingArm AddPaw(Vector2 grip, bool isLeft) => wumble.Node.Add("Paw on the cup").Add(new HoldingArm
        {
            Wumble = wumble.SpineController,
            Thing = cup,
            Grip = grip,
            Order = Order + 1,
            IsLeft = isLeft,
            IsOverEdge = isLeft,
            Shortest = 0, // an elbow would hang into the basin
            IsEnabled = false,
        });
    }

    public override void ReceiveInteractionFromTool(float share)
    {
        Liquid.Sprite = fills[Math.Min((int)(share * fills.Length), fills.Length - 1)];
        if (share < 1 || IsReady)
            return;
        IsReady = true;
        OnCupFilled?.Invoke();
    }

    public override void Click()
    {
        base.Click();
        if (IsActiveInPart)
            Run(Sip());
    }

    /// <summary>It is brought to the mouth, and nowhere else.</summary>
    protected override bool IsCalledBy(Node? touched) => false;

    protected override void UpdateDraggingState()
    {
        base.UpdateDraggingState();
        if (IsActiveInPart && IsIntersectingMouth)
            Run(Sip());
    }

    private IEnumerator<Wait?> Sip()
    {
        TakeOver(); // now the Wumble holds it
        CancelScaleTween();
        yield return Wait.For(BeginSip());
        for (var i = 0; i < Gulps; i++)
        {
            Node.PunchPosition(new(0, 0.12f, 0), GulpSeconds, 2).Play();
            Wumble.Node.PunchScale(new(0.015f, -0.02f, 0), GulpSeconds, 2).Play();
            yield return Wait.Seconds(GulpSeconds);
        }
        yield return Wait.For(EndSip());
        OnMouthWashCupSipCompleted?.Invoke();
    }

    private IEnumerator<Wait?> BeginSip()
    {
        RightPaw.IsEnabled = true;
        Paw.IsOverEdge = false;
        yield return Wait.For(Move(Wumble.Mouth.WorldPosition + lips, ScaleAtMouth, gripAtMouth * new Vector2(-1, 1)));
        ChangePicture(CupTipped, foot); // one sees it from below, and not into it
        Back.Active = Liquid.Node.Active = false;
        OnMouthWashCupSipStarted?.Invoke();
    }

    private IEnumerator<Wait?> EndSip()
    {
        SetInitialSprite();
        OnMouthWashCupSipEnded?.Invoke();
        RightPaw.LetsGo = true;
        Paw.IsOverEdge = true;
        yield return Wait.For(Move(PositionWhenActive, ScaleWhenActive, gripOnStand));
        Paw.LetsGo = true;
    }

    private void SetInitialSprite()
    {
        ChangePicture(CupClear, foot);
        Back.Active = true;
    }

    /// <param name="grip">There the left paw holds it by then.</param>
    private IEnumerator<Wait?> Move(Vector3 to, float scale, Vector2 grip)
    {
        var oldGrip = Paw.Grip;
        Motion.Together(
            Node.MoveWorldTo(to, CupTravelTime, Ease.InOutSine),
            Node.ScaleTo(scale, CupTravelTime, Ease.InOutSine),
            Motion.Value(0, 1, CupTravelTime, Ease.InOutSine, share => Paw.Grip = Vector2.Lerp(oldGrip, grip, share), this)).Play();
        yield return Wait.Seconds(CupTravelTime + 0.05f);
    }
}
