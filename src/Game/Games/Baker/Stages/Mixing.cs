using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Eggs, flour, sugar or cocoa, milk and butter go into the bowl. All of it stays in sight, and the scale counts along.</summary>
internal static class Mixing
{
    private const int FullWeight = 20;
    private const float BesideTable = 11;

    private static readonly Vector2[] yolkPlaces = [new(228, 296), new(340, 314), new(452, 296)]; // in the bowl
    private static readonly Vector2 lipPlace = new(1010, 286); // of whatever pours
    private static readonly (Color Light, Color Dark) white = (Color.White, Color.Hex("#D5D9EE"));

    public static void Add(Bakery bakery)
    {
        var room = bakery.Shop.Add("Mixing");
        var load = room.Add("Load", Props.At(960, 774));
        load.Put(ScalePlate, 960, 538, 1.1f, Bakery.Back, new(230, 34)).Name = "Plate";
        var spring = room.Put(ScaleSpring, 960, 910, 1, Bakery.Furniture, new(110, 160));
        spring.Scale = new(1.25f, 0.85f, 1);
        var foot = room.Put(ScaleBase, 960, 940, 1.08f, Bakery.Back, new(280, 85));
        foot.Add(new BoxCollider { Size = new(5, 1.6f) });
        foot.Add(new SquashStretchClickAnimator { PressScale = new(1.03f, 0.94f), TouchSound = "Baker/ScalesSpring" });
        var digits = room.AddWorldCanvas("Weight", new(160, 90), Props.At(960, 932), Bakery.Inside).AddUiFill("Text").Add(new Label { Text = "0", Size = 76, Weight = 130, Color = Color.Hex("#5A409F") });
        var scales = room.Add(new ScalesSpringAnimation { Spring = spring, SpringAttachPoint = spring.Add("Top", new(0, 1.6f, 0)), Bowl = load, WeightText = digits, TotalWeight = FullWeight, MinScaleY = 0.58f });
        var bowl = new GlassBowl(load, 960, 190, Bakery.Inside);
        bowl.Node.Add(new BoxCollider { Offset = new(0, -1.4f), Size = new(5.4f, 2.8f) });
        bowl.Node.Add(new SquashStretchClickAnimator { PressScale = new(1.03f, 0.95f), TouchSound = "Click" });
        var egg = bowl.AddLayer(GlassEggTop, GlassEggSide, 0.7f, 274);
        Node[] yolks = [.. yolkPlaces.Select(bowl.AddYolk)];
        foreach (var yolk in yolks)
            yolk.Active = false;
        var mouth = room.Add("Over the bowl", Props.At(980, 260));
        var goal = mouth.Add(new BoxCollider { Size = new(7.2f, 4.4f), CatchesTouches = false });

        var (weight, cracked) = (0f, 0);
        Tween weighing = default;

        Node[] eggBox = [room.Put(EggBox, 330, 900, 0.94f, Bakery.Back, new(310, 78)), room.Put(EggBoxFront, 330, 900, 0.94f, Bakery.Tool, new(310, 78))];
        var eggs = new[] { 144f, 268, 392 }.Select(AddEgg).ToArray();
        room.Add(new LaterPictures { Sprites = [Egg1Knocked, Egg2Cracked, Egg3Open] });
        var crack = new CrackAction { Eggs = eggs };
        AudioPlayerFunctionality cracking = "Baker/Egg";
        crack.Tapped += Crack;

        var flour = AddIngredient("Flour", FlourWindow, "level-fill", StreamFlour, white, bowl.AddLayer(GlassFlourTop, GlassFlourSide, 0.53f, 200), DustFlour, 1400, (3, 10), 2.6f);
        var second = bakery.HasCocoa
            ? AddIngredient("Cocoa", CocoaWindow, "level-fill", StreamCocoa, (Color.Hex("#B98266"), Color.Hex("#7A4736")), bowl.AddLayer(GlassCocoaTop, GlassCocoaSide, 0.77f, 152), DustCocoa, 1640, (10, 13), 2)
            : AddIngredient("Sugar", Sugar, "content", StreamSugar, (Color.White, Palette.RoseLight), bowl.AddLayer(GlassSugarTop, GlassSugarSide, 0.77f, 152), null, 1640, (10, 13), 2);
        var milk = AddIngredient("Milk", Milk, "content", StreamMilk, (Color.White, Color.Hex("#C9DFF7")), bowl.AddLayer(GlassMilkTop, GlassMilkSide, 0.83f, 102), null, 1800, (13, 18), 2.4f);
        Ingredient[] ingredients = [flour, second, milk];
        var dish = room.Put(ButterDish, 330, 975, 0.9f, Bakery.Front, new(200, 45));
        var butter = room.Put(Butter, 330, 974, 0.85f, Bakery.Tool, new(160, 190));
        butter.Add(new BoxCollider { Offset = new(0, 0.9f), Size = new(3.4f, 2.2f) });
        butter.Add(new DraggingStartAnimator { Lean = 0.4f });
        var slide = butter.Add(new DraggableToTargetObject { Target = mouth.Add(new DraggableTarget()), DisableTargetOnStart = false, DisableTargetAfterDragged = false });
        var swimming = bowl.Swimming.Put(Butter, 960, 540, 0.55f, Bakery.Inside, angle: -8);
        swimming.Position = GlassBowl.Place(new(332, 60));
        swimming.Active = dish.Active = butter.Active = false;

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
                .Do(ingredient.Line, new PourAction { Container = ingredient.Container.Carried, Pouring = ingredient.Container.Pouring }, reminder: "PourReminder")
                .Then(ingredient.IsPowder ? bakery.Sneeze : bakery.Praise)
                .Wait(0.6f)
                .Then(ingredient.Container.Leave);
        }
        stage.Tell("PourDone")
            .Do("Butter", new DragToTargetAction { DraggableToTargetObjects = [slide] })
            .Then(DropButter)
            .Wait(0.8f)
            .Then(bakery.Praise)
            .Tell("ButterDone")
            .IfSkipped(FillAll);

