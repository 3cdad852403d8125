/*
 * Plays simulated battles between one server world and four client worlds over a MemoryNet, and
 * yields the bytes sent to a client and the times to recover. Battle connects the worlds and moves
 * their clocks together in Play. On the server, each Bot sends its clock time in Move; on the
 * clients, Move adds the age of that time to one list, which they share through their Delays
 * slots. Recover reads this list after each part of the play to see when the median age is small
 * again.
 */
using Engine;
using Engine.Tests;

namespace Bench;

/// <summary>
/// Measures the connections of four clients in a battle with a hundred bots that constantly walk, turn and aim: the
/// number of bytes, and the time to recover after an interruption, or after a client has stopped reading.
/// </summary>
internal static class PoorLine
{
    private const int Clients = 4;
    private const int Bots = 100;
    private const float Tick = 1 / 60f;
    private const double Late = 0.3;

    public static IEnumerable<Row> Run()
    {
        using var steady = new Battle(new MemoryNet { Delay = 0.04 });
        steady.Play(5);
        var before = steady.Sent;
        steady.Play(10);
        // For example, 1,200,000 bytes in 10 s are 1,200,000 / 10 / 4 / 1000 = 30 KB/s for one
        // client.
        yield return new("sent to each of 4 clients, with 100 bots", (steady.Sent - before) / 10.0 / Clients / 1000, 35, " KB/s");

        foreach (var queue in (double[])[0.25, double.PositiveInfinity])
        {
            using var gap = new Battle(new MemoryNet { Delay = 0.04, Loss = 0.02, BytesPerSecond = 125_000, LongestQueue = queue });
            gap.Play(10);
            gap.Net.Loss = 1;
            gap.Play(3);
            gap.Net.Loss = 0.02;
            yield return new($"1 Mbit/s, 2 % loss, queue of {queue} s: recovery after a gap of 3 s", gap.Recover(), 3, " s");
        }

        using var loading = new Battle(new MemoryNet { Delay = 0.04, Loss = 0.2 });
        loading.Play(10);
        loading.Play(9, isReading: false);
        yield return new("20 % loss: recovery after 9 s without reading", loading.Recover(), 5, " s");
    }

    private sealed class Battle : IDisposable
    {
        private readonly World _server;
        private readonly World[] _clients;
        private readonly Bot[] _bots;
        private readonly List<double> _delays = [];

        public Battle(MemoryNet net)
        {
            Net = net;
            var template = SceneObject.Template("bot");
            template.Add<NetObject>().AssetId = 1;
            template.Add<Bot>();
            template.Add<BotInput>();
            template.Add<BotHealth>();
            _server = new World(new WorldSettings { Net = net });
            new SceneObject(_server, "network").Add<NetManager>().StartServer();
            _bots = [.. Enumerable.Range(0, Bots).Select(_ => _server.Copy(template.Get<Bot>()!))];
            foreach (var bot in _bots)
                _server.Network.Server.Spawn(bot.NetObject);
            _clients = [.. Enumerable.Range(0, Clients).Select(_ => new World(new WorldSettings { Net = net }))];
            foreach (var client in _clients)
            {
                // Replaces the slot's list before the client starts, so that the reports of all
                // clients land in the list that Recover reads.
                client.Slot<Delays>().List = _delays;
                client.Network.Client.Register(template.Get<NetObject>()!);
                new SceneObject(client, "network").Add<NetManager>().StartClient(new Uri("kcp://localhost"));
            }

            while (_clients.Any(client => client.Network.Client.Objects.Count < Bots))
            {
                foreach (var peer in _server.Network.Server.Peers.Where(peer => peer.Player is null))
                    _server.Network.Server.SetPlayer(peer, _bots[0].NetObject);
                Play(Tick);
            }
        }

        public MemoryNet Net { get; }

        /// <summary>All bytes that the server has sent.</summary>
        public long Sent => Net.SentFrom(_server.Network.Server.Port);

