/*
 * Puts a server under unsound frames, floods of requests, slow orders and random attacks, and
 * checks who loses the connection, how much is logged and whether others can still play.
 * HostileClient sends raw frames in place of the client's usual calls. One test turns the roles
 * round and lets a server flood its client. Several tests end with a fresh Join or an order of an
 * honest player, which succeeds only if the server still works.
 */
using Engine.Network;

namespace Engine.Tests;

/// <summary>Clients that send what our own clients never send. They may be disconnected, but nobody else may suffer.</summary>
public sealed class HostileTests
{
    /// <summary>
    /// Has a text, an array of records and a list, each of which may be null, so one message covers
    /// several shapes that a reader must take apart.
    /// </summary>
    private record struct Letter(string? Text, Letter.Line[]? Lines, List<Vector3>? Places) : INetMessage
    {
        public record struct Line(uint Number, TimeSpan Time, bool Loud);
    }

    private sealed class Armoury : NetComponent
    {
        /// <summary>
        /// Gives the random attacks a command with arrays, a list, a record and an object reference
        /// to read.
        /// </summary>
        [Command]
        public void Equip(string[] items, List<int> counts, Letter.Line line, NetObject? from) => Relay(items, counts, line, from);
    }

    private sealed class Listener : NetManager
    {
        /// <summary>
        /// Keeps the reason of the last client error, so that a test can ask why the connection
        /// ended.
        /// </summary>
        public DisconnectReason? Error { get; private set; }

        protected internal override void OnClientError(DisconnectReason error, string reason) => Error = error;
    }

    /// <summary>Accepts every client when it is a server, but no server when it is a client.</summary>
    private sealed class Waverer : Authenticator;

    /// <summary>
    /// The numbers after the kind become the bytes of the body. A call names the object, the
    /// component and then the call in two bytes, the low one first: 1, 0, 1, 2 is object 1,
    /// component 0 and call 1 + 2 * 256 = 513.
    /// </summary>
    [Theory]
    [InlineData("an unknown message", 999, 0)]
    [InlineData("a frame of servers", (int)FrameKind.Spawn, 0)]
    [InlineData("an unknown component", (int)FrameKind.Call, 1, 9, 0, 0)]
    [InlineData("an unknown call", (int)FrameKind.Call, 1, 0, 1, 2)]
    public void UnsoundFrameCostsTheConnection(string why, int kind, params int[] body)
    {
        using var field = new Battlefield();
        var client = field.Join();
        HostileClient.Send(client, (ushort)kind, [.. body.Select(part => (byte)part)]);
        field.Net.RunTicks(5);
        Assert.True(field.Server.Network.Server.Peers.Count == 0, why);
        Assert.Single(field.Server.Log, entry => entry.Type == LogType.Warning);
        // Join returns once a new client has its player, so this fails if the bad frame harmed
        // more than its sender.
        field.Join();
    }

    [Fact]
    public void FramesHaveALargestSizeInEachDirection()
    {
        using var field = new Battlefield();
        var (client, peer) = field.Connect();
        client.Network.Client.Handle<Letter>(_ => { });
        Assert.Throws<InvalidOperationException>(() => client.Network.Client.Send(new Letter(new string('a', 20_000), null, null)));
        // A vector is three floats, 12 bytes, so this is about 240,000 bytes and is refused when
        // sending. The next letter of about 120,000 has to pass and leave the client connected.
        Assert.Throws<InvalidOperationException>(() => peer.Send(new Letter(null, null, [.. new Vector3[20_000]])));
        peer.Send(new Letter(null, null, [.. new Vector3[10_000]]));
        field.Net.RunTicks(20);
        Assert.True(client.Network.Client.IsConnected);
    }

    [Fact]
    public void UselessRequestsFillNoLog()
    {
        using var field = new Battlefield();
        var (client, soldier) = (field.Join(), field.Spawn());
        field.On(client, soldier);
        var order = NetPlan.Of(typeof(Soldier)).Call(nameof(Soldier.Order)).Identifier;
        // The soldier was spawned without an owner, so each of these orders is refused.
        for (var i = 0; i < 10_000; i++)
            HostileClient.Send(client, (ushort)FrameKind.Call, [(byte)soldier.NetId, 0, (byte)order, (byte)(order >> 8)]);
        field.Net.Run(11);
        Assert.True(client.Network.Client.IsConnected);
        Assert.InRange(field.Server.Log.Count(entry => entry.Text.Contains("does not own")), 1, 5);
        client.Network.Client.Disconnect();
        field.Net.Run(1);
        // Refusals that weren't logged singly are counted and summed up in one line: 10,000
        // requests less the 5 logged make 9995.
        Assert.Contains(field.Server.Log, entry => entry.Text.Contains("9995 more requests"));
    }

