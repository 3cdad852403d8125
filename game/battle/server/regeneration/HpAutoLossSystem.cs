namespace Vortane.Core.Battle.Server.Systems;

/// <summary>Makes totems and traps lose health over time. It is not caused by a unit, so no damage is reported.</summary>
public sealed class HpAutoLossSystem : IDisposable
{
    private readonly RecoveryStorage<IHpAutoLost> _storage;
    private readonly IDisposable _watch;

    public HpAutoLossSystem(World world, IReadOnlyObjectCollection<Collider, IAimTarget> targets)
    {
        _storage = new(world, Lose);
        _watch = targets.Watch(OnAdded, OnRemoved);
    }

    public void Dispose()
    {
        _watch.Dispose();
        _storage.Dispose();
    }

    private static void Lose(IHpAutoLost lost, float seconds)
    {
        if (lost is { Config.Speed: > 0 and var speed, State.IsDead: false })
            lost.State.Health -= speed * seconds;
    }

    private void OnAdded(IAimTarget target)
    {
        // It may be in the collection several times, with different colliders.
        if (target is IHpAutoLost { Config.Speed: > 0 } lost && !_storage.Has(lost))
            _storage.Create(lost);
    }

    private void OnRemoved(IAimTarget target)
    {
        if (target is IHpAutoLost lost)
            _storage.Remove(lost);
    }
}
