/*
 * Shows one piece of food being eaten. A copy of its picture flies to this node, which marks the
 * mouth, and shrinks on the way; then come sound, chewing and crumbs in the food's colour. The
 * caller hears of it through onSwallowed, 0.7 seconds after the start: 0.25 of flight and 0.45 of
 * chewing.
 */
namespace Activities.CountingBites;

/// <summary>The food flies into the mouth, and then there is munching and crumbs.</summary>
public sealed class EatingEffect : Component, IUsesPictures
{
    private const float FlightSeconds = 0.25f;
    private const float ChewingSeconds = 0.45f;

    public IReadOnlyList<SoundClip> EatingSounds { get; init; } = SoundClip.Recordings("sounds/CountingBites/munch");

    /// <summary>Who chews.</summary>
    public required WumbleUISpineController Eater { get; init; }

    public void ListPictures(PictureNeeds needs) => needs.Add(Art.Particles.Crumb);

    /// <param name="onSwallowed">After some chewing.</param>
    public void PlayEatingEffect(Ingredient food, Action onSwallowed) => Run(Eat(food, onSwallowed));

    private IEnumerator<Wait?> Eat(Ingredient food, Action onSwallowed)
    {
        // Colour and picture are read before the first wait, so the later steps no longer need the
        // food.
        var color = food.IngredientData!.BgColor;
        var bite = AddBite(food);
        bite.MoveWorldTo(Node.WorldPosition, FlightSeconds, Ease.InOutSine).Play();
        bite.ScaleTo(0.4f, FlightSeconds, Ease.InSine).Play();
        // Lasts as long as the two motions above, so the copy is removed just as it arrives.
        yield return Yielder.WaitForSeconds(FlightSeconds);
        bite.Destroy();
        Munch(color);
        yield return Yielder.WaitForSeconds(ChewingSeconds);
        onSwallowed();
    }

    // The mouth belongs to the interface, which covers the world: so the last stretch is flown there.
    private Node AddBite(Ingredient food)
    {
        var picture = food.SpriteRenderer;
        var onScreen = Session.MainCamera!.WorldToScreen(food.Node.WorldPosition).WithZ(0);
        // Turns world units into interface pixels: at 100 pixels per unit, a picture 1.2 wide at
        // scale 0.5 would become 60 wide. The picture must have a size, or Value throws.
        var bite = Node.AddUi("Bite", picture.Size!.Value * food.InitScale.X * Sprite.PixelsPerUnit);
        bite.Add(new UiImage { Sprite = picture.Sprite, CatchesTouches = false });
        bite.WorldPosition = onScreen;
        bite.WorldAngle = food.Node.WorldAngle;
        bite.Wake();
        return bite;
    }

    private void Munch(Color color)
    {
        AudioController.TryPlayRandomSound(EatingSounds);
        // A one-shot, after which the Wumble goes back to what it was doing.
        Eater.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.EatMix, returnToPrevious: true);
        var crumbs = new ParticleTemplate(new()
        {
            Sprites = [Art.Particles.Crumb],
            Colors = [color, Color.Lerp(color, Color.White, 0.3f), Color.Lerp(color, Color.White, 0.6f)],
            Duration = 0.5f,
            Burst = 8,
            Rate = 14,
            Life = (0.4f, 0.8f),
            Speed = (150, 420),
            Direction = (20, 160),
            Force = new(0, -1100),
            Size = (16, 34),
            Spin = (-300, 300),
        });
        ParticlesPlayer.PlayParticlesSimple(crumbs, Node.WorldPosition, Node);
    }
}
