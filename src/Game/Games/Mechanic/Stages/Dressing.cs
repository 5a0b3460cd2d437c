using Zudadezadar.Gameplay.Mechanic.Dressup;
using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Wheels, bonnet, flag and roof: every choice is right.</summary>
internal static class Dressing
{
    private const int Plate = Garage.Thing + 1, Picture = Garage.Thing + 3;
    private const float FirstPlate = 570, NextPlate = 262, PlateHeight = 940;

    private static readonly string[] roofSounds = ["Mechanic/Propeller", "Mechanic/IceCream", "Mechanic/Luggage", "Mechanic/Crown"];

    public static void Add(Garage garage)
    {
        var car = garage.Vehicle;
        var bench = garage.Workshop.Add("Bench");
        bench.Active = false;
        bench.Put(Bench, 210, 852, 1, Garage.Thing, Vector2.Zero);
        var done = AddDoneButton();

        var wheels = AddPanel("Wheels", WeightDistribution.Center, car.PlainWheels, CarParts.Wheels.Select(AddWheel));
        var lid = AddPanel("Lid", WeightDistribution.Front, [], CarParts.Lids.Select(AddLid));
        var flag = AddPanel("Flag", WeightDistribution.Rear, [], CarParts.Flags.Select(AddFlag));
        var roof = AddPanel("Roof", WeightDistribution.Center, [], CarParts.Roofs.Zip(roofSounds, AddRoof));
        DressupPanelController[] panels = [wheels, lid, flag, roof];
        var decorations = bench.Add(new DecorationsManager { ResetDecorationsButton = DecorationsManager.AddResetButton(bench, 340, 950, 0.56f, Plate), ResettableDecorations = panels });
        wheels.OnSelectionChanged += car.Wheels.Spin;

        garage.Script.AddMilestone("Dressing")
            .Then(ComeUp)
            .Then(new InitializeScriptAction { Script = decorations })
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
                foreach (var panel in panels)
                    panel.SelectAny();
            });

        void ComeUp()
        {
            garage.StepBackSlowly();
            bench.Active = true;
            bench.Y = -3;
            bench.MoveYTo(0, 0.5f, Ease.OutBack).Play();
        }

        DressUpAction Choose(DressupPanelController panel)
        {
            var step = new DressUpAction { Panel = panel, DoneButton = done };
            step.OnActionCompleted += _ => CarParts.Choose(panel.CurrentSelectedItem?.CorrespondingDressupItem.Line, panel.DressupPanelItems.Select(static item => item.CorrespondingDressupItem.Line));
            return step;
        }

        InteractionDetector AddDoneButton()
        {
            var button = bench.Put(Art.Ui.ButtonOk, 1590, 944, 0.68f, Plate);
            button.Add(new CircleCollider { Size = 1.3f });
            button.Add(new SquashStretchClickAnimator { TouchSound = "Click" });
            return button.Get<InteractionDetector>() ?? button.Add(new InteractionDetector());
        }

        DressupPanelController AddPanel(string name, WeightDistribution weight, IReadOnlyList<Node> initialParts, IEnumerable<(DressupItem Part, Action<Node> Draw)> parts)
        {
            var panel = bench.Add(name);
            return panel.Add(new DressupPanelController
            {
                DressupCarShake = car.Shake,
                ItemWeightDistribution = weight,
                InitialParts = initialParts,
                DressupPanelItems = [.. parts.Select((part, i) =>
                {
                    var item = DressupPanelItem.Add(panel, FirstPlate + i * NextPlate, PlateHeight, Plate, part.Part);
                    part.Draw(item.Node);
                    return item;
                })],
            });
        }

        (DressupItem, Action<Node>) AddWheel((string Name, DrawingName Drawing) part) =>
            (new(part.Name, "Mechanic/Wheel", car.AddWheels(part.Drawing)), plate => plate.Put(part.Drawing, 960, 536, 0.66f, Picture));

        (DressupItem, Action<Node>) AddLid((string Name, DrawingName Drawing) part) => (new(part.Name, "Mechanic/Paint", car.AddLid(part.Drawing)), plate =>
        {
            var bonnet = plate.Put(CarLid, 960, 536, 0.72f, Picture, new(890, 381));
            plate.Put(part.Drawing, 960, 536, 0.72f, Picture + 1);
            bonnet.Index = 0;
        }
        );

        (DressupItem, Action<Node>) AddFlag((string Name, DrawingName Drawing) part) =>
            (new(part.Name, "Mechanic/Flag", car.AddFlag(part.Drawing)) { Falls = true }, plate => plate.Put(part.Drawing, 960, 536, 0.46f, Picture));

        (DressupItem, Action<Node>) AddRoof((string Name, DrawingName Drawing) part, string sound) =>
            (new(part.Name, sound, car.AddRoof(part.Drawing)) { Falls = true }, plate => plate.Put(part.Drawing, 960, 536, 0.42f, Picture));
    }
}
