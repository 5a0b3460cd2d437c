using Cutscenes;

namespace Activities.CountingGalaxy;

/// <summary>The large one comes to life: first it sneezes and flies apart, at last it dances for joy.</summary>
public sealed class CountingGalaxyCutsceneObjectBase : CutsceneObjectBase, ISpineObjectSkinInjector<string>
{
    /// <summary>Of its full size, while it sneezes: there it still has arms and throws up its head.</summary>
    public const float Scale = 0.8f;

    private const float Drawing = 5.12f; // the figure's body fills a drawing of this size, as the large one does
    private const float AppearSeconds = 0.6f;
    private const float SneezeStart = 1;
    private const float Blow = SneezeStart + 1.42f;
    private const float SinkSeconds = 0.5f;
    private const float DanceSeconds = 3.4f;
    private const float ArmSeconds = 0.35f;
    private const float CloudSize = 4.9f; // no larger than the figure
    private const int Order = 5;

    private float arms;

    public required UniverseWorldSpineController Figure { get; init; }

    /// <summary>What this film brings to life at the end.</summary>
    public GalaxyCenterObject? Large { get; set; }

    public static CountingGalaxyCutsceneObjectBase AddIntro(Node parent, IReadOnlyList<Color> dust)
    {
        var (film, callbacks, figure, place) = AddStage(parent, "Intro");
        place.Scale = Vector3.Zero;
        var clip = new Timeline("Intro", Motion.Sequence(
            place.ScaleTo(Scale, AppearSeconds, Ease.OutBack),
            Motion.Pause(SneezeStart - AppearSeconds),
            Motion.Call(() => figure.PlayAnimation(UniverseSpineAnimationName.Sneeze, loop: false)),
            Motion.Pause(Blow - SneezeStart - Disguise.CoverSeconds),
            Motion.Call(() => Disguise.Begin(place.WorldPosition with { Z = -4 }, CloudSize, dust)),
            Motion.Pause(Disguise.CoverSeconds),
            Motion.Call(callbacks.PlayNarratorSound),
            Motion.Call(() => figure.SkeletonAnimation.Alpha = 0), // the grey one is there now
            Motion.Pause(SinkSeconds)));
        return film.Add(new CountingGalaxyCutsceneObjectBase { Type = CutsceneType.Intro, CutsceneStartClip = clip, CutsceneCallbacks = callbacks, Animator = film.Add(new TimelinePlayer()), Figure = figure, EndCallbackOffset = SinkSeconds });
    }

    public static CountingGalaxyCutsceneObjectBase AddOutro(Node parent)
    {
        var (film, callbacks, figure, place) = AddStage(parent, "Outro");
        var clip = new Timeline("Outro", Motion.Sequence(
            Motion.Call(callbacks.PlaySpecialParticles),
            Motion.Pause(1.1f),
            Motion.Call(() => ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, place.WorldPosition with { Z = -4 })),
            Motion.Pause(DanceSeconds - 1.1f)));
        return film.Add(new CountingGalaxyCutsceneObjectBase { Type = CutsceneType.Outro, CutsceneStartClip = clip, CutsceneCallbacks = callbacks, Animator = film.Add(new TimelinePlayer()), Figure = figure, DisableOnComplete = false });
    }

    public override void BeginCutscene(Action? onCutsceneComplete)
    {
        base.BeginCutscene(onCutsceneComplete);
        if (Large == null)
            return;
        // At the same place and size: it only gets arms.
        Figure.ClearTrack(0);
        Figure.PlayAnimation(UniverseSpineAnimationName.Happy, loop: true);
        Figure.Skeleton.Posed += ShowArms;
        Motion.Value(0, 1, ArmSeconds, Ease.OutBack, value => arms = value, Node).Play();
        Large.GiveWayTo(Figure.SkeletonAnimation);
    }

    /// <summary>The figure turns and grows about the middle of its body, where the large one has its own.</summary>
    public void SetSkins(string skinNames)
    {
        Figure.SetSkin(skinNames);
        if (ActivityDataCountingGalaxy.TryGetVisualsForSkin(Enum.Parse<ObjectSkinName>(skinNames), out var center, out _))
            Figure.Node.Position = -Vector2.Transform(center.FigureMiddle, Figure.SkeletonAnimation.DrawingToLocal).WithZ(0);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        CutsceneCallbacks.OnPlaySpecialParticles += Celebrate;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        CutsceneCallbacks.OnPlaySpecialParticles -= Celebrate;
    }

    private void ShowArms(Skeleton skeleton)
    {
        skeleton.FindBone("arm-left")!.Scale *= arms;
        skeleton.FindBone("arm-right")!.Scale *= arms;
    }

    private void Celebrate()
    {
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, Figure.Node.WorldPosition + new Vector3(0, 3, -4));
        Figure.TryPlayCandleParticles();
    }

    private static (Node Film, CutsceneCallbacks Callbacks, UniverseWorldSpineController Figure, Node Place) AddStage(Node parent, string name)
    {
        var film = parent.Add(name);
        var place = film.Add("Place");
        var figure = place.AddUniverse("Figure", ActivityDataCountingGalaxy.GetSkinNameForObject(ObjectSkinName.Star), height: Drawing * GalaxyCenterObject.PictureScale, order: Order);
        var skeleton = figure.SkeletonAnimation;
        skeleton.Height *= skeleton.Figure.Size.Y / 512;
        return (film, film.Add(new CutsceneCallbacks()), figure, place);
    }
}
