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
        WumbleNPCAnimator[] friends = [garage.Hero, car.Granny]; // they look at what is new
        var bench = garage.Workshop.Add("Bench");
        bench.Active = false;
        bench.Put(Bench, 210, 852, 1, Garage.Thing, Vector2.Zero);
        var done = AddDoneButton();

        var wheels = AddPanel("Wheels", WeightDistribution.Center, car.PlainWheels, CarParts.Wheels, car.AddWheels, isFlat: true, onPlate: 0.8f);
        var lid = AddPanel("Lid", WeightDistribution.Front, [], CarParts.Lids, drawing => [car.AddLid(drawing)], isFlat: true);
        var flag = AddPanel("Flag", WeightDistribution.Rear, [], CarParts.Flags, drawing => [car.AddFlag(drawing)]);
        var roof = AddPanel("Roof", WeightDistribution.Center, [], CarParts.Roofs, drawing => [car.AddRoof(drawing)]);
        DressupPanelController[] panels = [wheels, lid, flag, roof];
        var decorations = bench.Add(new BasicDecorationsManager { AutoStart = false, ResetDecorationsButton = DecorationsManagerBase.AddResetButton(bench, 340, 950, 0.56f, Plate), ResettableDecorations = panels });
        wheels.OnSelectionChanged += car.Wheels.StartWheelRotation;

        garage.Script.AddMilestone("Dressing")
            .Then(ComeUp)
            .Then(new InitializeScriptAction { InitializableReference = decorations })
            .Tell("DressIntroduction")
            .Say("Wheels").Then(Choose(wheels))
            .Say("Lid").Then(Choose(lid))
            .Then(garage.StepBackSlowly)
            .Say("Flag").Then(Choose(flag))
            .Say("Roof").Then(Choose(roof))
            .Then(SinkWithPlates)
            .Then(LookUp)
            .Then(() => garage.Hero.PlayReaction(NPCResponseType.Success))
            .Tell("DressDone")
            .IfSkipped(garage.StepBack)
            .IfSkipped(() =>
            {
                bench.Active = false;
                LookUp();
                foreach (var panel in panels)
                    panel.SelectAny();
            });

        void ComeUp()
        {
            garage.StepToBench();
            bench.Active = true;
            wheels.Node.Active = true; // an empty bench invites to nothing
            bench.Y = -3;
            bench.MoveYTo(0, 0.5f, Ease.OutBack).Play();
        }

        void SinkWithPlates()
        {
            roof.Node.Active = true;
            foreach (var area in bench.AllBelow<Collider>())
                area.IsEnabled = false; // all is chosen
            bench.Sink().PlayAnimation();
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
            button.Add(new CircleCollider { Radius = 1.3f });
            button.Add(new SquashStretchClickAnimator { TouchSound = "Click" });
            return button.Get<InteractionDetector>() ?? button.Add(new InteractionDetector());
        }

        DressupPanelController AddPanel(string name, WeightDistribution weight, IReadOnlyList<Node> initialParts, IReadOnlyList<CarPart> parts, Func<DrawingName, IReadOnlyList<Node>> putOnCar, bool isFlat = false, float onPlate = 0.9f)
        {
            var panel = bench.Add(name);
            var controller = panel.Add(new DressupPanelController
            {
                DressupCarShake = car.Shake,
                ItemWeightDistribution = weight,
                ItemsToDisableAfterFirstSelection = initialParts,
                DressupPanelItems = [.. parts.Select((part, i) =>
                {
                    var item = DressupPanelItem.Add(panel, FirstPlate + i * NextPlate, PlateHeight, Plate, isFlat ? new FlatDressupItem(part.Name, part.Sound, putOnCar(part.Drawing)) : new(part.Name, part.Sound, putOnCar(part.Drawing)));
                    item.Node.Put(part.OnPlate, 960, 536, onPlate, Picture);
                    return item;
                })],
            });
            controller.OnSelectionChanged += () =>
            {
                foreach (var friend in friends)
                {
                    if (car.Find(parts) is var (_, part))
                        friend.BeginFollowingWithBone(part.GetBelow<SpriteRenderer>()!.Node);
                }
            };
            return controller;
        }

        void LookUp()
        {
            foreach (var friend in friends)
                friend.StopFollowingWithBone();
        }
    }
}
