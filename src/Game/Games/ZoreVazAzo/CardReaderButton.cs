using static Wumbles.Art.Games.ZoreVazAzo;

namespace Activities.ZoreVazAzo;

/// <summary>A key of the terminal. It answers the press itself, and a colour stays down.</summary>
public sealed class CardReaderButton : AnimatableButton
{
    private const float PulsateDurationSeconds = 0.25f;
    private const float ScaleMultiplier = 1.3f;
    private const float PressedBy = 0.18f;
    private const float LightSeconds = 0.3f;
    private const float HopHeight = 0.16f;
    private const float HopSeconds = 0.15f;
    private const float LightScale = 1.55f;
    private const float AsleepAlpha = 0.35f;
    private const int Order = 110;

    private Tween pulsateTween;
    private Tween pressTween;
    private Tween wiggleTween;

    public required CardReaderButtonType ButtonType { get; init; }

    public required Node Lit { get; init; }

    /// <summary>The hollow above a colour that is pressed, or a light behind another key whose turn has come.</summary>
    public required Node Highlight { get; init; }

    public bool IsPressed { get; private set; }

    /// <summary>It only looks so: nobody shall take a green key for one of the code.</summary>
    public bool IsAsleep
    {
        get;
        set
        {
            field = value;
            foreach (var part in Lit.Children)
            {
                var isIcon = part.Name == "icon";
                part.Active = isIcon || !value;
                part.Get<SpriteRenderer>()!.Alpha = value ? AsleepAlpha : 1;
            }
        }
    }

    public event Action<CardReaderButton>? OnButtonClicked;

    public static CardReaderButton Add(Node terminal, CardReaderButtonType type, Vector2 at)
    {
        var node = terminal.Add($"{type}", at.WithZ(0));
        var middle = new Vector3(0, -0.14f, 0);
        node.Add("Off", middle).Add(new SpriteRenderer { Sprite = KeyOff, Order = Order });
        var highlight = node.Add("Highlight", middle);
        var isColor = type < CardReaderButtonType.Clear;
        highlight.Add(new SpriteRenderer { Sprite = isColor ? KeyHollow : CodeNext, Order = Order + 1 });
        highlight.Scale = new(isColor ? 1 : LightScale);
        highlight.Active = false;
        var lit = node.Add("Lit", middle);
        lit.AddParts(type switch
        {
            CardReaderButtonType.Clear => KeyClear,
            CardReaderButtonType.Submit => KeySubmit,
            _ => CardReaderHintsDataset.Of(type).ColorSprite,
        }, Order + 2);
        if (isColor) // not every child tells red from green
            lit.Part("face").Add("Shape", new Vector3(0, 0.18f, 0) - lit.Part("face").Position).Add(new SpriteRenderer { Sprite = CardReaderHintsDataset.Of(type).ShapeSprite, Order = Order + 3 });
        lit.Scale = Vector3.Zero;
        node.Add(new BoxCollider { Size = new(2.48f, 2.62f), Offset = middle.XY() }); // up to its neighbours
        return node.Add(new CardReaderButton { ButtonType = type, Lit = lit, Highlight = highlight, IsInteractive = false, ScaleDownMultiplier = 0.96f, ClickSound = GenericSoundName.None });
    }

    /// <summary>It lights up and can be pressed.</summary>
    public void ActivateButton()
    {
        Beep(volume: 0.5f);
        Lit.ScaleTo(1, LightSeconds, Ease.OutBack).Play(onDone: () => IsInteractive = true);
    }

    public override void OnPressed(PointerEvent pointer)
    {
        if (!IsInteractive)
            return;
        if (IsPressed)
        {
            wiggleTween.Complete();
            wiggleTween = Lit.PunchAngles(new(0, 0, 4), 0.3f, 6).Play();
            return;
        }
        base.OnPressed(pointer);
        OnButtonClicked?.Invoke(this);
    }

    public override void PlayPointerDownSound() => Beep();

    public void ControlButtonPress(bool isPressed)
    {
        IsPressed = isPressed;
        Highlight.Active = isPressed;
        Lit.MoveYTo(isPressed ? -0.14f - PressedBy : -0.14f, 0.1f, Ease.OutQuad).Play(ref pressTween);
    }

    /// <summary>Up again, and as large as it was.</summary>
    public void ResetButton()
    {
        ControlButtonPress(false);
        ScaleToInit(Ease.OutBack);
    }

    /// <summary>It is useful now.</summary>
    public void TryPulsateButton()
    {
        Highlight.Active = true;
        if (!pulsateTween.IsRunning)
            pulsateTween = Node.ScaleTo(ScaleMultiplier, PulsateDurationSeconds, Ease.OutSine).Loop(Cycle.Yoyo);
    }

    public void StopPulsateButton()
    {
        pulsateTween.Stop();
        ResetButton();
    }

    /// <summary>Joy runs along the keys.</summary>
    public void Cheer(float delay) => Lit.MoveYTo(Lit.Y + HopHeight, HopSeconds, Ease.OutQuad).Play(delay, 4, Cycle.Yoyo);

    /// <summary>Each key has its own note.</summary>
    private void Beep(float volume = 1) => AudioController.TryPlaySound(SoundClip.Find("sounds/ZoreVazAzo/CodeStep"), volume: volume, pitch: MathF.Pow(2, (int)ButtonType / 6f));
}
