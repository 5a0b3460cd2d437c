namespace Activities.JumpAndSpell;

/// <summary>
/// The game is upright, but most windows lie. Where they have room beside it, the arrows go there, the board hangs higher, and
/// the view comes closer.
/// </summary>
public sealed class LyingWindow : Component
{
    private const float HalfWidth = 540;
    private const float MostSize = 16 / 9f;

    private static readonly Vector2 lyingScreen = new(1920, 1080);

    private static readonly (float Upright, float Lying) cameraSize = (9.6f, 7.7f); // upright, a virtual pixel is a hundredth of a unit, as elsewhere
    private static readonly (float Upright, float Lying) cameraY = (0, -1.25f);
    private static readonly (float Upright, float Lying) boardSize = (1, 1.15f);
    private static readonly (float Upright, float Lying) boardLift = (0, 150);
    private static readonly (float Upright, float Lying) arrowSize = (1, 1.3f);
    private static readonly (float Upright, float Lying) arrowRoom = (0, 285);

    private readonly Dictionary<Node, (Vector2 Offset, Vector3 Scale)> uprightPlaces = [];

    public required ActivityFrame Frame { get; init; }

    public required JumpAndSpellUI Arrows { get; init; }

    public required LettersBoard Board { get; init; }

    public required PlatformsManager Platforms { get; init; }

    protected override void OnEnabled()
    {
        Session.ScreenChanged += Fit;
        Fit();
    }

    protected override void OnDisabled() => Session.ScreenChanged -= Fit;

    private void Fit()
    {
        var fit = Session.Screen.WindowSize / lyingScreen;
        var size = MathF.Max(MathF.Min(fit.X, fit.Y), 1); // of other games' virtual pixels
        var share = MathF.Min((size - 1) / (MostSize - 1), 1);
        Frame.Camera.Size = Between(cameraSize);
        Frame.Camera.Node.Y = Between(cameraY);
        Platforms.RowsInSight = share > 0.2f ? 3 : 4;

        Put(Arrows.LeftArrowButton.Node, -1, Between(arrowRoom), Between(arrowSize));
        Put(Arrows.RightArrowButton.Node, 1, Between(arrowRoom), Between(arrowSize));
        Put(Frame.EndScreen!.Stage!.Parent!, 0, 0, Maths.Lerp(1, MostSize / EndScreen.UprightScale, share));

        Board.Hook.Scale = new(Between(boardSize));
        Board.Hook.Rect!.Offset = new(0, Between(boardLift));

        float Between((float Upright, float Lying) values) => Maths.Lerp(values.Upright, values.Lying, share);
    }

    /// <summary>Keeps its distance from the corner, which is further out.</summary>
    /// <param name="side">-1 is left.</param>
    private void Put(Node node, int side, float room, float size)
    {
        var rect = node.Rect!;
        if (!uprightPlaces.TryGetValue(node, out var upright))
            uprightPlaces[node] = upright = (rect.Offset, node.Get<AnimatableButton>()?.InitScale ?? node.Scale);
        var anchor = (rect.AnchorMin.X * 2 - 1) * HalfWidth;
        var corner = side * HalfWidth;
        rect.Offset = new(corner + side * room + (anchor + upright.Offset.X - corner) * size - anchor, upright.Offset.Y * size);
        if (node.Get<AnimatableButton>() is { } button)
            button.InitScale = upright.Scale * size;
        if (node.Scale != Vector3.Zero) // hidden
            node.Scale = upright.Scale * size;
    }
}
