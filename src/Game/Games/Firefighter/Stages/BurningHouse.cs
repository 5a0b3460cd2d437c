using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>The hose goes to the hydrant, then the water to the flames, and those who live there say thank you.</summary>
internal static class BurningHouse
{
    private const float SplashEvery = 0.27f;
    private const float WindowSize = 1.03f; // so that nothing dark is seen around it

    private const int InOpenWindows = 3;
    private const int WithPane = 4; // the last of the windows
    private const float BehindPane = 0.6f; // a fire's size
    private const float Freed = 0.86f;
    private const float JumpsAt = 0.5f; // of its size

    private static readonly (float X, float Y)[] windows = [(1016, 546), (1616, 546), (1016, 791), (1616, 791), (1317, 546)];

    /// <summary>In each window.</summary>
    private static readonly (float X, float Y, float Scale)[] fires = [(1024, 634, 0.8f), (1616, 634, 1.1f), (1016, 872, 1.06f), (1616, 872, 0.9f), (1320, 618, BehindPane)];

    private static readonly Vector3 onRoof = Props.At(1330, 352);

    public static void Add(Brigade brigade)
    {
        var place = brigade.Places.Add("House", BgHouse);
        place.Put(House, 960, 540, order: Brigade.Behind);
        var homes = windows.Select(window => place.Put(WindowHome, window.X, window.Y, WindowSize, Brigade.Behind + 2)).ToArray();
        int[] burning = [WithPane, .. Enumerable.Range(0, WithPane).Shuffled().Take(InOpenWindows)];
        foreach (var window in burning)
            homes[window].Active = false; // the others would smoke, and no water helps where no flame is
        var puddle = place.Put(Puddle, 1060, 985, 1, Brigade.Behind + 1);
        puddle.Scale = Vector3.Zero;
        place.Put(Hydrant, 0, 668, 1, Brigade.Figure - 1, Vector2.Zero);
        var elder = Resident.Add(place, WumbleSkins.LemonadeFluff, Props.At(1290, 1046), 6.4f * 0.46f, Brigade.Figure + 1, hasRug: true);
        var child = Resident.Add(place, WumbleSkins.BowFluff, Props.At(1426, 1052), 6.4f * 0.34f, Brigade.Figure + 3, hasRug: false);
        var hands = HoseInHands.Add(place, brigade.Hero, Brigade.Figure + 3);
        var aim = HoseAim.Add(place, Props.At(900, 700), hands.Jet);
        FireToolTarget[] flames = [];
        flames = [AddFire(onRoof, 0.98f, Brigade.Thing, home: null), .. burning.Select(AddFireIn)];
        hands.Fires = flames;
        elder.Watch(flames, hands.Jet);
        child.Watch(flames, hands.Jet);
        LetJump(flames[0]);
        var pane = AddPane(flames[1]);

        var coupling = place.Put(HoseCoupling, 800, 985, 1.1f, Brigade.Tool, new(63, 52));
        coupling.Add(new BoxCollider { Size = new(2.4f, 2.2f) });
        coupling.Add(new DraggingStartAnimator());
        // Not a part of the coupling, or the hint's hand would carry another hose with it.
        var hose = place.Add("Hose").Add(new Cable { Sprite = HoseLine, Width = 0.36f, Order = Brigade.Figure + 1, End = hands.Back, Way = new(-1.4f, -0.3f), Arrival = new(1.5f, -2.4f) });
        hose.Node.Scale = coupling.Scale;
        hose.Node.Add(new ObjectPositionFollower { ObjectToFollow = coupling.Add("End of the hose", new(-0.4f, 0, 0)) });
        var outlet = place.Add("Outlet", Props.At(200, 840));
        outlet.Add(new BoxCollider { Size = new(3, 3), CatchesTouches = false });
        var connect = coupling.Add(new DraggableToTargetObject { Target = outlet.Add(new DraggableTarget()), Tip = coupling, ComesByTap = true });
        var dry = place.Add("Dry hose").Add(new DryHose { Jet = hands.Jet, Coupling = connect, Outlet = outlet });
        dry.Answer(hands.Node, new(1.2f, 0.1f), new(3.2f, 2));
        foreach (var flame in flames)
            dry.Answer(flame.Node, new(0, 1.2f), new(2.8f, 4));
        connect.OnDragStarted += HintHandManager.HideAllHints;
        var bumps = place.Add("Bumps").Add(new HoseWaterBumpAnimation { Hose = hose, Jet = hands.Jet, Order = Brigade.Figure + 2 });
        place.Add(new Crackling { Fires = flames });
        place.Add(new LaterPictures { Sprites = [Wumbles.Art.Games.Firefighter.WaterBump, WindowHome, SprayBow, DoorOpen, Flowers, Nozzle], Effects = [Brigade.Hearts, DryHose.Air] });

        var thanks = new ThanksAction(brigade, place, hands, elder, child) { Windows = homes, CompleteActionOnStart = true };

        brigade.Script.AddMilestone("House")
            .Behind(brigade.Script.TransitionScreen, Arrive)
            .Do("Hose", new DragToTargetAction { DraggableToTargetObjects = [connect], DraggedToTargetEffectsPlayer = [Effects.Pop] }, praise: "HouseIntroduction")
            .Then(Connect)
            .Then(bumps.PlayAnimation)
            .Do("House", new SprayAction { DraggableObjects = [aim], ToolTargets = flames, ToolDragStartedAudio = null }, praise: "HoseDone", introduction: "HouseAim")
            .Wait(0.5f)
            .Then(() => AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete))
            .Then(thanks)
            .Tell("HouseDone")
            .Tell("HouseThanks")
            .IfSkipped(Arrive)
            .IfSkipped(Connect)
            .IfSkipped(() =>
            {
                foreach (var flame in flames)
                    flame.BeOut();
                pane.Active = false;
            })
            .IfSkipped(thanks.BeOver);

