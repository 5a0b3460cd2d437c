using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Eggs, flour, sugar or cocoa, milk and butter go into the bowl. The scale groans more each time.</summary>
internal static class Mixing
{
    private const float Sinks = 0.1f;
    private const float PourSeconds = 2;
    private const float FullSize = 1.08f; // of what is in the bowl

    public static void Add(Bakery bakery)
    {
        var room = bakery.Shop.Add("Mixing");
        var spring = room.Put(ScaleSpring, 960, 842, 1, Bakery.Furniture, new(110, 160));
        spring.Position += new Vector3(0, -0.7f, 0);
        spring.Scale = new(1.25f, 0.9f, 1);
        room.Put(ScaleBase, 960, 940, 1.08f, Bakery.Back, new(280, 85));
        var digits = room.AddWorldCanvas("Weight", new(160, 90), Props.At(960, 932), Bakery.Inside).AddUiFill("Text").Add(new Label { Text = "0", Size = 76, Weight = 130, Color = Color.Hex("#5A409F") });
        var bowl = room.Add("Bowl");
        bowl.Put(ScalePlate, 960, 772, 1.1f, Bakery.Back, new(230, 34));
        bowl.Put(BowlBack, 960, 420, 1, Bakery.Back, new(340, 66));
        bowl.Put(BowlFront, 960, 420, 1, Bakery.Front, new(340, 66));
        var contents = new[] { InBowlEgg, InBowlFlour, bakery.HasCocoa ? InBowlCocoa : InBowlSugar, InBowlMilk, InBowlButter }.Select(AddContent).ToArray();
        var butterIndex = contents.Length - 1;
        var (weight, eggsInBowl) = (0, 0);

        room.Put(EggBox, 330, 900, 0.94f, Bakery.Back, new(310, 78));
        room.Put(EggBoxFront, 330, 900, 0.94f, Bakery.Tool, new(310, 78));
        var eggs = new[] { 144f, 268, 392 }.Select(AddEgg).ToArray();
        room.Add(new LaterPictures { Sprites = [Egg2Cracked, Egg3Open] });
        var crack = new CrackAction { Eggs = eggs };
        AudioPlayerFunctionality cracking = "Baker/Egg";
        crack.Tapped += Crack;

        var stage = bakery.Script.AddMilestone("Mixing")
            .Then(() => bakery.Baker.MeetThePlayer())
            .Tell("Introduction")
            .Do("Eggs", crack)
            .Wait(1.4f)
            .Tell("EggsDone")
            .Tell("PourIntroduction");
        Pour("Flour", Flour, StreamFlour, 1);
        if (bakery.HasCocoa)
            Pour("Cocoa", Cocoa, StreamCocoa, 2);
        else
            Pour("Sugar", Sugar, StreamSugar, 2);
        Pour("Milk", Milk, StreamMilk, 3);
        stage.Then(bakery.Praise).Tell("PourDone");
        AddButter();
        stage.Then(bakery.Praise).Tell("ButterDone")
            .IfSkipped(new ObjectsEnableSwitchAction { On = contents[^2..], Off = [.. eggs.Select(static egg => egg.Node), .. contents[..^2]] });

        Node AddContent(DrawingName drawing)
        {
            var content = bowl.Put(drawing, 960, 428, 1.08f, Bakery.Inside, new(290, 92));
            content.Active = false;
            return content;
        }

        InteractionDetector AddEgg(float x)
        {
            var egg = room.Put(Egg1Whole, x, 888, 0.44f, Bakery.Inside, new(130, 200));
            egg.Add(new CircleCollider { Size = 1.7f, Offset = new(0, 0.6f) });
            egg.Add(new InteractionOutline());
            return egg.Add(new InteractionDetector());
        }

        void Crack(Node egg, int taps)
        {
            var picture = egg.Get<SpriteRenderer>()!;
            cracking.Play();
            if (taps < CrackAction.TapsToOpen)
            {
                picture.Sprite = ((Sprite)Egg2Cracked) with { Pivot = picture.Sprite!.Pivot };
                egg.PunchAngles(new(0, 0, 16 * taps), 0.3f, 4).Play();
                return;
            }
            picture.Order = Bakery.Tool;
            Motion.Sequence(
                Motion.Together(egg.HopTo(Props.At(960, 330), 1.5f, 0.5f, Ease.OutSine), egg.ScaleTo(0.7f, 0.5f, Ease.OutSine), egg.TurnTo(0, 0.2f, Ease.OutSine)),
                Motion.Call(() =>
                {
                    picture.Sprite = Egg3Open;
                    cracking.Play();
                }),
                Motion.Pause(0.35f),
                Motion.Call(() => Fill(0)),
                egg.ScaleTo(0, 0.25f, Ease.InBack)).Play(() => egg.Active = false);
        }

        void Pour(string line, DrawingName drawing, DrawingName stream, int content)
        {
            var container = room.Put(drawing, 1600, 1008, 0.9f, Bakery.Tool, new(150, 368));
            container.Add(new BoxCollider { Offset = new(0, 1.8f), Size = new(2.8f, 3.6f) });
            container.Add(new ToolFeedback { Lean = 0.4f });
            container.Active = false;
            var over = room.Add($"Over the bowl, {line}", Props.At(1290, 190));
            over.Angle = 97;
            over.Scale = new(0.9f);
            over.Add(new BoxCollider { Offset = new(-1.5f, 3.6f), Size = new(8, 8), CatchesTouches = false });
            var drag = container.Add(new DraggableToTargetObject { Target = over.Add(new DraggableTarget()), RotateToTarget = true });
            var flow = room.Put(stream, 1010, 226, 1, Bakery.Front - 1, new(68, 0));
            flow.Scale = new(1, 0.46f, 1);
            flow.Active = false;
            stage.Then(ObjectAppearAction.Grow(container))
                .Do(line, new DragToTargetAction { DraggableObjects = [drag] })
                .Then(() =>
                {
                    container.Get<ToolFeedback>()!.IsEnabled = false; // it stands tipped
                    flow.Active = true;
                    Fill(content);
                })
                .Then(new PlayAudioForTimeAction { AudioToPlay = line == "Cocoa" ? "Baker/Flour" : $"Baker/{line}", Duration = PourSeconds })
                .Then(() =>
                {
                    flow.Active = false;
                    container.MoveYTo(container.Y + 8, 0.5f, Ease.InBack).Play(() => container.Active = false);
                })
                .IfSkipped(() => container.Active = flow.Active = false);
        }

        void AddButter()
        {
            var dish = room.Put(ButterDish, 1600, 985, 0.95f, Bakery.Front, new(200, 45));
            var butter = room.Put(Butter, 1600, 984, 0.9f, Bakery.Tool, new(160, 190));
            butter.Add(new BoxCollider { Offset = new(0, 0.9f), Size = new(3.4f, 2.2f) });
            butter.Add(new ToolFeedback { Lean = 0.4f });
            var into = room.Add("In the bowl", Props.At(960, 400));
            into.Add(new BoxCollider { Size = new(7, 5), CatchesTouches = false });
            dish.Active = butter.Active = false;
            stage.Then(ObjectAppearAction.Grow(dish)).Then(ObjectAppearAction.Grow(butter))
                .Do("Butter", new DragToTargetAction { DraggableObjects = [butter.Add(new DraggableToTargetObject { Target = into.Add(new DraggableTarget()) })] })
                .Then(() =>
                {
                    Fill(butterIndex);
                    butter.Active = false;
                    bowl.PunchPosition(new(0, -0.25f, 0), 0.7f, 4).Play(0.4f);
                })
                .Wait(0.8f)
                .IfSkipped(new ObjectsEnableSwitchAction { On = [dish], Off = [butter] });
        }

        void Fill(int content)
        {
            // Each covers what was there before; only butter swims.
            for (var i = 0; i < content && content != butterIndex; i++)
                contents[i].Active = false;
            if (!contents[content].Active)
            {
                contents[content].Active = true;
                contents[content].Scale = new(0.3f);
            }
            eggsInBowl += content == 0 ? 1 : 0;
            contents[content].ScaleTo(content == 0 ? FullSize * eggsInBowl / eggs.Length : FullSize, content == 0 ? 0.4f : PourSeconds, Ease.OutSine).Play();
            bowl.MoveYTo(bowl.Y - Sinks, 0.4f, Ease.OutBack).Play();
            spring.ScaleTo(new Vector3(1.25f, spring.Scale.Y - 0.08f, 1), 0.4f, Ease.OutBack).Play();
            weight += Session.Current.Random.Next(4, 12);
            digits.Text = $"{weight}";
            Audio.AudioController.TryPlaySound(SoundClip.Find("sounds/Baker/ScalesSpring"));
            bakery.Praise();
        }
    }
}
