using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>The child chooses on the tray and touches the cake, until the green button is pressed.</summary>
internal static class Decorating
{
    private const float SlotStep = 138;
    private const float LeavesSlot = 0.8f;
    private const float BagSize = 0.9f;
    private const float ChosenHeight = 0.3f;

    private const float SideWidth = 2.85f;
    private const float LowestFoot = 0.5f;

    public const float CandleSize = 0.95f;

    private const float CandleRoom = 0.55f; // to the next sweet's middle

    private const int MostInLine = 200; // a hand may rest on the cake for long; then the oldest comes along

    private const string OwnCake = "The baker's cake";

    private static readonly Vector2 top = new(0, 3.82f); // of the cake, from its foot
    private static readonly Vector2 topSize = new(2.95f, 0.46f);
    private static readonly float[] besideSweets = [0, 0.3f, -0.3f, 0.6f, -0.6f, 0.9f, -0.9f, 1.2f, -1.2f, 1.8f, -1.8f, 2.4f, -2.4f];
    private static readonly Vector2[] goodSpots = [new(-2.2f, 2.2f), new(0, 3.9f), new(2, 1.7f)];

    /// <summary>Berries lie in threes, none of them over the edge.</summary>
    private static readonly Vector2[] inBunch = [new(-0.4f, -0.08f), new(0.36f, -0.12f), new(0, 0.16f), new(0.7f, 0.14f)];
    private static readonly Vector2 bunchSize = new(0.8f, 0.24f);

    /// <summary>Each with the looks of which chance takes one.</summary>
    private static readonly (DrawingName[] Looks, float Scale, float OnTray)[] sweets =
    [
        ([DecoStar], 0.62f, 0.85f), ([Art.Foods.Strawberry], 0.38f, 0.5f), ([DecoHeart], 0.62f, 0.85f), ([DecoCream], 0.66f, 0.85f),
        ([DecoFlower], 0.6f, 0.85f), ([DecoSprinkles1, DecoSprinkles2, DecoSprinkles3], 0.9f, 0.85f), ([DecoBlueberry], 0.5f, 0.85f),
        (Flame.Candles, CandleSize, 0.7f),
    ];

    private static readonly (DrawingName Bag, DrawingName Dab, Color Color)[] pipings =
        [(PipingBagSunny, PipedSunny, Palette.Sunny), (PipingBagLagoon, PipedLagoon, Palette.Lagoon), (PipingBagRose, PipedRose, Palette.Rose)];

