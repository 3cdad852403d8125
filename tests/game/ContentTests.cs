namespace Vortane.Tests;

public sealed class ContentTests
{
    [Fact]
    public void EverythingCanBeRead()
    {
        var errors = GameContent.All.Check();
        Assert.True(errors.Count == 0, string.Join("\n", errors));
    }
}
