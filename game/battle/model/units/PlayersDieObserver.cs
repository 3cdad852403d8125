/*
 * Follows the behaviour state of each watched player and evaluates the whole group anew at every
 * change. The watch attaches and detaches the handler as players come and go. The remembered last
 * result makes the event fire only when the condition turns from false to true.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Raises an event when the last standing player goes down.</summary>
public sealed class PlayersDieObserver : IDisposable
{
    private readonly PlayerCollectionDecorator _playersCollection;
    private readonly IDisposable _watch;
    private bool _lastConditionValue;

    public PlayersDieObserver(PlayerCollectionDecorator playersCollection)
    {
        ArgumentNullException.ThrowIfNull(playersCollection);
        _playersCollection = playersCollection;
        _watch = playersCollection.Watch(Subscribe, Unsubscribe);
    }

    public event Action? AllPlayersDied;

    /// <summary>Also true when there are no players.</summary>
    public bool AreAllPlayersDead => _playersCollection.Values.All(player => player.CurrentBehaviourState == BehaviourState.Dead);

    public void Dispose()
    {
        _watch.Dispose();
        foreach (var player in _playersCollection)
            Unsubscribe(player);
    }

    private void Subscribe(UnitNetwork player) => player.UnitNetworkState.BehaviourStateChanged += OnBehaviourStateChanged;

    private void Unsubscribe(UnitNetwork player) => player.UnitNetworkState.BehaviourStateChanged -= OnBehaviourStateChanged;

    private void OnBehaviourStateChanged()
    {
        var areAllDead = AreAllPlayersDead;
        // With two players, the first death yields false and the second true, which raises the
        // event; another change while both are dead stays silent.
        if (areAllDead && !_lastConditionValue)
            AllPlayersDied?.Invoke();
        // Stored when false too, so that a revival lets the next defeat be reported.
        _lastConditionValue = areAllDead;
    }
}
