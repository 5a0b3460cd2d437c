/*
 * Tests the arithmetic behind the scales without opening a scene. For each difficulty it deals
 * many tasks for the digital and the balancing scale, checks that the target can be reached, and
 * follows WeighingHelp from a random start to the end. A table of small examples shows which sets
 * of weights let the beam be level too early.
 */
using Activities.HappyScales;

namespace Wumbles.Game.Tests.Games;

public sealed class HappyScalesTests : GameTest
{
    /// <summary>Thousands of deals: each can be solved, and the beam is level in no other way.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void EveryTaskCanBeSolvedAndTheBeamTellsTheTruth(int step)
    {
        var difficulty = (HappyScalesDifficultyData)HappyScalesData.Create().DifficultyDataset!.DifficultyData[step];
        // Seeded with the step, so a deal that fails comes again in the next run.
        var random = new Random(step);
        foreach (var kind in difficulty.AvailableItemTypes.Select(type => type.WeighItemName))
        {
            WeighItemData[] available = [.. new WeighItemsDataset().ItemsData.Where(item => item.ItemType == kind && item.Weight >= difficulty.ItemMinWeight && item.Weight <= difficulty.ItemMaxWeight)];
            for (var i = 0; i < 500; i++)
            {
                var digital = WeighDeal.ForDigitalScale(available, difficulty.DigitalScaleItemsCount, random);
                Assert.Contains(digital.TargetWeight, Sums(digital));
                var balance = WeighDeal.ForBalancingScale(available, difficulty.BalancingScaleItemsToWeigh, random);
                // Both plates have to hold the target, and nothing may be left over: things worth
                // 14 in all need a target of 7.
                Assert.Equal(2 * balance.TargetWeight, balance.Items.Sum(item => item.Weight));
                Assert.Contains(balance.TargetWeight, Sums(balance));
                FollowHelp(digital, plates: 1, random);
                FollowHelp(balance, plates: 2, random);
            }
        }
    }

    /// <summary>However the things were strewn about, the help leads to the end in as many steps as there are things.</summary>
    private static void FollowHelp(WeighDeal deal, int plates, Random random)
    {
        int[] weights = [.. deal.Items.Select(static item => item.Weight)];
        // The upper bound is exclusive, so with two plates a thing starts on the table, on plate 0
        // or on plate 1.
        int[] places = [.. weights.Select(_ => random.Next(WeighingHelp.Table, plates))];
        for (var steps = 0; WeighingHelp.NextStep(weights, places, plates, deal.TargetWeight) is { } step; steps++)
        {
            // Stops a help that moves things to and fro for ever. The loop ends by itself when
            // NextStep has no step left.
            Assert.True(steps < weights.Length);
            places[step.Thing] = step.Place;
        }
        for (var plate = 0; plate < plates; plate++)
            Assert.Equal(deal.TargetWeight, weights.Where((_, i) => places[i] == plate).Sum());
    }

    /// <summary>
    /// Fair means that no things balance before all are in use. With 5, 2, 2, 5 the solution is 5 +
    /// 2 on both sides, but a 5 against the other 5 is level already. With 6, 3, 5, 4 nothing but 6
    /// + 3 against 5 + 4 is.
    /// </summary>
    [Theory]
    [InlineData(new[] { 5, 3, 2 }, 5, true)]
    [InlineData(new[] { 5, 2, 2, 5 }, 7, false)] // 5 against 5 is level, too
    [InlineData(new[] { 6, 3, 5, 4 }, 9, true)]
    [InlineData(new[] { 1, 1, 1, 1 }, 2, false)]
    public void ABeamThatIsLevelTooEarlyIsFound(int[] weights, int target, bool isFair) => Assert.Equal(isFair, WeighDeal.HasOneBalance(weights, target));

    /// <summary>
    /// All weights that some choice of things adds up to, including 0 for none. Items 5 and 3 take
    /// the set from 0 to 0, 5 and then to 0, 3, 5, 8.
    /// </summary>
    private static HashSet<int> Sums(WeighDeal deal)
    {
        HashSet<int> sums = [0];
        // ToArray finishes the new sums before any is added, as a set must not grow while it is
        // being read.
        foreach (var item in deal.Items)
            sums.UnionWith(sums.Select(sum => sum + item.Weight).ToArray());
        return sums;
    }
}