        void Arrive() => brigade.Places.Enter(place, Props.At(410, 1012), 1);

        // Turned round, so that the hose hangs down from it.
        void Connect()
        {
            dry.End();
            pane.Get<InteractionDetector>()!.SetDetectionAllowed(false); // a finger that stays there sprays, as everywhere
            coupling.Get<DraggingStartAnimator>()!.IsEnabled = false;
            coupling.Get<SpriteRenderer>()!.Order = Brigade.Figure + 1;
            coupling.Position = outlet.Position;
            coupling.Scale = new(-0.75f, 0.75f, 1);
            coupling.Angle = -40;
            hose.Node.Scale = new(0.75f);
            hose.Way = new(1.8f, -2.5f);
        }

        // The one that lights a whole pane from within lies behind it.
        FireToolTarget AddFireIn(int window) =>
            AddFire(Props.At(fires[window].X, fires[window].Y), fires[window].Scale, window == WithPane ? Brigade.Behind + 2 : Brigade.Thing, homes[window]);

        FireToolTarget AddFire(Vector3 foot, float scale, int order, Node? home)
        {
            var flame = FireToolTarget.Add(place, foot, scale, order);
            flame.Node.Add(new ParticleCollisionDetector { Stream = aim.Water, Seconds = SplashEvery }).OnHit += () =>
            {
                if (flame == flames.Where(static other => !other.IsCompleted).MinBy(other => Vector3.DistanceSquared(other.Heart.WorldPosition, aim.Water.Node.WorldPosition with { Z = 0 })))
                    flame.Splash(); // and not the one above it, too
            };
            flame.OnTargetCompleted += _ =>
            {
                puddle.ScaleTo(puddle.Scale.X + 0.25f, 0.5f, Ease.OutBack).Play();
                brigade.Praise();
                elder.Jump();
                child.Jump();
                if (home != null)
                    LightUp(home);
                else
                    ParticlesPlayer.PlayParticlesSimple(Effects.Stars, flame.Heart.WorldPosition);
            };
            return flame;
        }

        // Half put out, it leaps to another place, once: to where no water passes that is still aimed at the old one.
        void LetJump(FireToolTarget fire)
        {
            var hasJumped = false;
            AudioPlayerFunctionality boing = "role-play/Boing";
            fire.Splashed += () =>
            {
                if (hasJumped || fire.IsCompleted || fire.Left > JumpsAt)
                    return;
                hasJumped = true;
                boing.Play();
                fire.Node.HopTo(onRoof + new Vector3(2.5f, 0, 0), 1.6f, 0.5f, Ease.Linear).Play();
            };
        }

        void LightUp(Node home) => Motion.Sequence(Motion.Pause(0.4f), Motion.Call(() =>
        {
            home.Active = true;
            home.Scale = new(0.8f * WindowSize);
            ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, home.WorldPosition);
        }), home.ScaleTo(WindowSize, 0.3f, Ease.OutBack)).Play();

        // The first water breaks it, or before that a finger, and the fire behind it has air.
        Node AddPane(FireToolTarget fire)
        {
            var window = place.Put(WindowWhole, 1320, 545, order: Brigade.Behind + 3);
            window.Z = -0.1f; // touched before its fire
            window.Add(new BoxCollider { Size = new(1.8f, 1.9f) });
            var breaking = new WindowBreakAnimation(window);
            AudioPlayerFunctionality crash = "Firefighter/Window";
            window.Add(new InteractionDetector()).OnTouchDown += (_, _) => Break();
            fire.Shield = () => !breaking.IsBroken && Break();
            return window;

            bool Break()
            {
                breaking.PlayAnimation();
                fire.Node.ScaleTo(Freed, 0.4f, Ease.OutBack).Play();
                crash.Play();
                ParticlesPlayer.PlayParticlesSimple(FireToolTarget.Steam, window.WorldPosition);
                new VoiceoverFunctionality(ActivityName.Professions_Firefighter, "HouseWindow").Play();
                return true;
            }
        }
    }
}
