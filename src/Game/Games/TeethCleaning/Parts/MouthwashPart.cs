using Activities.Scenery;
using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>The cup is filled and emptied; then comes the fun of it.</summary>
public sealed class MouthwashPart : Component
{
    private const float PourSeconds = 1.25f;
    private const float GargleSeconds = 1.6f;
    private const float StreamSeconds = 0.12f;
    private const float SpitAfter = 0.75f; // the cheeks are full until then
    private const float CupScale = 0.95f;
    private const float CupAtMouth = 0.75f;
    private const float CupTip = -62;
    private const float ToMouthSeconds = 0.35f;
    private const float GulpSeconds = 0.28f;
    private const int InCup = ToolBase.Order - 4;

    private static readonly Vector3 bottlePlace = new(-7.1f, -4.32f, 0);
    private static readonly Vector3 cupPlace = new(-4.36f, -4.32f, 0);
    private static readonly Vector2 rimOfCup = new(0.3f, 2.2f); // from its foot
    private static readonly Vector2 mouthInFigure = new(256, 384);
    private static readonly Vector2[] besideFace = [new(72, 390), new(440, 390)]; // soap belongs into nobody's eyes
    private static readonly DrawingName[] fills = [CupFill1, CupFill2, CupFill3, CupFill4];

    private static readonly ParticleTemplate bubbles = new(Effects.Bubbles.Effect with { Duration = 0.2f, Rate = 10, Direction = (70, 110), Life = (0.6f, 1.2f) });

    public required WumbleNPCAnimator Wumble { get; init; }

    /// <summary>Full cheeks, which lie over its face.</summary>
    public required Node Gargling { get; init; }

    public required Node Splash { get; init; }

    public required ToolBase Cup { get; init; }

    public required ToolBase Bottle { get; init; }

    /// <summary>It lies on the cup, and comes along when a child lifts that.</summary>
    public required HoldingArm Paw { get; init; }

    /// <summary>It tips the cup, and leaves to be seen what it drinks.</summary>
    public required HoldingArm PawBelow { get; init; }

    public Chore? Chore { get; private set; }

    public static MouthwashPart Add(Node room, WumbleNPCAnimator wumble, string fur)
    {
        room.Add(new LaterPictures { Sprites = [MouthwashPouring, MouthwashStream, .. fills.Select(static fill => (Sprite)fill)], Effects = [bubbles] });
        var splash = room.Add("Splash", new(0.4f, -3.6f, 0));
        splash.Add("Water", new(0, 1.2f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.TeethCleaning.Splash, Order = 22 });
        splash.Scale = Vector3.Zero;
        var cup = ToolBase.Add(room, CupClear, new(280, 320), new(140, 306), CupScale, 0, cupPlace, tip: new(140, 64));
        cup.Picture.Add("Back").Add(new SpriteRenderer { Sprite = CupBack, Order = InCup });
        var bottle = ToolBase.Add(room, Mouthwash, new(340, 640), new(170, 618), 0.84f, 0, bottlePlace, tip: new(170, 90));
        bottle.Picture.Get<SpriteRenderer>()!.Order = ToolBase.Order + 4;
        return room.Add(new MouthwashPart
        {
            Wumble = wumble,
            Splash = splash,
            Gargling = AddCheeks(wumble, new($"games/TeethCleaning/face-gargling-{fur}")),
            Cup = cup,
            Bottle = bottle,
            Paw = AddPaw(wumble, cup, new(1, 1.7f), isOverEdge: true),
            PawBelow = AddPaw(wumble, cup, new(0.8f, 0.3f), isOverEdge: false),
        });
    }

    public IEnumerator<Wait?> Rinse()
    {
        AddShadow(Cup, 2.8f);
        Cup.PopUp(isInteractive: false);
        Paw.IsEnabled = true;
        yield return Wait.Seconds(0.2f);
        AddShadow(Bottle, 3.6f);
        Bottle.PopUp(isInteractive: true);
        yield return Wait.For(Fill());

        var mouth = Node.Child("Mouth") ?? Node.Add("Mouth");
        mouth.WorldPosition = OnWumble(mouthInFigure);
        Cup.IsInteractive = true;
        Chore = new(Cup.Node, mouth, Reminder: new(ActivityName.TeethCleaning, "CupReminder"));
        yield return Wait.Until(() => Cup.HasArrivedAt(mouth.WorldPosition.XY(), 1.8f));
        Chore = null;
        Cup.TakeOver(); // now the Wumble holds it
        yield return Wait.For(Drink());
        yield return Wait.For(Gargle());
        yield return Wait.For(Spit());
    }

