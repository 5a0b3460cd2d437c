using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Round and round, until there is not one lump.</summary>
internal static class Stirring
{
    private const float Flat = 0.485f; // a round surface seen from the side

    public static void Add(Bakery bakery)
    {
        var room = bakery.StirTable;
        room.Put(EggShells, 232, 880, 1.4f, Bakery.Back, new(120, 60));
        room.Put(ButterDish, 1700, 930, 0.9f, Bakery.Back, new(200, 45));
        room.Put(StirBowlBack, 960, 624, 0.9f, Bakery.Back, new(530, 290));
        room.Put(StirBowlFront, 960, 624, 0.9f, Bakery.Front, new(530, 290));
        var surface = room.Add("Surface", Props.At(960, 630));
        surface.Scale = new(0.98f, 0.98f * Flat, 1);
        Node[] batter = [.. new[] { Batter1, Batter2, bakery.HasCocoa ? Batter3Cocoa : Batter3 }.Select(drawing => surface.Put(drawing, 960, 540, 1, Bakery.Inside))];
        for (var i = 1; i < batter.Length; i++)
            batter[i].Get<SpriteRenderer>()!.Alpha = 0;

        var whisk = room.Put(Whisk, 1044, 720, 1.1f, Bakery.Inside + 2, new(110, 480), 16);
        whisk.Put(WhiskDip, 960, 545, 0.8f, Bakery.Inside + 2);
        whisk.Add(new BoxCollider { Offset = new(0, 2.4f), Size = new(2.2f, 5) });
        whisk.Add(new ToolFeedback { Lean = 0.5f, AudioDuringDragging = "Baker/Whisk" });
        var hold = whisk.Add(new DraggableObject { ReturnToStartPosition = false });
        hold.OnDragMoved += _ => whisk.WorldPosition = StayInBowl(whisk.WorldPosition);
        var stir = new StirAction { Whisk = hold, Left = AddPlace(760), Right = AddPlace(1160) };
        var half = false;
        stir.Stirred += share =>
        {
            foreach (var layer in batter)
                layer.Angle -= 4;
            Mix(share);
            if (share < 0.5f || half)
                return;
            half = true;
            bakery.Praise();
        };

        bakery.Script.AddMilestone("Stirring")
            .Behind(bakery.Script.TransitionScreen, () => bakery.Enter(room))
            .Do("Stir", stir)
            .Then(bakery.Praise)
            .Tell("StirDone")
            .IfSkipped(() => bakery.Enter(room))
            .IfSkipped(() => Mix(1));

        void Mix(float share)
        {
            batter[1].Get<SpriteRenderer>()!.Alpha = Math.Clamp(share * 2.5f, 0, 1);
            batter[2].Get<SpriteRenderer>()!.Alpha = Math.Clamp(share * 2.5f - 1.4f, 0, 1);
        }

        Node AddPlace(float x) => room.Add("In the bowl", Props.At(x, 500));

        // Its end can't leave the bowl.
        static Vector3 StayInBowl(Vector3 place)
        {
            var (middle, room) = (Props.At(960, 640), new Vector3(3.2f, 1.3f, 1));
            var off = (place - middle) / room;
            return off.Length() <= 1 ? place : middle + Vector3.Normalize(off) * room;
        }
    }
}