        public void Play(double seconds, bool isReading = true)
        {
            // Half a tick less absorbs rounding: Play(0.25) gives 15 ticks, and a clock that
            // stands slightly below the end after them does not cause a sixteenth.
            for (var end = _server.Clock.RealNow + seconds; _server.Clock.RealNow < end - Tick / 2;)
            {
                _server.Tick(Tick);
                foreach (var client in isReading ? _clients : [])
                    client.Tick(Tick);
                Net.Advance(Tick);
            }

            if (isReading)
                return;
            // The clients make up the missed time in one long tick. A delay is the client's clock
            // minus the server's, so it has a meaning only while the clocks agree.
            foreach (var client in _clients)
                client.Tick((float)seconds);
        }

        /// <summary>The time until the median delay is small again and stays small.</summary>
        public double Recover()
        {
            const double Part = 0.25;
            // last keeps the end of the latest part with a high median. With medians of 2.10,
            // 0.90, 0.20, 0.40 and then small ones, the fourth part sets it to 1.0, although the
            // third was already good. It stays 0 if no part is late, and is 30 if the final one
            // is.
            var (last, medians) = (0.0, new List<string>());
            for (var time = Part; time <= 30; time += Part)
            {
                _delays.Clear();
                Play(Part);
                _delays.Sort();
                // A part without any report counts as late, since silence must not pass for
                // recovery.
                var median = _delays.Count > 0 ? _delays[_delays.Count / 2] : double.PositiveInfinity;
                if (median > Late)
                    last = time;
                if (time <= 6)
                    medians.Add($"{median:0.00}");
            }

            Console.WriteLine($"median delays, each {Part} s: {string.Join(' ', medians)}");
            return last;
        }

        public void Dispose()
        {
            foreach (var client in _clients)
                client.Dispose();
            _server.Dispose();
        }
    }

    private sealed class Delays
    {
        public List<double> List = [];
    }

    /// <summary>Reports its position now and then, as units do.</summary>
    private sealed class Bot : NetComponent
    {
        private double _next;

        [ClientCall]
        public void Move(Vector3 position)
        {
            if (Relay(position))
                return;
            // X holds the server's clock at the time of the call, so the difference is the age of
            // the message on arrival.
            World.Slot<Delays>().List.Add(World.Clock.RealNow - position.X);
        }

        /// <summary>
        /// Spreads the reports: with consecutive ids, the bots follow each other 0.003 s apart, and
        /// 100 of them fill the 0.3 s between two reports.
        /// </summary>
        protected override void WhenServerStarts() => _next = World.Clock.Now + NetId * 0.003;

        protected override void Frame()
        {
            if (!IsServer || World.Clock.Now < _next)
                return;
            // Adds to the planned time instead of the current one, so that the length of a frame
            // does not lower the rate.
            _next += 0.3;
            Move(new Vector3((float)World.Clock.RealNow, 0, 0));
        }
    }

    private sealed class BotInput : NetComponent
    {
        private readonly SyncVar<Vector3> _aim = new(flows: true);
        private readonly SyncVar<Vector2> _move = new(flows: true);
        private readonly SyncVar<float> _heading = new(flows: true);
        private readonly SyncVar<bool> _shoots = new();

        protected override void Frame()
        {
            if (!IsServer)
                return;
            // NetId shifts the bots against each other. At a time of 9.2, the heading is 460 % 360
            // = 100, the bot walks because 9 % 4 is 1, and it shoots because 18 % 3 is 0.
            var time = (float)World.Clock.Now + NetId;
            _heading.Value = time * 50 % 360;
            _aim.Value = new Vector3(MathF.Sin(time), 0, MathF.Cos(time));
            _move.Value = (int)time % 4 == 0 ? Vector2.Zero : Vector2.UnitY;
            _shoots.Value = (int)(time * 2) % 3 == 0;
        }
    }

    private sealed class BotHealth : NetComponent
    {
        private readonly SyncVar<float> _health = new();

        protected override void Frame()
        {
            // The cast to int makes the value change once a second, and a tenth of a second
            // earlier for the next id.
            if (IsServer)
                _health.Value = (int)(World.Clock.Now + NetId * 0.1f);
        }
    }
}
