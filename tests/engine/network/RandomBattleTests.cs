/*
 * Plays battles of random actions on a server while clients join, leave and listen over a bad
 * wire, then lets everything arrive and compares both sides as text. Each Battle is driven in
 * order: Play takes the random steps, Settle waits for calm, and Describe writes down the objects
 * of the server and of each client. On the way, Watched checks every client copy for starts, stops
 * and shouts that come at the wrong moment and collects them in Faults, since the final state
 * wouldn't show them.
 */
namespace Engine.Tests;

/// <summary>
/// Random actions at random times, over a bad network. In the end every client has the same state as the server.
/// </summary>
public sealed class RandomBattleTests
{
    /// <summary>For a longer run: BATTLES=1000 dotnet test tests/engine --filter RandomBattle</summary>
    [Fact]
    public void ClientsEndUpLikeTheServer()
    {
        var battles = int.Parse(Environment.GetEnvironmentVariable("BATTLES") ?? "10");
        for (var seed = 1; seed <= battles; seed++)
        {
            using var battle = new Battle(seed);
            battle.Play(steps: 2000);
            battle.Settle();
            var wanted = Describe(battle.Server.Objects);
            foreach (var client in battle.Clients)
                Assert.True(wanted == Describe(client.Network.Client.Objects), $"Battle {seed}, {client}:\n{Describe(client.Network.Client.Objects)}\nbut the server has:\n{wanted}");
            Assert.True(battle.Faults.Count == 0, $"Battle {seed}: {string.Join("; ", battle.Faults.Take(5))}");
        }
    }

    /// <summary>
    /// Skills and medals are sorted because their order isn't part of the state. Wounds are a list
    /// and must match in order too.
    /// </summary>
    private static string Describe(NetObjects objects) => string.Join('\n',
        from o in objects
        orderby o.NetId
        let soldier = o.Get<Soldier>()!
        select $"{o.NetId}: {soldier.Health} {soldier.Title} -> {soldier.Target?.NetId}, wounds {string.Join(',', soldier.Wounds)}, " +
            $"skills {string.Join(',', soldier.Skills.OrderBy(skill => skill.Key))}, medals {string.Join(',', soldier.Medals.Order())}");

    private sealed class Battle : IDisposable
    {
        private readonly Random _random;
        private readonly Battlefield _field;
        /// <summary>
        /// Soldiers that were taken back on the server, to be spawned again. Clients have pools of
        /// their own.
        /// </summary>
        private readonly Stack<Soldier> _pool = new();

        public Battle(int seed)
        {
            _random = new Random(seed);
            // Even seeds play on a host, odd ones on a dedicated server, and the interval goes
            // through 0, 0.03 and 0.06. Seed 4, for example, is a host with 0.03.
            _field = new Battlefield(host: seed % 2 == 0);
            _field.Server.Network.StateInterval = seed % 3 * 0.03f;
            // Null on a dedicated server. A host's own client gets a player here, like those that
            // join.
            if (Server.LocalPeer is { } own)
                _field.Play(own);
            Join();
        }

        public NetServer Server => _field.Server.Network.Server;

        public List<TestPeer> Clients { get; } = [];

        public List<string> Faults { get; } = [];

        public void Play(int steps)
        {
            (_field.Net.Wire.Delay, _field.Net.Wire.Jitter, _field.Net.Wire.Loss, _field.Net.Wire.Doubling) = (0.03, 0.05, 0.1, 0.05);
            // Ticks after about one step in three, so several actions often fall between two ticks
            // and have to be sent together. 2000 steps make some 670 ticks.
            for (; steps > 0; steps--)
            {
                _field.Server.Run(Happen);
                if (_random.Next(3) == 0)
                    _field.Net.Tick();
            }
        }

        /// <summary>Gives every client a player, and waits until everything sent has arrived.</summary>
        public void Settle()
        {
            // Nothing is lost from here on, but delay, jitter and doubling stay.
            _field.Net.Wire.Loss = 0;
            // Also waits until the server has let go of those who left. Only then does every peer
            // belong to a client in the list, and the next line can give each one a player.
            _field.Net.RunUntil(() => Clients.TrueForAll(client => client.Network.Client.IsConnected) && Server.Peers.Count(peer => !peer.IsLocal) == Clients.Count);
            _field.Server.Run(() => GivePlayers(oneIn: 1));
            _field.Net.Run(3);
        }

        public void Dispose() => _field.Dispose();

