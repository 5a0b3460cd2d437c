using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>Somewhere in the dim attic is the lost toy. Who has missed it comes to say thanks.</summary>
internal static class Attic
{
    private static readonly (float X, float Y, float Scale)[] shelves = [(1020, 540, 0.94f), (1330, 540, 0.94f), (1640, 540, 0.9f), (1030, 828, 0.9f), (1330, 828, 0.72f), (1652, 828, 0.9f), (1060, 1046, 0.9f), (1560, 1046, 0.9f)];

    /// <summary>Of those shelves: where the lamp doesn't shine at first, and beside it the place of what stands half before the toy.</summary>
    private static readonly (int Lost, int Cover)[] hidingPlaces = [(1, 0), (1, 2), (2, 1), (4, 3), (4, 5), (5, 4), (7, 6)];

    private static readonly string[] covers = ["Suitcase", "Gift", "Books"];

    private static readonly Vector3 callerPlace = Props.At(830, 1036);

    private const float CallerHeight = 4.4f;

    private const float SearchSeconds = 9; // the lamp helps first, and nobody likes to be shown at once what is to be found

    /// <summary>Before the dark: it doesn't lie on everybody.</summary>
    private const int Lit = Patrol.Tool + 4;

    private const float TallestToy = 240;

    /// <summary>All that stands there, and how it sounds when it is touched.</summary>
    private static readonly Dictionary<string, string> sounds = new()
    {
        ["Bunny"] = "role-play/Rabbit",
        ["Duck"] = "role-play/Duck",
        ["Train"] = "role-play/Whistle",
        ["Ball"] = "role-play/Boing",
        ["Drum"] = "shared/knock",
        ["Books"] = "Crumple01",
        ["Gift"] = "shared/basket-rattle",
        ["Suitcase"] = "role-play/PutDown",
    };

