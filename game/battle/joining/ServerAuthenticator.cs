namespace Vortane.Core;

/// <summary>Admits clients up to the mission's limit and tells each what came of it.</summary>
public class ServerAuthenticator : Authenticator
{
    /// <summary>A declined client gets the time to read why.</summary>
    private const float SecondsBeforeRejection = 1;

    private readonly HashSet<Peer> _connectionsPendingDisconnect = [];
    private readonly HashSet<Peer> _successfulConnections = [];
    private IMissionConfig _missionConfig = null!;
    private NetworkController? _networkController;

    private int MaxPlayers => _missionConfig.PlayersLimit;

    public void Init(IMissionConfig missionConfig) => _missionConfig = missionConfig;

    protected override void WhenCreated()
    {
        _networkController = Get<NetworkController>();
        if (_networkController is null)
            World.Log.Error("_networkController == null");
        else
            _networkController.OnServerDisconnectEvent += OnDisconnected;
    }

    protected override void WhenDestroyed()
    {
        if (_networkController is not null)
            _networkController.OnServerDisconnectEvent -= OnDisconnected;
    }

    protected override void OnServerAuthenticate(Peer peer)
    {
        if (_connectionsPendingDisconnect.Contains(peer))
            return;
        if (_successfulConnections.Count >= MaxPlayers)
        {
            Decline(peer).Forget();
            return;
        }

        World.Log.Info("OnServerAuthenticate Successful");
        _successfulConnections.Add(peer);
        peer.Send(new AuthResponse(ClientConnectionResult.Successful, _missionConfig.Id));
        Accept(peer);
    }

    private async Task Decline(Peer peer)
    {
        World.Log.Warning("OnServerAuthenticate DeclinedByPlayersCount");
        _connectionsPendingDisconnect.Add(peer);
        peer.Send(new AuthResponse(ClientConnectionResult.DeclinedByPlayersCount, _missionConfig.Id));
        peer.Accepted = false;
        // The battle may end meanwhile; then the connection has ended with it.
        await Wait.Seconds(SecondsBeforeRejection, Lifetime);
        Reject(peer);
        await Wait.NextFrame(Lifetime);
        _connectionsPendingDisconnect.Remove(peer);
    }

    private void OnDisconnected(Peer peer)
    {
        if (_successfulConnections.Remove(peer))
            World.Log.Info("ServerAuthenticator OnDisconnected");
    }
}
