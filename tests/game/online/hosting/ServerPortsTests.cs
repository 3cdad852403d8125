/*
 * Reads both ports from a command line through the provider. A missing flag gives 0, an unreadable
 * value or a flag at the very end gives 7777 for the port, case matters, and the last of two equal
 * flags wins.
 */
namespace Vortane.Tests;

public sealed class ServerPortsTests
{
    [Theory]
    [InlineData("-port 7800 -queryPort 7801", 7800, 7801)]
    [InlineData("", 0, 0)]
    [InlineData("-port abc", 7777, 0)]
    [InlineData("-port", 7777, 0)]
    [InlineData("-port -queryPort 7801", 0, 7801)]
    [InlineData("-Port 7800", 0, 0)]
    [InlineData("-port 7800 -port 7900", 7900, 0)]
    public void ComeFromTheCommandLine(string arguments, int port, int queryPort)
    {
        using var world = new World();
        using var entered = world.Enter();
        // Empty entries are dropped, so an empty command line leaves "server" alone.
        var device = new TestDevice { Arguments = ["server", .. arguments.Split(' ', StringSplitOptions.RemoveEmptyEntries)] };
        var provider = new CmdLineServerConfigurationProvider(device, LoggerFactory.CreateLogger<CmdLineServerConfigurationProvider>());
        Assert.Equal((port, queryPort), (provider.Port, provider.QueryPort));
    }
}