    public static void Add(Patrol patrol)
    {
        var attic = patrol.Places.Add("Attic", BgAttic);
        attic.Put(AtticShelf, 840, 250, 1, Patrol.Behind, Vector2.Zero);
        var random = patrol.Scene.Session.Random;
        var (hidden, beside) = random.Pick(hidingPlaces);
        var coverName = random.Pick(covers);
        var things = Arrange().Select(AddThing).ToArray();
        var lost = things[hidden];
        var hiding = lost.Node.Add(new HidingPlace(lost.Node, things[beside].Node));
        var light = SearchLight.Add(attic, lost.Node, Patrol.Tool + 2);
        var thought = patrol.AddThought(attic, Props.At(700, 196), Lit);
        thought.Active = true;
        var search = attic.Add("Search").Add(new MagnifierInHand(attic, patrol.Hero, Lit + 1));
        // Not in the colour of what it hugs.
        var caller = attic.AddWumbleNpc("Caller", patrol.LostToy == "Bunny" ? WumbleSkins.StarlightFluff : random.Pick([WumbleSkins.BowFluff, WumbleSkins.StarlightFluff]), callerPlace, CallerHeight, Lit + 3);
        caller.Node.PutShadow(default, 2.8f, Lit + 2);
        caller.Node.Active = false;
        var hug = new Hug(caller, lost.Node, Lit + 4);

        patrol.Script.AddMilestone("Attic")
            .Behind(patrol.Script.TransitionScreen, Arrive)
            .Do($"Find{patrol.LostToy}", new ClickOnCorrectObjectAction { InteractionDetectors = [lost], WrongInteractionDetectors = [.. things.Where(thing => thing != lost)], ClickParticleEffects = [Effects.Stars], WrongClicked = Decline }, introduction: "AtticIntroduction", reminder: "FindReminder", handInterval: SearchSeconds)
            .Then(() => light.Shown = lost.Node)
            .Wait(0.6f) // first one sees it in the light
            .Then(JumpIntoTheThought)
            .Tell("FindDone")
            .Then(ComeIn)
            .Tell("Thanks")
            .Tell("Done")
            .Then(light.BringLight)
            .IfSkipped(Arrive)
            .IfSkipped(BeFound)
            .IfSkipped(new WaitAction { WaitTime = 1.2f }) // until the toy is in those arms
            .IfSkipped(light.BringLight);
        patrol.Script.AddMilestone("Farewell")
            .Then(new AwardMedalAction(attic, Medal) { Wearer = patrol.Hero, CompleteActionOnStart = true })
            .Tell("Medal")
            .Then(() => caller.PlayReaction(NPCResponseType.Success))
            .Tell("Farewell")
            .Wait(0.6f)
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        void Arrive()
        {
            patrol.Places.Enter(attic, Props.At(390, 1020), 1.04f);
            patrol.HeroFigure.Order = Lit;
            patrol.Hero.Node.Angle = -4; // towards the shelf
        }

        void BeFound()
        {
            hiding.IsEnabled = false;
            lost.Node.Angle = 0;
            if (!caller.Node.Active)
                ComeIn();
        }

        IEnumerable<string> Arrange()
        {
            var names = sounds.Keys.Where(name => name != patrol.LostToy && name != coverName).Shuffled().ToList();
            names.Insert(Math.Min(hidden, beside), hidden < beside ? patrol.LostToy : coverName);
            names.Insert(Math.Max(hidden, beside), hidden < beside ? coverName : patrol.LostToy);
            return names;
        }

        InteractionDetector AddThing(string name, int i)
        {
            var drawing = Patrol.PictureOf(name);
            var size = ((Sprite)drawing).Size;
            var scale = MathF.Min(shelves[i].Scale, TallestToy / size.Y); // nothing hides what stands behind it
            var thing = attic.Put(drawing, shelves[i].X, shelves[i].Y, scale, Patrol.Thing, new(size.X / 2, size.Y - 8));
            thing.Name = name;
            thing.Add(new BoxCollider { Offset = new(0, size.Y / 200), Size = size / 100 });
            if (name != patrol.LostToy)
                thing.Add(new SquashStretchClickAnimator { TouchSound = sounds[name] });
            return thing.GetOrAdd<InteractionDetector>();
        }

        // It hops, the officer shakes its head, and the thought tells once more what is looked for.
        void Decline(InteractionDetector thing)
        {
            var i = Array.IndexOf(things, thing);
            var place = Props.At(shelves[i].X, shelves[i].Y);
            thing.Node.Angle = 0;
            thing.Node.HopTo(hiding.IsCover(thing.Node) ? place with { X = hiding.GiveWay() } : place, 0.5f, 0.45f, Ease.Linear).Play();
            thing.Node.PunchAngles(new(0, 0, 16), 0.8f, 4).Play();
            patrol.Hero.PlayReaction(NPCResponseType.BadChoice);
            thought.Scale = Vector3.One;
            thought.PunchScale(new(0.15f, 0.15f, 0), 0.8f, 3).Play();
            Patrol.Say($"Other{thing.Node.Name}");
        }

        void JumpIntoTheThought()
        {
            hiding.IsEnabled = false;
            search.Find();
            lost.Node.Get<SpriteRenderer>()!.Order = Lit + 4;
            var middle = lost.Node.Get<SpriteRenderer>()!.Bounds.Center;
            Motion.Together(
                lost.Node.HopTo(thought.Position - (0.8f * middle).WithZ(0), 1.6f, 0.7f, Ease.InOutSine),
                lost.Node.TurnTo(0, 0.7f, Ease.InOutSine),
                lost.Node.ScaleTo(0.8f, 0.7f, Ease.InOutSine)).Play(() =>
                {
                    thought.Child(patrol.LostToy)!.Active = false; // the real one takes its place
                    ParticlesPlayer.PlayParticlesSimple(Effects.Stars, lost.Middle);
                });
            patrol.Hero.PlayReaction(NPCResponseType.Success);
        }

        // The lamp shines on both of them.
        void ComeIn()
        {
            search.PutDown();
            patrol.Hero.Node.TurnTo(0, 0.3f, Ease.InOutSine).Play();
            light.Shown = caller.Node;
            caller.Node.Active = true;
            caller.Node.Position = callerPlace - new Vector3(0, 5, 0);
            caller.Node.HopTo(callerPlace, 1.5f, 0.6f, Ease.OutSine).Play(() =>
            {
                thought.Get<ObjectDisappearAnimation>()!.PlayAnimation();
                hug.Begin();
            });
        }
    }
}
