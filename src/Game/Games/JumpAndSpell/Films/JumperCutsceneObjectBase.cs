using System.Diagnostics.CodeAnalysis;
using Cutscenes;

namespace Activities.JumpAndSpell;

/// <summary>A film about the animal whose name is spelled: it stands on its platform, with a light behind it.</summary>
public abstract class JumperCutsceneObjectBase : CutsceneObjectBase
{
    protected const float HeadHeight = 5.2f;
    protected const int Order = 20;

    private const float Height = 7.95f;
    private const float PlatformSize = 2.5f;
    private const float LandsAfter = 0.82f; // in its jump

    [SetsRequiredMembers]
    protected JumperCutsceneObjectBase(Node film, AnimalData animal, JumperThemeData theme, Sprite platform)
    {
        CutsceneCallbacks = film.Add(new CutsceneCallbacks());
        Animator = film.Add(new TimelinePlayer());
        CutsceneStartClip = null!; // each film moves what is built here in its own way
        AnimalVisualTransform = film.Add("Animal");
        Light = AnimalVisualTransform.Add("Light", new(0, HeadHeight / 2, 0));
        Light.Add(new SpriteRenderer { Sprite = Art.Particles.Sunburst, Order = Order - 2, Alpha = 0.6f });
        Light.Scale = Vector3.Zero;
        AnimalPlatform = UIPlatform.Add(AnimalVisualTransform, "Platform", platform, PlatformSize, Order - 1);
        AnimalVisualTransform.Add("Shadow", new(0, 0.05f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(4.3f, 0.63f), Order = Order });
        JumperAnimalSpineController = AnimalOnStage.AddFigure(AnimalVisualTransform, animal, theme, Height, Order + 1);
    }

    public JumperAnimalWorldSpineController JumperAnimalSpineController { get; }

    /// <summary>The animal with all that belongs to it. Its own point is where it stands.</summary>
    public Node AnimalVisualTransform { get; }

    /// <summary>What the Wumble looks at.</summary>
    public virtual Vector3 Attraction => AnimalVisualTransform.WorldPosition + new Vector3(0, HeadHeight / 2, 0);

    protected UIPlatform AnimalPlatform { get; }

    protected Node Light { get; }

    /// <summary>For joy, or because its name bursts out.</summary>
    protected void Jump()
    {
        JumperAnimalSpineController.PlayAnimation(JumperAnimalSpineAnimationName.Jump, loop: false, () => JumperAnimalSpineController.PlayAnimation(JumperAnimalSpineAnimationName.IdleOn, loop: true));
        Motion.Pause(LandsAfter).Play(AnimalPlatform.Pulsate);
    }
}
