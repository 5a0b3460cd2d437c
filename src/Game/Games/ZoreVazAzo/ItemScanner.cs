using Activities.Products;

namespace Activities.ZoreVazAzo;

/// <summary>Beeps and counts whatever passes its light.</summary>
public sealed class ItemScanner : Component
{
    private const float PulsateDurationSeconds = 0.2f;
    private const float LaserRest = 0.35f;
    private const float PitchStep = 0.05f;

    private Tween laserTween;
    private Tween nodTween;
    private bool isSuccessScreenShown;

    public required CheckoutItemDetector ItemDetector { get; init; }

    public required ScannerScreen Screen { get; init; }

    public required SpriteRenderer Laser { get; init; }

    public int ItemsTotalCount { get; set; }

    public int ItemsScannedCount { get; private set; }

    public event Action<int>? OnItemScanned;

    public event Action? OnSuccessScreenShown;

    /// <summary>In the middle of the light.</summary>
    public Vector3 ScanTarget => ItemDetector.Node.WorldPosition;

    public static ItemScanner Add(Node scene, Vector2 foot)
    {
        var node = scene.Add("Scanner", foot.WithZ(0));
        node.Add("Plate", new(0, -0.04f, 0)).Add(new SpriteRenderer { Sprite = Art.Games.ZoreVazAzo.ScanPlate, Order = 12 });
        var head = node.Add("Head");
        head.Add("Body", new(0.34f, 3.24f, 0)).Add(new SpriteRenderer { Sprite = Art.Games.ZoreVazAzo.Scanner, Order = 13 });
        // Behind the things: red light over green grapes would turn them brown.
        var laser = node.Add("Light", new(0, 1.15f, 0)).Add(new SpriteRenderer { Sprite = Art.Games.ZoreVazAzo.Laser, Order = 14, Alpha = LaserRest });
        var screen = ScannerScreen.Add(head);
        head.Add(new BoxCollider { Size = new(3.6f, 3.6f), Offset = new(0, 4.6f) });
        head.Add(new AnimatableButton { ScaleDownMultiplier = 0.98f, ClickSound = GenericSoundName.Pop02 }).AddTriggerAction(screen.SetRandomFaceExpression);
        return node.Add(new ItemScanner { ItemDetector = CheckoutItemDetector.Add(node, new(0, 1, 0)), Laser = laser, Screen = screen });
    }

    /// <summary>Once, when everything has been counted.</summary>
    public void TryShowSuccessScreen(Action onSuccessScreenStart)
    {
        if (isSuccessScreenShown || ItemsScannedCount < ItemsTotalCount)
            return;
        isSuccessScreenShown = true;
        Screen.StartShowSuccessScreen(onSuccessScreenStart, () => OnSuccessScreenShown?.Invoke());
    }

    protected override void OnCreated() => ItemDetector.OnItemDetected += OnItemDetected;

    /// <summary>However often it comes by, it is counted once.</summary>
    private void OnItemDetected(CheckoutItem item)
    {
        if (item.CurrentItemState == StoreItemState.Scanned)
            return;
        ItemsScannedCount++;
        Screen.UpdateScreenInformation(ItemsScannedCount);
        TryPulsateLaserColor();
        nodTween.Complete();
        nodTween = Screen.Node.Parent!.PunchAngles(new(0, 0, 3), 0.4f, 5).Play();
        OnItemScanned?.Invoke(ItemsScannedCount);
        item.ChangeState(StoreItemState.Scanned);
    }

    private void TryPulsateLaserColor()
    {
        laserTween.Complete();
        laserTween = Laser.FadeTo(1, PulsateDurationSeconds, Ease.OutSine).Play(0, 2, Cycle.Yoyo);
        AudioController.TryPlaySound(SoundClip.Find("sounds/ZoreVazAzo/BeepSound"), pitch: 1 + PitchStep * (ItemsScannedCount - 1));
    }
}