        InteractionDetector AddEgg(float x)
        {
            var node = room.Put(Egg1Whole, x, 888, 0.44f, Bakery.Inside, new(130, 200));
            node.Add(new BoxCollider { Size = new(2.8f, 5), Offset = new(0, 0.6f) }); // up to the next one
            node.Add(new SpriteRendererOutlineCreator());
            return node.Add(new InteractionDetector());
        }

        void Crack(Node shell, int taps)
        {
            var picture = shell.Get<SpriteRenderer>()!;
            cracking.Play();
            if (taps < CrackAction.TapsToOpen)
            {
                picture.Sprite = ((Sprite)(taps == 1 ? Egg1Knocked : Egg2Cracked)) with { Pivot = picture.Sprite!.Pivot };
                shell.PunchAngles(new(0, 0, 16 * taps), 0.3f, 4).Play();
                return;
            }
            picture.Order = Bakery.Tool;
            var yolk = yolks[cracked++];
            var over = yolk.WorldPosition with { Y = Props.At(0, 280).Y };
            Motion.Sequence(
                Motion.Together(shell.HopTo(over, 1.5f, 0.5f, Ease.OutSine), shell.ScaleTo(0.7f, 0.5f, Ease.OutSine), shell.TurnTo(0, 0.2f, Ease.OutSine)),
                Motion.Call(() =>
                {
                    picture.Sprite = Egg3Open;
                    cracking.Play();
                    Drop(yolk);
                }),
                Motion.Pause(0.45f),
                shell.ScaleTo(0, 0.25f, Ease.InBack)).Play(() => shell.Active = false);
        }

        void Drop(Node yolk)
        {
            var place = yolk.Position;
            yolk.Active = true;
            yolk.Position = place with { Y = 1.4f };
            var size = yolk.Scale;
            Motion.Sequence(
                yolk.MoveTo(place, 0.3f, Ease.InQuad),
                Motion.Call(() =>
                {
                    var eggsInBowl = yolks.Count(static other => other.Active);
                    egg.Fill(eggsInBowl / (float)yolks.Length);
                    Weigh(eggsInBowl, 0.4f);
                    AudioController.TryPlaySound(SoundClip.Find("sounds/Baker/ScalesSpring"));
                    bakery.Praise();
                }),
                yolk.ScaleTo(size * new Vector3(1.2f, 0.8f, 1), 0.08f, Ease.OutSine),
                yolk.ScaleTo(size, 0.25f, Ease.OutBack)).Play();
        }

        void Weigh(float load, float seconds) => Motion.Value(weight, load, seconds, Ease.OutBack, value => scales.UpdateProgress((weight = value) / FullWeight), room).Play(ref weighing);

        Ingredient AddIngredient(string line, DrawingName drawing, string level, DrawingName streaming, (Color, Color) colors, GlassBowl.Layer layer, DrawingName? powder, float x, (int Before, int After) load, float seconds)
        {
            var size = room.Session.Get<Drawings>().Sprite(drawing).Size;
            var above = Props.At(lipPlace.X, lipPlace.Y) - mouth.WorldPosition;
            var container = new Container(room, drawing, level, x, new(size.X / 2, size.Y - 12), new(28, line == "Milk" ? 24 : 44), goal, above.XY(), seconds);
            var stream = Stream.Add(bowl.Swimming, streaming, colors, isLiquid: line == "Milk", Props.At(lipPlace.X, lipPlace.Y - 18), () => layer.Top); // its end is hidden by the lip
            AudioPlayerFunctionality sound = line == "Cocoa" ? "Baker/Flour" : $"Baker/{line}";
            var isHalf = false;
            container.Pouring.Changed += isFlowing =>
            {
                stream.Run(isFlowing);
                if (isFlowing)
                    sound.PlayLooped();
                else
                    sound.Stop();
            };
            container.Pouring.Poured += share =>
            {
                layer.Fill(share);
                scales.UpdateProgress((weight = Maths.Lerp(load.Before, load.After, share)) / FullWeight);
                if (isHalf || share < 0.5f)
                    return;
                isHalf = true;
                if (powder is { } dust)
                    bakery.Dust(dust);
            };
            return new(line, container, layer, powder != null);
        }

        void BringTheRest()
        {
            foreach (var ingredient in ingredients[1..])
                ingredient.Container.Come();
            foreach (var part in eggBox)
                part.MoveXTo(part.X - BesideTable, 0.6f, Ease.InBack).Play(() => part.Active = false);
            foreach (var thing in new[] { dish, butter })
            {
                thing.Active = true;
                var place = thing.Position;
                thing.Position = place - new Vector3(BesideTable, 0, 0);
                thing.MoveTo(place, 0.6f, Ease.OutBack).Play(0.5f);
            }
        }

        void DropButter()
        {
            butter.Active = false;
            swimming.Active = true;
            var place = swimming.Position;
            swimming.Position = place + new Vector3(0, 1, 0);
            Motion.Sequence(swimming.MoveTo(place - new Vector3(0, 0.3f, 0), 0.2f, Ease.InQuad), swimming.MoveTo(place, 0.5f, Ease.OutBack)).Play();
            Weigh(FullWeight, 0.6f);
            AudioController.TryPlaySound(SoundClip.Find("sounds/Baker/ScalesSpring"));
        }

        void FillAll()
        {
            foreach (var shell in eggs)
                shell.Node.Active = false;
            foreach (var yolk in yolks)
                yolk.Active = true;
            egg.Fill(1);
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
