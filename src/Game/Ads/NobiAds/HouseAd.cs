/*
 * Builds the two views of a house ad: a full-screen card or a small panel, each on a canvas of its
 * own with an activity's picture and name. AddCard and AddPanel fill the canvas first and hand it
 * to the private constructor, which wakes it and may let the board grow in. Clicks and closing
 * only call the delegates passed in, so a view stays until its owner calls Remove.
 */
using MVC_PortraitNavigation.Base;

namespace Wumbles.Ads;

/// <summary>One of the app's own cards: the picture that a game has in the menu, and a way to it.</summary>
internal sealed class HouseAd
{
    private const float AppearSeconds = 0.35f;

    /// <summary>
    /// The base for both views: times 1.4 it gives a picture of 716.8 by 537.6 on the card, times
    /// 0.5 one of 256 by 192 on the panel.
    /// </summary>
    private static readonly Vector2 cardSize = new(512, 384);

    private readonly Node canvas;
    private readonly Node board;

    private HouseAd(Node canvas, Node board, bool isAnimated)
    {
        (this.canvas, this.board) = (canvas, board);
        canvas.Wake();
        if (!isAnimated)
            return;
        // From zero, or the growth to full size would have nothing to show.
        board.Scale = default;
        board.ScaleTo(1, AppearSeconds, Ease.OutBack).Play();
    }

    /// <summary>Over the whole screen.</summary>
    public static HouseAd AddCard(MenuActivity activity, Action clicked, Action closed)
    {
        var canvas = Session.Current.Kept.AddCanvas("HouseAd", order: AdCanvas.Order);
        canvas.AddUiFill("Sheet").Add(new UiImage { Color = Color.Hex("#2B2350") });
        var board = canvas.AddUi("Board", new(1120, 960));
        board.Add(new UiImage { Sprite = Art.Ui.PanelCard });
        board.AddUi("Title", new(960, 150), new(0, 370)).Add(new Label { Text = $"Have you tried {activity.Data.DisplayName}?", Size = 60, MinSize = 40, Weight = 135, Color = Color.Hex("#3B2F6B") });
        AddPicture(board, activity, cardSize * 1.4f, new(0, 30), clicked);
        board.AddRoundButton("Play", Art.Ui.ButtonPlay, 170, new(0, -350)).AddTriggerAction(clicked);
        canvas.AddRoundButton("Close", Art.Ui.ButtonClose, 128, new(-100, -100), new(1, 1)).AddTriggerAction(closed);
        return new(canvas, board, isAnimated: true);
    }

    /// <summary>Small, beside the game, at the lower right.</summary>
    public static HouseAd AddPanel(MenuActivity activity, AdOffset offset, bool isAnimated, Action clicked)
    {
        var canvas = Session.Current.Kept.AddCanvas("HouseAdPanel", order: AdCanvas.PanelOrder);
        // A positive offset moves the panel inward from the corner: (20, 10) puts it at (-190,
        // 175).
        var board = canvas.AddUi("Board", new(300, 290), new(-170 - offset.x, 165 + offset.y), new(1, 0));
        board.Add(new UiImage { Sprite = Art.Ui.PanelCard });
        AddPicture(board, activity, cardSize * 0.5f, new(0, 32), clicked);
        board.AddUi("Title", new(250, 44), new(0, -96)).Add(new Label { Text = activity.Data.DisplayName, Size = 34, MinSize = 20, Color = Color.Hex("#3B2F6B") });
        return new(canvas, board, isAnimated);
    }

    public void Remove(bool isAnimated = false)
    {
        if (isAnimated)
            board.ScaleTo(0, AppearSeconds, Ease.InBack).Play();
        // The canvas outlives an animated call by the 0.35 seconds of the shrink, which would
        // otherwise be cut off.
        canvas.Destroy(isAnimated ? AppearSeconds : 0);
    }

    private static void AddPicture(Node board, MenuActivity activity, Vector2 size, Vector2 at, Action clicked)
    {
        var picture = board.AddImage("Picture", activity.Card, at, size);
        picture.Node.Add(new AnimatableButton()).AddTriggerAction(clicked);
    }
}
