namespace Activities.VuzaDadaraz;

/// <summary>The Wumble that brings the socks. It rides along in the basket, and lends a paw wherever one is needed.</summary>
public sealed class WumbleReferences_VuzaDadaraz : Component
{
    private const float Height = 5.5f;
    private const float FaceHeight = 2.6f;
    private const int Order = 22;
    private const float InBasket = 0.88f; // a little smaller, or it wouldn't fit in
    private const float Drop = 1.55f;
    private const float HopSeconds = 0.55f;
    private const float WalkSeconds = 0.8f;
    private const float StepUpSeconds = 0.34f;

    private static readonly Vector3 onSocks = new(0, 2.05f, 0); // above the basket's foot
    private static readonly Vector2 rim = new(1.04f, 2.46f);

    private Tween moveTween;
    private bool isDeep;

    public required WumbleNPCAnimator Wumble { get; init; }

    /// <summary>On the floor, so only while it stands there.</summary>
    public required Node Shadow { get; init; }

    public required Node Basket { get; init; }

    public required IReadOnlyList<HoldingArm> PawsOnRim { get; init; }

    /// <summary>Reaches as far as it must.</summary>
    public required HoldingArm PawForBottle { get; init; }

    public required HoldingArm PawForClock { get; init; }

    /// <summary>In virtual pixels from the middle of the room.</summary>
    public Vector2 Face => (Wumble.Node.WorldPosition.XY() + new Vector2(0, FaceHeight * Wumble.Node.Scale.Y)) * Sprite.PixelsPerUnit;

    /// <summary>Beside the basket, pushing it.</summary>
    private static Vector3 Behind => new(-2.9f, 0.1f, 0);

    public static WumbleReferences_VuzaDadaraz Add(Node room, WumbleSkins skin, Node basket, DetergentBottle_VuzaDadaraz bottle, Clock_VuzaDadaraz clock)
    {
        var wumble = room.AddWumbleNpc("Wumble", skin, basket.Position + Behind, Height, Order);
        var shadow = wumble.Node.Add("Shadow");
        shadow.Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(4.6f, 0.5f), Order = SorterReferences_VuzaDadaraz.BasketBackOrder - 1 });
        return room.Add(new WumbleReferences_VuzaDadaraz
        {
            Wumble = wumble,
            Shadow = shadow,
            Basket = basket,
            PawsOnRim = [OnRim(isLeft: true), OnRim(isLeft: false)],
            PawForBottle = wumble.Node.Add("Paw for the bottle").Add(new HoldingArm
            {
                Wumble = wumble.SpineController,
                Thing = bottle.Body,
                Grip = DetergentBottle_VuzaDadaraz.Grip,
                Order = DetergentBottle_VuzaDadaraz.Order - 1,
                Longest = 1600,
                ReachSeconds = 0.35f,
                BendsUp = true,
                IsEnabled = false,
            }),
            PawForClock = wumble.Node.Add("Paw for the clock").Add(new HoldingArm
            {
                Wumble = wumble.SpineController,
                Thing = clock.Node,
                Order = Clock_VuzaDadaraz.Order - 1,
                Home = new(544, 368),
                MostSwing = 15, // or it cheers with the clock before its face
                IsEnabled = false,
            }),
        });

        HoldingArm OnRim(bool isLeft) => wumble.Node.Add("Paw on the rim").Add(new HoldingArm
        {
            Wumble = wumble.SpineController,
            Thing = basket,
            Grip = rim * new Vector2(isLeft ? -1 : 1, 1),
            Order = SorterReferences_VuzaDadaraz.BasketFrontOrder - 1,
            IsLeft = isLeft,
            IsOverEdge = true,
            LetsGo = true,
        });
    }

    public void Push(float seconds)
    {
        Wumble.Node.Scale = new(InBasket);
        Wumble.Node.WorldPosition = Basket.WorldPosition + Behind;
        Wumble.PlayPushRightAnimation();
        Wumble.Node.MoveWorldTo(SorterReferences_VuzaDadaraz.BasketPlace + Behind, seconds, Ease.OutSine).Play(ref moveTween);
    }

    /// <param name="isEmpty">Then it stands on the basket's floor, and little is seen of it.</param>
    public IEnumerator<Wait?> HopIn(bool isEmpty)
    {
        isDeep = isEmpty;
        Shadow.Active = false;
        Wumble.PlayJumpAnimation();
        Wumble.Node.ScaleTo(InBasket, HopSeconds, Ease.InOutSine).Play();
        Wumble.Node.HopTo(PlaceInBasket(), 2.2f, HopSeconds, Ease.Linear).Play(ref moveTween);
        yield return Wait.Seconds(HopSeconds);
        Squash();
        Hold(true);
        Wumble.PlayRandomIdleAnimation();
    }

    /// <summary>The socks go from under its feet, or come back there.</summary>
    public void StandOnFloor(bool isOnFloor)
    {
        if (isDeep == isOnFloor)
            return;
        isDeep = isOnFloor;
        if (isOnFloor)
        {
            Wumble.Node.MoveTo(PlaceInBasket(), 0.25f, Ease.InQuad).Play(ref moveTween, Squash);
            Wumble.SpineController.TryPlayAnimation((int)SpineAnimationTrack.Emotion, "Surprised", loop: false);
            Wumble.SpineController.PlayAnimationSound("sounds/characters/Surprised", loop: false);
        }
        else
        {
            Wumble.Node.MoveTo(PlaceInBasket(), 0.3f, Ease.OutBack).Play(ref moveTween);
        }
    }

    /// <summary>Hooray! Paws up, and a bounce.</summary>
    public void CheerInBasket()
    {
        Hold(false);
        Wumble.PlayReaction(NPCResponseType.Success);
        var place = PlaceInBasket();
        Wumble.Node.HopTo(place, 0.6f, 0.4f, Ease.Linear).Play(ref moveTween);
    }

    public IEnumerator<Wait?> HopOutTo(Vector3 place, float scale)
    {
        Hold(false);
        Wumble.PlayJumpAnimation();
        Wumble.Node.ScaleTo(scale, HopSeconds, Ease.InOutSine).Play();
        Wumble.Node.HopTo(place, 2.4f, HopSeconds, Ease.Linear).Play(ref moveTween);
        yield return Wait.Seconds(HopSeconds);
        Shadow.Active = true;
        Wumble.PlayRandomIdleAnimation();
    }

    /// <summary>The view goes close to a machine, and it goes along.</summary>
    public void StepUpTo(Vector3 place)
    {
        Wumble.Node.ScaleTo(1, StepUpSeconds, Ease.OutSine).Play();
        Wumble.Node.MoveTo(place, StepUpSeconds, Ease.OutSine).Play(ref moveTween);
    }

    public void WalkTo(Vector3 place, float scale)
    {
        if (place.X > Wumble.Node.X)
            Wumble.PlayWalkRightAnimation();
        else
            Wumble.PlayWalkLeftAnimation();
        Wumble.Node.ScaleTo(scale, WalkSeconds, Ease.InOutSine).Play();
        Wumble.Node.MoveTo(place, WalkSeconds, Ease.InOutSine).Play(ref moveTween, Wumble.PlayRandomIdleAnimation);
    }

    private Vector3 PlaceInBasket() => SorterReferences_VuzaDadaraz.BasketPlace + onSocks - new Vector3(0, isDeep ? Drop : 0, 0);

    private void Hold(bool isHolding)
    {
        foreach (var paw in PawsOnRim)
            paw.LetsGo = !isHolding;
    }

    private void Squash() => Basket.PunchScale(new(0.05f, -0.05f, 0), 0.3f, 3).Play();
}
