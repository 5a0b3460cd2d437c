namespace Activities.DozoViZeza;

/// <summary>Guest after guest steps up, wishes and is served; then they feast.</summary>
public sealed class DozoViZezaPartsController : BasePartsController<ActivityPartBase<DozoViZezaPartNames>, DozoViZezaPartNames>
{
    public required ContainersController ContainersController { get; init; }

    public required QueueController QueueController { get; init; }

    public required WishBubble WishBubble { get; init; }

    public required Plate Plate { get; init; }

    /// <summary>Of all guests so far, in their order: what each has on its plate in the end.</summary>
    public List<Wish> Wishes { get; } = [];

    /// <summary>One for each guest, and the feast.</summary>
    public void CreateParts(FeastPart feast)
    {
        for (var guest = 0; guest < QueueController.SpawnedWumbles.Count; guest++)
        {
            ActivityParts.Add(Node.Add(new ServeWumblePart
            {
                Topic = guest < DozoViZezaData.FeastTopic ? guest : guest + 1,
                PlateRef = Plate,
                WishBubble = WishBubble,
                ContainersController = ContainersController,
                QueueController = QueueController,
            }));
        }
        ActivityParts.Add(feast);
    }

    protected override bool TryStartNextPart()
    {
        if (CurrentSelectedPart is ServeWumblePart part)
            Run(StartNextServeWumblePart(part));
        else if (CurrentSelectedPart is FeastPart feast)
            StartFeastPart(feast);
        return base.TryStartNextPart();
    }

    private IEnumerator<Wait?> StartNextServeWumblePart(ServeWumblePart part)
    {
        InitializePartIngredients();
        WishBubble.ResetAndHide(InitializeWishBubble);
        if (!IsFirstPart) // who was there at the opening
            yield return Wait.For(QueueController.ShiftQueue(Plate));
        ContinueServingPartInitialization();
        part.Hint.NoteProgress(); // there was nothing to do before
    }

    /// <summary>Its guest stands at the counter.</summary>
    private void ContinueServingPartInitialization()
    {
        Plate.Wish = Wishes[^1];
        WishBubble.Show();
        ContainersController.InitializeFood(); // at once: no tap is in vain
        AudioController.TryPlaySound(SoundClip.Find("sounds/DozoViZeza/OrderBell"));
    }

    private void StartFeastPart(FeastPart feast)
    {
        WishBubble.ResetAndHide();
        feast.SetupData(Wishes);
        Run(feast.StartFeastSequence());
    }

    private void InitializePartIngredients()
    {
        var foods = ContainersController.SpawnedContainers.Select(static container => container.Food).ToArray();
        Wishes.Add(Wish.Draw(foods, (DozoViZezaDifficultyData)DifficultyData!, Session.Random, Wishes.LastOrDefault()));
    }

    private void InitializeWishBubble() => WishBubble.Initialize(Wishes[^1]);
}
