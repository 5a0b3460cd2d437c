using Zudadezadar.Gameplay.Mechanic.Dressup;
using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Wheels, bonnet, flag and roof: every choice is right.</summary>
internal static class Dressing
{
    private const int Plate = Garage.Thing + 1, Picture = Garage.Thing + 3;
    private const float FirstPlate = 570, NextPlate = 262, PlateHeight = 940;

    public static void Add(Garage garage)
    {
        var car = garage.Vehicle;
        var bench = garage.Workshop.Add("Bench");
        bench.Active = false;
        bench.Put(Bench, 210, 852, 1, Garage.Thing, Vector2.Zero);
        var reset = AddButton(Art.Ui.ButtonRestart, 340, 950, 0.56f);
        var done = AddButton(Art.Ui.ButtonOk, 1590, 944, 0.68f);

        var wheels = AddPanel("Wheels", WeightDistribution.Center, car.PlainWheels,
            AddWheel("Flower", WheelFlower), AddWheel("Donut", WheelDonut), AddWheel("Star", WheelStar), AddWheel("Monster", WheelMonster));
        var lid = AddPanel("Lid", WeightDistribution.Front, [],
            AddLid("Flames", LidFlames), AddLid("Rainbow", LidRainbow), AddLid("Hearts", LidHearts), AddLid("Ladybird", LidLadybird));
        var flag = AddPanel("Flag", WeightDistribution.Rear, [],
            AddFlag("Star", FlagStar), AddFlag("Heart", FlagHeart), AddFlag("Rainbow", FlagRainbow), AddFlag("Race", FlagRace));
        var roof = AddPanel("Roof", WeightDistribution.Center, [],
            AddRoof("Propeller", RoofPropeller), AddRoof("IceCream", RoofIceCream), AddRoof("Luggage", RoofLuggage), AddRoof("Crown", RoofCrown));
        wheels.OnSelectionChanged += car.Wheels.Spin;

        garage.Script.AddMilestone("Dressing")
            .Then(ComeUp)
            .Tell("DressIntroduction")
            .Say("Wheels").Then(Choose(wheels))
            .Say("Lid").Then(Choose(lid))
            .Say("Flag").Then(Choose(flag))
            .Say("Roof").Then(Choose(roof))
            .Then(() => bench.Active = false)
            .Then(() => garage.Hero.PlayReaction(NPCResponseType.Success))
            .Tell("DressDone")
            .IfSkipped(garage.StepBack)
            .IfSkipped(() =>
            {
                bench.Active = false;
                foreach (var panel in (DressupPanelController[])[wheels, lid, flag, roof])
                    panel.SelectAny();
            });

        void ComeUp()
        {
            garage.StepBackSlowly();
            bench.Active = true;
            bench.Y = -3;
            bench.MoveYTo(0, 0.5f, Ease.OutBack).Play();
        }

        DressUpAction Choose(DressupPanelController panel) => new() { Panel = panel, DoneButton = done };

        InteractionDetector AddButton(DrawingName drawing, float x, float y, float scale)
        {
            var button = bench.Put(drawing, x, y, scale, Plate);
            button.Add(new CircleCollider { Size = 1.3f });
            button.Add(new SquashStretchClickAnimator { TouchSound = "Click" });
            return button.Get<InteractionDetector>() ?? button.Add(new InteractionDetector());
        }

        DressupPanelController AddPanel(string name, WeightDistribution weight, IReadOnlyList<Node> initialParts, params (DressupItem Part, Action<Node> Draw)[] parts)
        {
            var panel = bench.Add(name);
            return panel.Add(new DressupPanelController
            {
                DressupCarShake = car.Shake,
                ItemWeightDistribution = weight,
                InitialParts = initialParts,
                ResetDecorationsButton = reset,
                DressupPanelItems = [.. parts.Select((part, i) =>
                {
                    var item = DressupPanelItem.Add(panel, FirstPlate + i * NextPlate, PlateHeight, Plate, part.Part);
                    part.Draw(item.Node);
                    return item;
                })],
            });
        }

        (DressupItem, Action<Node>) AddWheel(string name, DrawingName drawing) =>
            (new($"Wheel{name}", "Mechanic/Wheel", car.AddWheels(drawing)), plate => plate.Put(drawing, 960, 536, 0.66f, Picture));

        (DressupItem, Action<Node>) AddLid(string name, DrawingName drawing) => (new($"Lid{name}", "Mechanic/Paint", car.AddLid(drawing)), plate =>
        {
            var bonnet = plate.Put(CarLid, 960, 536, 0.72f, Picture, new(890, 381));
            plate.Put(drawing, 960, 536, 0.72f, Picture + 1);
            bonnet.Index = 0;
        }
        );

        (DressupItem, Action<Node>) AddFlag(string name, DrawingName drawing) =>
            (new($"Flag{name}", "Mechanic/Flag", car.AddFlag(drawing)) { Falls = true }, plate => plate.Put(drawing, 960, 536, 0.46f, Picture));

        (DressupItem, Action<Node>) AddRoof(string name, DrawingName drawing) =>
            (new($"Roof{name}", $"Mechanic/{name}", car.AddRoof(drawing)) { Falls = true }, plate => plate.Put(drawing, 960, 536, 0.42f, Picture));
    }
}
