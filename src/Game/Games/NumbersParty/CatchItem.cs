using Activities.Toolkit;

namespace Activities.NumbersParty;

/// <summary>Something with a Wumble in it that wants to be tapped.</summary>
public abstract class CatchItem : TouchButton
{
    /// <summary>Of a Wumble: nearer than up in the air.</summary>
    protected const float SizeOnGround = 1.15f;

    private const float ParticlesScaleMultiplier = 1.5f;
    private const float BeckonStrength = 1.12f;
    private const int BeckonCycles = 4;
    private const float BeckonSeconds = 0.15f;
    private const float LeavingSpeed = 9; // world units a second
    private const float Width = 3;

    private Action? onBehaviourFinished;
    private ItemVisualData? visual;
    private bool hideItem;

    protected Tween MoveTween { get; set; }

    public required CatchWumbleAnimator WumbleAnimator { get; init; }

    /// <summary>Behind and before the Wumble.</summary>
    public required SpriteRenderer BackRenderer { get; init; }

    public required SpriteRenderer FrontRenderer { get; init; }

    public required BoxCollider BoxCollider { get; init; }

    public IReadOnlyList<SoundClip> BurstSounds { get; set; } = [];

    public Vector3 ItemSpritePosition => FrontRenderer.Node.WorldPosition;

    /// <summary>A hidden one was caught: only its Wumble is left.</summary>
    public bool HideItem
    {
        get => hideItem;
        set
        {
            hideItem = value;
            IsInteractive = !value;
            FrontRenderer.IsEnabled = BackRenderer.IsEnabled = !value;
            BoxCollider.IsEnabled = !value;
        }
    }

    public abstract bool IsBusy { get; }

    public abstract void BeginBehaviour();

    /// <summary>Each kind of item has states of its own and refuses those of another one.</summary>
    public abstract void ChangeState<TState>(TState state) where TState : struct, Enum;

    public virtual void TryInitialize(ItemVisualData? visual, WumbleSkins skin, Vector3 initialPosition, Action onItemClick, Action onBehaviourFinished)
    {
        if (visual == null)
        {
            Log.Warning("No sprite provided. Skipping initialization");
            return;
        }
        this.visual = visual;
        this.onBehaviourFinished = onBehaviourFinished;
        var drawings = Session.Current.Get<Drawings>();
        Show(BackRenderer, drawings.Sprite(visual.Wrapper, "back"));
        Show(FrontRenderer, drawings.Sprite(visual.Wrapper, "front"));
        BoxCollider.Size = FrontRenderer.Bounds.Size;
        BoxCollider.Offset = FrontRenderer.Node.Position.XY();
        WumbleAnimator.SetSkin(skin);
        Node.Position = initialPosition;
        OnClick += onItemClick;
    }

    public override void ListPictures(PictureNeeds needs)
    {
        base.ListPictures(needs);
        if (visual != null)
            PartyEffects.Pieces(visual.Burst).Effect.ListPictures(needs);
    }

    public override void Click()
    {
        HideItem = true;
        base.Click();
        PlayItemParticles();
    }

    /// <summary>Wants to be tapped.</summary>
    public void Beckon()
    {
        Pulsate(BeckonStrength, BeckonCycles, BeckonSeconds);
        WumbleAnimator.Wave();
    }

    public void Dance()
    {
        if (!IsBusy)
            WumbleAnimator.Dance();
    }

    /// <summary>The party goes on elsewhere: the Wumble runs off to the nearer side.</summary>
    public void Leave()
    {
        var direction = Node.X < 0 ? Direction.Left : Direction.Right;
        var target = Session.MainCamera!.Outside(direction, Width);
        if (!IsBusy)
            WumbleAnimator.Run(direction);
        MoveTween.Stop();
        MoveTween = Node.MoveXTo(target, MathF.Abs(target - Node.X) / LeavingSpeed, Ease.InQuad).Play();
    }

    public void TryPlayWumbleSuccessAnimation()
    {
        if (!IsBusy && Node.ActiveInTree)
            WumbleAnimator.PlaySuccessAnimation();
    }

    protected void NotifyBehaviourFinished() => onBehaviourFinished?.Invoke();

    /// <summary>A group keeps its place in the drawing that it was taken from.</summary>
    private static void Show(SpriteRenderer renderer, Sprite sprite)
    {
        renderer.Sprite = sprite;
        renderer.Node.Position = (sprite.Offset / Sprite.PixelsPerUnit).WithZ(renderer.Node.Z);
    }

    private void PlayItemParticles()
    {
        AudioController.TryPlayRandomSound(BurstSounds);
        if (visual == null)
            return;
        var parent = Node.Parent;
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, ItemSpritePosition, visual.ParticlesColor, ParticlesScaleMultiplier, parent);
        ParticlesPlayer.PlayParticlesSimple(PartyEffects.Pieces(visual.Burst), ItemSpritePosition, parent);
    }
}
