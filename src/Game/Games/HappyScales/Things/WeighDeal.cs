namespace Activities.HappyScales;

/// <summary>What lies before a scale, and the weight that each of its plates shall hold.</summary>
public sealed record WeighDeal(IReadOnlyList<WeighItemData> Items, int TargetWeight)
{
    private const int DigitalItemsMin = 2;
    private const int HighestTarget = 20; // as far as children of this age count
    private const int Tries = 200;

    /// <summary>The target is what some of the things weigh together, never all of them.</summary>
    public static WeighDeal ForDigitalScale(IReadOnlyList<WeighItemData> available, int count, Random random)
    {
        var pool = available.ToList();
        List<WeighItemData> items = [];
        while (items.Count < count && pool.Count > 0)
            items.Add(Draw(pool, random));
        var chosen = items.ToArray();
        random.Shuffle(chosen);
        var target = chosen.Take(DigitalItemsMin).Sum(item => item.Weight);
        foreach (var item in chosen.Take(DigitalItemsMin..random.Next(DigitalItemsMin, Math.Max(count, DigitalItemsMin + 1))))
        {
            if (target + item.Weight <= HighestTarget)
                target += item.Weight;
        }
        return new(items, target);
    }

    /// <summary>
    /// Some things, and others that make up for them. A child sees only the beam: so there is just one way to make it level,
    /// and everything is needed for it.
    /// </summary>
    public static WeighDeal ForBalancingScale(IReadOnlyList<WeighItemData> available, int toWeigh, Random random)
    {
        WeighDeal? pair = null; // one against one is no task, except where all weigh the same
        for (var count = toWeigh; count > 0; count--)
        {
            for (var i = 0; i < Tries; i++)
            {
                if (TryBalance(available, count, random) is not { } deal)
                    continue;
                if (deal.Items.Count > 2)
                    return deal;
                pair ??= deal;
            }
        }
        if (pair != null)
            return pair;
        throw new InvalidOperationException($"No two of these {available.Count} things weigh the same, and none weighs as much as others together.");
    }

    /// <summary>Whether the beam is level only when both plates hold the target.</summary>
    public static bool HasOneBalance(IReadOnlyList<int> weights, int target)
    {
        return !Reaches(0, 0, 0);

        // Each thing lies on the left, on the right or on the ground.
        bool Reaches(int next, int left, int right)
        {
            if (next == weights.Count)
                return left == right && left > 0 && left != target;
            return Reaches(next + 1, left, right) || Reaches(next + 1, left + weights[next], right) || Reaches(next + 1, left, right + weights[next]);
        }
    }

    private static WeighDeal? TryBalance(IReadOnlyList<WeighItemData> available, int toWeigh, Random random)
    {
        var pool = available.ToList();
        List<WeighItemData> items = [];
        while (items.Count < toWeigh && pool.Count > 0)
            items.Add(Draw(pool, random));
        var target = items.Sum(item => item.Weight);
        for (var missing = target; missing > 0;)
        {
            var fitting = pool.FindAll(item => item.Weight <= missing);
            if (fitting.Count == 0)
                return null;
            var item = fitting[random.Next(fitting.Count)];
            Take(pool, item);
            items.Add(item);
            missing -= item.Weight;
        }
        return items.Count <= WeighItemsManager.Places && HasOneBalance([.. items.Select(item => item.Weight)], target) ? new(items, target) : null;
    }

    private static WeighItemData Draw(List<WeighItemData> pool, Random random)
    {
        var item = pool[random.Next(pool.Count)];
        Take(pool, item);
        return item;
    }

    // Apples there are many, but no child has a twin, whatever they weigh.
    private static void Take(List<WeighItemData> pool, WeighItemData item)
    {
        if (item.ItemType.IsSpineItem())
            pool.RemoveAll(other => other.SkinPath == item.SkinPath);
    }
}
