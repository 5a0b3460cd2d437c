using static Wumbles.Art.Games.ZoreVazAzo;

namespace Activities.ZoreVazAzo;

/// <summary>A key of the terminal. It answers the press itself, and a colour stays down.</summary>
public sealed class CardReaderButton : AnimatableButton
{
    private const float PulsateDurationSeconds = 0.25f;
    private const float ScaleMultiplier = 1.12f;
    private const float PressedBy = 0.18f;
    private const float LightSeconds = 0.3f;
    private const float HopHeight = 0.16f;
    private const float HopSeconds = 0.15f;
    private const int Order = 110;

    private Tween pulsateTween;
    private Tween pressTween;

    public required CardReaderButtonType ButtonType { get; init; }

    public required Node Lit { get; init; }

    public required Node Glow { get; init; }

    public bool IsPressed { get; private set; }

    public event Action<CardReaderButton>? OnButtonClicked;

    public static CardReaderButton Add(Node terminal, CardReaderButtonType type, Vector2 at, bool useShapes)
    {
        var node = terminal.Add($"{type}", at.WithZ(0));
        var middle = new Vector3(0, -0.14f, 0);
        node.Add("Off", middle).Add(new SpriteRenderer { Sprite = KeyOff, Order = Order });
        var glow = node.Add("Glow", middle);
        glow.Add(new SpriteRenderer { Sprite = KeyGlow, Order = Order + 1 });
        glow.Active = false;
        var lit = node.Add("Lit", middle);
        lit.AddParts(type switch
        {
            CardReaderButtonType.Clear => KeyClear,
            CardReaderButtonType.Submit => KeySubmit,
            _ => CardReaderHint.Of(type).Key,
        }, Order + 2);
        if (useShapes && type < CardReaderButtonType.Clear)
            lit.Part("face").Add("Shape", new Vector3(0, 0.18f, 0) - lit.Part("face").Position).Add(new SpriteRenderer { Sprite = CardReaderHint.Of(type).KeyShape, Order = Order + 3 });
        lit.Scale = Vector3.Zero;
        node.Add(new BoxCollider { Size = new(2.36f, 2.4f) });
        return node.Add(new CardReaderButton { ButtonType = type, Lit = lit, Glow = glow, IsInteractive = false, ScaleDownMultiplier = 0.96f, ClickSound = GenericSoundName.None });
    }

    /// <summary>It lights up and can be pressed.</summary>
    public void ActivateButton()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/ZoreVazAzo/CodeStep"), volume: 0.5f, pitch: Pitch);
        Lit.ScaleTo(1, LightSeconds, Ease.OutBack).Play(onDone: () => IsInteractive = true);
    }

    public override void OnPressed(PointerEvent pointer)
    {
        if (!IsInteractive || IsPressed)
            return;
        base.OnPressed(pointer);
        AudioController.TryPlaySound(SoundClip.Find("sounds/ZoreVazAzo/CodeStep"), pitch: Pitch);
        OnButtonClicked?.Invoke(this);
    }

    public void ControlButtonPress(bool isPressed)
    {
        IsPressed = isPressed;
        Glow.Active = isPressed;
        Lit.MoveYTo(isPressed ? -0.14f - PressedBy : -0.14f, 0.1f, Ease.OutQuad).Play(ref pressTween);
    }

    public void PulsateButton()
    {
        if (!pulsateTween.IsRunning)
            pulsateTween = Node.ScaleTo(ScaleMultiplier, PulsateDurationSeconds, Ease.InOutSine).Loop(Cycle.Yoyo);
    }

    public void StopPulsateButton()
    {
        pulsateTween.Stop();
        ScaleToInit(Ease.OutBack);
    }

    /// <summary>Joy runs along the keys.</summary>
    public void Cheer(float delay) => Lit.MoveYTo(Lit.Y + HopHeight, HopSeconds, Ease.OutQuad).Play(delay, 4, Cycle.Yoyo);

    private float Pitch => MathF.Pow(2, (int)ButtonType / 6f);
}
