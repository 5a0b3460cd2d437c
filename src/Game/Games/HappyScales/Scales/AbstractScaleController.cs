namespace Activities.HappyScales;

/// <summary>A scale that slides in, weighs what lies on its plates, and says when they hold the target.</summary>
public abstract class AbstractScaleController : Component
{
    private const float MoveDurationSeconds = 1;
    private const float BoundsPadding = 8; // so far beyond the window's edge it waits
    private const int FireworksCount = 3;

    private Tween moveTween;

    public required IReadOnlyList<ScalePlate> ScalePlates { get; init; }

    public required Node ParticlesLocation { get; init; }

    public required ScaleFace Face { get; init; }

    public required AnimatableButton Touch { get; init; }

    /// <summary>Told the kind of scale and how many things lie on it.</summary>
    public event Action<ScaleType, int>? OnItemOnPlate;

    /// <summary>Told whether one can read the thing's weight on it, and what its plate holds now.</summary>
    public event Action<bool, int>? OnItemPlaced;

    /// <summary>Told the same.</summary>
    public event Action<bool, int>? OnItemRemoved;

    public event Action? OnTargetWeightReached;

    /// <summary>Comes as soon as the weight is right, also while something is still in a hand.</summary>
    public event Action? OnRight;

    public abstract ScaleType Type { get; }

    /// <summary>What the Wumble thinks of.</summary>
    public abstract CornerBubbleSlotData SlotData { get; }

    public int TargetWeight { get; set; }

    /// <summary>It has come to rest: what it shows, holds.</summary>
    public virtual bool HasSettled => true;

    /// <summary>Every plate holds the target, at least for now.</summary>
    public bool IsRight { get; private set; }

    public int ItemsPlacedCount => ScalePlates.Sum(plate => plate.ItemsPlacedCount);

    /// <summary>Makes these the only listeners, and lets it wait at the left.</summary>
    public virtual void Initialize(Action<ScaleType, int> onItemOnPlate, Action<bool, int> onItemPlaced, Action<bool, int> onItemRemoved, Action onTargetWeightReached)
    {
        OnItemOnPlate = onItemOnPlate;
        OnItemPlaced = onItemPlaced;
        OnItemRemoved = onItemRemoved;
        OnTargetWeightReached = onTargetWeightReached;
        Node.X = Session.MainCamera!.Outside(Direction.Left, 2 * BoundsPadding);
    }

    public void MoveScaleToCenter(bool moveInstantly = false, Action? onMoveCompleted = null) => MoveScaleToTarget(0, moveInstantly, onMoveCompleted);

    public void MoveScaleOffScreen(bool moveInstantly = false, Action? onMoveCompleted = null) =>
        MoveScaleToTarget(Session.MainCamera!.Outside(Direction.Right, 2 * BoundsPadding), moveInstantly, onMoveCompleted);

    protected override void OnCreated()
    {
        foreach (var plate in ScalePlates)
        {
            plate.OnCaught += Startle;
            plate.OnPlateWeightUpdated += (side, weight) =>
            {
                IsRight = ScalePlates.All(each => each.CurrentWeight == TargetWeight);
                OnPlateWeightUpdated(side, weight);
                if (IsRight)
                    OnRight?.Invoke();
            };
            plate.OnItemPlaced += NotifyItemPlaced;
            plate.OnItemRemoved += NotifyItemRemoved;
        }
        Touch.OnClick += Giggle;
    }

    protected abstract void OnPlateWeightUpdated(Direction side, int plateWeight);

    /// <summary>Something was let go on it.</summary>
    protected virtual void Startle() => Face.Gape();

    /// <summary>It has a face, so children touch it.</summary>
    private void Giggle()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Hop"), volume: 0.5f, pitch: 0.8f);
        Face.Giggle();
    }

    /// <summary>It is right, and nothing is in a hand or in the air that could still change that.</summary>
    public virtual void OnTargetWeightReach()
    {
        Face.Laugh();
        for (var i = 0; i < FireworksCount; i++)
        {
            var place = ParticlesLocation.WorldPosition + new Vector3((i - 1) * 2.6f, i == 1 ? 0.8f : 0, 0);
            Motion.Sequence(Motion.Pause(i * 0.2f), Motion.Of(0, Ease.Linear, _ => ParticlesPlayer.PlayParticlesSimple(Effects.Fireworks with { Order = 5 }, place), Node)).Play();
        }
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Fireworks);
        OnTargetWeightReached?.Invoke();
    }

    private void MoveScaleToTarget(float x, bool moveInstantly, Action? onMoveCompleted)
    {
        if (moveInstantly)
        {
            moveTween.Stop();
            Node.X = x;
            onMoveCompleted?.Invoke();
            return;
        }
        AudioController.TryPlaySound(SoundClip.Find("sounds/HappyScales/ScaleSlide"));
        Node.MoveXTo(x, MoveDurationSeconds, Ease.OutSine).Play(ref moveTween, onMoveCompleted);
    }

    private void NotifyItemPlaced(bool hasNumber, int plateWeight)
    {
        OnItemPlaced?.Invoke(hasNumber, plateWeight);
        OnItemOnPlate?.Invoke(Type, ItemsPlacedCount);
    }

    private void NotifyItemRemoved(bool hasNumber, int plateWeight) => OnItemRemoved?.Invoke(hasNumber, plateWeight);
}
