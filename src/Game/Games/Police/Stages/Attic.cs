using Activities;
using Audio;
using Utility;
using Wumbles;
using Wumbles.Characters;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>Somewhere in the dim attic is the lost toy.</summary>
internal static class Attic
{
    private static readonly (float X, float Y, float Scale)[] shelves = [(1020, 540, 0.94f), (1330, 540, 0.94f), (1640, 540, 0.9f), (1030, 828, 0.9f), (1330, 828, 0.72f), (1652, 828, 0.9f), (1060, 1046, 0.9f), (1560, 1046, 0.9f)];

    /// <summary>Before the dark: it doesn't lie on everybody.</summary>
    private const int Lit = Patrol.Tool + 4;

    private static readonly string[] others = ["Books", "Gift", "Suitcase"];

    public static void Add(Patrol patrol)
    {
        var attic = patrol.AddPlace("Attic", BgAttic);
        attic.Put(AtticShelf, 840, 250, 1, Patrol.Behind, Vector2.Zero);
        var light = attic.Put(LampLight, 1240, 0, 1, Patrol.Behind + 1, new(660, 0));
        var dark = attic.Put(LampDark, 1240, 0, 1, Patrol.Tool + 2, new(1300, 0));
        var lamp = attic.Put(Lamp, 1240, -30, 1, Patrol.Tool + 3, new(160, 0));
        foreach (var swinging in (Node[])[light, dark, lamp])
        {
            swinging.Angle = -5;
            swinging.TurnTo(5, 1.5f, Ease.InOutSine).Loop(Cycle.Yoyo);
        }
        var things = Patrol.Toys.Concat(others).Shuffled().Select(AddThing).ToArray();
        var lost = things.First(thing => thing.Node.Name == patrol.LostToy);
        attic.Put(Art.Ui.Thought3, 591, 190, 0.62f, Lit);
        attic.Put(Patrol.PictureOf(patrol.LostToy), 591, 186, 0.5f, Lit + 1);
        var caller = attic.AddWumbleNpc("Caller", WumbleSkins.BowFluff, Props.At(760, 1030), 3.4f, Lit);
        caller.Node.Active = false;
        var medal = attic.Put(Medal, 370, 700, 0.6f, Lit + 1, new(135, 10));

        patrol.Script.AddMilestone("Attic")
            .Behind(patrol.Script.TransitionScreen, () =>
            {
                patrol.Enter(attic, Props.At(370, 1020), 0.98f);
                patrol.HeroFigure.Order = Lit;
            })
            .Tell("AtticIntroduction")
            .Do($"Find{patrol.LostToy}", new ClickOnCorrectObjectAction { InteractionDetectors = [lost], WrongInteractionDetectors = [.. things.Where(thing => thing != lost)], ClickParticleEffects = [Effects.Stars], WrongClicked = Wobble })
            .Then(() => lost.Node.HopTo(Props.At(620, 760), 2, 0.8f, Ease.InOutSine).Play())
            .Tell("FindDone")
            .Then(ObjectAppearAction.Grow(caller.Node))
            .Tell("Thanks")
            .Tell("Done")
            .Then(ObjectAppearAction.Grow(medal))
            .Then(Celebrate)
            .Tell("Medal")
            .Tell("Farewell")
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        InteractionDetector AddThing(string name, int i)
        {
            var drawing = Patrol.PictureOf(name);
            var size = ((Sprite)drawing).Size;
            var thing = attic.Put(drawing, shelves[i].X, shelves[i].Y, shelves[i].Scale, Patrol.Thing, new(size.X / 2, size.Y - 8));
            thing.Name = name;
            thing.Add(new BoxCollider { Offset = new(0, size.Y / 200), Size = size / 100 });
            return thing.Add(new InteractionDetector());
        }

        static void Wobble(InteractionDetector thing)
        {
            thing.Node.PunchAngles(new(0, 0, 10), 0.6f, 4).Play();
            NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.Professions_Police, $"Other{thing.Node.Name}"));
        }

        void Celebrate()
        {
            dark.Active = false;
            patrol.Hero.PlayReaction(NPCResponseType.Success);
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Props.At(960, 300));
            ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, Props.At(960, -60));
            AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete);
        }
    }
}
