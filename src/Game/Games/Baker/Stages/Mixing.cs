using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Eggs, flour, sugar or cocoa, milk and butter go into the bowl. All of it stays in sight, and the scale counts along.</summary>
internal static class Mixing
{
    private const int FullWeight = 20;
    private const int WeightOfButter = 2;
    private const float BesideTable = 11;

    private static readonly Vector3 butterWaits = Props.At(190, 930);
    private static readonly Vector3 butterStands = Props.At(330, 975);
    private static readonly Vector3 butterMiddle = new(0, 0.9f, 0); // it stands on its own point

    private static readonly Vector2[] yolkPlaces = [new(228, 296), new(340, 314), new(452, 296)]; // in the bowl
    private static readonly Vector2 lipPlace = new(1010, 286); // of whatever pours
    private static readonly (Color Light, Color Dark) white = (Color.White, Color.Hex("#D5D9EE"));

    public static void Add(Bakery bakery)
    {
        var room = bakery.Shop.Add("Mixing");
        var scales = ScalesSpringAnimation.Add(room, FullWeight);
        var bowl = new GlassBowl(scales.Bowl, 960, 190, Bakery.Inside);
        bowl.Node.Add(new BoxCollider { Offset = new(0, -1.4f), Size = new(5.4f, 2.8f) });
        bowl.Node.Add(new SquashStretchClickAnimator { PressScale = new(1.03f, 0.95f), TouchSound = "Click" });
        var eggWhite = bowl.AddLayer(GlassEggTop, GlassEggSide, 0.7f, 274);
        Node[] yolks = [.. yolkPlaces.Select(bowl.AddYolk)];
        foreach (var yolk in yolks)
            yolk.Active = false;
        var cracked = 0;
        var mouth = room.Add("Over the bowl", Props.At(980, 260));
        var goal = mouth.Add(new BoxCollider { Offset = new(0, -0.8f), Size = new(7.2f, 6.4f), CatchesTouches = false }); // down to the bowl's foot

        var weighing = new AnimateScalesSpringAction { ScalesSpringAnimation = scales, TotalWeightToAdd = WeightOfButter };
        Node[] eggBox = [room.Put(EggBox, 330, 900, 0.94f, Bakery.Back, new(310, 78)), room.Put(EggBoxFront, 330, 900, 0.94f, Bakery.Tool, new(310, 78))];
        Egg[] eggs = [.. new[] { 144f, 268, 392 }.Select(x => Egg.Add(room, x, goal))];
        var crack = new TapToChangeActiveGameobject { Things = [.. eggs.Select(static egg => egg.Looks)], ClickSoundPlayer = "Baker/Egg" };
        crack.OnClickDetectorClicked += Crack;
        foreach (var each in eggs)
            each.OnBrought(() => crack.HandleClick(each.Looks.InteractionDetector, isLast: true));

        var flour = AddIngredient("Flour", FlourWindow, "level-fill", StreamFlour, white, bowl.AddLayer(GlassFlourTop, GlassFlourSide, 0.53f, 200), DustFlour, 1400, (3, 10), 2.6f);
        var second = bakery.HasCocoa
            ? AddIngredient("Cocoa", CocoaWindow, "level-fill", StreamCocoa, (Color.Hex("#B98266"), Color.Hex("#7A4736")), bowl.AddLayer(GlassCocoaTop, GlassCocoaSide, 0.77f, 152), DustCocoa, 1640, (10, 13), 2)
            : AddIngredient("Sugar", Sugar, "content", StreamSugar, (Color.White, Palette.RoseLight), bowl.AddLayer(GlassSugarTop, GlassSugarSide, 0.77f, 152), null, 1640, (10, 13), 2);
        var milk = AddIngredient("Milk", Milk, "content", StreamMilk, (Color.White, Color.Hex("#C9DFF7")), bowl.AddLayer(GlassMilkTop, GlassMilkSide, 0.83f, 102), null, 1800, (13, 18), 2.4f);
        Ingredient[] ingredients = [flour, second, milk];
        var dish = room.Add("Butter dish", butterWaits);
        dish.Scale = new(Container.Waiting);
        dish.PutShadow(new(0, -0.3f, 0), 3.6f, Bakery.Back);
        dish.Put(ButterDish, 960, 540, 0.9f, Bakery.Front, new(200, 45));
        var butter = dish.Put(Butter, 960, 539, 0.85f, Bakery.Tool, new(160, 190));
        butter.Add(new BoxCollider { Offset = new(0, 0.9f), Size = new(3.4f, 2.2f) });
        butter.Add(new DraggingStartAnimator { Lean = 0.4f });
        var slide = butter.Add(new DraggableToTargetObject { Target = mouth.Add(new DraggableTarget()), DisableTargetOnStart = false, DisableTargetAfterDragged = false, ComesByTap = true });
        var swimming = bowl.Swimming.Put(Butter, 960, 540, 0.55f, Bakery.Inside, angle: -8);
        swimming.Position = GlassBowl.Place(new(332, 60));
        swimming.Active = dish.Active = false;

        var stage = bakery.Script.AddMilestone("Mixing")
            .Then(Decorating.Forget)
            .Then(() => bakery.Baker.MeetThePlayer())
            .Tell("Introduction")
            .Do("Eggs", crack)
            .Wait(1.4f)
            .Tell("EggsDone")
            .Then(BringTheRest)
            .Tell("PourIntroduction");
        foreach (var ingredient in ingredients)
        {
            stage.Then(() => ingredient.Container.StepForward(Props.At(1400, 1004)))
                .Wait(0.45f) // taken in mid-air, it would fly home to there
                .Do(ingredient.Line, new PourFromSpineContainer { SpineDraggableObject = ingredient.Container.Carried }, reminder: "PourReminder")
                .Then(ingredient.IsPowder ? bakery.Sneeze : bakery.Praise)
                .Wait(0.6f)
                .Then(ingredient.Container.Leave);
        }
        stage.Then(ServeButter)
            .Tell("PourDone")
            .Do("Butter", new DragToTargetAction { DraggableToTargetObjects = [slide] })
            .Then(DropButter)
            .Then(weighing)
            .Wait(0.3f)
            .Then(bakery.Praise)
            .Tell("ButterDone")
            .IfSkipped(FillAll);

        void Crack(InteractionDetector detector)
        {
            var egg = eggs.First(egg => egg.Looks.InteractionDetector == detector);
            if (crack.TapsLeft(egg.Looks) is > 0 and var left)
            {
                egg.Node.PunchAngles(new(0, 0, left == 1 ? 32 : 16), 0.3f, 4).Play();
                return;
            }
            egg.Open(yolks[cracked++], () =>
            {
                eggWhite.Fill(yolks.Count(static yolk => yolk.Active) / (float)yolks.Length);
                weighing.AddWeight(1);
                bakery.Praise();
            });
        }

        Ingredient AddIngredient(string line, DrawingName drawing, string level, DrawingName streaming, (Color, Color) colors, GlassBowl.Layer layer, DrawingName? powder, float x, (int Before, int After) load, float seconds)
        {
            var size = room.Session.Get<Drawings>().Sprite(drawing).Size;
            var above = Props.At(lipPlace.X, lipPlace.Y) - mouth.WorldPosition;
            var stream = Stream.Add(bowl.Swimming, streaming, colors, isLiquid: line == "Milk", Props.At(lipPlace.X, lipPlace.Y - 18), () => layer.Top); // its end is hidden by the lip
            var carried = new SpineDraggableObject
            {
                Stream = stream,
                DuringInteractionAudioPlayer = line == "Cocoa" ? "Baker/Flour" : $"Baker/{line}",
                ScalesSpringAnimation = scales,
                Load = load,
            };
            var isHalf = false;
            carried.OnPoured += share =>
            {
                layer.Fill(share);
                if (isHalf || share < 0.5f)
                    return;
                isHalf = true;
                if (powder is { } dust)
                    bakery.Dust(dust);
            };
            var container = new Container(room, drawing, level, x, new(size.X / 2, size.Y - 12), new(28, line == "Milk" ? 24 : 44), goal, above.XY(), seconds, carried);
            return new(line, container, layer, powder != null);
        }

        void BringTheRest()
        {
            foreach (var ingredient in ingredients[1..])
                ingredient.Container.Come();
            foreach (var part in eggBox)
                part.MoveXTo(part.X - BesideTable, 0.6f, Ease.InBack).Play(() => part.Active = false);
            dish.Active = true;
            dish.Position = butterWaits - new Vector3(BesideTable, 0, 0);
            dish.MoveTo(butterWaits, 0.6f, Ease.OutBack).Play(0.5f);
        }

        // Until then it is small: what is large is wanted now.
        void ServeButter() =>
            Motion.Together(dish.HopTo(butterStands, 0.8f, 0.4f, Ease.InOutSine), dish.ScaleTo(1, 0.4f, Ease.OutBack)).Play();

        void DropButter()
        {
            butter.Active = false;
            swimming.Active = true;
            var (place, size) = (swimming.Position, swimming.Scale);
            swimming.WorldPosition = butter.ToWorld(butterMiddle);
            swimming.Scale = butter.WorldScale / swimming.Parent!.WorldScale;
            swimming.ScaleTo(size, 0.2f, Ease.InQuad).Play();
            Motion.Sequence(swimming.MoveTo(place - new Vector3(0, 0.3f, 0), 0.2f, Ease.InQuad), swimming.MoveTo(place, 0.5f, Ease.OutBack)).Play();
        }

        void FillAll()
        {
            foreach (var shell in eggs)
                shell.Node.Active = false;
            foreach (var yolk in yolks)
                yolk.Active = true;
            eggWhite.Fill(1);
            foreach (var ingredient in ingredients)
            {
                ingredient.Container.Node.Active = false;
                ingredient.Layer.Fill(1);
            }
            (swimming.Active, dish.Active, butter.Active) = (true, true, false);
            foreach (var part in eggBox)
                part.Active = false;
            scales.UpdateProgress(1);
        }
    }

    private sealed record Ingredient(string Line, Container Container, GlassBowl.Layer Layer, bool IsPowder);
}