    public static void Add(Bakery bakery)
    {
        var room = bakery.PartyTable;
        var tray = room.Add("Tray");
        tray.Put(PaletteTray, 800, 968, 0.9f, Bakery.Tray);
        var (bag, dab, _) = Session.Current.Random.Pick([.. pipings.Where(other => other.Color != bakery.Icing.Color)]); // one sees it on the cake
        tray.Add(new LaterPictures { Sprites = [.. sweets.SelectMany(static sweet => sweet.Looks).Append(dab).Append(CandleFlame).Select(static look => (Sprite)look)] });

        var around = room.Add("Around the cake", Props.At(960, 500));
        around.Add(new BoxCollider { Size = new(9, 6) });
        var surface = around.Add(new InteractionDetector());
        var onCake = bakery.Sweets;
        Vector2 touched = default;
        ObjectSpawningToolBase[] stamps = [.. sweets.Select(AddStamp)];
        var piping = AddLine(cake => DecorationObject.Add(cake, [dab], 1), held: room.Put(bag, 960, 540, BagSize, Bakery.OnTray, new(120, 408), 20));
        foreach (var stamp in stamps)
        {
            stamp.OnSpawned += StandBehindNearerCandles;
            stamp.OnSpawned += HopFromFinger;
        }
        var palette = tray.Add(new DecorationToolsController
        {
            OneMustBeSelected = true,
            ToolSelectionButtons = [.. stamps.Select((stamp, i) => new ToolSelection(AddSlot(i, sweets[i].Looks[0], sweets[i].OnTray, 0), stamp)), new(AddSlot(sweets.Length, bag, 0.38f, 20), piping)],
        });
        palette.OnToolSelected += _ =>
        {
            if (palette.ActiveTool == piping)
                Bakery.Announce("DecoratePipe");
        };
        var decorations = room.Add("Decorations").Add(new DecorationToolsManager { AutoStart = false, ResetDecorationsButton = DecorationsManagerBase.AddResetButton(room, 1780, 190, 0.56f, Bakery.Tray), DecorationControllers = [palette] });
        foreach (var (button, tool) in palette.ToolSelectionButtons)
            LetCarry(button.Node, (ObjectSpawningToolBase)tool);
        decorations.OnReset += () => Bakery.Announce("DecorateAgain");
        ObjectSpawningToolBase[] tools = [.. stamps, piping];
        var decorate = new DecorateAction { Decorations = decorations, Tools = tools, GoodSpots = goodSpots, Done = AddDoneButton() };
        decorate.CanBeDone += () => Bakery.Announce("DecorateFinish");
        Tween wobble = default;
        decorate.Progressed += () => Motion.Sequence(bakery.Standing.ScaleTo(new Vector3(1.03f, 0.97f, 1), 0.08f, Ease.OutSine), bakery.Standing.ScaleTo(1, 0.3f, Ease.OutBack)).Play(ref wobble);

        bakery.Script.AddMilestone("Decorating")
            .Then(new ObjectAppearAction { ObjectsToAppear = [new ObjectAppearFromSideFunctionality { CurrentObject = tray, MovementDirection = CameraBorder.Bottom }] })
            .Do("Decorate", decorate)
            .Then(Remember)
            .Then(() => around.Active = false)
            .Then(tray.Sink().PlayAnimation)
            .Then(bakery.Praise)
            .Tell("DecorateDone")
            .IfSkipped(PutBack)
            .IfSkipped(decorate.PutOnEnough)
            .IfSkipped(ClearAway);

        // Who goes home from the party finds the same cake there again.
        void Remember() => DataTransferService.Current.Set(OwnCake,
            onCake.Children.Select(sweet => (Tool: Array.FindIndex(tools, tool => tool.SpawnedObjects.Contains(sweet)), Place: sweet.WorldPosition.XY())).ToArray());

        void PutBack()
        {
            if (!DataTransferService.Current.TryGet<(int Tool, Vector2 Place)[]>(OwnCake, out var sweets))
                return;
            foreach (var (tool, place) in sweets)
                tools[tool].SpawnObject(place, isHeard: false);
        }

        void ClearAway() => tray.Active = around.Active = false;

        ObjectSpawningToolBase AddStamp((DrawingName[] Looks, float Scale, float OnTray) sweet) => sweet.Looks[0] == DecoSprinkles1
            ? AddLine(cake => AddSweet(cake, sweet.Looks, sweet.Scale))
            : onCake.Add(new ClickObjectSpawningTool
            {
                InteractionDetector = surface,
                SpawnParent = onCake,
                ObjectsToSpawn = [cake => AddSweet(cake, sweet.Looks, sweet.Scale)],
                MaxAmountToSpawn = 0,
                SpawnSound = "Baker/Sweet",
                Fit = finger => sweet.Looks == Flame.Candles ? BesideSweets(OnCake(finger, isOnTop: true, default)) : OnCake(finger, isOnTop: sweet.Looks[0] == DecoCream, sweet.Looks[0] == DecoBlueberry ? bunchSize : default),
            });

        // For as long as the finger is there.
        DragToSpawnObjectTool AddLine(Func<Node, Node> template, Node? held = null) => onCake.Add(new DragToSpawnObjectTool
        {
            InteractionDetector = surface,
            SpawnParent = onCake,
            ObjectsToSpawn = [template],
            MaxAmountToSpawn = MostInLine,
            SpawnSound = "Baker/Sweet",
            Fit = finger => OnCake(finger, isOnTop: false, default),
            Held = held,
        });

        DecorateButton AddSlot(int i, DrawingName picture, float scale, float angle)
        {
            var slot = tray.Put(SlotUp, 800 + (i - sweets.Length / 2f) * SlotStep, 960, 0.66f, Bakery.OnTray);
            var sweet = slot.Add("Sweet");
            sweet.Put(picture, 960, 530, scale, Bakery.OnTray + 1, angle: angle);
            slot.Add(new CircleCollider { Radius = 1.1f });
            slot.Add(new SquashStretchClickAnimator { TouchSound = "Click" });
            slot.GetOrAdd<InteractionDetector>();
            slot.Add(new DecorateButtonIconsChanger { RenderingComponents = [new(slot.Get<SpriteRenderer>()!, new(IconToSetType.Default, SlotUp), new(IconToSetType.Selected, SlotDown))] });
            Tween hopping = default;
            slot.Add(new DecorateButtonAnimator
            {
                Animator = new()
                {
                    Triggers = new Dictionary<string, Action>
                    {
                        [DecorateButtonAnimator.OnDownTrigger] = () => Motion.Together(sweet.MoveYTo(ChosenHeight, 0.25f, Ease.OutBack), sweet.ScaleTo(1.12f, 0.25f, Ease.OutBack)).Play(ref hopping),
                        [DecorateButtonAnimator.OnUpTrigger] = () => Motion.Together(sweet.MoveYTo(0, 0.2f, Ease.OutSine), sweet.ScaleTo(1, 0.2f, Ease.OutSine)).Play(ref hopping),
                    },
                },
            });
            return slot.Add(new DecorateButton());
        }

        // Many small children pull the sweet itself onto the cake. What is strewn or piped begins as soon as it is there.
        void LetCarry(Node slot, ObjectSpawningToolBase tool)
        {
            var line = tool as DragToSpawnObjectTool;
            var picture = slot.Child("Sweet")!.Children[0];
            var home = picture.Position;
            var carried = line?.Held ?? picture;
            var isCarried = false;
            if (line?.Held != null)
                slot.Add(new TakenFromTray { Picture = picture, Held = line.Held });
            var finger = slot.Get<InteractionDetector>()!;
            finger.OnTouchMove += (id, place) =>
            {
                if (!isCarried && Vector2.Distance(place, slot.WorldPosition.XY()) <= LeavesSlot)
                    return;
                if (!isCarried && carried != picture)
                    Grow(carried);
                isCarried = carried.Active = true;
                carried.WorldPosition = place.WithZ(0);
                if (line != null && around.Get<Collider>()!.IsUnder(place))
                    slot.Session.Input.HandOver(id, around);
            };
            finger.OnTouchUp += (_, place) =>
            {
                if (!isCarried)
                    return;
                isCarried = false;
                carried.Active = carried == picture;
                picture.Position = home;
                picture.PunchScale(new(0.2f, 0.2f, 0), 0.3f, 2).Play();
                if (line == null && around.Get<Collider>()!.IsUnder(place))
                    tool.SpawnObject(place);
            };
        }

        static void Grow(Node bag)
        {
            bag.Scale = new(BagSize / 2);
            bag.ScaleTo(BagSize, 0.2f, Ease.OutSine).Play();
        }

        CustomButtonUI AddDoneButton()
        {
            var button = room.AddCanvas("Buttons", order: 5).AddUi("Ok", new(170), at: new(-140, 130), anchor: new(1, 0));
            button.Add(new UiImage { Sprite = Art.Ui.ButtonOk, KeepsProportions = true });
            button.Add(new AnimatableButton());
            return button.Add(new CustomButtonUI());
        }

        Node AddSweet(Node cake, DrawingName[] looks, float scale)
        {
            if (looks[0] == DecoBlueberry)
                return DecorationObject.Add(cake, [DecoBlueberry], (scale * 0.8f, scale), parts: 3, inBunch);
            return looks == Flame.Candles ? Flame.AddCandle(cake, scale) : DecorationObject.Add(cake, [.. looks.Select(static look => (Sprite)look)], scale);
        }

        // Beside the cake it hops to the nearest place where it can lie; what must stand goes to the top.
        Vector2 OnCake(Vector2 finger, bool isOnTop, Vector2 halfSize)
        {
            touched = finger;
            var place = onCake.ToLocal(finger.WithZ(0)).XY();
            if (isOnTop || place.Y > top.Y || ((place - top) / (topSize - halfSize)).Length() <= 1)
                return ToWorld(OnTop(place, halfSize));
            var side = Math.Clamp(place.X, halfSize.X - SideWidth, SideWidth - halfSize.X);
            var foot = LowestFoot + topSize.Y * (1 - MathF.Sqrt(1 - side * side / (topSize.X * topSize.X)));
            return ToWorld(new(side, Math.Clamp(place.Y, foot, top.Y)));
        }

        // Straight above or below the finger: what is put along the side stands in a row, too.
        static Vector2 OnTop(Vector2 place, Vector2 halfSize)
        {
            var free = topSize - halfSize;
            var x = Math.Clamp(place.X, -free.X, free.X);
            var depth = free.Y * MathF.Sqrt(1 - x * x / (free.X * free.X));
            return new(x, Math.Clamp(place.Y, top.Y - depth, top.Y + depth));
        }

        // A candle doesn't hide what lies there, as long as there is room.
        Vector2 BesideSweets(Vector2 foot)
        {
            var wanted = onCake.ToLocal(foot.WithZ(0)).XY();
            foreach (var shift in besideSweets)
            {
                var place = OnTop(wanted + new Vector2(shift, 0), default);
                if (!onCake.Children.Any(sweet => IsHidden(sweet, place)))
                    return ToWorld(place);
            }
            return foot;
        }

        static bool IsHidden(Node sweet, Vector2 candle) =>
            sweet.Active && !IsSprinkles(sweet) && MathF.Abs(sweet.X - candle.X) < CandleRoom && sweet.Y > candle.Y - CandleRoom;

        Vector2 ToWorld(Vector2 place) => onCake.ToWorld(place.WithZ(0)).XY();

        static void StandBehindNearerCandles(Node sweet)
        {
            if (IsCandle(sweet) && sweet.Parent!.Children.FirstOrDefault(other => other.Active && IsCandle(other) && other.Y < sweet.Y) is { } nearer)
                sweet.Index = nearer.Index;
        }

        static bool IsCandle(Node sweet) => sweet.GetBelow<Flame>() != null;

        void HopFromFinger(Node sweet)
        {
            if (Vector2.Distance(touched, sweet.WorldPosition.XY()) > 0.4f)
                HopFrom(touched, sweet);
        }
    }

    public static bool IsSprinkles(Node sweet) => sweet.Get<DecorationObject>() is { } decoration && decoration.SpritesPool[0].Equals((Sprite)DecoSprinkles1);

    /// <summary>For the next cake.</summary>
    public static void Forget() => DataTransferService.Current.TryGetAndRemove<(int, Vector2)[]>(OwnCake, out _);

    /// <summary>It is on the cake already, and is now seen to come there.</summary>
    public static void HopFrom(Vector2 start, Node sweet)
    {
        foreach (var picture in sweet.Children)
        {
            var home = picture.Position;
            picture.WorldPosition = start.WithZ(0);
            picture.HopTo(() => sweet.ToWorld(home), 0.8f, 0.35f, Ease.InOutSine).Play();
        }
    }

    /// <summary>What is in the hand doesn't lie there as well.</summary>
    private sealed class TakenFromTray : Component
    {
        public required Node Picture { get; init; }

        public required Node Held { get; init; }

        protected override void OnLateStep() => Picture.Active = !Held.Active;
    }
}
