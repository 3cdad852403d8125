namespace Vortane.Infrastructure;

/// <summary>
/// A part of a player's object that depends on who is looking: its scene object is active or not depending on whether
/// that player is the one at this machine.
/// </summary>
public abstract class NetworkPlayerObjectComponent : Component
{
    [Authored] public SceneEvent NetIdChanged = new();

    private uint _netId;

    /// <summary>The network id of the player's object.</summary>
    public uint NetId
    {
        get => _netId;
        set => SetNetId(value);
    }

    /// <summary>The player at this machine; none before their object is spawned and on a dedicated server.</summary>
    protected uint? LocalNetId
    {
        get
        {
            var network = World.Network;
            return network.ClientActive ? network.Client.Player?.NetId : network.Server.LocalPeer?.Player?.NetId;
        }
    }

    /// <summary>Without a network, everything is shown.</summary>
    protected bool IsOffline => World.Network is { ClientActive: false, ServerActive: false };

    public void SetNetId(uint netId)
    {
        if (_netId == netId)
            return;
        _netId = netId;
        UpdateActivity();
        NetIdChanged.Invoke();
    }

    protected abstract bool IsObjectActive();

    protected override void OnEnabled() => UpdateActivity();

    private void UpdateActivity() => SceneObject.Active = IsObjectActive();
}
