/*
 * Hands one hero on to a group of observers, so that the caller has to set, remove and dispose
 * only this one. It owns the observers it is given and disposes them with itself.
 */
namespace Vortane.Core.Network.Client.Observing;

/// <summary>Passes the local player's hero to all its observers, and again when the hero has got another config.</summary>
public sealed class LocalPlayerCompositeObserver(params ObjectObserver<UnitNetwork>[] subObservers) : ObjectObserver<UnitNetwork>
{
    protected override void OnSet(UnitNetwork hero)
    {
        foreach (var observer in subObservers)
            observer.SetObservable(hero);
    }

    protected override void Subscribe(UnitNetwork hero)
    {
        var state = hero.UnitNetworkState;
        // Passes on the same hero once more, because observers may have taken values from the old
        // config. The dodge button's observer, for example, looks up its action only when it
        // subscribes.
        Subscriptions.Add<Action<UnitConfig?, UnitConfig?>>((_, _) => OnSet(hero), on => state.UnitConfigChanged += on, off => state.UnitConfigChanged -= off);
    }

    /// <summary>
    /// Only takes the hero away; the observers themselves are not disposed until this one is.
    /// </summary>
    protected override void OnRemove(UnitNetwork hero)
    {
        foreach (var observer in subObservers)
            observer.RemoveObservable();
    }

    protected override void OnDisposed()
    {
        foreach (var observer in subObservers)
            observer.Dispose();
    }
}
