using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>Somewhere in the dim attic is the lost toy. Who has missed it comes to say thanks.</summary>
internal static class Attic
{
    private static readonly (float X, float Y, float Scale)[] shelves = [(1020, 540, 0.94f), (1330, 540, 0.94f), (1640, 540, 0.9f), (1030, 828, 0.9f), (1330, 828, 0.72f), (1652, 828, 0.9f), (1060, 1046, 0.9f), (1560, 1046, 0.9f)];

    private static readonly Vector3 callerPlace = Props.At(670, 1036);

    /// <summary>Before the dark: it doesn't lie on everybody.</summary>
    private const int Lit = Patrol.Tool + 4;

    private const float TallestToy = 240;

    /// <summary>All that stands there, and how it sounds when it is touched.</summary>
    private static readonly Dictionary<string, AudioPlayerFunctionality> sounds = new()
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
        var light = attic.Put(LampLight, 1240, 0, 1, Patrol.Behind + 1, new(660, 0));
        var dark = attic.Put(LampDark, 1240, 0, 1, Patrol.Tool + 2, new(1620, 300)); // it reaches beyond the screen, as it swings
        var lamp = attic.Put(Lamp, 1240, -30, 1, Patrol.Tool + 3, new(160, 0));
        foreach (var swinging in (Node[])[light, dark, lamp])
        {
            swinging.Angle = -5;
            swinging.TurnTo(5, 1.5f, Ease.InOutSine).Loop(Cycle.Yoyo);
        }
        var things = sounds.Keys.Shuffled().Select(AddThing).ToArray();
        var lost = things.First(thing => thing.Node.Name == patrol.LostToy);
        var thought = patrol.AddThought(attic, Props.At(700, 196), Lit);
        thought.Active = true;
        var search = attic.Add("Search").Add(new MagnifierInHand(attic, patrol.Hero, Lit + 1));
        var caller = attic.AddWumbleNpc("Caller", WumbleSkins.BowFluff, callerPlace, 3.6f, Lit + 3);
        caller.Node.PutShadow(default, 2.8f, Lit + 2);
        caller.Node.Active = false;

        patrol.Script.AddMilestone("Attic")
            .Behind(patrol.Script.TransitionScreen, () =>
            {
                patrol.Places.Enter(attic, Props.At(390, 1020), 1.04f);
                patrol.HeroFigure.Order = Lit;
                patrol.Hero.Node.Angle = -4; // towards the shelf
            })
            .Do($"Find{patrol.LostToy}", new ClickOnCorrectObjectAction { InteractionDetectors = [lost], WrongInteractionDetectors = [.. things.Where(thing => thing != lost)], ClickParticleEffects = [Effects.Stars], WrongClicked = Decline }, introduction: "AtticIntroduction", reminder: "FindReminder")
            .Then(JumpIntoTheThought)
            .Tell("FindDone")
            .Then(ComeIntoTheLight)
            .Then(ComeIn)
            .Tell("Thanks")
            .Tell("Done")
            .Then(() => dark.Get<SpriteRenderer>()!.FadeTo(0, 0.6f, Ease.OutSine).Play())
            .Then(new AwardMedalAction(attic, Medal) { Wearer = patrol.Hero, CompleteActionOnStart = true })
            .Tell("Medal")
            .Then(() => caller.PlayReaction(NPCResponseType.Success))
            .Tell("Farewell")
            .Wait(0.6f)
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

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
            thing.Node.Angle = 0;
            thing.Node.HopTo(Props.At(shelves[i].X, shelves[i].Y), 0.5f, 0.45f, Ease.Linear).Play();
            thing.Node.PunchAngles(new(0, 0, 16), 0.8f, 4).Play();
            patrol.Hero.PlayReaction(NPCResponseType.BadChoice);
            thought.Scale = Vector3.One;
            thought.PunchScale(new(0.15f, 0.15f, 0), 0.8f, 3).Play();
            NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.Professions_Police, $"Other{thing.Node.Name}"));
        }

        void JumpIntoTheThought()
        {
            search.Find();
            lost.Node.Get<SpriteRenderer>()!.Order = Lit + 4;
            var size = lost.Node.Get<SpriteRenderer>()!.Sprite!.Size.Y / Sprite.PixelsPerUnit;
            Motion.Together(
                lost.Node.HopTo(thought.Position - new Vector3(0, 0.4f * size, 0), 1.6f, 0.7f, Ease.InOutSine),
                lost.Node.ScaleTo(0.8f, 0.7f, Ease.InOutSine)).Play(() => ParticlesPlayer.PlayParticlesSimple(Effects.Stars, lost.Middle));
            patrol.Hero.PlayReaction(NPCResponseType.Success);
        }

        // Out of the thought and onto the floor before everybody.
        void ComeIntoTheLight()
        {
            search.PutDown();
            patrol.Hero.Node.TurnTo(0, 0.3f, Ease.InOutSine).Play();
            lost.Node.HopTo(Props.At(880, 1046), 1.2f, 0.7f, Ease.InOutSine).Play();
            thought.ScaleTo(0, 0.3f, Ease.InBack).Play(() => thought.Active = false);
        }

        void ComeIn()
        {
            caller.Node.Active = true;
            caller.Node.Position = callerPlace - new Vector3(0, 5, 0);
            caller.Node.HopTo(callerPlace, 1.5f, 0.6f, Ease.OutSine).Play(() =>
            {
                caller.PlayReaction(NPCResponseType.Success);
                lost.Node.HopTo(lost.Node.Position, 0.7f, 0.4f, Ease.Linear).Play();
            });
        }
    }
}
