using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>The guest sits down and gets a cape.</summary>
internal static class Arrival
{
    public static void Add(Salon salon)
    {
        var cape = salon.Head.Add("Cape", new(2.56f, -5.28f, 0));
        cape.Add(new SpriteRenderer { Sprite = CapeRose, Order = Salon.Cape });
        cape.Active = false;
        var seat = salon.Room.Add("Seat", Props.At(960, 560));
        seat.Add(new BoxCollider { Size = new(8, 8) });

        salon.Script.AddMilestone("Arrival")
            .Tell("Introduction")
            .Tell("GuestHello")
            .Do("Chair", new ClickOrSwipeAction { InteractionDetectors = [seat.Add(new InteractionDetector())] })
            .Then(PutOnCape)
            .Tell("ChairDone")
            .IfSkipped(PutOnCape);

        void PutOnCape()
        {
            cape.Active = true;
            cape.Y = -9;
            cape.MoveYTo(-5.28f, 0.5f, Ease.OutBack).Play();
            salon.Praise();
        }
    }
}