        private void Happen()
        {
            GivePlayers(oneIn: 30);
            var soldiers = Server.Objects.Select(o => o.Get<Soldier>()!).ToArray();
            var any = soldiers.Length > 0 ? soldiers[_random.Next(soldiers.Length)] : Spawn();
            // 12 and 13 match no case, and a case whose condition fails does nothing either, so
            // some steps change nothing.
            switch (_random.Next(14))
            {
                case 0 when soldiers.Length < 30:
                    Spawn();
                    break;
                // Here and in the next case soldiers with an owner are spared, so nobody loses a
                // player this way.
                case 1 when any.NetObject.Owner is null:
                    TakeBack(any);
                    break;
                case 2 when any.NetObject.Owner is null && _random.Next(3) == 0:
                    any.SceneObject.Destroy();
                    break;
                // One step in 14 * 40 = 560 at best, so a battle of 2000 steps sees three or four
                // tries.
                case 3 when _random.Next(40) == 0 && Clients.Count < 5:
                    Join();
                    break;
                case 4 when _random.Next(40) == 0 && Clients.Count > 1:
                    var leaver = Clients[_random.Next(Clients.Count)];
                    // Off the list first, since Settle and the final comparison count on those who
                    // stay.
                    Clients.Remove(leaver);
                    leaver.Run(leaver.Manager.StopClient);
                    break;
                case 5 or 6:
                    any.Health = _random.Next(100);
                    // Health changes before and after the shout. If it goes to 40, then to 70, the
                    // client must hear "shout health 40" while its copy still has 40, which
                    // Watched checks.
                    any.Shout("health", any.Health);
                    any.Health = _random.Next(100);
                    break;
                case 7:
                    any.Title = $"{_random.Next(5)}";
                    // An index past the end gives null, so targets are cleared as well as set.
                    // With 10 soldiers that happens two times in three.
                    any.Target = soldiers.ElementAtOrDefault(_random.Next(30))?.NetObject;
                    break;
                case 8:
                    // The + 1 allows a place after the last wound, and the first wound in an empty
                    // list.
                    any.Wounds.Insert(_random.Next(any.Wounds.Count + 1), _random.Next(9));
                    break;
                case 9 when any.Wounds.Count > 0:
                    any.Wounds[_random.Next(any.Wounds.Count)]++;
                    // May remove the very wound that was just changed, before either change was
                    // sent.
                    any.Wounds.RemoveAt(_random.Next(any.Wounds.Count));
                    break;
                case 10:
                    any.Skills[$"{_random.Next(6)}"] = _random.Next(5);
                    any.Skills.Remove($"{_random.Next(6)}");
                    break;
                case 11:
                    any.Medals.Add(_random.Next(9));
                    any.Medals.Remove(_random.Next(9));
                    break;
            }
        }

        /// <summary>
        /// Next(oneIn) is 0 once in oneIn times, so 30 serves a waiting peer in about one step of
        /// 30, while 1 serves all of them at once, as Settle needs.
        /// </summary>
        private void GivePlayers(int oneIn)
        {
            foreach (var peer in Server.Peers.ToArray())
            {
                if (peer.Player is not null || _random.Next(oneIn) > 0)
                    continue;
                // Some return to a soldier that still exists.
                if (_random.Next(2) == 0 && Server.Objects.FirstOrDefault(o => o.Owner is null) is { } left)
                    Server.SetPlayer(peer, left);
                else
                    _field.Play(peer);
            }
        }

        private Soldier Spawn()
        {
            // Drops destroyed soldiers from the top until a living one or nothing is left.
            while (_pool.Count > 0 && !_pool.Peek().Exists())
                _pool.Pop();
            var soldier = _pool.Count > 0 ? _pool.Pop() : _field.Make();
            // TakeBack made it inactive, so it is woken before it is spawned again.
            soldier.SceneObject.Active = true;
            return _field.Spawn(soldier);
        }

        /// <summary>As pools do: everything is reset first.</summary>
        private void TakeBack(Soldier soldier)
        {
            (soldier.Health, soldier.Title, soldier.Target) = (0, null, null);
            soldier.Wounds.Clear();
            soldier.SceneObject.Active = false;
            Server.Unspawn(soldier.NetObject);
            _pool.Push(soldier);
        }

        private void Join()
        {
            var client = _field.Net.AddClient();
            var pool = new Stack<SceneObject>();
            client.Network.Client.Register(_field.Template.Get<NetObject>()!, _ =>
            {
                // Only a new copy is given to Watched. A reused one still has its handler, which
                // remembers whether the copy was last started or stopped.
                var copy = pool.Count > 0 ? pool.Pop() : Watched(client.World.Copy(_field.Template.Get<Soldier>()!));
                copy.Active = true;
                return copy;
            }, copy =>
            {
                copy.Active = false;
                pool.Push(copy);
            });
            Clients.Add(client);
        }

        private SceneObject Watched(Soldier copy)
        {
            var hasStarted = false;
            copy.When = (_, what) =>
            {
                var isEnd = what == "client stops";
                if (isEnd || what == "client starts")
                {
                    // A start is in turn only when stopped, a stop only when started. The first
                    // start finds false and false and passes; a second one finds true and false
                    // and is a fault.
                    if (hasStarted != isEnd)
                        Faults.Add($"{what} out of turn");
                    hasStarted = !isEnd;
                }
                else if (what.StartsWith("shout", StringComparison.Ordinal) && (!hasStarted || what != $"shout health {copy.Health}"))
                {
                    Faults.Add($"{what}, heard at health {copy.Health}");
                }
            };
            return copy.SceneObject;
        }
    }
}
