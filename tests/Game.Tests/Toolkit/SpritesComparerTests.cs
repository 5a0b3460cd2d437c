namespace Wumbles.Game.Tests.Toolkit;

public sealed class SpritesComparerTests : GameTest
{
    [Fact]
    public void ColoursAreLikeFromBlackToWhite()
    {
        Assert.Equal(1, SpritesComparer.CalculateColorSimilarity(Color.White, Color.White), 4);
        Assert.Equal(0, SpritesComparer.CalculateColorSimilarity(Color.White, Color.Black), 4);
    }

    [Fact]
    public void FoodsAreFoundByTheirColour()
    {
        Sprite[] foods = [Art.Foods.TomatoRed, Art.Foods.Broccoli, Art.Foods.BellPepperRed, Art.Foods.Cheese];
        Assert.Equal([foods[0], foods[2]], SpritesComparer.GetSimilarSpritesByColor(new(0.9f, 0.36f, 0.3f), foods, 0.85f));
    }
}
