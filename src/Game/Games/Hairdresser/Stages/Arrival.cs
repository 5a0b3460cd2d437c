using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>The guest hops into the chair and gets a cape.</summary>
internal static class Arrival
{
    private const float OnShoulders = -5.28f;
    private const float AtTheDoor = -6.6f;

    public static void Add(Salon salon)
    {
        var cape = salon.Head.Add("Cape", new(2.56f, OnShoulders, 0));
        cape.Add(new SpriteRenderer { Sprite = PickCape(salon.Wumble), Order = Salon.Cape });
        cape.Active = false;
        salon.Chair.Add(new BoxCollider { Offset = new(0, 1.5f), Size = new(7, 8) });
        salon.Chair.Add(new InteractionOutline());
        var guest = salon.Guest.Node;
        var seat = guest.Position;
        var face = guest.Get<InteractionDetector>()!;
        guest.X += AtTheDoor;

        salon.Script.AddMilestone("Arrival")
            .Then(() => salon.Guest.MeetThePlayer())
            .Do("Chair", new ClickOrSwipeAction { InteractionDetectors = [salon.Chair.Add(new InteractionDetector()), face], Enough = 1 }, introduction: "Introduction")
            .Then(() => guest.HopTo(seat, 2.2f, 0.7f, Ease.Linear).Play())
            .Wait(0.7f)
            .Then(() => salon.Chair.PunchPosition(new(0, -0.2f, 0), 0.5f, 4).Play())
            .Wait(0.3f)
            .Then(PutOnCape)
            .Tell("ChairDone")
            .IfSkipped(() => guest.Position = seat)
            .IfSkipped(PutOnCape);

        void PutOnCape()
        {
            face.SetDetectionAllowed(true); // from now on it may be tickled
            cape.Active = true;
            cape.Y = -9;
            cape.MoveYTo(OnShoulders, 0.5f, Ease.OutBack).Play();
            salon.Praise();
        }
    }

    /// <summary>In another colour than fur and hair, so that cut hair is seen on it.</summary>
    private static DrawingName PickCape(ShaggyWumble guest)
    {
        (string Color, DrawingName Drawing)[] capes = [("rose", CapeRose), ("sky", CapeSky), ("leaf", CapeLeaf)];
        return Session.Current.Random.Pick([.. capes.Where(cape => cape.Color != guest.HairColor && cape.Color != guest.FurColor)]).Drawing;
    }
}
