namespace Vortane.Infrastructure;

/// <summary>Keeps its object active only where the player at this machine is the one that the <see cref="P2PObject"/> is for.</summary>
public sealed class P2PTargetLocalPlayerObject : SceneComponent
{
    [Authored] private P2PObject? _p2pObject;

    protected override void WhenCreated()
    {
        _p2pObject ??= this.GetComponentInHierarchy<P2PObject>()
            ?? throw new InvalidOperationException($"{this} needs a {nameof(P2PObject)} on its object, below or above.");
        _p2pObject.Updated.Add(UpdateActivity);
        LocalPlayerProvider.AddInitializationListener(UpdateActivity);
    }

    protected override void WhenEnabled() => UpdateActivity();

    protected override void WhenDestroyed()
    {
        _p2pObject?.Updated.Remove(UpdateActivity);
        LocalPlayerProvider.RemoveInitializationListener(UpdateActivity);
    }

    private void UpdateActivity() => SceneObject.Active = CanBeActive();

    /// <summary>Shown to everybody until the local player is known, and on a server without one.</summary>
    private bool CanBeActive() =>
        LocalPlayerProvider.LocalPlayer.OrNull() is not { } player
        || player is { IsServer: true, IsClient: false }
        || _p2pObject!.TargetId == player.NetId;
}
