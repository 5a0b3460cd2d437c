using Activities.SortingWorld;
using Wumbles.Workshop;

namespace Wumbles.Game.Tests.Games.SortingWorld;

public sealed class SortAttributesTests : GameTest
{
    private static (IReadOnlyList<SortAttributes> Boxes, IReadOnlyList<SortAttributes> Items) Deal(SortingWorldPartDifficultyData part)
    {
        var attributes = SortingWorldPartsController.GetSortAttributesForPart(part);
        return (attributes.GetBoxes(part.SortType), SortItemsManager.GenerateItemAttributes(part.ItemsToSortCount, attributes));
    }

    /// <summary>Each toy has one right box, no box stays empty, and what doesn't count tells nothing about the box.</summary>
    [Fact]
    public void EachToyHasOneBox()
    {
        foreach (var part in SortingThemesDataset.All.ThemesData.SelectMany(static theme => theme.PartDifficultySettings))
        {
            var (boxes, items) = Deal(part);

            Assert.Equal(part.ItemsToSortCount, items.Count);
            Assert.All(items, item => Assert.Single(boxes, item.Matches));
            Assert.All(boxes, box => Assert.Contains(items, item => item.Matches(box)));
            var full = boxes.Select(box => items.Where(item => item.Matches(box)).ToArray()).Where(toys => toys.Length > 1);
            Assert.All(full, toys => Assert.True(toys.Distinct().Count() > 1));
        }
    }

    /// <summary>Who compares by looking needs the same toy twice.</summary>
    [Fact]
    public void BySizeToysComeAsTwins()
    {
        var items = Deal(new(SortType.Size, 6, DistinctColors: 3, DistinctShapes: 3, SizeVariants: 2)).Items;

        Assert.Equal(6, items.Count);
        Assert.All(items.Chunk(2), twins => Assert.Equal(twins[0] with { Size = SortSizeName.Small }, twins[1]));
    }

    [Fact]
    public void WhatARoundDoesNotLimitMayBeAny()
    {
        var items = Deal(new(SortType.Color, 6, DistinctColors: 3, DistinctShapes: 0)).Items;

        Assert.Equal((3, 6), (items.DistinctBy(static item => item.Color).Count(), items.DistinctBy(static item => item.Shape).Count()));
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
