using Audio;
using Utility;
using Wumbles;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>The child chooses on the tray and taps the cake, until the green button is pressed.</summary>
internal static class Decorating
{
    private const float SlotStep = 152;

    private static readonly (DrawingName Picture, float Scale)[] sweets =
        [(DecoStar, 0.6f), (DecoHeart, 0.6f), (DecoFlower, 0.6f), (Art.Foods.Strawberry, 0.34f), (DecoBlueberry, 0.5f), (DecoCream, 0.6f), (DecoSprinkles1, 0.8f), (DecoCandleRose, 0.9f)];

    public static void Add(Bakery bakery)
    {
        var room = bakery.PartyTable;
        var tray = room.Add("Tray");
        tray.Put(PaletteTray, 800, 968, 0.9f, Bakery.Tray);
        tray.Active = false;
        var chosen = sweets[0];
        List<SpriteRenderer> slots = [];
        for (var i = 0; i < sweets.Length; i++)
            AddSlot(i);

        var cake = room.Add("On the cake");
        var surface = room.Add("Cake", Props.At(960, 520));
        surface.Add(new BoxCollider { Size = new(7.6f, 4.6f) });
        var decorate = surface.Add(new ClickObjectSpawningTool
        {
            InteractionDetector = surface.Add(new InteractionDetector()),
            SpawnParent = cake,
            MaxAmountToSpawn = 0,
            ObjectsToSpawn = [AddSweet],
            SpawnSound = "Baker/Tap",
        });

        var canvas = room.AddCanvas("Done", order: 5);
        var button = canvas.AddUi("Ok", new(170), at: new(-140, 130), anchor: new(1, 0));
        button.Add(new UiImage { Sprite = Art.Ui.ButtonOk, KeepsProportions = true });
        button.Add(new AnimatableButton());
        var done = button.Add(new CustomButtonUI());
        canvas.Active = false;

        bakery.Script.AddMilestone("Decorating")
            .Then(() => tray.Active = canvas.Active = true)
            .Tell("DecorateIntroduction")
            .Say("Decorate")
            .Then(new InitializeScriptAction { Script = decorate })
            .Then(new ClickOnButtonAction { ButtonsToClick = [done] })
            .Then(new StopScriptAction { Script = decorate })
            .Then(() => tray.Active = canvas.Active = false)
            .Then(bakery.Praise)
            .Tell("DecorateDone")
            .IfSkipped(new StopScriptAction { Script = decorate })
            .IfSkipped(() => tray.Active = canvas.Active = false);

        void AddSlot(int i)
        {
            var x = 800 + (i - (sweets.Length - 1) / 2f) * SlotStep;
            var slot = tray.Put(i == 0 ? SlotDown : SlotUp, x, 960, 0.66f, Bakery.OnTray);
            slot.Put(sweets[i].Picture, 960, 530, sweets[i].Picture == DecoCandleRose ? 0.7f : sweets[i].Picture == Art.Foods.Strawberry ? 0.5f : 0.85f, Bakery.OnTray + 1);
            slot.Add(new CircleCollider { Size = 1.1f });
            slots.Add(slot.Get<SpriteRenderer>()!);
            slot.Add(new AnimatableButton { ClickSound = GenericSoundName.Pop01 }).AddTriggerAction(() =>
            {
                chosen = sweets[i];
                for (var other = 0; other < slots.Count; other++)
                    slots[other].Sprite = other == i ? SlotDown : SlotUp;
            });
        }

        Node AddSweet(Node parent)
        {
            var sweet = parent.Add("Sweet");
            sweet.Scale = new(chosen.Scale);
            sweet.Add(new SpriteRenderer { Sprite = chosen.Picture, Order = Bakery.Front });
            sweet.PunchScale(new(0.2f, -0.2f, 0), 0.35f, 4).Play();
            return sweet;
        }
    }
}
