/*
 * Passes whenever the test project builds and its runner starts.
 */
namespace Wumbles.Game.Tests;

public class StartTests
{
    [Fact]
    public void Starts() => Assert.True(true);
}
