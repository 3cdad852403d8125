/*
 * Checks who may run a cheat and where it is executed. A client that presses the whole key
 * combination sends a command, and the server decides by its own developer mode whether to obey; a
 * host executes the cheat directly. Prepare sets up a peer, Spawn gives the cheat object to its
 * owner, and Press plays the keys. CountingCheat only counts, so the tests can read the result
 * from the server's copy.
 */
using Engine.Tests;

namespace Vortane.Core.Cheating.Tests;

public sealed class CheatTests : IDisposable
{
    private readonly TestNet _net = new();

    /// <summary>
    /// Two assemblies are named because the cheat component used here is defined in the tests and
    /// the other types are not.
    /// </summary>
    private readonly Content _content = new([new ContentTexts
    {
        ["cheat.json"] = """{ "components": [{ "type": "NetObject" }, { "type": "CountingCheat", "keysToCheat": ["<Keyboard>/f6", "<Keyboard>/f7"] }] }""",
        ["mode.json"] = """{ "type": "NetworkMode" }""",
    }], typeof(Cheat).Assembly, typeof(CheatTests).Assembly);

    public void Dispose() => _net.Dispose();

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void AClientAsksAndTheServerObeysInDeveloperModeOnly(bool isDeveloping, int executed)
    {
        var server = _net.AddServer(peer => Prepare(peer, isDeveloping));
        // The client is in developer mode in both cases, so only the server's setting can make the
        // difference.
        var client = _net.AddClient(peer => Prepare(peer, isDeveloping: true));
        _net.RunUntil(() => client.Network.Client.IsConnected);
        var cheat = Spawn(server, server.Network.Server.Peers[0]);
        // The keys have no effect before the client knows its player object.
        _net.RunUntil(() => client.Network.Client.Player is not null);

        // The keys come in separate ticks here, which must not count as the combination.
        Press(client, "f6");
        Press(client, "f7");
        Assert.DoesNotContain(client.Log, entry => entry.Text.Contains("Sent Cmd"));
        Press(client, "f6", "f7");
        _net.RunTicks(10);
        // The command is sent even if the server then refuses it.
        Assert.Single(client.Log, entry => entry.Text.Contains("CountingCheat | Sent Cmd"));
        Assert.Equal(executed, cheat.Executed);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void AHostDoesItHimselfButNoPlayerDoes(bool isDeveloping, int executed)
    {
        var host = _net.AddHost(peer => Prepare(peer, isDeveloping));
        var cheat = Spawn(host, host.Network.Server.LocalPeer!);
        Press(host, "f6", "f7");
        Assert.Equal(executed, cheat.Executed);
        Assert.Equal(executed, host.Log.Count(entry => entry.Text.Contains("CountingCheat | Executed")));
    }

    private void Prepare(TestPeer peer, bool isDeveloping)
    {
        ((TestDevice)peer.World.Device).IsDebug = isDeveloping;
        peer.World.Container.Bind<Preferences>().ToInstance(new Preferences { NetworkMode = _content.LoadNow<NetworkMode>("mode") });
        // The client builds its copy itself when the server spawns the object, so the prefab has
        // to be registered beforehand.
        peer.Network.Client.Register(_content.LoadNow<SceneObject>("cheat").Get<NetObject>()!, _ => Copy(peer).SceneObject);
    }

    private CountingCheat Copy(TestPeer peer) => peer.World.Container.Copy(_content.LoadNow<CountingCheat>("cheat"));

    private CountingCheat Spawn(TestPeer server, Peer owner)
    {
        CountingCheat cheat = null!;
        server.Run(() =>
        {
            cheat = Copy(server);
            server.Network.Server.SetPlayer(owner, cheat.NetObject);
            server.Network.Server.Spawn(cheat.NetObject, owner);
        });
        return cheat;
    }

    private void Press(TestPeer peer, params string[] keys)
    {
        // Keys are pressed and released before the one tick at the end, so keys of the same call
        // fall into the same tick.
        foreach (var key in keys)
        {
            peer.World.Input.Write($"<Keyboard>/{key}", true);
            peer.World.Input.Write($"<Keyboard>/{key}", false);
        }

        _net.Tick();
    }
}

public sealed class CountingCheat : Cheat
{
    public int Executed { get; private set; }

    protected override void CheatExecuting() => Executed++;
}
