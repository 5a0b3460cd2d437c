/*
 * Deals a shuffled bag by index and refills it on the call after its last value went out.
 */
namespace Utility;

/// <summary>Deals values like cards: each once in a round, and never the same twice in a row.</summary>
public sealed class RandomEnumValueCycleSampler<T> where T : struct
{
    private readonly T[] all = [];
    private readonly Random rng = Session.Current.Random;
    private readonly List<T> bag = [];
    private int bagIndex;
    private T? last;

    /// <summary>
    /// Null or empty values are logged and leave nothing to deal, so Next then returns the default
    /// of T.
    /// </summary>
    public RandomEnumValueCycleSampler(IReadOnlyList<T>? values, int? seed = null)
    {
        if (values is not { Count: > 0 })
        {
            Log.Error("RandomEnumValueCycleSampler: values list is null or empty");
            return;
        }
        all = [.. values];
        if (seed is { } given)
            rng = new Random(given);
        Refill();
    }

    public T Next()
    {
        if (all.Length == 0)
            return default;
        if (bagIndex >= bag.Count)
            Refill();
        last = bag[bagIndex++];
        return last.Value;
    }

    private void Refill()
    {
        bag.Clear();
        bag.AddRange(all);
        bag.Shuffle(rng);
        // With distinct values only the seam between rounds can repeat: if C came last and the new
        // bag is C A B, C changes places with A or B. A single value has no partner and does
        // repeat.
        if (last is { } before && EqualityComparer<T>.Default.Equals(bag[0], before) && bag.Count > 1)
        {
            var other = rng.Next(1, bag.Count);
            (bag[0], bag[other]) = (bag[other], bag[0]);
        }
        bagIndex = 0;
    }
}
