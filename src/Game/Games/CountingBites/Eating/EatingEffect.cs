namespace Activities.CountingBites;

/// <summary>The food slips into the open mouth, and then there is munching and crumbs.</summary>
public sealed class EatingEffect : Component, IUsesPictures
{
    private const float SlipSeconds = 0.12f;
    private const float ChewingSeconds = 0.6f;
    private const float Volume = 0.6f; // the next number may be said meanwhile

    public IReadOnlyList<SoundClip> EatingSounds { get; init; } = SoundClip.Recordings("sounds/CountingBites/munch");

    /// <summary>Who chews.</summary>
    public required WumbleUISpineController Eater { get; init; }

    private AnimationTracks Face => Eater.SkeletonGraphic.Skeleton.Tracks;

    public void ListPictures(PictureNeeds needs) => needs.Add(Art.Particles.Crumb);

    /// <summary>Wide open, for what comes.</summary>
    public void OpenMouth() => Face.Set((int)SpineAnimationTrack.Emotion, "OpenWide", loop: true);

    /// <param name="onSwallowed">After some chewing.</param>
    public void PlayEatingEffect(Ingredient food, Action onSwallowed) => Run(Eat(food, onSwallowed));

    private IEnumerator<Wait?> Eat(Ingredient food, Action onSwallowed)
    {
        var color = food.IngredientData!.BgColor;
        var bite = AddBite(food);
        OpenMouth();
        bite.MoveWorldTo(Node.WorldPosition, SlipSeconds, Ease.Linear).Play();
        bite.ScaleTo(0.4f, SlipSeconds, Ease.InSine).Play();
        yield return Wait.Seconds(SlipSeconds);
        bite.Destroy();
        Munch(color);
        yield return Wait.Seconds(ChewingSeconds);
        Face.Clear((int)SpineAnimationTrack.Emotion);
        onSwallowed();
    }

    // The mouth belongs to the interface, which covers the world: so the last stretch is flown there.
    private Node AddBite(Ingredient food)
    {
        var picture = food.SpriteRenderer;
        var onScreen = Session.MainCamera!.WorldToScreen(food.Node.WorldPosition).WithZ(0);
        var bite = Node.AddUi("Bite", food.SizeOnScreen);
        bite.Add(new UiImage { Sprite = picture.Sprite, CatchesTouches = false });
        bite.WorldPosition = onScreen;
        bite.WorldAngle = food.Node.WorldAngle;
        bite.Wake();
        return bite;
    }

    private void Munch(Color color)
    {
        AudioController.TryPlayRandomSound(EatingSounds, volume: Volume);
        Face.Set((int)SpineAnimationTrack.Emotion, "Chew", loop: false);
        var crumbs = new ParticleTemplate(new()
        {
            Sprites = [Art.Particles.Crumb],
            Colors = [color, Color.Lerp(color, Color.White, 0.3f), Color.Lerp(color, Color.White, 0.6f)],
            Duration = 0.5f,
            Burst = 8,
            Rate = 14,
            Life = (0.4f, 0.8f),
            Speed = (200, 460),
            Force = new(0, -400),
            Shape = EmitterShape.Ring,
            EmitterSize = new(70, 16),
            FliesApart = true, // to the sides, not over the belly
            Size = (16, 34),
            Spin = (-300, 300),
        });
        ParticlesPlayer.PlayParticlesSimple(crumbs, Node.WorldPosition, Node);
    }
}
