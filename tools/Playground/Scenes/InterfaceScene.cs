namespace Wumbles.Playground;

/// <summary>Every piece of the user interface, live, on one scrolling page.</summary>
internal static class InterfaceScene
{
    private static readonly Color ink = Color.Hex("#3B2A4A");
    private static readonly Color cream = Color.Hex("#FFF6E6");
    private static readonly Color violet = Color.Hex("#8F70D9");

    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera { Background = Color.Hex("#BFE8F5") });
        var page = scene.AddCanvas("Interface").AddUiFill("Page").AddScroll(new ExtendedScrollRect { Horizontal = false });
        page.Content!.Add(new ColumnLayout { FitsHeight = true, Spacing = 40, Padding = 50 });
        Title(page.Content);
        Cards(page.Content);
        Fields(page.Content);
        Pictures(page.Content);
        Text(page.Content);
    }

    private static void Title(Node page) => page.AddUi("Title", new(1700, 220)).Add(new Label
    {
        Text = "<jump>Hello</jump> <swing>Wumbles</swing> <sketchy>friends</sketchy>",
        Size = 150,
        Weight = 140,
        Color = cream,
        ShadowColor = Color.Hex("#6C50B8"),
    });

    private static void Cards(Node page)
    {
        DrawingName[] drawings = [Art.Cards.NumbersParty, Art.Cards.HappyScales, Art.Cards.ColorCups, Art.Cards.CountingBites, Art.Cards.ShoppingList, Art.Cards.TeethCleaning];
        var row = page.AddUi("Cards", new(1800, 330)).AddScroll(new NestedScrollRect { Vertical = false });
        row.Content!.Add(new RowLayout { FitsWidth = true, Spacing = 42, Padding = 20 });
        for (var i = 0; i < 12; i++)
        {
            var card = row.Content.AddUi($"Card {i}", new(396, 297));
            card.Add(new UiImage { Color = cream, Radius = 40 });
            card.AddUiFill("Picture", 9).Add(new UiImage { Sprite = drawings[i % drawings.Length], CatchesTouches = false });
            card.Add(new AnimatableButton());
        }
    }

    private static void Fields(Node page)
    {
        var row = page.AddUi("Fields", new(1800, 220));
        row.Add(new RowLayout { Spacing = 40 });
        Box(row, new(420, 90)).Add(new TextField { Placeholder = "Your name" });
        Box(row, new(420, 90)).Add(new TextField { Placeholder = "Password", IsPassword = true });
        Box(row, new(420, 200)).Add(new TextField { Placeholder = "Several lines", HasLines = true });
        var choice = Box(row, new(360, 90));
        choice.Add(new Dropdown
        {
            Options = ["Apple", "Banana", "Carrot", "Date", "Egg", "Fig", "Grapes"],
            Caption = choice.AddUiFill("Text").Add(new Label { Text = "Choose", Size = 44, Color = ink }),
        });
    }

    private static void Pictures(Node page)
    {
        var row = page.AddUi("Pictures", new(1800, 240));
        row.Add(new RowLayout { Spacing = 40 });

        foreach (var kind in new[] { FillKind.Clockwise, FillKind.BottomToTop })
            row.AddUi("Apple", new(200, 200)).Add(new UiImage { Sprite = Art.Foods.Apple, KeepsProportions = true, FillKind = kind, Fill = 0.7f });

        var box = Box(row, new(100, 100));
        box.Add(new Toggle { Mark = box.AddUi("Mark", new(60, 60)).Add(new UiImage { Color = violet, Radius = 16, CatchesTouches = false }).Node });

        var sheet = row.AddUi("Sheet", new(300, 220));
        sheet.Add(new CutOut());
        sheet.AddUiFill("Colour").Add(new UiImage { Color = violet, Radius = 40 });
        sheet.AddUi("Hole", new(180, 180)).Add(new UiImage { Sprite = Art.Icons.NumbersParty, Blend = Blend.Erase });

        var star = row.AddUi("Shape", new(220, 220));
        star.Add(new CutOut());
        star.AddUiFill("Picture").Add(new UiImage { Sprite = Art.Cards.ColorCups });
        star.AddUiFill("Star").Add(new UiImage { Sprite = Art.ItemStar, Blend = Blend.Keep });
    }

    private static void Text(Node page)
    {
        var panel = page.AddUi("Text", new(1500, 100));
        panel.Add(new UiImage { Color = Color.White, Radius = 60 });
        panel.Add(new ColumnLayout { FitsHeight = true, Stretches = true, Padding = 50, Spacing = 20 });
        foreach (var (size, weight) in new[] { (64f, 130f), (44f, 105f), (30f, 95f) })
        {
            var line = panel.AddUi("Line", new(100, 100));
            line.Add(new Label
            {
                Text = "Seven hungry Wumbles share <color=#F2604F>one</color> big <b>cake</b>, two äpples and a <size=140%>giant</size> pear. " + "Who gets the last piece?",
                Size = size,
                Weight = weight,
                Color = ink,
                Align = TextAlign.Left,
            });
            line.Add(new FitContent());
        }
    }

    private static Node Box(Node parent, Vector2 size)
    {
        var box = parent.AddUi("Box", size);
        box.Add(new UiImage { Color = Color.White, Radius = 30 });
        return box;
    }
}
