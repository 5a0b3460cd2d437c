using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>The hose goes to the hydrant, and then the water to the flames.</summary>
internal static class BurningHouse
{
    private const float SplashEvery = 0.1f;

    private static readonly (float X, float Y, float Scale)[] fires = [(1330, 352, 0.98f), (1024, 634, 0.8f), (1616, 634, 1.1f), (1016, 872, 1.06f), (1616, 872, 0.9f)];

    public static void Add(Brigade brigade)
    {
        var place = brigade.Places.Add("House", BgHouse);
        place.Put(House, 960, 540, order: Brigade.Behind);
        var puddle = place.Put(Puddle, 1060, 985, 1, Brigade.Behind + 1);
        puddle.Scale = Vector3.Zero;
        place.Put(Hydrant, 0, 668, 1, Brigade.Figure - 1, Vector2.Zero);
        var hose = place.Add("x");
        hose.Active = false;
        var nozzle = place.Put(Nozzle, 640, 800, 1, Brigade.Tool, new(44, 47), -38);
        var jet = WaterJet.Add(nozzle, new(1.6f, 0, 0), Brigade.Tool - 1);
        var aim = HoseAim.Add(place, Props.At(900, 700), jet, nozzle);
        var flames = fires.Select(AddFire).ToArray();

        var coupling = place.Put(HoseCoupling, 700, 960, 1.1f, Brigade.Tool, new(63, 52));
        coupling.Add(new BoxCollider { Size = new(2.4f, 2.2f) });
        coupling.Add(new ToolFeedback());
        var line = place.Add("Loose hose", Props.At(470, 1000)).Add(new Cable { Sprite = HoseLine, Order = Brigade.Tool - 1, End = coupling, Way = new(1.2f, -0.6f), Arrival = new(-2.2f, 0) });
        var outlet = place.Add("Outlet", Props.At(178, 846));
        outlet.Add(new BoxCollider { Size = new(3, 3), CatchesTouches = false });
        var connect = coupling.Add(new DraggableToTargetObject { Target = outlet.Add(new DraggableTarget()) });
        place.Add(new Crackling { Fires = flames });
        place.Add(new LaterPictures { Sprites = [WaterBump] });
        AddWindow();

        brigade.Script.AddMilestone("House")
            .Behind(brigade.Script.TransitionScreen, Arrive)
            .Do("Hose", new DragToTargetAction { DraggableObjects = [connect], DraggedToTargetEffects = [Effects.Pop] })
            .Then(new ObjectsEnableSwitchAction { On = [hose], Off = [line.Node] })
            .Then(() => coupling.Get<SpriteRenderer>()!.Order = Brigade.Figure - 1)
            .Then(() => HoseWaterBump.Run(place, Brigade.Figure))
            .Tell("HoseDone")
            .Do("House", new UseToolAction { DraggableObjects = [aim], ToolTargets = flames, ToolDragStartedAudio = null })
            .Wait(0.6f)
            .Then(() => brigade.Hero.PlayReaction(NPCResponseType.Success))
            .Then(() => AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete))
            .Tell("HouseDone")
            .IfSkipped(Arrive)
            .IfSkipped(new ObjectsEnableSwitchAction { On = [hose], Off = [line.Node] })
            .IfSkipped(() =>
            {
                foreach (var flame in flames)
                    flame.BeOut();
            });

        void Arrive() => brigade.Places.Enter(place, Props.At(410, 1012), 1);

        FireToolTarget AddFire((float X, float Y, float Scale) fire)
        {
            var flame = FireToolTarget.Add(place, Props.At(fire.X, fire.Y), fire.Scale, Brigade.Thing);
            flame.Node.Add(new ParticleCollisionDetector { Stream = aim.Water, Seconds = SplashEvery }).OnHit += flame.Splash;
            flame.OnTargetCompleted += _ =>
            {
                puddle.ScaleTo(puddle.Scale.X + 0.25f, 0.5f, Ease.OutBack).Play();
                brigade.Praise();
            };
            return flame;
        }

        void AddWindow()
        {
            var window = place.Put(WindowWhole, 1320, 545, order: Brigade.Behind + 1);
            window.Add(new BoxCollider { Size = new(1.8f, 1.9f) });
            var breaking = new WindowBreakAnimation(window);
            window.Add(new InteractionDetector()).OnTouchDown += (_, _) =>
            {
                breaking.PlayAnimation();
                AudioController.TryPlaySound(SoundClip.Find("sounds/Firefighter/Window"));
                ParticlesPlayer.PlayParticlesSimple(FireToolTarget.Steam, window.WorldPosition);
                NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.Professions_Firefighter, "HouseWindow"));
            };
        }
    }
}
