/*
 * Lays out one line per game: its card picture, its name and what it practises. Add makes the
 * nodes once and returns a function that can run again for each new width, where it only resizes
 * and moves what is there. ViewFAQChild.Fit calls it through FitBody and sizes the fold by the
 * height it returns.
 */
using MVC_PortraitNavigation.Base;

namespace Wumbles.Parents;

/// <summary>An answer that shows games: the card a child knows, and what it practises.</summary>
internal static class GamesAnswer
{
    private const float LineHeight = 108;
    private const float SecondLine = 44; // what is practised may need two
    private const float TextLeft = 152;
    private const float Overhang = 22; // nothing stands at the answer's right

    private static readonly Vector2 picture = new(128, 96);

    /// <returns>Places the lines in a width, and tells the height that they take.</returns>
    public static Func<float, float> Add(Node body, IReadOnlyList<MenuActivity> games)
    {
        // ToList makes the nodes now. Left lazy, the query would add them all again at each run of
        // the function below.
        var lines = games.Select(game => AddLine(body, game)).ToList();
        return width =>
        {
            var y = 0f;
            foreach (var (line, words) in lines)
            {
                words.Node.Rect!.SetSize(width - TextLeft + Overhang, 54);
                // Measured after the new width is set, since that decides where the words break.
                // At size 36 the bound is 57.6.
                var isLong = words.PreferredHeight > 1.6f * words.Size;
                line.Rect!.Offset = new(0, -y);
                // A long line followed by a short one: the second starts at 152 and the total is
                // 260.
                y += LineHeight + (isLong ? SecondLine : 0);
            }
            return y;
        };
    }

    private static (Node Line, Label Practises) AddLine(Node body, MenuActivity game)
    {
        var line = body.AddUi(game.Data.DisplayName, new(100, LineHeight), default, new(0, 1), new(0, 1));
        var card = line.AddUi("Card", picture, new(0, -4), new(0, 1), new(0, 1));
        card.Add(new UiImage { Color = Color.Hex("#E9CFA6"), Radius = 20, CatchesTouches = false });
        card.AddUiFill("Picture", 4).Add(new UiImage { Sprite = game.Card, CatchesTouches = false });
        line.AddUi("Name", new(800, 56), new(TextLeft, -2), new(0, 1), new(0, 1))
            .Add(new Label { Text = game.Data.DisplayName, Size = 44, Weight = 112, Color = ButtonColor.Ink, Align = TextAlign.Left });
        var words = line.AddUi("Practises", new(800, 54), new(TextLeft, -52), new(0, 1), new(0, 1));
        return (line, words.Add(new Label { Text = game.Data.Practises, Size = 36, Weight = 98, LineSpacing = 1.1f, Color = ButtonColor.SoftInk, Align = TextAlign.Left, Anchor = TextAnchor.Top }));
    }
}
