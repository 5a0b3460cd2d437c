using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>A tired car rolls in: its battery is empty.</summary>
internal static class JumpStart
{
    private const float CarSize = 1.06f;
    private const float RollsFrom = 17;

    private static readonly Vector3 carPlace = Props.At(592, 1016);

    public static void Add(Garage garage)
    {
        var room = garage.Places.Add("Battery", BgGarage);
        garage.Enter(room, carPlace, CarSize, Props.At(1330, 1010), 0.82f);
        var car = garage.Vehicle;
        room.Put(Charger, 1490, 520, 1.06f, Garage.Thing, Vector2.Zero);
        var needle = room.Put(ChargerNeedle, 1686, 798, 0.8f, Garage.Thing + 1, new(20, 88), -52);

        car.Battery.Add(new BoxCollider { Offset = new(0, 0.9f), Size = new(3.2f, 2) });
        car.Battery.Add(new InteractionDetector()).OnTouchDown += (_, _) =>
        {
            car.Battery.PunchScale(new(0.08f, -0.08f, 0), 0.4f, 4).Play();
            Garage.Say("BatteryIntroduction");
        };

        var clamps = new[]
        {
            AddClamp("Red", ClampRed, ClampRedJaw, CableRed, 1010, 330, 80, 1606, new(-1.1f, 5.6f)),
            AddClamp("Blue", ClampBlue, ClampBlueJaw, CableBlue, 1190, 260, 260, 1770, new(1.4f, 6)),
        };

        (clamps[0].Other, clamps[1].Other) = (clamps[1], clamps[0]);

        garage.Script.AddMilestone("Battery")
            .Then(RollIn)
            .Tell("Introduction")
            .Then(ShowBattery)
            .Do("Battery", new DragToTargetAction { DraggableToTargetObjects = clamps, DraggedToTargetSoundPlayer = "Mechanic/Clamp", DraggedToTargetEffectsPlayer = [Effects.Sparkle], ParentAfterDrag = car.Battery, Arrived = _ => Garage.Say("ClipOn") }, introduction: "Customer")
            .Then(WakeUp)
            .Wait(1.6f)
            .Then(garage.Praise)
            .Tell("BatteryDone")
            .IfSkipped(() =>
            {
                car.Park(carPlace, CarSize);
                car.OpenBonnet(true);
                car.LookTired(false);
                car.Granny.PlayRandomIdleAnimation(); // her worry is over
                foreach (var clamp in clamps)
                {
                    clamp.Node.SetParent(car.Battery);
                    clamp.Node.WorldPosition = clamp.Target.Node.WorldPosition;
                }
            });

        DraggableJumperClamp AddClamp(string name, DrawingName left, DrawingName right, DrawingName cable, float x, float y, float poleX, float socketX, Vector2 way)
        {
            var clamp = room.Add($"Clip{name}", Props.At(x, y));
            clamp.Scale = new(1.1f);
            var jaws = (clamp.Put(left, 960, 540, 1, Garage.Tool, new(100, 120)), clamp.Put(right, 960, 540, 1, Garage.Tool, new(100, 120)));
            clamp.Add(new BoxCollider { Offset = new(0, -0.1f), Size = new(1.6f, 2.4f) });
            clamp.Add(new DraggingStartAnimator());
            var pole = car.Battery.Add($"{name} pole", new((poleX - 170) / 100, (218 - 34) / 100f, 0));
            var target = pole.Add("Clamp here");
            target.WorldPosition += new Vector3(0, 0.86f * 1.1f, 0);
            target.Add(new CircleCollider { Offset = new(0, -1.2f), Radius = 1.1f, CatchesTouches = false });
            var glow = pole.Put(PoleGlow, 960, 540, 1, Garage.Thing);
            glow.SetParent(target);
            glow.Add(new IdleScaleAnimation { ScaleAmount = new(1.15f), ScaleDuration = 0.6f });
            room.Add($"{name} cable", Props.At(socketX, 882)).Add(new Cable { Sprite = cable, Order = Garage.Tool - 1, End = clamp.Add("End", new(0, 0.92f, 0)), Way = way });
            return clamp.Add(new DraggableJumperClamp { Target = target.Add(new DraggableTarget()), Jaws = jaws, ComesByTap = true });
        }

        void RollIn()
        {
            car.Park(carPlace - new Vector3(RollsFrom, 0, 0), CarSize);
            car.RollTo(carPlace, 2.6f, car.Cough);
            car.LookTired(true);
            car.Granny.SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.Sad, loop: true);
            car.Granny.CurrentPlayingMix = WumbleSpineAnimationsMixType.Sad;
        }

        // It comes up with the bonnet, or it would lie on it.
        void ShowBattery()
        {
            car.OpenBonnet(true);
            var size = car.Battery.Scale;
            car.Battery.Scale = size with { Y = size.Y * 0.1f };
            car.Battery.ScaleTo(size, 0.2f, Ease.OutBack).Play();
        }

        void WakeUp()
        {
            needle.TurnTo(-44, 0.8f, Ease.OutBack).Play();
            car.Cough();
            WaitAndDo.Wait(0.5f, car.Cough, clamps[0]);
            WaitAndDo.Wait(1, car.Start, clamps[0]);
        }
    }
}
