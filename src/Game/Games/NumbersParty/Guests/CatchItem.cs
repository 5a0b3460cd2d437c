using Activities.Toolkit;

namespace Activities.NumbersParty;

/// <summary>Something with a Wumble in it that wants to be tapped.</summary>
public abstract class CatchItem : TouchButton
{
    private const float ParticlesScaleMultiplier = 1.5f;
    private const float BeckonStrength = 1.12f;
    private const int BeckonCycles = 4;
    private const float BeckonSeconds = 0.15f;
    private const int InFrontOfAll = 1;

    private ItemVisualData? visual;
    private bool hideItem;

    protected Tween MoveTween { get; set; }

    public required CatchWumbleAnimator WumbleAnimator { get; init; }

    /// <summary>Behind and before the Wumble.</summary>
    public required SpriteRenderer BackRenderer { get; init; }

    public required SpriteRenderer FrontRenderer { get; init; }

    public required BoxCollider BoxCollider { get; init; }

    /// <summary>Draws it as one.</summary>
    public required TreeRenderer Layer { get; init; }

    /// <summary>Where its Wumble comes down when it is caught.</summary>
    public Vector3 Landing { get; set; }

    /// <summary>Until then.</summary>
    protected Vector3 HangingPlace { get; set; }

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

    /// <summary>It hangs or stands where it was to go.</summary>
    public event Action? OnBehaviourFinished;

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
        OnBehaviourFinished = onBehaviourFinished;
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

    /// <param name="isAloud">Otherwise it is glad in silence: a number is being said.</param>
    public void TryPlayWumbleSuccessAnimation(bool isAloud = false)
    {
        if (IsBusy || !Node.ActiveInTree)
            return;
        if (isAloud)
            WumbleAnimator.SpineController.Unmute();
        else
            WumbleAnimator.SpineController.Mute();
        WumbleAnimator.PlaySuccessAnimation();
    }

    protected void Land(float hopHeight, float seconds, Action onLanded)
    {
        Node.Angle = 0;
        Layer.Order = InFrontOfAll;
        MoveTween.Stop();
        MoveTween = Node.HopTo(Landing + new Vector3(0, CatchItemTemplate.FeetBelowMiddle * InitScale.Y, 0), hopHeight, seconds, Ease.InOutSine).Play(onLanded);
    }

    protected void NotifyBehaviourFinished() => OnBehaviourFinished?.Invoke();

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
