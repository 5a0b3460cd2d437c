using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>A kitten sits in a tree, two friends hold a blanket, and the chief has a medal.</summary>
internal static class Rescue
{
    private static readonly WumbleSkins[] friends = [WumbleSkins.BowFluff, WumbleSkins.LemonadeFluff, WumbleSkins.StarlightFluff, WumbleSkins.CloverFluff];

    public static void Add(Brigade brigade)
    {
        var garden = brigade.Places.Add("Garden", BgGarden);
        Engine.Add(garden, WumbleSkins.OrangeFluff, Props.At(-420, 890), 0.66f, Brigade.Behind);
        garden.Put(Tree, 960, 1080, 1, Brigade.Behind + 1, new(960, 1320)); // its top is seen in tall windows
        var friend = garden.AddWumbleNpc("Friend", garden.Session.Random.Pick(friends), Props.At(1266, 1016), 6.4f * 0.86f, Brigade.Figure);
        Brigade.Dress(friend.Get<SkeletonRenderer>()!);
        KeepsCompany.Let(friend);
        friend.Node.PutShadow(default, 5, Brigade.Figure - 1);
        var blanket = garden.Put(BlanketTaut, 846, 826, 1.08f, Brigade.Thing, new(230, 36));

        var kitten = garden.Put(Kitten, 846, 456, 0.94f, Brigade.Tool, new(130, 290));
        kitten.Add(new BoxCollider { Offset = new(0, 1.5f), Size = new(2.8f, 3.2f) });
        kitten.Add(new ToolFeedback { Lean = 0.8f });
        var soft = garden.Add("On the blanket", Props.At(846, 850));
        soft.Add(new BoxCollider { Size = new(5, 2.4f), CatchesTouches = false });
        var carry = kitten.Add(new DraggableToTargetObject { Target = soft.Add(new DraggableTarget()) });
        carry.OnReturningToStart += _ => brigade.Script.Remark("RescueMiss");
        garden.Add(new LaterPictures { Sprites = [KittenHappy], Effects = [Brigade.Hearts] });

        brigade.Script.AddMilestone("Rescue")
            .Behind(brigade.Script.TransitionScreen, Arrive)
            .Do("Rescue", new DragToTargetAction { DraggableObjects = [carry], DragStartedSound = "Firefighter/Meow", DraggedToTargetEffects = [Effects.Stars] })
            .Then(Bounce)
            .Tell("Saved")
            .Then(new AwardMedalAction(garden, Medal) { Wearer = brigade.Hero, CompleteActionOnStart = true })
            .Tell("Medal")
            .Then(() => friend.PlayReaction(NPCResponseType.Success))
            .Then(Purr)
            .Tell("Farewell")
            .Wait(0.6f)
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        void Arrive() => brigade.Places.Enter(garden, Props.At(426, 1016), 0.86f);

        void Bounce()
        {
            kitten.Get<SpriteRenderer>()!.Sprite = ((Sprite)KittenHappy) with { Pivot = new(0.5f, 0.02f) };
            kitten.Get<ToolFeedback>()!.IsEnabled = false;
            kitten.Angle = 0;
            blanket.PunchPosition(new(0, -0.4f, 0), 1.5f, 3).Play();
            Motion.Sequence(kitten.HopTo(kitten.Position, 1.8f, 0.7f, Ease.Linear), kitten.HopTo(kitten.Position, 0.8f, 0.45f, Ease.Linear)).Play(Purr);
            brigade.Hero.PlayReaction(NPCResponseType.Success);
            friend.PlayReaction(NPCResponseType.Success);
        }

        void Purr()
        {
            kitten.PunchScale(new(0.06f, -0.05f, 0), 0.5f, 4).Play();
            ParticlesPlayer.PlayParticlesSimple(Brigade.Hearts, kitten.WorldPosition + new Vector3(0, 2.4f, 0));
        }
    }
}
