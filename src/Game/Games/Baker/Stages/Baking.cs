using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Into the oven, watch it grow, and out again.</summary>
internal static class Baking
{
    private const float BakeSeconds = 6;

    private static readonly Vector3 bakersPlace = Props.At(400, 1014);
    private static readonly Vector3 rawPlace = Props.At(400, 800);
    private static readonly Vector3 bakedPlace = Props.At(400, 852);
    private static readonly Vector3 rack = Props.At(1130, 514);

    public static void Add(Bakery bakery)
    {
        var room = bakery.Kitchen;
        room.Put(Oven, 680, 68, order: Bakery.Furniture, pivot: Vector2.Zero);
        room.Put(OvenRack, 1130, 658, 0.98f, Bakery.Back, new(300, 14));
        AddKnob(850, 60);
        AddKnob(980, -30);
        var bell = room.Put(OvenBell, 1370, 150, 0.86f, Bakery.Tool, new(75, 18));
        var door = room.Put(OvenDoor, 1130, 756, order: Bakery.Furniture, pivot: new(370, 506));
        door.Scale = new(1, 0.12f, 1);

        var tin = Tin.Add(room, bakery, rawPlace, 0.92f, rawPlace - bakersPlace, (bakersPlace.X, Props.At(640, 0).X),
            bakery.HasCocoa ? [Cake1RawCocoa, Cake2RisingCocoa, Cake3BakedCocoa] : [Cake1Raw, Cake2Rising, Cake3Baked]);
        tin.Cakes[1].Alpha = tin.Cakes[2].Alpha = 0;
        var steam = tin.Seen.Put(Steam, 960, 540, 0.5f, Bakery.Inside + 2, new(80, 260)); // up to the nose
        steam.Position = new(0, 1.1f, 0);
        steam.Add(new IdleScaleAnimation { ScaleAmount = new(0.92f, 1.2f, 1), ScaleDuration = 0.9f });
        steam.Active = false;
        tin.Node.Add(new BoxCollider { Offset = new(0, -0.6f), Size = new(5.4f, 3) });
        tin.Node.Add(new SpriteRendererOutlineCreator { Inlay = steam });
        tin.Node.Add(new DraggingStartAnimator { Lean = 0.2f });
        Tween wobbling = default;
        var (inOven, onMitts) = (AddTarget("In the oven", rack), AddTarget("On the mitts", bakedPlace));
        onMitts.Node.Active = false;
        var window = room.Add("Window", Props.At(1130, 514));
        window.Add(new BoxCollider { Size = new(6, 4) });
        window.Add(new InteractionDetector()).OnTouchDown += (_, _) => tin.Node.PunchScale(new(0.05f, -0.05f, 0), 0.5f, 3).Play(ref wobbling);
        window.Active = false;
        var carry = tin.Node.Add(new DraggableToTargetObject { Target = inOven, ComesByTap = true });

        bakery.Script.AddMilestone("Baking")
            .Behind(bakery.Script.TransitionScreen, () => bakery.Enter(room))
            .Then(() => tin.Rack = rack)
            .Do("Bake", new DragToTargetAction { DraggableToTargetObjects = [carry] })
            .Wait(0.6f) // the baker comes behind, and the door would close in the tin's way
            .Then(() =>
            {
                tin.Rack = null;
                bakery.Baker.Node.MoveWorldTo(bakersPlace, 0.5f, Ease.InOutSine).Play();
            })
            .Wait(0.4f)
            .Then(() =>
            {
                TurnDoor(isOpen: false);
                window.Active = true;
            })
            .Say("BakeWork")
            .Then(Rise)
            .Then(new PlayAudioForTimeAction { AudioToPlay = "Baker/Oven", Duration = BakeSeconds })
            .Then(() => bell.PunchAngles(new(0, 0, 20), 1.2f, 4).Play())
            .Then(new PlayAudioAction("Baker/OvenReady"))
            .Then(OpenOven)
            .Do("TakeOut", new DragToTargetAction { DraggableToTargetObjects = [carry], DraggedToTargetEffectsPlayer = [Effects.Sparkle] }, praise: "Ready")
            .Then(Sniff)
            .Tell("BakeDone")
            .IfSkipped(() =>
            {
                bakery.Enter(room);
                tin.Held = bakedPlace - bakersPlace;
                tin.Node.WorldPosition = tin.Seen.WorldPosition = bakedPlace;
                steam.Active = true;
                foreach (var cake in tin.Cakes)
                    cake.Alpha = 1;
            });

        DraggableTarget AddTarget(string name, Vector3 place)
        {
            var node = room.Add(name, place);
            node.Add(new BoxCollider { Size = new(6.4f, 4.6f), CatchesTouches = false });
            return node.Add(new DraggableTarget());
        }

        // Shut, it hides the tin; open, it lies behind who stands there.
        void TurnDoor(bool isOpen)
        {
            var picture = door.Get<SpriteRenderer>()!;
            picture.Order = Bakery.Front + 1;
            door.ScaleTo(new Vector3(1, isOpen ? 0.12f : 1, 1), 0.4f, Ease.OutBounce).Play(() => picture.Order = isOpen ? Bakery.Furniture : Bakery.Front + 1);
        }

        void AddKnob(float x, float angle)
        {
            var knob = room.Put(OvenKnob, x, 198, 0.9f, Bakery.Tool, new(55, 55), angle);
            knob.Add(new CircleCollider { Radius = 0.7f });
            knob.Add(new SquashStretchClickAnimator { TouchSound = "Click", Touched = () => knob.TurnTo(angle = -angle, 0.25f, Ease.OutBack).Play() });
        }

        void OpenOven()
        {
            window.Active = false;
            TurnDoor(isOpen: true);
            steam.Active = true;
            carry.ResetDraggedToTarget();
            carry.ResetReturnToStartPosition();
            carry.Target = onMitts;
            tin.Rack = rack;
            tin.Held = bakedPlace - bakersPlace;
        }

        void Rise()
        {
            tin.Inside.Scale = new(0.9f);
            tin.Inside.ScaleTo(1, BakeSeconds, Ease.InOutSine).Play();
            Grow(tin.Cakes[1], 0.42f, 0);
            Grow(tin.Cakes[2], 0.69f, BakeSeconds / 2);
        }

        // Each look begins as high as the one before, or one would see two cakes through each other.
        static void Grow(SpriteRenderer cake, float height, float delay)
        {
            cake.FadeTo(1, 0.5f, Ease.InOutSine).Play(delay);
            cake.Node.Scale = new(1, height, 1);
            cake.Node.ScaleTo(Vector3.One, BakeSeconds / 2, Ease.InOutSine).Play(delay);
        }

        void Sniff()
        {
            bakery.ShutEyes();
            bakery.Baker.Node.PunchScale(new(0, 0.04f, 0), 0.8f, 2).Play();
        }
    }
}
