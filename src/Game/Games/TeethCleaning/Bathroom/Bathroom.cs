using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>Here the Wumble says hello, rinses its mouth, and waves goodbye.</summary>
public sealed class Bathroom : Component
{
    private const float PourSeconds = 1.4f;
    private const float WumbleHeight = 10.2f;
    private const int CupOrder = 58;

    private static readonly Vector3 mouthPlace = new(0, 0.2f, 0);

    public required WumbleNPCAnimator Wumble { get; init; }

    public required Node Splash { get; init; }

    public Chore? Chore { get; private set; }

    public static Bathroom Add(Node scene, WumbleSkins skin)
    {
        var room = scene.Add("Bathroom");
        room.AddBackdrop(BgBathroom);
        room.Add("Washstand", new(0, -5.9f, 0)).Add(new Backdrop { Sprite = Washstand, Order = 20, SidesOnly = true });
        room.Add(new LaterPictures { Sprites = [Mouthwash, MouthwashOpen, MouthwashStream, CupBack, CupLiquid, Cup] });
        AddTumbler(room);
        var splash = room.Add("Splash", new(0, -3.6f, 0));
        splash.Add("Water", new(0, 1.2f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.TeethCleaning.Splash, Order = 22 });
        splash.Scale = Vector3.Zero;
        return room.Add(new Bathroom { Wumble = room.AddWumbleNpc("Wumble", skin, new(0, -5.5f, 0), WumbleHeight, order: 10), Splash = splash });
    }

    public IEnumerator<Wait?> Greet()
    {
        var isOver = false;
        Wumble.MeetThePlayer(onMeetingFinished: () => isOver = true);
        yield return Wait.Until(() => isOver);
        KeepsCompany.Let(Wumble); // not before, as a laugh would cut off the greeting
    }

    /// <summary>Fill the cup, drink, and spit.</summary>
    public IEnumerator<Wait?> Rinse()
    {
        var cup = HygieneTool.Add(Node, Wumbles.Art.Games.TeethCleaning.Cup, new(280, 320), new(140, 64), 0.9f, 0, new(-3.6f, -1.1f, 0));
        var liquid = cup.Picture.Add("Liquid").Add(new SpriteRenderer { Sprite = CupLiquid, Order = CupOrder, Alpha = 0 });
        cup.Picture.Add("Back").Add(new SpriteRenderer { Sprite = CupBack, Order = CupOrder - 1 });
        cup.Appear(isInteractive: false);
        var bottle = HygieneTool.Add(Node, Mouthwash, new(340, 640), new(170, 90), 0.8f, 0, new(-7, 1, 0));
        bottle.Appear();
        Chore = new(bottle.Node, cup.Node);
        yield return Wait.Until(() => bottle.IsOver(cup.Node.WorldPosition.XY(), 1.9f));
        Chore = null;
        yield return Wait.For(Pour(bottle, cup, liquid));

        cup.IsInteractive = true;
        var mouth = Node.Child("Mouth") ?? Node.Add("Mouth", mouthPlace);
        Chore = new(cup.Node, mouth);
        yield return Wait.Until(() => cup.IsOver(mouth.WorldPosition.XY(), 1.8f));
        Chore = null;
        cup.Node.Active = false; // now the Wumble holds it
        Wumble.SpineController.SetAttachments(WumbleAttachmentsGroupName.SlushieCup, Wumbles.Art.Games.TeethCleaning.Cup);
        TeethSounds.Play("Drink");
        yield return Wait.Seconds(Wumble.SpineController.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.DrinkMix, returnToPrevious: true));
        Wumble.SpineController.RemoveAttachments(WumbleAttachmentsGroupName.SlushieCup);
        TeethSounds.Play("RinseAndSpit");
        yield return Wait.Seconds(0.8f);
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, Splash.WorldPosition + new Vector3(0, 1, 0));
        Motion.Sequence(Splash.ScaleTo(1.1f, 0.25f, Ease.OutBack), Splash.ScaleTo(new Vector3(1.2f, 0, 1), 0.5f, Ease.InQuad)).Play();
        Wumble.PlayReaction(NPCResponseType.Success);
        yield return Wait.Seconds(1.2f);
    }

    /// <summary>What a smile!</summary>
    public IEnumerator<Wait?> AdmireTeeth()
    {
        Wumble.PlayReaction(NPCResponseType.Success);
        for (var i = 0; i < 8; i++)
        {
            var angle = i * 2.4f;
            ParticlesPlayer.PlayParticlesSimple(Effects.Stars, new(MathF.Cos(angle) * 4.2f, MathF.Sin(angle) * 3.6f, 0));
            yield return Wait.Seconds(0.25f);
        }
    }

    public void WaveGoodbye() => Wumble.SpineController.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.Goodbye, returnToPrevious: true);

    /// <summary>Where the brush and the scraper live.</summary>
    private static void AddTumbler(Node room)
    {
        var tumbler = room.Add("Tumbler", new(4.9f, -3.1f, 0));
        tumbler.Scale = new(0.68f);
        Add(CupBack, default, 0, 1, 23);
        Add(Toothbrush, new(-0.7f, 0.9f, 0), -78, 0.52f, 24);
        Add(TongueScraper, new(0.7f, 1.1f, 0), -12, 0.5f, 24);
        Add(Cup, default, 0, 1, 25);

        void Add(DrawingName drawing, Vector3 at, float angle, float scale, int order)
        {
            var node = tumbler.Add($"{drawing}", at);
            (node.Angle, node.Scale) = (angle, new(scale));
            node.Add(new SpriteRenderer { Sprite = drawing, Order = order });
        }
    }

    private IEnumerator<Wait?> Pour(HygieneTool bottle, HygieneTool cup, SpriteRenderer liquid)
    {
        // It takes itself out of the hand and tips over the cup.
        bottle.IsInteractive = bottle.ReturnOnRelease = false;
        bottle.CanDrag = false;
        yield return Wait.Until(() => !bottle.IsDragging);
        var above = cup.Node.WorldPosition + new Vector3(-0.5f, 1.3f, 0);
        bottle.Node.MoveWorldTo(above, 0.25f, Ease.OutQuad).Play();
        bottle.Node.TurnTo(-70, 0.3f, Ease.OutQuad).Play();
        bottle.Picture.Get<SpriteRenderer>()!.Sprite = MouthwashOpen;
        yield return Wait.Seconds(0.3f);
        var sound = TeethSounds.Play("PourClip", loop: true);
        var stream = Node.Add("Stream", cup.Node.WorldPosition + new Vector3(0, 0.2f, 0));
        stream.Scale = new(0.5f);
        stream.Add(new SpriteRenderer { Sprite = MouthwashStream, Order = CupOrder });
        liquid.FadeTo(1, PourSeconds, Ease.Linear).Play();
        yield return Wait.Seconds(PourSeconds);
        sound?.StopSound(0.2f);
        stream.Active = false;
        bottle.Disappear();
        yield return Wait.Seconds(0.3f);
    }
}
