namespace Wumbles.Desktop.Tests;

public class StartTests
{
    [Fact]
    public void Starts() => Assert.True(true);
}
