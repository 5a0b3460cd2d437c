using Activities;
using Audio;
using Utility;
using Wumbles.Characters;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>A kitten sits in a tree, two friends hold a blanket, and the chief has a medal.</summary>
internal static class Rescue
{
    public static void Add(Brigade brigade)
    {
        var garden = brigade.AddPlace("Garden", BgGarden);
        Engine.Add(garden, WumbleSkins.OrangeFluff, Props.At(-420, 890), 0.66f, Brigade.Behind);
        garden.Put(Tree, 960, 540, order: Brigade.Behind + 1);
        var friend = garden.AddWumbleNpc("Friend", WumbleSkins.BowFluff, Props.At(1266, 1016), 6.4f * 0.86f, Brigade.Figure);
        Brigade.Dress(friend.Get<SkeletonRenderer>()!);
        var blanket = garden.Put(Blanket, 846, 826, 1.08f, Brigade.Thing, new(230, 36));

        var kitten = garden.Put(Kitten, 846, 456, 0.94f, Brigade.Tool, new(130, 290));
        kitten.Add(new BoxCollider { Offset = new(0, 1.5f), Size = new(2.8f, 3.2f) });
        kitten.Add(new ToolFeedback { Lean = 0.6f });
        var soft = garden.Add("On the blanket", Props.At(846, 850));
        soft.Add(new BoxCollider { Size = new(5, 2.4f), CatchesTouches = false });
        var carry = kitten.Add(new DraggableToTargetObject { Target = soft.Add(new DraggableTarget()) });
        garden.Add(new LaterPictures { Sprites = [KittenHappy] });
        var medal = garden.Put(Medal, 426, 700, 0.6f, Brigade.Tool, new(135, 10));

        brigade.Script.AddMilestone("Rescue")
            .Behind(brigade.Script.TransitionScreen, Arrive)
            .Do("Rescue", new DragToTargetAction { DraggableObjects = [carry], DraggedToTargetEffects = [Effects.Stars] })
            .Then(Bounce)
            .Tell("Saved")
            .Then(ObjectAppearAction.Grow(medal))
            .Then(Celebrate)
            .Tell("Medal")
            .Tell("Farewell")
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        void Arrive() => brigade.Enter(garden, Props.At(426, 1016), 0.86f);

        void Bounce()
        {
            kitten.Get<SpriteRenderer>()!.Sprite = ((Sprite)KittenHappy) with { Pivot = new(0.5f, 0.02f) };
            kitten.Get<ToolFeedback>()!.IsEnabled = false;
            blanket.PunchPosition(new(0, -0.4f, 0), 1.2f, 3).Play();
            kitten.HopTo(kitten.Position, 1.4f, 0.6f, Ease.Linear).Play();
            Hop(brigade.Hero);
            Hop(friend);
        }

        void Celebrate()
        {
            medal.PunchAngles(new(0, 0, 14), 1.6f, 2).Play();
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Props.At(960, 300));
            ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, Props.At(960, -60));
            AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete);
        }

        static void Hop(WumbleNPCAnimator figure) => figure.PlayReaction(NPCResponseType.Success);
    }
}
