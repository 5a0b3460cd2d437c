namespace Activities.JumpAndSpell;

/// <summary>
/// The game is upright, but most windows lie. Where they have room beside it, the arrows go there, the board hangs higher, and
/// the view comes closer.
/// </summary>
public sealed class LyingWindow : FollowsWindow
{
    private const float WidestSize = 16 / 9f;
    private const float NarrowestSize = 4 / 3f; // of windows in which everything has its place beside the field
    private const float StageWidth = 1588;
    private const float ExpandMultiplier = 1.3f; // of the board, once it lies below

    private static readonly Vector2 lyingScreen = new(1920, 1080);

    private static readonly (float Upright, float Lying) cameraSize = (9.6f, 7.714f); // upright, a virtual pixel is a hundredth of a unit, as elsewhere
    private static readonly (float Upright, float Lying) boardY = (564, 690);
    private static readonly (float Upright, float Lying) boardSize = (1, 1.11f);
    private static readonly (float Upright, float Lying) lyingBoardY = (-600, -747);
    private static readonly (float Upright, float Lying) wumbleX = (-3.54f, -4.57f);
    private static readonly (float Upright, float Lying) arrowX = (398, 853);
    private static readonly (float Upright, float Lying) arrowY = (-804, -569);
    private static readonly (float Upright, float Lying) arrowSize = (1, 1.616f);

    public required ActivityFrame Frame { get; init; }

    public required JumpAndSpellUI Arrows { get; init; }

    public required LettersBoard Board { get; init; }

    public required JumpAndSpellBackgroundController Background { get; init; }

    public required JumperCutsceneOutroObject Outro { get; init; }

    protected override void Fit()
    {
        var window = Session.Screen.WindowSize;
        var fit = window / lyingScreen;
        var size = Math.Clamp(MathF.Min(fit.X, fit.Y), 1, WidestSize); // of other games' virtual pixels
        var share = MathF.Min((size - 1) / (NarrowestSize - 1), 1);
        Frame.Camera.Size = Between(cameraSize);
        Background.Fit(share, Frame.Camera.WideView);
        Frame.EndScreen!.Stage!.Parent!.Scale = new(MathF.Min(window.X / StageWidth, window.Y / lyingScreen.Y));

        // Upright, the buttons of all games are above the board; lying, they are beside it.
        var room = Maths.Lerp(1000, 800 * size, share);
        var hanging = MathF.Min(Between(boardSize), room / Board.Width);
        Board.Places = ((Between(boardY), hanging), (Between(lyingBoardY), MathF.Min(hanging * ExpandMultiplier, 1000 * size / Board.Width)));

        if (!Outro.IsActive) // then the last letter is already there
            Outro.OutroWumbleTransform.X = Between(wumbleX);

        Put(Arrows.LeftArrowButton, -1);
        Put(Arrows.RightArrowButton, 1);

        void Put(AnimatableButton button, int side)
        {
            button.Node.Rect!.Offset = new(side * Between(arrowX), Between(arrowY));
            button.InitScale = new(Between(arrowSize));
            if (button.Node.Scale != Vector3.Zero) // hidden
                button.Node.Scale = button.InitScale;
        }

        float Between((float Upright, float Lying) values) => Maths.Lerp(values.Upright, values.Lying, share);
    }
}
