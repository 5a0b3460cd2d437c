using System.Diagnostics.CodeAnalysis;
using Cutscenes;

namespace Activities.JumpAndSpell;

/// <summary>The animal is back. It waits beside the last letter, and then both glide to the middle and celebrate.</summary>
public sealed class JumperCutsceneOutroObject : JumperCutsceneObjectBase
{
    /// <summary>Of the way to the middle.</summary>
    public const float GlideSeconds = 0.6f;

    private const float AboveLetter = 2; // low enough for its face to be seen below the board
    private const float WumblePlatformSize = 1.46f;
    private const float WumblePlatformY = -1.91f;
    private const float SizeFromAfar = 0.5f;

    private static readonly Vector3 inMiddle = new(1.86f, -1.43f, 0);

    private readonly UIPlatform wumblePlatform;
    private Tween animalMoveTween;
    private Tween growing;
    private float animalY;

    [SetsRequiredMembers]
    public JumperCutsceneOutroObject(Node film, AnimalData animal, JumperThemeData theme) : base(film, animal, theme, theme.LastPlatforms.Animal)
    {
        Type = CutsceneType.Outro;
        DisableOnComplete = false;
        AnimalVisualTransform.X = inMiddle.X;
        wumblePlatform = UIPlatform.Add(film, "Wumble's platform", theme.LastPlatforms.Wumble, size: 1, Order - 1);
        CutsceneStartClip = new("Outro", Motion.Sequence(
            Motion.Together(
                AnimalVisualTransform.MoveTo(inMiddle, GlideSeconds, Ease.InOutSine),
                OutroWumbleTransform.MoveYTo(WumblePlatformY, GlideSeconds, Ease.InOutSine),
                OutroWumbleTransform.ScaleTo(WumblePlatformSize, GlideSeconds, Ease.InOutSine)),
            Motion.Call(Celebrate),
            Motion.Pause(0.6f)));
    }

    /// <summary>Where the Wumble stands beside the animal. How far to the left depends on the window.</summary>
    public Node OutroWumbleTransform => wumblePlatform.Node;

    /// <summary>The animal is there as soon as one letter is missing: nobody shall end up in an empty picture.</summary>
    /// <param name="closingPlatformY">Where the last letter will stand when nothing moves.</param>
    public void PrepareCutsceneObjects(float closingPlatformY)
    {
        IsActive = true;
        OutroWumbleTransform.Active = false;
        SetInitialAnimalPosition(closingPlatformY);
        Light.ScaleTo(1.5f, 0.9f, Ease.OutBack).Play();
        Light.TurnTo(-360, 24, Ease.Linear).Loop();
    }

    /// <summary>With each jump it sinks like the platforms.</summary>
    public void TryMoveAnimalVisual()
    {
        if (!IsActive)
            return;
        animalY -= PlatformsManager.VerticalPlatformsSpacing;
        AnimalVisualTransform.MoveYTo(animalY, PlatformsManager.MoveDurationSeconds, Ease.OutSine).Play(ref animalMoveTween);
        AnimalVisualTransform.ScaleTo(SizeAt(animalY), PlatformsManager.MoveDurationSeconds, Ease.OutSine).Play(ref growing);
    }

    /// <summary>Once nobody needs the platforms below any more: the board would hide horns and combs.</summary>
    public void ComeBesideLetter() => AnimalVisualTransform.MoveYTo(animalY - AboveLetter, GlideSeconds, Ease.InOutSine).Play(ref animalMoveTween);

    /// <summary>The Wumble's platform takes the place of the one that it stands on.</summary>
    public void TakeOver(WorldPlatform closingPlatform)
    {
        OutroWumbleTransform.WorldPosition = closingPlatform.Node.WorldPosition;
        OutroWumbleTransform.Active = true;
    }

    public void Leave(float seconds, Action onGone) =>
        Motion.Together(AnimalVisualTransform.ScaleTo(0, seconds, Ease.InBack), OutroWumbleTransform.ScaleTo(0, seconds, Ease.InBack)).Play(onGone);

    private void SetInitialAnimalPosition(float closingPlatformY)
    {
        AnimalVisualTransform.Y = animalY = closingPlatformY + AboveLetter;
        AnimalVisualTransform.Scale = new(SizeAt(animalY));
    }

    /// <summary>From afar it is small: else the board would hide its face.</summary>
    private static float SizeAt(float y) => y < 0 ? 1 : y < PlatformsManager.VerticalPlatformsSpacing ? SizeFromAfar : 0;

    private void Celebrate()
    {
        Jump();
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, AnimalVisualTransform.WorldPosition + new Vector3(0, HeadHeight, 0));
    }
}
