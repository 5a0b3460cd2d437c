using Activities.SortingWorld;
using Wumbles.Workshop;

namespace Wumbles.Game.Tests.Games.SortingWorld;

public sealed class SortAttributesTests : GameTest
{
    private static (IReadOnlyList<SortAttributes> Boxes, IReadOnlyList<SortAttributes> Items) Deal(SortType type, SortingWorldDifficultyData level)
    {
        var part = level.GetPart(type);
        var attributes = SortingWorldPartsController.GetSortAttributesForPart(part);
        return (attributes.GetBoxes(type), SortItemsManager.GenerateItemAttributes(part.ItemsToSortCount, attributes));
    }

    /// <summary>Each toy has one right box, no box stays empty, and what doesn't count tells nothing about the box.</summary>
    [Theory]
    [InlineData(SortType.Color, 2, 4, 1)]
    [InlineData(SortType.Color, 3, 6, 2)]
    [InlineData(SortType.Color, 4, 7, 5)]
    [InlineData(SortType.Shape, 2, 4, 1)]
    [InlineData(SortType.Shape, 5, 8, 6)]
    [InlineData(SortType.Size, 5, 8, 6)]
    public void EachToyHasOneBox(SortType type, int boxesCount, int itemsCount, int others)
    {
        var (boxes, items) = Deal(type, new(boxesCount, itemsCount, others));

        Assert.Equal(type == SortType.Size ? 2 : boxesCount, boxes.Count);
        Assert.Equal(itemsCount, items.Count);
        Assert.All(items, item => Assert.Single(boxes, item.Matches));
        Assert.All(boxes, box => Assert.Contains(items, item => item.Matches(box)));
        var full = boxes.Select(box => items.Where(item => item.Matches(box)).ToArray()).Where(toys => toys.Length > 1);
        Assert.All(full, toys => Assert.Equal(others == 1, toys.Distinct().Count() == 1));
    }

    /// <summary>Who compares by looking needs the same toy twice.</summary>
    [Fact]
    public void BySizeToysComeAsTwins()
    {
        var items = Deal(SortType.Size, new(4, 7, 5)).Items;

        Assert.Equal(6, items.Count);
        Assert.All(items.Chunk(2), twins => Assert.Equal(twins[0] with { Size = SortSizeName.Small }, twins[1]));
    }

    /// <summary>The hardest levels ask for red and orange together, the others keep them apart as long as they can.</summary>
    [Theory]
    [InlineData(4, false, 0)]
    [InlineData(4, true, 2)]
    public void NeighboursComeTogetherOnlyWhereWanted(int boxesCount, bool isSubtle, int expectedPairs)
    {
        var colors = Deal(SortType.Color, new(boxesCount, 8, 5, isSubtle)).Boxes.Select(box => box.Color).ToArray();

        ColorName[][] pairs = [[ColorName.Red, ColorName.Orange], [ColorName.Blue, ColorName.Purple]];
        Assert.Equal(expectedPairs, pairs.Count(pair => pair.All(colors.Contains)));
    }

    /// <summary>Chance deals some of them once in a hundred visits.</summary>
    [Fact]
    public void EachToyOfEachThemeIsDrawn()
    {
        var toys = SortingThemesDataset.All.ThemesData.SelectMany(static theme => theme.ItemsDataset.SortItems).ToArray();

        Assert.Equal(3 * 36, toys.Length);
        Assert.All(toys, toy => Assert.True(File.Exists(Path.Combine(Project.Root, "content/art", $"{toy.ItemSprite.Path}.svg")), $"{toy.ItemSprite}"));
    }
}
