namespace Wumbles.Playground;

/// <summary>A menu-driven activity at its smallest: tap the letter to finish it, or choose another one on the wheel.</summary>
internal static class LevelWheelScene
{
    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera());
        scene.Add("Meadow").Add(new SpriteRenderer { Sprite = Art.BgMeadow, Order = -10 });
        var canvas = scene.AddCanvas("Interface");
        var progress = scene.Add("Progress").Add(new MenuDrivenActivityProgressSaver());

        var card = canvas.AddUi("Card", new(560, 560), new(0, 40));
        card.Add(new UiImage { Sprite = Art.Ui.PanelCard });
        var label = card.AddUiFill("Letter").Add(new Label { Size = 400, Weight = 150, Color = Color.Hex("#F2604F") });
        var finish = card.Add(new AnimatableButton { ClickParticles = Effects.Stars });
        var open = canvas.AddImage("Open", Art.Ui.ButtonSettings, new(-140, -140), new(180, 180), Vector2.One).Node.Add(new AnimatableButton());

        var panel = AddPanel(canvas, progress);
        canvas.Add(new LetterGame { Progress = progress, Panel = panel, Label = label, Finish = finish, Open = open });
    }

    private static LetterPanel AddPanel(Node canvas, MenuDrivenActivityProgressSaver progress)
    {
        var panel = canvas.AddUiFill("Panel");
        panel.Active = false;
        panel.Add(new UiImage { Color = Color.Hex("#3A2A78AD") });
        // The wheel's rim passes through the middle of the screen, its hub lies far below.
        var container = panel.AddUi("Wheel's place", default);
        var wheel = container.AddUi("Wheel", new(5400, 5400));
        wheel.Add(new UiImage { Color = Color.Clear }); // it can be turned between the letters, too
        var controller = wheel.Add(new LetterWheel { ItemPrefab = LetterView.Add, Progress = progress });
        var close = panel.AddImage("Close", Art.Ui.ButtonClose, new(-140, -140), new(180, 180), Vector2.One).Node.Add(new AnimatableButton());
        return canvas.Add(new LetterPanel { ScrollController = controller, Panel = panel, ClosePanelButton = close });
    }

    private sealed class LetterGame : Component
    {
        public required MenuDrivenActivityProgressSaver Progress { get; init; }
        public required LetterPanel Panel { get; init; }
        public required Label Label { get; init; }
        public required AnimatableButton Finish { get; init; }
        public required AnimatableButton Open { get; init; }

        protected override void OnCreated()
        {
            Progress.SetData("LevelWheel", [.. LetterWheel.Letters.Select(letter => letter.ItemName)]);
            Panel.Init(Show);
            Open.OnClick += () => Panel.ShowPanel(Label.Text);
            Finish.OnClick += () =>
            {
                Progress.SaveCollectionCompletion(Label.Text);
                Show(Progress.GetNextItemName(Label.Text)!);
            };
            Show(Progress.GetLastOpenedCollection());
        }

        private void Show(string letter)
        {
            Label.Text = letter;
            Progress.SaveCollectionOpening(letter);
        }
    }

    private sealed class LetterPanel : CircularScrollMenuPanelControllerBase<LetterWheel>;

    private sealed record Letter(string ItemName) : CircularScrollMenuItemDataBase(ItemName);

    private sealed class LetterWheel : CircularScrollMenuControllerBase<LetterView>
    {
        public static readonly Letter[] Letters = [.. Enumerable.Range('A', 26).Select(letter => new Letter($"{(char)letter}"))];

        public required MenuDrivenActivityProgressSaver Progress { get; init; }

        protected override int ItemCount => Letters.Length;

        protected override string GetItemNameByIndex(int index) => Letters[index].ItemName;

        protected override void ConfigureMenuItem(CarouselItem item, int wrappedIndex, Action<string> onItemClick) =>
            item.MenuItem.Init(Letters[wrappedIndex].ItemName, onItemClick, Progress.IsCollectionCompleted(Letters[wrappedIndex].ItemName));
    }

    private sealed class LetterView : CircularScrollMenuItemBase
    {
        private static readonly DrawingName[] plates = [Art.Ui.PlateTomato, Art.Ui.PlateTangerine, Art.Ui.PlateLeaf, Art.Ui.PlateSky, Art.Ui.PlatePlum, Art.Ui.PlateRose];

        public required UiImage Plate { get; init; }
        public required Label Label { get; init; }
        public required Node Star { get; init; }

        public static LetterView Add(Node parent)
        {
            var node = parent.AddUi("Letter", new(320, 330));
            var plate = node.Add(new UiImage());
            var label = node.AddUi("Text", new(300, 300), new(0, 8)).Add(new Label { Size = 210, Weight = 150, Color = Color.White });
            var star = node.AddImage("Star", Art.ItemStar, new(-10, -10), new(110, 110), Vector2.One);
            star.CatchesTouches = false;
            return node.Add(new LetterView { Button = node.Add(new AnimatableButton()), Plate = plate, Label = label, Star = star.Node });
        }

        public override void Init(string name, Action<string> onClick, bool completed)
        {
            base.Init(name, onClick, completed);
            Label.Text = name;
            Plate.Sprite = plates[name[0] % plates.Length];
            Star.Active = completed;
        }
    }
}
