using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>Here the Wumble says hello, rinses its mouth, and waves goodbye.</summary>
public sealed class Bathroom : Component
{
    private const float WumbleHeight = 9.6f;

    public required WumbleNPCAnimator Wumble { get; init; }

    public required MouthwashPart Rinsing { get; init; }

    public Chore? Chore => Rinsing.Chore;

    /// <param name="fur">Its colour, as the drawings name it.</param>
    public static Bathroom Add(Node scene, WumbleSkins skin, string fur)
    {
        var room = scene.Add("Bathroom");
        room.AddBackdrop(BgBathroom);
        room.Add(new LaterPictures { Sprites = [Wumbles.Art.Games.TeethCleaning.Grin] });
        room.Add("Washstand", new(0, -5.9f, 0)).Add(new Backdrop { Sprite = Washstand, Order = 20, SidesOnly = true });
        AddTumbler(room, fur);
        var wumble = room.AddWumbleNpc("Wumble", skin, new(0.4f, -5.5f, 0), WumbleHeight, order: 10);
        return room.Add(new Bathroom { Wumble = wumble, Rinsing = MouthwashPart.Add(room, wumble, fur) });
    }

    public IEnumerator<Wait?> Greet()
    {
        var isOver = false;
        Wumble.MeetThePlayer(onMeetingFinished: () => isOver = true);
        yield return Wait.Until(() => isOver);
        KeepsCompany.Let(Wumble); // not before, as a laugh would cut off the greeting
    }

    /// <summary>While the glass is before its face, its own eyes would be a third and a fourth.</summary>
    public void ShutEyes(bool areShut)
    {
        if (areShut)
            Wumble.SpineController.TryPlayAnimation((int)SpineAnimationTrack.Emotion, "EyesShut", loop: true);
        else
            Wumble.SpineController.SetEmptyAnimation((int)SpineAnimationTrack.Emotion, 0.1f);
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

    public IEnumerator<Wait?> WaveGoodbye()
    {
        Wumble.SpineController.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.Goodbye, returnToPrevious: true);
        Run(ShowTeeth());
        yield return Wait.Seconds(2);
    }

    /// <summary>All its clean teeth, with a flash.</summary>
    private IEnumerator<Wait?> ShowTeeth()
    {
        yield return Wait.Seconds(0.5f);
        var grin = Grin.Add(Wumble.SpineController.SkeletonAnimation);
        grin.Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.TeethCleaning.Grin, Order = 12 });
        var size = grin.Scale * Sprite.PixelsPerUnit;
        grin.Scale = Vector3.Zero;
        grin.ScaleTo(size, 0.25f, Ease.OutBack).Play();
        yield return Wait.Seconds(0.4f);
        TeethSounds.Play("Sparkles");
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, grin.WorldPosition);
    }

    /// <summary>Where the brush and the scraper live.</summary>
    private static void AddTumbler(Node room, string fur)
    {
        var tumbler = room.Add("Tumbler", new(4.9f, -3.1f, 0));
        tumbler.Scale = new(0.68f);
        Add(CupBack, default, 0, 1, 23);
        Add(ToolBrush.Held(fur), new(-0.7f, 0.9f, 0), -78, 0.52f, 24);
        Add(TongueScraper, new(0.7f, 1.1f, 0), -12, 0.5f, 24);
        Add(Cup, default, 0, 1, 25);

        void Add(DrawingName drawing, Vector3 at, float angle, float scale, int order)
        {
            var node = tumbler.Add($"{drawing}", at);
            (node.Angle, node.Scale) = (angle, new(scale));
            node.Add(new SpriteRenderer { Sprite = drawing, Order = order });
        }
    }
}
