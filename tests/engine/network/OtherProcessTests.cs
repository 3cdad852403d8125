/*
 * Runs a server in the test and starts the test assembly again as a second process, whose side is
 * RunClient. The server moves its carts, the client sends back what it sees as Seen messages, and
 * the test compares these with the true positions. Then the server stops, which must end the
 * client with exit code 0. Both sides build the same template with Cart and tick in real time
 * through Run.
 */
using System.Diagnostics;

namespace Engine.Tests;

/// <summary>A server here and a client in another process, over the machine's own UDP and in real time.</summary>
public sealed class OtherProcessTests
{
    private const int Carts = 12;
    /// <summary>
    /// In seconds, and counted anew for each Run and for the wait for the client's end.
    /// </summary>
    private const double Patience = 30;

    private record struct Seen(int Carts, float Way, Vector3[] Places) : INetMessage;

    [Fact]
    public void ClientOfAnotherProcessSeesWhatMovesHere()
    {
        using var world = new World();
        var manager = new SceneObject(world, "network").Add<NetManager>();
        // Port 0 lets the system choose a free one. The real number is read from the server after
        // its start and handed to the client.
        manager.Transport.Port = 0;
        manager.StartServer();
        var template = Cart();
        var carts = Enumerable.Range(0, Carts).Select(_ => world.Copy(template.Get<NetObject>()!)).ToArray();
        foreach (var cart in carts)
            world.Network.Server.Spawn(cart);
        Seen seen = default;
        world.Network.Server.Handle<Seen>((_, now) => seen = now);

        using var client = Start(world.Network.Server.Port);
        try
        {
            Run(world, until: () => seen.Way > 1, () =>
            {
                foreach (var peer in world.Network.Server.Peers)
                {
                    // Peers turn up at some later tick, so each tick looks for one that has no
                    // player yet.
                    if (peer.Player is null)
                        world.Network.Server.SetPlayer(peer, carts[0]);
                }

                for (var i = 0; i < Carts; i++)
                    carts[i].Transform.Position = new Vector3(i, MathF.Sin(i + (float)world.Clock.Now), 0);
            });
            // Nothing moves the carts now, so the copies can come to rest on them. Places is in
            // the order of NetId and is compared by index with the order of spawning. It can't be
            // null here, since the first wait needed a message.
            Run(world, until: () => seen.Places.Length == Carts && !seen.Places.Where((place, i) => Vector3.Distance(place, carts[i].Transform.Position) > 0.01f).Any());
            manager.StopServer();
            Assert.True(client.WaitForExit(TimeSpan.FromSeconds(Patience)), "The client did not end with its server.");
            Assert.True(client.ExitCode == 0, client.StandardError.ReadToEnd());
        }
        finally
        {
            // Still running only if something above failed or timed out.
            if (!client.HasExited)
                client.Kill();
        }
    }

    /// <summary>The other process: tells the server what it sees until the server ends.</summary>
    internal static int RunClient(int port)
    {
        using var world = new World();
        var template = Cart();
        world.Network.Client.Register(template.Get<NetObject>()!);
        new SceneObject(world, "network").Add<NetManager>().StartClient(new Uri($"kcp://127.0.0.1:{port}"));
        var way = 0f;
        var last = Vector3.Zero;
        Run(world, until: () => !world.Network.ClientActive, () =>
        {
            var carts = world.Network.Client.Objects.OrderBy(cart => cart.NetId).Select(cart => cart.Transform.Position).ToArray();
            if (carts.Length == 0)
                return;
            // The first sight has no earlier place to measure from and adds nothing.
            way += last == default ? 0 : Vector3.Distance(last, carts[^1]);
            last = carts[^1];
            world.Network.Client.Send(new Seen(carts.Length, way, carts));
        });
        // Fails the process if it never saw the cart move. The test reads this exit code.
        return way > 0 ? 0 : 1;
    }

    private static SceneObject Cart()
    {
        var cart = SceneObject.Template("cart");
        // Both processes derive the id from the same text, so the client finds its template for
        // what the server spawns.
        cart.Add<NetObject>().AssetId = NetObject.AssetIdOf("templates/cart");
        cart.Add<NetPose>();
        return cart;
    }

    private static void Run(World world, Func<bool> until, Action? eachTick = null)
    {
        var watch = Stopwatch.StartNew();
        for (var before = 0.0; !until(); Thread.Sleep(5))
        {
            var now = watch.Elapsed.TotalSeconds;
            if (now > Patience)
                throw new TimeoutException($"The other process did not play its part. Log: {string.Join('\n', world.Log.Lines)}");
            // Passes on the real time since the last tick: after ticks at 0.005 and 0.012 seconds
            // the second one gets 0.007.
            world.Tick((float)(now - before));
            before = now;
            eachTick?.Invoke();
        }
    }

    /// <summary>
    /// Standard error is redirected so that the test can show it when the client fails.
    /// </summary>
    private static Process Start(int port) =>
        Process.Start(new ProcessStartInfo("dotnet", [typeof(OtherProcessTests).Assembly.Location, "watch", $"{port}"]) { RedirectStandardError = true })!;
}
