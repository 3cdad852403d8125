using Engine.Network;

namespace Engine.Tests;

/// <summary>Clients that send what no client of ours sends. It may cost them the connection, and nobody else anything.</summary>
public sealed class HostileTests
{
    private record struct Letter(string? Text, Letter.Line[]? Lines, List<Vector3>? Places) : INetMessage
    {
        public record struct Line(uint Number, TimeSpan Time, bool Loud);
    }

    private sealed class Armoury : NetComponent
    {
        [Command]
        public void Equip(string[] items, List<int> counts, Letter.Line line, NetObject? from) => Relay(items, counts, line, from);
    }

    [Theory]
    [InlineData("an unknown message", 999, 0)]
    [InlineData("a frame of servers", (int)FrameKind.Spawn, 0)]
    [InlineData("an unknown component", (int)FrameKind.Call, 1, 9, 0, 0)]
    [InlineData("an unknown call", (int)FrameKind.Call, 1, 0, 1, 2)]
    public void UnsoundFrameCostsTheConnection(string why, int kind, params int[] body)
    {
        using var field = new Battlefield();
        var client = field.Join();
        Send(client, (ushort)kind, [.. body.Select(part => (byte)part)]);
        field.Net.RunTicks(5);
        Assert.True(field.Server.Network.Server.Peers.Count == 0, why);
        Assert.Single(field.Server.Log, entry => entry.Type == LogType.Warning);
        field.Join();
    }

    [Fact]
    public void FramesHaveALargestSizeInEachDirection()
    {
        using var field = new Battlefield();
        var (client, peer) = field.Connect();
        client.Network.Client.Handle<Letter>(_ => { });
        Assert.Throws<InvalidOperationException>(() => client.Network.Client.Send(new Letter(new string('a', 20_000), null, null)));
        Assert.Throws<InvalidOperationException>(() => peer.Send(new Letter(null, null, [.. new Vector3[20_000]])));
        peer.Send(new Letter(null, null, [.. new Vector3[10_000]]));
        field.Net.RunTicks(20);
        Assert.True(client.Network.Client.IsConnected);
    }

    /// <summary>More of it by hand: ATTACKS=1000000 dotnet test tests/engine --filter PlayersPlayOn</summary>
    [Fact]
    public void PlayersPlayOnWhateverOthersSend()
    {
        var attacks = int.Parse(Environment.GetEnvironmentVariable("ATTACKS") ?? "3000");
        using var field = new Battlefield();
        field.Template.Add<Armoury>();
        var server = field.Server.Network.Server;
        server.Handle<Letter>((_, _) => { });
        var (player, peer) = field.Connect();
        var soldier = field.Play(peer);
        var copy = field.On(player, soldier);
        field.Server.ExpectError("called on server");

        var (attacker, _) = field.Connect();
        attacker.ExpectError("");
        var random = new Random(4);
        var target = soldier;
        var connections = 0;
        while (attacks > 0)
        {
            if (attacker.Network.Client.IsConnected)
            {
                // Every second one owns what he calls.
                if (connections % 2 == 0 && server.Peers[^1] is { IsLeaving: false, Player: null } his && his != peer)
                    target = field.Play(his);
                Attack(attacker, target, random);
                attacks--;
            }
            else if (!attacker.Network.ClientActive)
            {
                attacker.Connect();
                connections++;
                if (target != soldier)
                    server.Destroy(target.NetObject);
                target = soldier;
            }

            field.Net.Tick();
        }

        Assert.True(connections > 100, $"Only {connections} attacks cost the connection.");
        copy.Order("still here");
        soldier.Health = 77;
        field.Net.RunUntil(() => soldier.Notes.Contains("ordered still here") && copy.Health == 77);
    }

    /// <summary>Something that a client could send, more or less mutilated.</summary>
    private static void Attack(TestPeer attacker, Soldier target, Random random)
    {
        var body = new NetWriter(attacker.Network.Codecs);
        var kind = FrameKind.Call;
        switch (random.Next(5))
        {
            case 0:
                kind = (FrameKind)random.Next(20);
                for (var left = random.Next(40); left > 0; left--)
                    body.WriteByte((byte)random.Next(256));
                break;
            case 1:
                kind = (FrameKind)NetNames.Message<Letter>();
                body.Write(new Letter("dear all", [new(1, TimeSpan.MaxValue, true)], [Vector3.One]));
                break;
            case 2:
                Call(target, nameof(Soldier.Shout));
                body.Write("ha");
                body.Write(3);
                break;
            case 3:
                Call(target, nameof(Soldier.Order));
                body.Write("march");
                break;
            default:
                Call(target.Get<Armoury>()!, nameof(Armoury.Equip));
                body.Write<string[]>(["sword", null!]);
                body.Write<List<int>>([1, 2]);
                body.Write(default(Letter.Line));
                body.Write(target.NetId);
                break;
        }

        var bytes = body.Written.ToArray();
        for (var flips = random.Next(3); flips > 0 && bytes.Length > 0; flips--)
            bytes[random.Next(bytes.Length)] = (byte)random.Next(256);
        Send(attacker, (ushort)kind, bytes[..random.Next(bytes.Length / 2, bytes.Length + 1)]);

        void Call(NetComponent component, string name)
        {
            body.WriteVarUInt(component.NetId);
            body.WriteVarUInt((uint)Array.IndexOf(component.NetObject.Parts, component));
            body.WriteUShort(component.Plan.Call(name).Identifier);
        }
    }

    private static void Send(TestPeer client, ushort kind, byte[] body)
    {
        client.Network.Frame.BeginFrame(kind);
        client.Network.Frame.WriteBytes(body);
        client.Network.Client.Queue(client.Network.Frame.EndFrame(int.MaxValue));
    }
}
