namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Everything that changes bullets in a battle; called for every step of every bullet.</summary>
public sealed class BulletProcessors
{
    private readonly List<IBulletProcessor> _processors = [];

    public void Add(IBulletProcessor processor) => _processors.Add(processor);

    public void Remove(IBulletProcessor processor) => _processors.Remove(processor);

    public void Process(BulletData bullet, UnitNetwork unit, ref float step)
    {
        for (var i = 0; i < _processors.Count; i++)
            _processors[i].Process(bullet, unit, ref step);
    }
}
