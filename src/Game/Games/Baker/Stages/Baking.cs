using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Into the oven, watch it grow, and out again.</summary>
internal static class Baking
{
    private const float BakeSeconds = 6;

    public static void Add(Bakery bakery)
    {
        var room = bakery.Kitchen;
        room.Put(Oven, 680, 68, order: Bakery.Furniture, pivot: Vector2.Zero);
        room.Put(OvenRack, 1130, 658, 0.98f, Bakery.Back, new(300, 14));
        room.Put(OvenKnob, 850, 198, 0.9f, Bakery.Tool, new(55, 55), 60);
        room.Put(OvenKnob, 980, 198, 0.9f, Bakery.Tool, new(55, 55), -30);
        var bell = room.Put(OvenBell, 1370, 150, 0.86f, Bakery.Tool, new(75, 18));
        var door = room.Put(OvenDoor, 1130, 756, order: Bakery.Front + 1, pivot: new(370, 506));
        door.Scale = new(1, 0.12f, 1);

        var tin = room.Add("Tin", Props.At(560, 800));
        tin.Put(TinBack, 960, 540, 0.92f, Bakery.Inside, new(260, 50));
        SpriteRenderer[] cakes = [.. new[] { Cake1Raw, Cake2Rising, Cake3Baked }.Select(drawing => tin.Put(drawing, 960, 572, 0.94f, Bakery.Inside + 1, new(230, 186)).Get<SpriteRenderer>()!)];
        foreach (var cake in cakes)
            cake.Color = bakery.DoughTint;
        cakes[1].Node.Active = cakes[2].Node.Active = false;
        tin.Put(TinFront, 960, 540, 0.92f, Bakery.Inside + 2, new(260, 50));
        tin.Add(new BoxCollider { Size = new(5, 3) });
        tin.Add(new ToolFeedback { Lean = 0.2f });
        var carry = tin.Add(new DraggableToTargetObject { Target = AddTarget("In the oven", 1130, 514) });

        var baked = room.Add("Baked tin", Props.At(1130, 514));
        baked.Put(TinBack, 960, 540, 0.92f, Bakery.Inside, new(260, 50));
        baked.Put(Cake3Baked, 960, 572, 0.94f, Bakery.Inside + 1, new(230, 186)).Get<SpriteRenderer>()!.Color = bakery.DoughTint;
        baked.Put(TinFront, 960, 540, 0.92f, Bakery.Inside + 2, new(260, 50));
        baked.Add(new BoxCollider { Size = new(5, 3) });
        baked.Add(new ToolFeedback { Lean = 0.2f });
        baked.Active = false;
        var takeOut = baked.Add(new DraggableToTargetObject { Target = AddTarget("On the table", 560, 800) });

        bakery.Script.AddMilestone("Baking")
            .Behind(bakery.Script.TransitionScreen, () => bakery.Enter(room))
            .Do("Bake", new DragToTargetAction { DraggableObjects = [carry] })
            .Then(() => TurnDoor(isOpen: false))
            .Say("BakeWork")
            .Then(Rise)
            .Then(new PlayAudioForTimeAction { AudioToPlay = "Baker/Oven", Duration = BakeSeconds })
            .Then(() => bell.PunchAngles(new(0, 0, 20), 1.2f, 4).Play())
            .Then(new PlayAudioAction("Baker/OvenReady"))
            .Tell("Ready")
            .Then(() =>
            {
                TurnDoor(isOpen: true);
                (tin.Active, baked.Active) = (false, true);
            })
            .Do("TakeOut", new DragToTargetAction { DraggableObjects = [takeOut], DraggedToTargetEffects = [Effects.Sparkle] })
            .Then(bakery.Praise)
            .Tell("BakeDone")
            .IfSkipped(() => bakery.Enter(room));

        DraggableTarget AddTarget(string name, float x, float y)
        {
            var place = room.Add(name, Props.At(x, y));
            place.Add(new BoxCollider { Size = new(6.4f, 4.6f), CatchesTouches = false });
            return place.Add(new DraggableTarget());
        }

        void TurnDoor(bool isOpen) => door.ScaleTo(new Vector3(1, isOpen ? 0.12f : 1, 1), 0.4f, Ease.OutBounce).Play();

        void Rise()
        {
            cakes[1].Alpha = cakes[2].Alpha = 0;
            foreach (var cake in cakes)
            {
                cake.Node.Active = true;
                cake.Node.Scale = new(0.86f);
                cake.Node.ScaleTo(0.94f, BakeSeconds, Ease.InOutSine).Play();
            }
            cakes[1].FadeTo(1, BakeSeconds / 2, Ease.InOutSine).Play();
            cakes[2].FadeTo(1, BakeSeconds / 2, Ease.InOutSine).Play(BakeSeconds / 2);
        }
    }
}