    private static HoldingArm AddPaw(WumbleNPCAnimator wumble, ToolBase cup, Vector2 grip, bool isOverEdge) => wumble.Node.Add("Paw on the cup").Add(new HoldingArm
    {
        Wumble = wumble.SpineController,
        Thing = cup.Node,
        Grip = grip,
        Order = ToolBase.Order + 1,
        IsLeft = true,
        IsOverEdge = isOverEdge,
        IsEnabled = false,
    });

    private static Node AddCheeks(WumbleNPCAnimator wumble, DrawingName drawing)
    {
        var toNode = wumble.SpineController.SkeletonAnimation.DrawingToLocal;
        var cheeks = wumble.Node.Add("Gargling", Vector2.Transform(new(256, 320), toNode).WithZ(0)); // the middle of both drawings
        cheeks.Scale = new(toNode.M11 * Sprite.PixelsPerUnit);
        cheeks.AddParts(drawing, 12);
        cheeks.Active = false;
        return cheeks;
    }

    private Vector3 OnWumble(Vector2 place) =>
        Wumble.Node.ToWorld(Vector2.Transform(place, Wumble.SpineController.SkeletonAnimation.DrawingToLocal).WithZ(0));

    private void AddShadow(ToolBase thing, float width)
    {
        var shadow = Node.Add("Shadow", thing.Home);
        shadow.Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(width, 0.5f), Order = InCup - 1 });
        shadow.Add(new ShadowFollow()).Init(thing.Node, new(Vector3.One));
    }

    private IEnumerator<Wait?> Fill()
    {
        var above = Cup.Node.Add("Above the cup", new(0, 3, 0));
        above.Add(new BoxCollider { Size = new(2.1f, 6.4f), CatchesTouches = false });
        var liquid = Cup.Picture.Add("Liquid").Add(new SpriteRenderer { Order = InCup + 1 });
        var stream = Node.Add("Stream", cupPlace + new Vector3(-0.04f, 4.2f, 0));
        stream.Add("Liquid", new(0, -2.02f, 0)).Add(new SpriteRenderer { Sprite = MouthwashStream, Order = InCup + 2 });
        stream.Scale = new(0.62f, 0, 1);
        var pouring = Bottle.Node.Add(new PoursWhileHeld
        {
            Thing = Bottle,
            Goal = above.Get<Collider>()!,
            Picture = Bottle.Picture,
            Spout = new(0, 2.3f),
            Above = new(-0.26f, 0.92f),
            TippedAngle = -112,
            Seconds = PourSeconds,
        });
        AudioObject? sound = null;
        pouring.Changed += isFlowing =>
        {
            stream.ScaleTo(new Vector3(0.62f, isFlowing ? 1 : 0, 1), StreamSeconds, Ease.OutSine).Play();
            Bottle.Picture.Get<SpriteRenderer>()!.Sprite = isFlowing ? MouthwashPouring : Mouthwash; // what is in it stays level
            sound?.StopSound(0.2f);
            sound = isFlowing ? TeethSounds.Play("PourClip", loop: true) : null;
            if (isFlowing)
                return;
            Wumble.StopFollowingWithBone();
            Wumble.PlayReaction(NPCResponseType.GoodChoice);
        };
        pouring.Poured += share =>
        {
            liquid.Sprite = fills[Math.Min((int)(share * fills.Length), fills.Length - 1)];
            if (!Wumble.IsWatching)
                Wumble.BeginFollowingWithBone(Cup.Node); // also when nobody holds the bottle any more
        };
        Chore = new(Bottle.Node, above, Stays: true);
        yield return Wait.Until(() => pouring.IsEmpty);
        Chore = null;
        Bottle.IsInteractive = false;
        stream.ScaleTo(new Vector3(0.62f, 0, 1), StreamSeconds, Ease.OutSine).Play();
        sound?.StopSound(0.2f);
        yield return Wait.Seconds(0.4f);
    }

    /// <summary>Gulp by gulp. Then the cup stands empty where it came from.</summary>
    private IEnumerator<Wait?> Drink()
    {
        var liquid = Cup.Picture.Part("Liquid").Get<SpriteRenderer>()!;
        var rim = Vector2.Transform(rimOfCup * CupAtMouth, Matrix3x2.CreateRotation(CupTip * Maths.DegreesToRadians));
        Wumble.ForceSimpleIdleAnimation();
        (Paw.IsEnabled, PawBelow.IsEnabled) = (false, true);
        yield return Wait.For(MoveCup(OnWumble(mouthInFigure) - rim.WithZ(0), CupAtMouth, CupTip));
        Wumble.SpineController.TryPlayAnimation((int)SpineAnimationTrack.Emotion, "EyesShut", loop: true);
        TeethSounds.Play("Drink");
        for (var left = fills.Length - 1; left >= 0; left--)
        {
            liquid.Sprite = fills[left];
            Cup.Node.PunchAngles(new(0, 0, -8), GulpSeconds, 2).Play();
            Wumble.Node.PunchScale(new(0.015f, -0.02f, 0), GulpSeconds, 2).Play();
            yield return Wait.Seconds(GulpSeconds);
        }
        liquid.Node.Active = false;
        yield return Wait.For(MoveCup(Cup.Home, CupScale, 0));
        PawBelow.IsEnabled = false;
    }

    private IEnumerator<Wait?> MoveCup(Vector3 to, float scale, float angle)
    {
        Motion.Together(Cup.Node.MoveWorldTo(to, ToMouthSeconds, Ease.InOutSine), Cup.Node.ScaleTo(scale, ToMouthSeconds, Ease.InOutSine), Cup.Node.TurnTo(angle, ToMouthSeconds, Ease.InOutSine)).Play();
        yield return Wait.Seconds(ToMouthSeconds + 0.05f);
    }

    /// <summary>The cheeks swell in turn, and a touch makes more bubbles.</summary>
    private IEnumerator<Wait?> Gargle()
    {
        TeethSounds.Play("RinseAndSpit");
        Wumble.ForceSimpleIdleAnimation();
        Wumble.SpineController.TryPlayAnimation((int)SpineAnimationTrack.Emotion, "EyesShut", loop: true);
        Gargling.Active = true;
        foreach (var (side, delay) in (ReadOnlySpan<(string, float)>)[("cheek-left", 0), ("cheek-right", 0.16f)])
        {
            var cheek = Gargling.Part(side);
            cheek.Add(new CircleCollider { Radius = 0.7f });
            cheek.Add(new AnimatableButton { ScaleOnPointerDown = false, ClickSound = GenericSoundName.Pop02 }).AddTriggerAction(Bubble);
            cheek.ScaleTo(1.12f, 0.16f, Ease.InOutSine).Loop(Cycle.Yoyo, delay);
        }
        Wumble.Node.TurnTo(-7, 0.25f, Ease.OutSine).Play();
        for (var time = 0f; time < GargleSeconds; time += 0.2f)
        {
            Bubble();
            yield return Wait.Seconds(0.2f);
        }
        Gargling.Destroy();
        Wumble.SpineController.SetEmptyAnimation((int)SpineAnimationTrack.Emotion, 0.1f);
        Wumble.Node.TurnTo(0, 0.25f, Ease.InOutSine).Play();

        void Bubble()
        {
            foreach (var place in besideFace)
                ParticlesPlayer.PlayParticlesSimple(bubbles, OnWumble(place));
        }
    }

    private IEnumerator<Wait?> Spit()
    {
        Wumble.SpineController.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.BurpMix, returnToPrevious: false);
        yield return Wait.Seconds(SpitAfter);
        var stream = Node.Add("Spit", OnWumble(mouthInFigure));
        stream.Add("Liquid", new(0, -2.02f, 0)).Add(new SpriteRenderer { Sprite = MouthwashStream, Order = 21 });
        stream.Scale = new(0.7f, 0, 1);
        Motion.Sequence(stream.ScaleTo(new Vector3(0.7f, 0.5f, 1), StreamSeconds, Ease.OutSine), Motion.Pause(0.25f), stream.ScaleTo(new Vector3(0, 0.5f, 1), 0.1f, Ease.InSine)).Play(stream.Destroy);
        yield return Wait.Seconds(StreamSeconds);
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, Splash.WorldPosition + new Vector3(0, 1, 0));
        Motion.Sequence(Splash.ScaleTo(0.7f, 0.25f, Ease.OutBack), Splash.ScaleTo(new Vector3(0.8f, 0, 1), 0.5f, Ease.InQuad)).Play();
        yield return Wait.Seconds(0.9f);
        Wumble.PlayReaction(NPCResponseType.Success);
        yield return Wait.Seconds(1);
    }
}
