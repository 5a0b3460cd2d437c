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
    private const float ThingX = 0.5f;
    private const float ThingScale = 0.33f;
    private const int Order = 14;

    private static readonly DrawingName[] eyesSprites = [ScannerEyes1, ScannerEyes2, ScannerEyes3, ScannerEyes4, ScannerEyes5];
    private static readonly DrawingName[] mouthSprites = [ScannerMouth1, ScannerMouth2, ScannerMouth3, ScannerMouth4, ScannerMouth5];

    private Tween eyesTween;
    private Tween mouthTween;
    private Tween lowerDisplayTween;
    private Tween lowerTextTween;
    private Tween thingTween;
    private Tween faceTween;

    public required SpriteRenderer EyesRenderer { get; init; }

    public required SpriteRenderer MouthRenderer { get; init; }

    public required Label LowerText { get; init; }

    /// <summary>What it has counted last.</summary>
    public required SpriteRenderer Thing { get; init; }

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
            LowerText = node.Add("Number", new(-ThingX, 3.94f, 0)).Add(new Label { Size = 100, Weight = 200, Color = Palette.Sunny, Order = Order }),
            Thing = node.Add("Thing", new(ThingX, 3.94f, 0)).Add(new SpriteRenderer { Order = Order }),
            LowerDisplay = node.Add("Display", new(0, 3.94f, 0)).Add(new SpriteRenderer { Sprite = ScannerArrow, Order = Order }),
        });
    }

    public void UpdateScreenInformation(int itemsScanned, Sprite thing)
    {
        TryResetDisplay();
        StartSetRandomFaceExpression();
        SetTexts(itemsScanned, thing);
        TryPulsateLowerText();
    }

    public void StartShowSuccessScreen(Action onStart, Action onShown) => Run(Success(onStart, onShown));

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
        yield return Wait.Call(AnimateLowerDisplay);
        SetRandomFaceExpression();
        yield return Wait.Seconds(SuccessDelayDurationSeconds);
        onShown();
    }

    /// <summary>What was counted, and how many there are.</summary>
    private void SetTexts(int itemsScanned, Sprite thing)
    {
        LowerText.Text = $"{itemsScanned}";
        Thing.Sprite = thing;
        Thing.Node.Scale = Vector3.Zero;
        Thing.Node.ScaleTo(ThingScale, ExpressionDelayDurationSeconds, Ease.OutBack).Play(ref thingTween);
    }

    private void TryPulsateLowerText()
    {
        lowerTextTween.Complete();
        lowerTextTween = LowerText.Node.ScaleTo(TextScaleMultiplier, ExpressionDelayDurationSeconds, Ease.OutBack).Play(0, 2, Cycle.Yoyo);
    }

    /// <summary>A tick takes the number's place.</summary>
    private void AnimateLowerDisplay(Action onLowerDisplayShown) => HideLowerText(() =>
    {
        ShowLowerDisplay();
        onLowerDisplayShown();
    });

    private void HideLowerText(Action onLowerTextHidden)
    {
        lowerTextTween.Complete();
        lowerTextTween = LowerText.Node.ScaleTo(0, DefaultDurationSeconds, Ease.InBack).Play(onLowerTextHidden);
        Thing.Node.ScaleTo(0, DefaultDurationSeconds, Ease.InBack).Play(ref thingTween);
    }

    /// <summary>The arrow shows where things go.</summary>
    private void PulsateLowerDisplay() => lowerDisplayTween = Motion.Together(
        LowerDisplay.Node.ScaleTo(PulsateScaleMultiplier, DefaultDurationSeconds, Ease.OutSine),
        LowerDisplay.Node.MoveYTo(LowerDisplayTargetYPosition, DefaultDurationSeconds, Ease.OutSine)).Loop(Cycle.Yoyo);

    private void SetDisplay(Sprite? lowerDisplaySprite) => LowerDisplay.Sprite = lowerDisplaySprite;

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
