using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>The child chooses on the tray and touches the cake, until the green button is pressed.</summary>
internal static class Decorating
{
    private const float SlotStep = 152;

    /// <summary>Each with the looks of which chance takes one.</summary>
    private static readonly (DrawingName[] Looks, float Scale, float OnTray)[] sweets =
    [
        ([DecoStar], 0.62f, 0.85f), ([Art.Foods.Strawberry], 0.38f, 0.5f), ([DecoHeart], 0.62f, 0.85f), ([DecoCream], 0.66f, 0.85f),
        ([DecoFlower], 0.6f, 0.85f), ([DecoSprinkles1, DecoSprinkles2, DecoSprinkles3], 0.9f, 0.85f), ([DecoCandleRose, DecoCandleLeaf, DecoCandleSky], 0.95f, 0.7f),
    ];

    private static readonly (DrawingName Bag, DrawingName Dab)[] pipings = [(PipingBagSunny, PipedSunny), (PipingBagLagoon, PipedLagoon), (PipingBagRose, PipedRose)];

    public static void Add(Bakery bakery)
    {
        var room = bakery.PartyTable;
        var random = Session.Current.Random;
        var tray = room.Add("Tray");
        tray.Put(PaletteTray, 800, 968, 0.9f, Bakery.Tray);
        tray.Active = false;
        var piping = random.Pick(pipings);
        tray.Add(new LaterPictures { Sprites = [.. sweets.SelectMany(static sweet => sweet.Looks).Append(piping.Dab).Append(CandleFlame).Select(static look => (Sprite)look)] });
        var chosen = 0;
        List<SpriteRenderer> slots = [];

        var surface = room.Add("Around the cake", Props.At(960, 500));
        surface.Add(new BoxCollider { Size = new(9, 6) });
        var canvas = room.AddCanvas("Buttons", order: 5);
        var again = AddButton("Again", Art.Ui.ButtonRestart, 130, new(-140, -190), new(1, 1));
        again.Node.Active = false;
        var decorate = new DecorateAction
        {
            Surface = surface.Add(new InteractionDetector()),
            Cake = bakery.Cake.Add("Sweets"),
            MakeSweet = AddSweet,
            Done = AddButton("Ok", Art.Ui.ButtonOk, 170, new(-140, 130), new(1, 0)),
            PipingBag = room.Put(piping.Bag, 960, 540, 0.9f, Bakery.OnTray, new(120, 408), 20),
        };
        for (var i = 0; i <= sweets.Length; i++)
            AddSlot(i);
        decorate.CanBeDone += () =>
        {
            again.Node.Active = true;
            Remark("DecorateFinish");
        };
        again.OnButtonClick += _ =>
        {
            again.Node.Active = false;
            decorate.StartAfresh();
            Remark("DecorateAgain");
        };

        bakery.Script.AddMilestone("Decorating")
            .Then(() => tray.Active = true)
            .Do("Decorate", decorate)
            .Then(ClearAway)
            .Then(bakery.Praise)
            .Tell("DecorateDone")
            .IfSkipped(decorate.PutOnEnough)
            .IfSkipped(ClearAway);

        void ClearAway() => tray.Active = again.Node.Active = false;

        CustomButtonUI AddButton(string name, DrawingName picture, float size, Vector2 at, Vector2 anchor)
        {
            var button = canvas.AddUi(name, new(size), at: at, anchor: anchor);
            button.Add(new UiImage { Sprite = picture, KeepsProportions = true });
            button.Add(new AnimatableButton());
            return button.Add(new CustomButtonUI());
        }

        void AddSlot(int i)
        {
            var x = 800 + (i - sweets.Length / 2f) * SlotStep;
            var slot = tray.Put(i == 0 ? SlotDown : SlotUp, x, 960, 0.66f, Bakery.OnTray);
            var (picture, scale) = i < sweets.Length ? (sweets[i].Looks[0], sweets[i].OnTray) : (piping.Bag, 0.38f);
            slot.Put(picture, 960, 530, scale, Bakery.OnTray + 1, angle: i < sweets.Length ? 0 : 20);
            slot.Add(new CircleCollider { Size = 1.1f });
            slots.Add(slot.Get<SpriteRenderer>()!);
            slot.Add(new AnimatableButton { ClickSound = GenericSoundName.Pop01 }).AddTriggerAction(() =>
            {
                chosen = i;
                decorate.IsPiping = i == sweets.Length;
                for (var other = 0; other < slots.Count; other++)
                    slots[other].Sprite = other == i ? SlotDown : SlotUp;
                if (decorate.IsPiping)
                    Remark("DecoratePipe");
            });
        }

        Node AddSweet(Node cake)
        {
            var sweet = cake.Add("Sweet");
            if (chosen == sweets.Length)
            {
                sweet.Add(new SpriteRenderer { Sprite = piping.Dab });
                return sweet;
            }
            var (looks, scale, _) = sweets[chosen];
            var look = random.Pick(looks);
            sweet.Scale = new(scale);
            var isCandle = look.Path.Contains("candle", StringComparison.Ordinal);
            sweet.Add(new SpriteRenderer { Sprite = isCandle ? ((Sprite)look) with { Pivot = new(0.5f, 0.05f) } : look });
            if (isCandle)
                Light(sweet);
            return sweet;
        }

        void Light(Node candle)
        {
            var flame = candle.Add("Flame", new(0, 1.45f, 0));
            flame.Add(new SpriteRenderer { Sprite = ((Sprite)CandleFlame) with { Pivot = new(0.5f, 0.15f) } });
            flame.ScaleTo(new Vector3(0.9f, 1.12f, 1), random.Range(0.2f, 0.35f), Ease.InOutSine).Loop(Cycle.Yoyo);
        }
    }

    private static void Remark(string line) => NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.Professions_Baker, line), forcePlay: true);
}
