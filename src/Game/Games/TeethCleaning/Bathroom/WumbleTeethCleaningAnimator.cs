using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>The Wumble whose teeth are cleaned, as one sees it over its basin.</summary>
public sealed class WumbleTeethCleaningAnimator : HygieneWumbleAnimator
{
    private const float Height = 9.3f; // also when it stretches, its curl stays below the bar
    private const float TongueSize = 0.16f;
    private const float GargleSeconds = 1.6f;
    private const float SpitAfter = 0.75f; // the cheeks are full until then
    private const float StreamSeconds = 0.12f;
    private const float StreamLength = 4.04f; // of its drawing
    private const float SplashSize = 0.62f;
    private const int Emotion = (int)SpineAnimationTrack.Emotion;

    private static readonly Vector2 mouth = new(256, 384); // in its drawing, as are the next
    private static readonly Vector2 cheeks = new(256, 320);
    private static readonly Vector2[] besideFace = [new(72, 390), new(440, 390)]; // soap belongs into nobody's eyes

    private static readonly ParticleTemplate bubbles = new(Effects.Bubbles.Effect with { Duration = 0.2f, Rate = 10, Direction = (70, 110), Life = (0.6f, 1.2f) });

    private Node? tongue;

    /// <summary>Where its mouth is.</summary>
    public required Node Mouth { get; init; }

    /// <summary>Full cheeks, which lie over its face.</summary>
    public required Node Cheeks { get; init; }

    /// <summary>In the basin.</summary>
    public required Node Splash { get; init; }

    private SkeletonRenderer Figure => SpineController.SkeletonAnimation;

    /// <param name="fur">Its colour, as the drawings name it.</param>
    public static WumbleTeethCleaningAnimator Add(Node room, WumbleSkins skin, string fur)
    {
        room.Add(new LaterPictures { Sprites = [Wumbles.Art.Games.TeethCleaning.Grin, TongueOut, MouthwashStream], Effects = [bubbles] });
        var controller = room.AddWumble("Wumble", skin, new(0.4f, -5.5f, 0), Height, order: 10);
        var (wumble, toNode) = (controller.Node, controller.SkeletonAnimation.DrawingToLocal);
        var fullCheeks = wumble.Add("Gargling", Vector2.Transform(cheeks, toNode).WithZ(0));
        fullCheeks.Scale = new(toNode.M11 * Sprite.PixelsPerUnit);
        fullCheeks.AddParts(new($"games/TeethCleaning/face-gargling-{fur}"), 12);
        fullCheeks.Active = false;
        var splash = room.Add("Splash", new(0.4f, -3.6f, 0));
        splash.Add("Water", new(0, 1.2f, 0)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.TeethCleaning.Splash, Order = 22 });
        splash.Scale = Vector3.Zero;
        return wumble.Add(new WumbleTeethCleaningAnimator { SpineController = controller, Mouth = wumble.Add("At the mouth", Vector2.Transform(mouth, toNode).WithZ(0)), Cheeks = fullCheeks, Splash = splash });
    }

    /// <summary>While the glass is before its face, its own eyes would be a third and a fourth.</summary>
    public void ShutEyes() => SpineController.TryPlayAnimation(Emotion, "EyesShut", loop: true);

    public void OpenEyes() => SpineController.SetEmptyAnimation(Emotion, 0.1f);

    /// <summary>All its clean teeth, with a flash.</summary>
    public void ShowTeeth()
    {
        var grin = Grin.Add(Figure);
        grin.Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.TeethCleaning.Grin, Order = 12 });
        var size = grin.Scale * Sprite.PixelsPerUnit;
        grin.Scale = Vector3.Zero;
        Motion.Sequence(Motion.Pause(0.3f), grin.ScaleTo(size, 0.25f, Ease.OutBack), Motion.Pause(0.2f)).Play(() =>
        {
            TeethSounds.Play("Sparkles");
            ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, grin.WorldPosition);
        });
    }

    /// <summary>It is still out from the step before.</summary>
    public void ShowTongue()
    {
        tongue = Grin.Add(Figure);
        tongue.Scale *= TongueSize * Sprite.PixelsPerUnit;
        tongue.Add(new SpriteRenderer { Sprite = TongueOut, Order = 12 });
    }

    /// <summary>It waits for what is done for it.</summary>
    public void PlaySpecialIdle()
    {
        tongue?.ScaleTo(0, 0.2f, Ease.InBack).Play(tongue.Destroy);
        tongue = null;
        OpenEyes();
        ForceSimpleIdleAnimation();
    }

    public void PlaySippingAnimation()
    {
        ForceSimpleIdleAnimation();
        ShutEyes();
        TeethSounds.Play("Drink");
    }

    /// <summary>All of it is in there, so the mouth stays shut.</summary>
    public void FillCheeks() => Cheeks.Active = true;

    /// <summary>The cheeks swell in turn, and a touch makes more bubbles.</summary>
    public IEnumerator<Wait?> Gargle()
    {
        TeethSounds.Play("RinseAndSpit");
        foreach (var (side, delay) in (ReadOnlySpan<(string, float)>)[("cheek-left", 0), ("cheek-right", 0.16f)])
        {
            var cheek = Cheeks.Part(side);
            cheek.Add(new CircleCollider { Radius = 0.7f });
            cheek.Add(new AnimatableButton { ScaleOnPointerDown = false, ClickSound = GenericSoundName.Pop02 }).AddTriggerAction(Bubble);
            cheek.ScaleTo(1.12f, 0.16f, Ease.InOutSine).Loop(Cycle.Yoyo, delay);
        }
        Node.TurnTo(-7, 0.25f, Ease.OutSine).Play();
        for (var time = 0f; time < GargleSeconds; time += 0.2f)
        {
            Bubble();
            yield return Wait.Seconds(0.2f);
        }
        Cheeks.Active = false;
        OpenEyes();
        Node.TurnTo(0, 0.25f, Ease.InOutSine).Play();

        void Bubble()
        {
            foreach (var place in besideFace)
                ParticlesPlayer.PlayParticlesSimple(bubbles, Node.ToWorld(Vector2.Transform(place, Figure.DrawingToLocal).WithZ(0)));
        }
    }

    /// <summary>All of it lands in the basin.</summary>
    public IEnumerator<Wait?> PlaySplatAnimation()
    {
        SpineController.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.BurpMix, returnToPrevious: false);
        yield return Wait.Seconds(SpitAfter);
        var stream = Node.Parent!.Add("Spit", Mouth.WorldPosition);
        var fall = (Mouth.WorldPosition.Y - Splash.WorldPosition.Y) / StreamLength; // down to the water
        stream.Add("Liquid", new(0, -StreamLength / 2, 0)).Add(new SpriteRenderer { Sprite = MouthwashStream, Order = 21 });
        stream.Scale = new(0.7f, 0, 1);
        Motion.Sequence(stream.ScaleTo(new Vector3(0.7f, fall, 1), StreamSeconds, Ease.OutSine), Motion.Pause(0.25f), stream.ScaleTo(new Vector3(0, fall, 1), 0.1f, Ease.InSine)).Play(stream.Destroy);
        yield return Wait.Seconds(StreamSeconds);
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, Splash.WorldPosition + new Vector3(0, 1, 0));
        Motion.Sequence(Splash.ScaleTo(SplashSize, 0.25f, Ease.OutBack), Splash.ScaleTo(new Vector3(1.15f * SplashSize, 0, 1), 0.5f, Ease.InQuad)).Play();
        yield return Wait.Seconds(0.9f);
    }
}
