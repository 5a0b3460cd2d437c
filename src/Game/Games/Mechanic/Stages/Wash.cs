using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>In the yard: the sponge for the mud, and the water for the foam.</summary>
internal static class Wash
{
    private const float Rainbow = 0.5f;

    public static void Add(Garage garage)
    {
        var yard = garage.Places.Add("Yard", BgYard);
        var car = garage.Vehicle;
        var mud = garage.Mud;
        var rainbow = yard.Put(MistRainbow, 940, 590, 1.14f, Garage.Behind, new(450, 460)).Get<SpriteRenderer>()!;
        rainbow.Alpha = 0;
        yard.Put(Bucket, 160, 1030, 1.05f, Garage.Thing, new(140, 320));

        var sponge = yard.Add("Sponge", Props.At(170, 690));
        var looks = (sponge.Put(Sponge, 960, 540, 1.1f, Garage.Tool, angle: -12), sponge.Put(SpongePressed, 960, 540, 1, Garage.Tool, new(160, 100)));
        sponge.Add(new BoxCollider { Size = new(3.4f, 2.4f) });
        var rub = sponge.Add(new DraggableObject());
        sponge.Add(new HeldByTip());
        foreach (var spot in mud.Spots)
            rub.InteractionDetectorFunctionality.Hear(spot.Fingers); // rubbed with a bare finger, it comes along
        rub.OnDragEnded += rub.InteractionDetectorFunctionality.TakeFingersThatAreThere; // that spot has gone, the finger rubs on
        sponge.Add(new DraggingStartAnimator());
        sponge.Add(new Scrubbing { Sponge = rub, Looks = looks, Mud = mud.Spots, Car = car });

        var gun = yard.Add("WaterGun", Props.At(1400, 700));
        var barrel = gun.Add("Barrel");
        barrel.Put(WaterGun, 960, 540, 1, Garage.Tool);
        gun.Add(new BoxCollider { Size = new(3.2f, 2.4f) });
        var rinse = gun.Add(new DraggableObject { Tip = gun.Add("Aim", WaterJet.Aim), ReturnToStartPosition = false });
        var water = WaterJet.Add(barrel, rinse, new(-1.36f, 0.27f, 0));
        gun.Add(new DraggingStartAnimator { Lean = 0 });
        var foam = Foam.Add(car, mud.Spots, water.Landing);
        water.Foam = foam.Heaps;
        gun.Add(new HeldByTip());
        gun.Add(new RinsesByTap { Targets = foam.Heaps });
        foreach (var heap in foam.Heaps)
        {
            var fingers = heap.Get<InteractionDetector>()!;
            rub.InteractionDetectorFunctionality.Hear(fingers);
            rinse.InteractionDetectorFunctionality.Hear(fingers);
        }
        rinse.OnDragEnded += rinse.InteractionDetectorFunctionality.TakeFingersThatAreThere;
        var paw = garage.LetHold(yard, gun, new(10, 450), 32, new(0.62f, -0.4f));
        var umbrella = Umbrella.Add(garage.Hero);
        rinse.OnDragStarted += () => Hand(toChild: true);
        rinse.OnDragEnded += () => Hand(toChild: false);

        var spray = new UseToolAction { DraggableObjects = [rinse], ToolTargets = foam.Heaps, TargetCompletedAudio = "Mechanic/Plop", TargetCompletedParticles = [Effects.Sparkle], SecondsForEach = 1.3f };
        spray.Progressed += () => rainbow.FadeTo(Rainbow * foam.Heaps.Count(static heap => heap.IsCompleted) / foam.Heaps.Count, 0.6f, Ease.InOutSine).Play();

        Tween calling = default;
        car.Touched += CallTool;
        foreach (var spot in mud.Spots)
            spot.Touched += CallTool;

        garage.Script.AddMilestone("Wash")
            .Behind(garage.Script.TransitionScreen, Arrive)
            .Do("Wash", new UseToolAction { DraggableObjects = [rub], ToolTargets = mud.Spots, TargetCompletedAudio = "role-play/BubblePop", TargetCompletedParticles = [Effects.Sparkle, Effects.Bubbles], SecondsForEach = 1.7f })
            .Do("Rinse", spray)
            .Then(() => mud.Node.Active = false)
            .Then(garage.Praise)
            .Tell("WashDone")
            .IfSkipped(Arrive)
            .IfSkipped(foam.Vanish)
            .IfSkipped(() =>
            {
                mud.Node.Active = false;
                rainbow.Alpha = Rainbow;
            });

        // Who rubs with a bare finger learns what it takes.
        void CallTool()
        {
            var (tool, picture, line) = rub.IsDraggingAllowed ? (rub, sponge, "WashReminder") : (rinse, barrel, "RinseReminder");
            if (!yard.Active || !tool.IsDraggingAllowed || tool.IsDragging || calling.IsRunning)
                return;
            picture.PunchAngles(new(0, 0, 12), 0.7f, 6).Play(ref calling);
            garage.Script.Remark(line);
        }

        // He knows what comes.
        void Hand(bool toChild)
        {
            paw.IsCarried = toChild;
            umbrella.Open(toChild);
        }

        void Arrive()
        {
            car.OpenBonnet(false);
            garage.Enter(yard, Props.At(700, 936), 1.1f, Props.At(1656, 990), 0.95f);
        }
    }
}
