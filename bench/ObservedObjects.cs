/*
 * Measures how long a server world takes for one tick while it keeps 64 client worlds in the same
 * process informed through a MemoryNet. Run first ticks all worlds until each client knows the 200
 * objects, then warms up, then measures. The local function Tick does one round in each of these
 * phases: it moves half of the objects, times the server's tick alone, and then ticks the clients
 * and advances the network.
 */
using System.Diagnostics;
using Engine;
using Engine.Tests;

namespace Bench;

/// <summary>The tick of a server that shows 200 objects to 64 clients; half of the objects change in each interval.</summary>
internal static class ObservedObjects
{
    private const int Clients = 64;
    private const int Objects = 200;
    private const int Ticks = 2000;
    private const float TickLength = 0.03f;

    public static IEnumerable<Row> Run()
    {
        var template = SceneObject.Template("mover");
        template.Add<NetObject>().AssetId = 1;
        template.Add<Mover>();

        var net = new MemoryNet { Delay = 0.03 };
        using var server = new World(new WorldSettings { Net = net });
        server.Network.StateInterval = 0;
        new SceneObject(server, "network").Add<NetManager>().StartServer();
        var movers = Enumerable.Range(0, Objects).Select(_ => server.Copy(template.Get<Mover>()!)).ToArray();
        foreach (var mover in movers)
            server.Network.Server.Spawn(mover.NetObject);

        // ToArray is needed here: without it, each loop over clients would run the Select again
        // and create new worlds.
        var clients = Enumerable.Range(0, Clients).Select(_ => new World(new WorldSettings { Net = net })).ToArray();
        foreach (var client in clients)
        {
            client.Network.Client.Register(template.Get<NetObject>()!);
            new SceneObject(client, "network").Add<NetManager>().StartClient(new Uri("kcp://localhost"));
        }

        var allocated = 0L;
        while (clients.Any(client => client.Network.Client.Objects.Count < Objects))
        {
            // Peers appear while the loop ticks, so each round looks for those without a player.
            // All of them get mover 0.
            foreach (var peer in server.Network.Server.Peers.Where(peer => peer.Player is null))
                server.Network.Server.SetPlayer(peer, movers[0].NetObject);
            Tick(null);
        }

        var times = new List<double>();
        for (var i = 0; i < Ticks / 4; i++)
            Tick(null);
        // Tick adds to allocated in its unmeasured rounds too, so the sum must start again here.
        allocated = 0;
        for (var i = 0; i < Ticks; i++)
            Tick(times);
        times.Sort();
        Console.WriteLine($"{Clients} clients, {Objects} objects, half of them changing: " +
            $"median {times[Ticks / 2]:0.000} ms, 99 % {times[Ticks * 99 / 100]:0.000} ms, {allocated / Ticks} bytes allocated in a tick");
        return [new("tick of a server that shows 200 objects to 64 clients", times[Ticks / 2], 2, " ms")];

        void Tick(List<double>? measured)
        {
            // Movers 0 to 99 change; 100 to 199 keep the values with which they were spawned.
            for (var i = 0; i < Objects / 2; i++)
                movers[i].Move(TickLength);
            var before = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            server.Tick(TickLength);
            var time = Stopwatch.GetElapsedTime(start);
            allocated += GC.GetAllocatedBytesForCurrentThread() - before;
            measured?.Add(time.TotalMilliseconds);
            foreach (var client in clients)
                client.Tick(TickLength);
            net.Advance(TickLength);
        }
    }

    private sealed class Mover : NetComponent
    {
        private readonly SyncVar<Vector3> _position = new();
        private readonly SyncVar<float> _heading = new();

        public void Move(float seconds)
        {
            _position.Value += new Vector3(seconds, 0, 0);
            _heading.Value += seconds;
        }
    }
}
