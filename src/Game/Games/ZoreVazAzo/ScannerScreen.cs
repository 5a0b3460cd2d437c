using static Wumbles.Art.Games.ZoreVazAzo;

namespace Activities.ZoreVazAzo;

/// <summary>The scanner's face, and the number that it has counted to.</summary>
public sealed class ScannerScreen : Component
{
    private const float ExpressionScaleDurationSeconds = 0.15f;
    private const float DefaultScaleMultiplier = 1.25f;
    private const float ExpressionDelayDurationSeconds = 0.25f;
    private const float SuccessDelayDurationSeconds = 1.25f;
    private const float DefaultDurationSeconds = 0.5f;
    private const float LowerDisplayTargetYPosition = 3.8f;
    private const float PulsateScaleMultiplier = 1.05f;
    private const float TextScaleMultiplier = 1.35f;
    private const int Order = 14;

    private static readonly DrawingName[] eyesSprites = [ScannerEyes1, ScannerEyes2, ScannerEyes3, ScannerEyes4, ScannerEyes5];
    private static readonly DrawingName[] mouthSprites = [ScannerMouth1, ScannerMouth2, ScannerMouth3, ScannerMouth4, ScannerMouth5];

    private Tween eyesTween;
    private Tween mouthTween;
    private Tween lowerDisplayTween;
    private Tween lowerTextTween;
    private Tween faceTween;

    public required SpriteRenderer EyesRenderer { get; init; }

    public required SpriteRenderer MouthRenderer { get; init; }

    public required Label LowerText { get; init; }

    /// <summary>An arrow until the first beep, a tick after the last.</summary>
    public required SpriteRenderer LowerDisplay { get; init; }

    public static IEnumerable<Sprite> Pictures => [.. eyesSprites.Select(name => (Sprite)name), .. mouthSprites.Select(name => (Sprite)name), ScannerCheck];

    public static ScannerScreen Add(Node head)
    {
        var node = head.Add("Screen");
        return node.Add(new ScannerScreen
        {
            EyesRenderer = node.Add("Eyes", new(0, 5.5f, 0)).Add(new SpriteRenderer { Sprite = head.Session.Random.Pick(eyesSprites), Order = Order }),
            MouthRenderer = node.Add("Mouth", new(0, 5.02f, 0)).Add(new SpriteRenderer { Sprite = head.Session.Random.Pick(mouthSprites), Order = Order }),
            LowerText = node.Add("Number", new(0, 3.94f, 0)).Add(new Label { Size = 100, Weight = 200, Color = Palette.Sunny, Order = Order }),
            LowerDisplay = node.Add("Display", new(0, 3.94f, 0)).Add(new SpriteRenderer { Sprite = ScannerArrow, Order = Order }),
        });
    }

    public void UpdateScreenInformation(int itemsScanned)
    {
        TryResetDisplay();
        StartSetRandomFaceExpression();
        LowerText.Text = $"{itemsScanned}"; // alone: "4" beside a cheese would be four cheeses
        TryPulsateLowerText();
    }

    public void StartShowSuccessScreen(Action onStart, Action onShown) => Run(Success(onStart, onShown));

    /// <param name="lowerDisplaySprite">In the number's place; null for none.</param>
    public void SetDisplay(Sprite? lowerDisplaySprite) => LowerDisplay.Sprite = lowerDisplaySprite;

    public void SetRandomFaceExpression()
    {
        EyesRenderer.Sprite = Session.Random.Pick(eyesSprites);
        MouthRenderer.Sprite = Session.Random.Pick(mouthSprites);
        TryAnimateFaceExpression();
    }

    protected override void OnCreated() => PulsateLowerDisplay();

    private IEnumerator<Wait?> Success(Action onStart, Action onShown)
    {
        yield return Wait.Seconds(SuccessDelayDurationSeconds);
        onStart();
        AnimateLowerDisplay();
        SetRandomFaceExpression();
        yield return Wait.Seconds(SuccessDelayDurationSeconds);
        onShown();
    }

    private void TryPulsateLowerText()
    {
        lowerTextTween.Complete();
        lowerTextTween = LowerText.Node.ScaleTo(TextScaleMultiplier, ExpressionDelayDurationSeconds, Ease.OutBack).Play(0, 2, Cycle.Yoyo);
    }

    /// <summary>A tick takes the number's place.</summary>
    private void AnimateLowerDisplay() => HideLowerText(ShowLowerDisplay);

    private void HideLowerText(Action onLowerTextHidden)
    {
        lowerTextTween.Complete();
        lowerTextTween = LowerText.Node.ScaleTo(0, DefaultDurationSeconds, Ease.InBack).Play(onLowerTextHidden);
    }

    /// <summary>The arrow shows where things go.</summary>
    private void PulsateLowerDisplay() => lowerDisplayTween = Motion.Together(
        LowerDisplay.Node.ScaleTo(PulsateScaleMultiplier, DefaultDurationSeconds, Ease.OutSine),
        LowerDisplay.Node.MoveYTo(LowerDisplayTargetYPosition, DefaultDurationSeconds, Ease.OutSine)).Loop(Cycle.Yoyo);

    private void TryResetDisplay()
    {
        lowerDisplayTween.Stop();
        SetDisplay(null);
    }

    private void ShowLowerDisplay()
    {
        SetDisplay(ScannerCheck);
        LowerDisplay.Node.Scale = Vector3.Zero;
        LowerDisplay.Node.ScaleTo(DefaultScaleMultiplier, ExpressionDelayDurationSeconds, Ease.OutBack).Play();
    }

    private void StartSetRandomFaceExpression() => Motion.Pause(ExpressionDelayDurationSeconds).Play(ref faceTween, SetRandomFaceExpression);

    private void TryAnimateFaceExpression()
    {
        Pulse(EyesRenderer.Node, ref eyesTween);
        Pulse(MouthRenderer.Node, ref mouthTween);
    }

    private static void Pulse(Node node, ref Tween tween)
    {
        tween.Complete();
        tween = node.ScaleTo(DefaultScaleMultiplier, ExpressionScaleDurationSeconds, Ease.OutSine).Play(0, 2, Cycle.Yoyo);
    }
}
