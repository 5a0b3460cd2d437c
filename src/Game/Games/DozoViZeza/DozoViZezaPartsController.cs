namespace Activities.DozoViZeza;

/// <summary>Guest after guest steps up, wishes and is served; then they feast.</summary>
public sealed class DozoViZezaPartsController : BasePartsController<ActivityPartBase<DozoViZezaPartNames>, DozoViZezaPartNames>
{
    public required ContainersController ContainersController { get; init; }

    public required QueueController QueueController { get; init; }

    public required WishBubble WishBubble { get; init; }

    public required Plate Plate { get; init; }

    /// <summary>Of all guests, in their order: what each has on its plate in the end.</summary>
    public IReadOnlyList<Wish> Wishes { get; private set; } = [];

    /// <summary>Each guest finds other foods in the bowls, and all want as many of the first one, of the second and so on.</summary>
    public void InitializePartIngredients(DozoViZezaDifficultyData level)
    {
        var amounts = level.GenerateRandomNumberOfEachIngredient(level.NumberOfContainers, Session.Random);
        var menu = Food.Choose(level.NumberOfContainers, Session.Random);
        var wishes = new List<Wish>();
        for (var guest = 0; guest < level.NumberOfWumbles; guest++)
        {
            wishes.Add(Wish.Draw(menu, amounts, level.MinNumberOfDifferentIngredients, Session.Random));
            menu = Food.ChooseOthers(menu, Session.Random);
        }
        Wishes = wishes;
    }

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

    protected override void HandlePartCompleted(ActivityPartBase<DozoViZezaPartNames> part)
    {
        base.HandlePartCompleted(part);
        if (part is ServeWumblePart)
            ContainersController.ClearContainers();
    }

    private IEnumerator<Wait?> StartNextServeWumblePart(ServeWumblePart part)
    {
        WishBubble.ResetAndHide(InitializeWishBubble);
        if (!IsFirstPart) // who was there at the opening
            yield return Wait.For(QueueController.ShiftQueue(Plate));
        ContinueServingPartInitialization(part);
    }

    private void InitializeWishBubble() => WishBubble.Initialize(Wishes[CurrentPartIndex]);

    /// <summary>Its guest stands at the counter.</summary>
    private void ContinueServingPartInitialization(ServeWumblePart part)
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/DozoViZeza/OrderBell"));
        WishBubble.Show(() =>
        {
            Plate.Wish = Wishes[CurrentPartIndex];
            ContainersController.InitializeFood(Plate.Wish.Menu);
            part.Hint.NoteProgress(); // there was nothing to do before
        });
    }

    private void StartFeastPart(FeastPart feast)
    {
        WishBubble.ResetAndHide();
        feast.SetupData(Wishes);
        Run(feast.StartFeastSequence());
    }
}
