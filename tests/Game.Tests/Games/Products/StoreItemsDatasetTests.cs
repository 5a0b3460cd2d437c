using Activities.Products;

namespace Wumbles.Game.Tests.Games.Products;

public sealed class StoreItemsDatasetTests : GameTest
{
    [Fact]
    public void EveryProductIsDrawn()
    {
        Assert.Equal(95, StoreItemsDataset.ItemsData.Count);
        Assert.All(StoreItemsDataset.ItemsData, item => _ = Session.Get<Drawings>().Groups(item.Picture).Count());
    }
}