    [Fact]
    public void WhoseRequestsHoldUpTheOthersIsShownOut()
    {
        // The server's clock stands still unless the soldier takes a note, so the time spent on
        // orders doesn't depend on the machine.
        var now = new DateTime(2026, 1, 1);
        using var field = new Battlefield(settings: new WorldSettings { UtcNow = () => now });
        var (client, peer) = field.Connect();
        var soldier = field.Play(peer);
        var copy = field.On(client, soldier);
        soldier.When = (_, _) => now += TimeSpan.FromSeconds(0.25);
        for (var i = 0; i < 10; i++)
        {
            copy.Order("think hard");
            field.Net.Tick();
        }

        field.Net.RunUntil(() => !client.Network.ClientActive);
        // At 0.25 seconds an order, 4 to 6 of them are 1 to 1.5 seconds of the server's time. The
        // client is cut off then, before all ten have run.
        Assert.InRange(soldier.Notes.Count(note => note == "ordered think hard"), 4, 6);
        field.Join();
    }

    /// <summary>What a client buffers, until it is accepted or until a batch of objects ends, could fill its memory.</summary>
    [Theory]
    [InlineData("before it accepts", false)]
    [InlineData("in a batch that never ends", true)]
    public void ServerThatSendsWithoutEndLosesItsClient(string when, bool isAccepted)
    {
        // Runs for the server's world as well as the client's. Waverer accepts every client, so it
        // is the client that keeps waiting.
        using var field = new Battlefield(prepare: peer =>
        {
            peer.Manager = new SceneObject(peer.World, "network").Add<Listener>();
            if (!isAccepted)
                peer.Manager.Authenticator = peer.Manager.SceneObject.Add<Waverer>();
        });
        var (client, peer) = field.Connect();
        Send(FrameKind.BatchBegins, 0);
        field.Net.RunUntil(
            () =>
            {
                // The condition does the sending: each time it is asked, another 20,000 bytes go
                // out for the client to keep, until it gives up.
                Send(FrameKind.Spawn, 20_000);
                return !client.Network.ClientActive;
            },
            what: when);
        Assert.Equal(DisconnectReason.BadData, ((Listener)client.Manager).Error);

        void Send(FrameKind kind, int size)
        {
            var frame = field.Server.Network.Frame;
            frame.BeginFrame((ushort)kind);
            frame.WriteBytes(new byte[size]);
            field.Server.Network.Server.Queue(peer, frame.EndFrame(int.MaxValue));
        }
    }

    /// <summary>For a longer run: ATTACKS=1000000 dotnet test tests/engine --filter PlayersPlayOn</summary>
    [Fact]
    public void PlayersPlayOnWhateverOthersSend()
    {
        var attacks = int.Parse(Environment.GetEnvironmentVariable("ATTACKS") ?? "3000");
        using var field = new Battlefield();
        // Must come before the first client and soldier, because clients register this template
        // and soldiers are copied from it.
        field.Template.Add<Armoury>();
        var server = field.Server.Network.Server;
        server.Handle<Letter>((_, _) => { });
        var (player, peer) = field.Connect();
        var soldier = field.Play(peer);
        var copy = field.On(player, soldier);
        field.Server.ExpectError("called on server");

        var (attacker, _) = field.Connect();
        attacker.ExpectError("");
        // The fixed seed makes the choice of attacks repeat from run to run.
        var hostile = new HostileClient(attacker, new Random(4), typeof(Letter));
        Soldier? his = null;
        var connections = 0;
        while (attacks > 0)
        {
            if (attacker.Network.Client.IsConnected)
            {
                // Every second client has a player: then it sees the others and owns an object.
                if (connections % 2 == 0 && server.Peers[^1] is { IsLeaving: false, Player: null } newcomer)
                    his = field.Play(newcomer);
                // Counted only while connected, so the ticks spent on reconnecting don't use up
                // attacks.
                hostile.Attack();
                attacks--;
            }
            else if (!attacker.Network.ClientActive)
            {
                attacker.Connect();
                // Turns even into odd, so the next connection is the other sort, with or without a
                // player. The soldier of the last one is destroyed, or they would pile up.
                connections++;
                if (his is not null)
                    server.Destroy(his.NetObject);
                his = null;
            }

            field.Net.Tick();
        }

        // Guards the test itself: if hardly any attack cost the connection, the attacks would
        // prove little.
        Assert.True(connections > 100, $"Only {connections} attacks cost the connection.");
        // Tests both directions for the honest player: an order to the server and a state back
        // from it.
        copy.Order("still here");
        soldier.Health = 77;
        field.Net.RunUntil(() => soldier.Notes.Contains("ordered still here") && copy.Health == 77);
    }
}
