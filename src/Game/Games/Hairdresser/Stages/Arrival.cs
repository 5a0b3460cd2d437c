using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>The guest hops into the chair and gets a cape.</summary>
internal static class Arrival
{
    private const float OnShoulders = -5.28f;
    private const float LandsAfter = 0.95f; // of its jump

    // From the seat: whole on the screen, and clear of the home button.
    private static readonly Vector3 door = new(-4.4f, -1.2f, 0);

    public static void Add(Salon salon)
    {
        var cape = salon.Head.Add("Cape", new(2.56f, OnShoulders, 0));
        cape.Add(new SpriteRenderer { Sprite = PickCape(salon.Wumble), Order = Salon.Cape });
        cape.Active = false;
        var guest = salon.Guest.Node;
        var seat = guest.Position;
        var face = guest.Get<InteractionDetector>()!;
        guest.Position += door;
        salon.NearArm.Order = Salon.ChairOrder; // behind the guest until that sits
        salon.Chair.Add(new BoxCollider { Offset = new(0, 1.5f), Size = new(7, 8) });
        salon.Chair.Add(new SpriteRendererOutlineCreator());

        salon.Script.AddMilestone("Arrival")
            .Then(() => salon.Guest.MeetThePlayer())
            .Do("Chair", new ClickOrSwipeAction { InteractionDetectors = [salon.Chair.Add(new InteractionDetector()), face], Enough = 1 }, introduction: "Introduction")
            .Then(() => WaitAndDo.Wait(LandsAfter, Land))
            .Then(new PlayAnimationsAction(new JumpAnimation { ObjectRoot = guest, TargetPosition = () => guest.Parent!.ToWorld(seat), JumpHeight = 2.2f, JumpDuration = 0.7f }))
            .Then(SitDown)
            .Wait(0.2f)
            .Then(PutOnCape)
            .Tell("ChairDone")
            .IfSkipped(SitDown)
            .IfSkipped(PutOnCape);

        void Land()
        {
            salon.NearArm.Order = Salon.Counter - 1;
            salon.Chair.PunchPosition(new(0, -0.2f, 0), 0.5f, 4).Play();
        }

        void SitDown()
        {
            guest.Position = seat;
            salon.NearArm.Order = Salon.Counter - 1;
        }

        void PutOnCape()
        {
            face.SetDetectionAllowed(true); // from now on it may be tickled
            cape.Active = true;
            cape.Y = -9;
            cape.MoveYTo(OnShoulders, 0.5f, Ease.OutBack).Play();
            foreach (var tuft in salon.Fuzz)
                tuft.Node.Active = true; // below long hair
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
