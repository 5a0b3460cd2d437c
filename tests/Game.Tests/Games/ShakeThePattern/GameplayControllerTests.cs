using Activities.ShakeThePattern;

namespace Wumbles.Game.Tests.Games.ShakeThePattern;

public sealed class GameplayControllerTests : GameTest
{
    [Fact]
    public void EveryWishCanBePouredAndTwoDrinksShowAllFlavours()
    {
        var repeats = new int[5];
        for (var visit = 0; visit < 200; visit++)
        {
            var rounds = new GameplayController(MapData.Beach, visit % 5);
            Assert.False(rounds.TypeSlushieData.ContainsValue(SlushieSpriteParticlePairData.Orange) && rounds.TypeSlushieData.ContainsValue(SlushieSpriteParticlePairData.Lemon), "The first drink offers two that look alike.");
            var flavours = rounds.TypeSlushieData.Values.ToHashSet();
            for (var drink = 0; drink < 4; drink++, rounds.HardRestart())
            {
                Assert.Equal(3, rounds.DesiredSlushiePairs.Count);
                Assert.All(rounds.DesiredSlushiePairs, slushie => Assert.Contains(slushie, rounds.TypeSlushieData.Values));
                Assert.NotEqual(1, rounds.DesiredSlushiePairs.Distinct().Count());
                if (rounds.DesiredSlushiePairs.Distinct().Count() < 3)
                    repeats[rounds.CurrentDifficultyLevel]++;
                if (drink == 1)
                    Assert.Equal(MapData.Beach.SlushieSpriteParticlePairData.SlushieSpriteParticlePairs.Count(flavour => flavour.Neighbour == null), flavours.Union(rounds.TypeSlushieData.Values).Count());
            }
        }
        Assert.Equal([true, true, false, false, false], repeats.Select(count => count == 0)); // stripes come back from level 2 on
    }
    /// <summary>They are found by their names while playing.</summary>
    [Fact]
    public void EveryFlavourIsDrawn() => Assert.All(
        MapData.Beach.SlushieSpriteParticlePairData.SlushieSpriteParticlePairs.SelectMany(flavour => flavour.AllSprites),
        sprite => Assert.False(sprite.Picture.IsMissing));

    [Fact]
    public void NobodyComesAgainBeforeAllHaveBeenThere()
    {
        var guests = Enumerable.Range(0, MapData.Beach.ValidWumbleSkins.Count).Select(_ => MapData.Beach.GetRandomValidWumbleSkin());
        Assert.Equal(MapData.Beach.ValidWumbleSkins.Order(), guests.Order());
    }
}
