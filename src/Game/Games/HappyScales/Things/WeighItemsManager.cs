namespace Activities.HappyScales;

/// <summary>The things of one part: strewn over the table when it begins, gone when it is over.</summary>
public sealed class WeighItemsManager : Component
{
    /// <summary>How many things the table has room for.</summary>
    public const int Places = 6;

    private const float RevealSeconds = 0.6f;
    private const float ScaleDurationSeconds = 0.3f; // when they go

    private ScaleItems scaleItems = null!;

    public int ScaleTargetWeight => scaleItems.ScaleTargetWeight;

    public IReadOnlyList<WeighItem> Items => scaleItems.Items;

    /// <summary>Nothing is in a hand or in the air.</summary>
    public bool AreAtRest => Items.All(static item => item.IsAtRest);

    /// <summary>All have appeared, and none still falls or flies.</summary>
    public bool HaveLanded => Items.All(static item => item is { IsInteractive: true, IsPhysicsEnabled: false });

    public void Initialize(WeighItemsCreator creator, AbstractScaleController scale, Action<bool, int> onItemPointerDown)
    {
        scaleItems = creator.TryCreateItems(scale, Node, onItemPointerDown);
        foreach (var item in Items)
            item.OnGrounded += MakeRoom;
    }

    public void TryRevealItems()
    {
        WeighItem[] things = [.. Items.OrderBy(static item => item.Weight)]; // in a row from small to large, one can compare
        var places = PositionItems(things);
        for (var i = 0; i < things.Length; i++)
        {
            things[i].IsSwitching = false;
            things[i].EnableItem(new(places[i], StandingRoom.Table.Y + 0.2f + i % 2 * 0.35f));
            things[i].Show(RevealSeconds);
        }
    }

    public void HoldStill()
    {
        foreach (var item in Items)
            item.IsInteractive = false;
    }

    public void TryHideItems()
    {
        foreach (var item in Items)
        {
            item.IsSwitching = true;
            item.Hide(ScaleDurationSeconds);
        }
    }

    public void TryPlaySpineItemsWinAnimation()
    {
        foreach (var item in Items)
            item.PlayWinAnimation();
    }

    private static float[] PositionItems(WeighItem[] things)
    {
        var step = StandingRoom.Table.Width / things.Length;
        return Share([.. things.Select((item, i) => (StandingRoom.Table.X + (i + 0.5f) * step + item.Session.Random.Range(-0.1f, 0.1f), item.Width))]);
    }

    private void MakeRoom()
    {
        WeighItem[] standing = [.. Items.Where(static item => item.IsAtRest && item.CurrentItemState is WeighItemState.Enabled or WeighItemState.NotOnScale).OrderBy(static item => item.Node.X)];
        var places = Share([.. standing.Select(static item => (item.Node.X, item.Width))]);
        for (var i = 0; i < standing.Length; i++)
            standing[i].MoveAside(places[i]);
    }

    private static float[] Share(IReadOnlyList<(float X, float Width)> things) => StandingRoom.Share(things, StandingRoom.Table.X, StandingRoom.Table.Right);
}
