namespace Vortane.Core;

/// <summary>Admits clients up to the mission's limit and sends each of them the result.</summary>
public class ServerAuthenticator : Authenticator
{
    /// <summary>Gives a declined client time to read the reason.</summary>
    private const float SecondsBeforeRejection = 1;

    private readonly HashSet<Peer> _connectionsPendingDisconnect = [];

    /// <summary>The clients that have a place.</summary>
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
        if (_successfulConnections.Count < MaxPlayers)
            Admit(peer);
        else
            WaitForPlace(peer).Forget();
    }

    private void Admit(Peer peer)
    {
        World.Log.Info("OnServerAuthenticate Successful");
        _successfulConnections.Add(peer);
        peer.Send(new AuthResponse(ClientConnectionResult.Successful, _missionConfig.Id));
        Accept(peer);
    }

    /// <summary>
    /// Waits until a place is free. A place may be held by a client that has gone without notice; the newcomer may be
    /// the same player.
    /// </summary>
    private async Task WaitForPlace(Peer peer)
    {
        var sign = new SignOfLife(World);
        while (_successfulConnections.Count >= MaxPlayers)
        {
            var isHopeless = true;
            foreach (var other in _successfulConnections)
            {
                if (SignOfLife.IsOverdueFrom(other))
                    Reject(other);
                else if (sign.IsGivenBy(other))
                    continue;
                isHopeless = false;
            }

            if (isHopeless)
            {
                await Decline(peer);
                return;
            }

            await Wait.NextFrame(Lifetime);
            if (!World.Network.Server.Peers.Contains(peer))
                return;
        }

        Admit(peer);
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
