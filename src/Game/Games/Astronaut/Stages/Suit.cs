using static Wumbles.Art.Games.Astronaut;
using static Wumbles.Art.Games.Shared;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>Boots, gloves and helmet lie in the locker.</summary>
internal static class Suit
{
    private const float HeroSize = 1.08f;

    private static readonly Vector3 heroPlace = Props.At(680, 962);

    public static void Add(Mission mission)
    {
        var room = mission.Places.Add("Locker room", BgLocker);
        AudioPlayerFunctionality ping = "Astronaut/EarPing"; // each ear pops up in the helmet
        var mist = room.Put(HelmetMist, 680, 650, 1, Mission.Tool).Get<SpriteRenderer>()!;
        mist.Alpha = 0;
        var wardrobe = new Wardrobe(room, mission.Hero, heroPlace, HeroSize, ActivityName.Professions_Astronaut);
        Add(LockerBoots, 1430, 842, 1, new(210, 192), new(4, 2), new(0, 528, 512, 112), Props.At(1430, 832), 5.4f, TargetBoots, "Boots", Mission.PutOnBoots);
        Add(LockerGloves, 1656, 456, 1, new(145, 88), new(3, 2), new(0, 430, 512, 100), Props.At(1656, 554), 2.1f, TargetGloves, "Gloves", Mission.PutOnGloves);
        Add(HelmetEars, 1270, 374, 0.68f, new(300, 280), new(5, 4.4f), new(-44, -40, 600, 520), Props.At(1269, 554), 3.1f, TargetHelmetEars, "Helmet", Mission.PutOnHelmet, wornSize: 1);

        mission.Script.AddMilestone("Suit")
            .Behind(mission.Script.TransitionScreen, Enter)
            .Then(() => mission.Hero.MeetThePlayer())
            .Do("Suit", new DragToTargetAction { DraggableToTargetObjects = wardrobe.Pieces, DraggedToTargetEffectsPlayer = [Effects.Sparkle], DraggedToTargetSoundPlayer = "Astronaut/Helmet", Arrived = PutOn })
            .Then(() => mission.Hero.PlayReaction(NPCResponseType.Success))
            .HearOut()
            .Tell("SuitDone")
            .IfSkipped(Enter)
            .IfSkipped(wardrobe.PutOnAll);

        void Enter() => mission.Enter(room, heroPlace, HeroSize);

        void PutOn(DraggableToTargetObject piece)
        {
            wardrobe.PutOn(piece);
            if (piece.Node.Name != "Helmet")
                return;
            WaitAndDo.Wait(0.35f, ping.Play, mission.Hero);
            WaitAndDo.Wait(0.47f, ping.Play, mission.Hero);
            WaitAndDo.Wait(0.77f, BreatheOut, mission.Hero);
        }

        void BreatheOut()
        {
            mist.Alpha = 0.9f;
            mist.FadeTo(0, 1.2f, Ease.InSine).Play();
        }

        void Add(DrawingName drawing, float x, float y, float scale, Vector2 pivot, Vector2 size, Rect body, Vector3 shelf, float shadow, DrawingName outline, string name, Action<SkeletonRenderer> wear, float? wornSize = null)
        {
            var piece = room.Put(drawing, x, y, scale, Mission.Tool, pivot);
            piece.Add(new BoxCollider { Offset = piece.Get<SpriteRenderer>()!.Bounds.Center, Size = size });
            piece.PutShadow((shelf - piece.Position) / scale, shadow / scale, Mission.Tool - 1);
            wardrobe.Add(name, piece, body, outline, wear, wornSize);
        }
    }
}
