namespace Engine.Tests;

/// <summary>A server or host with soldiers on it, and clients that see them.</summary>
internal sealed class Battlefield : IDisposable
{
    private readonly Action<TestPeer>? _prepare;

    /// <param name="prepare">Runs for every world before its network starts.</param>
    /// <param name="settings">For a dedicated server.</param>
    public Battlefield(bool host = false, Action<TestPeer>? prepare = null, WorldSettings? settings = null)
    {
        _prepare = prepare;
        Template = SceneObject.Template("soldier");
        Template.Add<NetObject>().AssetId = 7;
        Template.Add<Soldier>();
        Server = host ? Net.AddHost(prepare) : Net.AddServer(prepare, settings);
        if (host)
            Net.RunUntil(() => Server.Network.Client.IsConnected);
    }

    public TestNet Net { get; } = new();

    public TestPeer Server { get; }

    public SceneObject Template { get; }

    /// <summary>A client that is connected, and sees nothing yet.</summary>
    public (TestPeer Client, Peer Peer) Connect()
    {
        var client = Net.AddClient(_prepare);
        client.Network.Client.Register(Template.Get<NetObject>()!);
        var before = Server.Network.Server.Peers.Count;
        Net.RunUntil(() => Server.Network.Server.Peers.Count > before && client.Network.Client.IsConnected);
        return (client, Server.Network.Server.Peers[^1]);
    }

    /// <summary>A client with a player of its own, that sees all soldiers.</summary>
    public TestPeer Join()
    {
        var (client, peer) = Connect();
        Play(peer);
        Net.RunUntil(() => client.Network.Client.Player is not null);
        return client;
    }

    /// <summary>Gives a client a player.</summary>
    public Soldier Play(Peer peer)
    {
        var player = Make();
        Server.Network.Server.SetPlayer(peer, player.NetObject);
        Spawn(player, peer);
        return player;
    }

    /// <summary>A soldier of the server that is not yet spawned.</summary>
    public Soldier Make() => Server.World.Copy(Template.Get<Soldier>()!);

    public Soldier Spawn(Soldier? soldier = null, Peer? owner = null)
    {
        soldier ??= Make();
        Server.Run(() => Server.Network.Server.Spawn(soldier.NetObject, owner));
        return soldier;
    }

    /// <summary>Waits for a client's copy of a soldier and returns it.</summary>
    public Soldier On(TestPeer client, Soldier soldier)
    {
        Net.RunUntil(() => client.Network.Client.Objects[soldier.NetId] is not null);
        return client.Network.Client.Objects[soldier.NetId]!.Get<Soldier>()!;
    }

    public void Dispose() => Net.Dispose();
}
