using Activities.SortingWorld;

namespace Wumbles.Game.Tests.Games.SortingWorld;

public sealed class SortingDealTests : GameTest
{
    /// <summary>Each toy has one right box, no box stays empty, and what doesn't count tells nothing about the box.</summary>
    [Theory]
    [InlineData(SortType.Color, 2, 4)]
    [InlineData(SortType.Color, 3, 6)]
    [InlineData(SortType.Color, 5, 10)]
    [InlineData(SortType.Shape, 2, 4)]
    [InlineData(SortType.Shape, 5, 10)]
    [InlineData(SortType.Size, 5, 10)]
    public void EachToyHasOneBox(SortType type, int boxes, int items)
    {
        var deal = SortingDeal.Deal(type, new(boxes, items));

        Assert.Equal(type == SortType.Size ? 2 : boxes, deal.Boxes.Count);
        Assert.Equal(items, deal.Items.Count);
        Assert.All(deal.Items, item => Assert.Single(deal.Boxes, item.Matches));
        Assert.All(deal.Boxes, box => Assert.Contains(deal.Items, item => item.Matches(box)));
        Assert.All(deal.Boxes, box => Assert.True(deal.Items.Where(item => item.Matches(box)).Distinct().Count() > 1));
    }
}
