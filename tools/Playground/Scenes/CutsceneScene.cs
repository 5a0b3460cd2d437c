using Audio;
using Cutscenes;
using Wumbles.Characters;

namespace Wumbles.Playground;

/// <summary>A game between two cutscenes: a start for activities that tell a story.</summary>
internal static class CutsceneScene
{
    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera());
        scene.Add("Meadow").Add(new SpriteRenderer { Sprite = Art.BgMeadow, Order = -10 });
        var films = scene.Add("Cutscenes");
        var star = scene.Add("Star", new(0, 0.5f, 0));
        star.Add(new SpriteRenderer { Sprite = Art.ItemStar });
        star.Add(new CircleCollider { Radius = 1.4f });
        scene.Add("Game").Add(new CutsceneGame
        {
            Narrator = scene.Add("Narrator").Add(new NarratorPlayer()),
            Cutscenes = films.Add(new SkeletalCutscenesManager { Cutscenes = [AddIntro(films), AddOutro(films)] }),
            Star = star.Add(new AnimatableButton { ClickParticles = Effects.Stars }),
        });
    }

    /// <summary>A planet drifts in and sneezes; a Wumble comes running.</summary>
    private static PlanetCutscene AddIntro(Node parent)
    {
        var (film, callbacks, planet, wumble) = AddStage(parent, "Intro");
        var actors = film.Add(new WorldSpineAnimationEventPlayer { CutsceneSpineObjects = [planet.SkeletonAnimation, wumble.SkeletonAnimation] });
        var clip = new Timeline("Intro", Motion.Together(
            planet.Node.MoveTo(new(1.5f, -1.6f, 0), 2.5f, Ease.OutBack),
            Motion.Sequence(
                Motion.Pause(1),
                Motion.Call(callbacks.PlayNarratorSound),
                Motion.Pause(1.5f),
                Motion.Call(() => actors.Animate0IndexObject(new("Sneeze"))),
                Motion.Pause(0.8f),
                Motion.Call(callbacks.PlaySpecialParticles),
                Motion.Call(() => actors.Animate1IndexObject(new("RunRight") { LoopAnimation = true })),
                wumble.Node.MoveXTo(-3, 1.6f, Ease.OutSine),
                Motion.Call(() => actors.Animate1IndexObject(new("Surprised"))),
                Motion.Call(callbacks.PlayNarratorSound),
                Motion.Pause(3))));
        return film.Add(new PlanetCutscene { Type = CutsceneType.Intro, CutsceneStartClip = clip, CutsceneCallbacks = callbacks, Animator = film.Add(new TimelinePlayer()), Planet = planet, EndCallbackOffset = 0.5f });
    }

    private static PlanetCutscene AddOutro(Node parent)
    {
        var (film, callbacks, planet, wumble) = AddStage(parent, "Outro");
        planet.Node.Position = new(1.5f, -1.6f, 0);
        wumble.Node.X = -3;
        var actors = film.Add(new WorldSpineAnimationEventPlayer { CutsceneSpineObjects = [planet.SkeletonAnimation, wumble.SkeletonAnimation] });
        var clip = new Timeline("Outro", Motion.Sequence(
            Motion.Call(() => actors.Animate0IndexObject(new("Happy") { LoopAnimation = true })),
            Motion.Call(() => actors.Animate1IndexObject(new("Dance01") { LoopAnimation = true })),
            Motion.Call(callbacks.PlaySpecialParticles),
            Motion.Pause(2.5f),
            planet.Node.MoveYTo(7, 2, Ease.InBack)));
        return film.Add(new PlanetCutscene { Type = CutsceneType.Outro, CutsceneStartClip = clip, CutsceneCallbacks = callbacks, Animator = film.Add(new TimelinePlayer()), Planet = planet, DisableOnComplete = false });
    }

    private static (Node Film, CutsceneCallbacks Callbacks, UniverseWorldSpineController Planet, WumbleWorldSpineController Wumble) AddStage(Node parent, string name)
    {
        var film = parent.Add(name);
        return (film, film.Add(new CutsceneCallbacks()), film.AddUniverse("Planet", "Planet", new(12, 2, 0), height: 5), film.AddWumble("Wumble", WumbleSkins.SpaceFluff, new(-12, -4, 0)));
    }
}

internal sealed class PlanetCutscene : CutsceneObjectBase, ISkeletonSkinInjector<string>, IDataInjector<ParticleTemplate>
{
    private ParticleTemplate party = Effects.Confetti;

    public required UniverseWorldSpineController Planet { get; init; }

    public void SetSkins(string skinNames) => Planet.SetSkin(skinNames);

    /// <summary>What flies when there is something to celebrate.</summary>
    public void InjectData(ParticleTemplate data) => party = data;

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

    private void Celebrate() => ParticlesPlayer.PlayParticlesSimple(party, Planet.Node.WorldPosition + new Vector3(0, 2.5f, 0));
}

internal sealed class CutsceneGame : Component, IOffersTouches, IReachesEnd
{
    public required NarratorPlayer Narrator { get; init; }

    public required SkeletalCutscenesManager Cutscenes { get; init; }

    public required AnimatableButton Star { get; init; }

    public bool HasEnded { get; private set; }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (Star.Node.Active)
            touches.Add(RobotTouch.Tap(Star.Node));
    }

    protected override void OnCreated()
    {
        Narrator.Initialize(new BaseNarratorData());
        Star.Node.Active = false;
        Star.OnClick += End;
        Cutscenes.Initialize();
        Cutscenes.SetCutsceneSkeletonSkins("Galaxy");
        Cutscenes.InjectDataToAllCutscenes(Effects.Stars);
        Cutscenes.TryAddNarratorDataToCutscene(CutsceneType.Intro, [Line("IntroWaitClip"), Line("IntroPutClip")]);
        Cutscenes.BeginNextCutscene(() => Star.Node.Active = true);
    }

    private static CutsceneNarratorData Line(string name) => new(BaseNarratorData.Line(ActivityName.CountingGalaxy_Universe, name));

    private void End()
    {
        Star.Node.Active = false;
        Cutscenes.BeginNextCutscene(() => HasEnded = true);
    }
}
