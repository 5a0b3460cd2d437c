using Activities.SortingWorld;

namespace Wumbles.Game.Tests.Games.SortingWorld;

public sealed class SortingDealTests : GameTest
{
    /// <summary>Each toy has one right box, no box stays empty, and what doesn't count tells nothing about the box.</summary>
    [Theory]
    [InlineData(SortType.Color, 2, 4, 1)]
    [InlineData(SortType.Color, 3, 6, 2)]
    [InlineData(SortType.Color, 4, 7, 5)]
    [InlineData(SortType.Shape, 2, 4, 1)]
    [InlineData(SortType.Shape, 5, 8, 6)]
    [InlineData(SortType.Size, 5, 8, 6)]
    public void EachToyHasOneBox(SortType type, int boxes, int items, int others)
    {
        var deal = SortingDeal.Deal(type, new(boxes, items, others));

        Assert.Equal(type == SortType.Size ? 2 : boxes, deal.Boxes.Count);
        Assert.Equal(items, deal.Items.Count);
        Assert.All(deal.Items, item => Assert.Single(deal.Boxes, item.Matches));
        Assert.All(deal.Boxes, box => Assert.Contains(deal.Items, item => item.Matches(box)));
        var full = deal.Boxes.Select(box => deal.Items.Where(item => item.Matches(box)).ToArray()).Where(toys => toys.Length > 1);
        Assert.All(full, toys => Assert.Equal(others == 1, toys.Distinct().Count() == 1));
    }

    /// <summary>Who compares by looking needs the same toy twice.</summary>
    [Fact]
    public void BySizeToysComeAsTwins()
    {
        var deal = SortingDeal.Deal(SortType.Size, new(4, 7, 5));

        Assert.Equal(6, deal.Items.Count);
        Assert.All(deal.Items.Chunk(2), twins => Assert.Equal(twins[0] with { Size = SortSizeName.Small }, twins[1]));
    }

    /// <summary>The hardest levels ask for red and orange together, the others keep them apart as long as they can.</summary>
    [Theory]
    [InlineData(4, false, 0)]
    [InlineData(4, true, 2)]
    public void NeighboursComeTogetherOnlyWhereWanted(int boxes, bool isSubtle, int expectedPairs)
    {
        var colors = SortingDeal.Deal(SortType.Color, new(boxes, 8, 5, isSubtle)).Boxes.Select(box => box.Color).ToArray();

        ColorName[][] pairs = [[ColorName.Red, ColorName.Orange], [ColorName.Blue, ColorName.Purple]];
        Assert.Equal(expectedPairs, pairs.Count(pair => pair.All(colors.Contains)));
    }
}
