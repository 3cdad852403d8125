/*
 * Switches a shutdown reason on and off by hand while a server runs in a test net. The world may
 * end only after the reason has held without a break for more than 4 and at most 6.
 */
using Engine.Tests;

namespace Vortane.Tests;

public sealed class ServerShutdownTests
{
    [Fact]
    public void AServerEndsOnlyWhenTheReasonLasts()
    {
        using var net = new TestNet();
        var peer = net.Add("server", new WorldSettings());
        var reason = new ServerManualShutdownNotifier();
        peer.Run(() => new ServerShutdownController(peer.World).AddNotifier(reason));
        reason.IsShutdownRequired = true;
        net.Run(4);
        reason.IsShutdownRequired = false;
        net.Run(4);
        Assert.False(peer.World.HasEnded);
        // The count starts anew here; with the first 4 kept, 4 + 4 would already have ended the
        // world.
        reason.IsShutdownRequired = true;
        net.Run(4);
        Assert.False(peer.World.HasEnded);
        net.Run(2);
        Assert.True(peer.World.HasEnded);
    }
}
