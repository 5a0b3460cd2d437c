using Activities;
using Utility;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>A tired car rolls in: its battery is empty.</summary>
internal static class JumpStart
{
    private const float CarSize = 1.36f;
    private const float RollsFrom = 14;

    private static readonly Vector3 carPlace = Props.At(311, 1044);

    public static void Add(Garage garage)
    {
        var room = garage.AddPlace("Battery", BgGarage);
        room.Child("Backdrop")!.Scale = new(1.12f);
        garage.Enter(room, carPlace, CarSize, Props.At(1270, 1000), 0.94f);
        var car = garage.Vehicle;
        room.Put(Charger, 1490, 520, 1.06f, Garage.Thing, Vector2.Zero);
        var needle = room.Put(ChargerNeedle, 1686, 798, 0.8f, Garage.Thing + 1, new(20, 88), -52);

        var battery = car.AddBattery();
        var clamps = new[]
        {
            AddClamp("Red", ClampRed, ClampRedJaw, CableRed, 980, 330, 80, 1606, -2.6f),
            AddClamp("Blue", ClampBlue, ClampBlueJaw, CableBlue, 1210, 230, 260, 1770, 2.2f),
        };

        garage.Script.AddMilestone("Battery")
            .Then(() => car.RollIn(carPlace, RollsFrom))
            .Tell("Introduction")
            .Tell("Customer")
            .Then(() => car.OpenBonnet(true))
            .Then(ObjectAppearAction.Grow(battery))
            .Do("Battery", new DragToTargetAction { DraggableObjects = clamps, DraggedToTargetSound = "Mechanic/Clamp", DraggedToTargetEffects = [Effects.Sparkle], ParentAfterDrag = car.Body, Arrived = _ => Garage.Say("ClipOn") })
            .Then(WakeUp)
            .Wait(1.6f)
            .Then(garage.Praise)
            .Tell("BatteryDone")
            .IfSkipped(() => battery.Active = true);

        DraggableJumperClamp AddClamp(string name, DrawingName left, DrawingName right, DrawingName cable, float x, float y, float poleX, float socketX, float way)
        {
            var clamp = room.Add($"{name} clamp", Props.At(x, y));
            clamp.Scale = new(1.1f);
            var jaws = (clamp.Put(left, 960, 540, 1, Garage.Tool, new(100, 120)), clamp.Put(right, 960, 540, 1, Garage.Tool, new(100, 120)));
            clamp.Add(new BoxCollider { Offset = new(0, -0.1f), Size = new(1.6f, 2.4f) });
            clamp.Add(new ToolFeedback());
            var pole = battery.Add($"{name} pole", new((poleX - 170) / 100, (262 - 34) / 100f, 0));
            var target = pole.Add("Clamp here");
            target.WorldPosition += new Vector3(0, 0.86f * 1.1f, 0);
            target.Add(new CircleCollider { Offset = new(0, -1), Size = 0.9f, CatchesTouches = false });
            var glow = pole.Put(PoleGlow, 960, 540, 1, Garage.Thing);
            glow.SetParent(target);
            glow.ScaleTo(glow.Scale.X * 1.15f, 0.6f, Ease.InOutSine).Loop(Cycle.Yoyo);
            room.Add($"{name} cable", Props.At(socketX, 882)).Add(new Cable { Sprite = cable, Order = Garage.Tool - 1, End = clamp.Add("End", new(0, 0.92f, 0)), Way = new(way, 0) });
            return clamp.Add(new DraggableJumperClamp { Target = target.Add(new DraggableTarget()), Jaws = jaws });
        }

        void WakeUp()
        {
            needle.TurnTo(44, 0.8f, Ease.OutBack).Play();
            car.WakeUp();
        }
    }
}
