namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>A spawner on a unit that another spawner has linked.</summary>
public interface IChildLinkSpawner : ILinkSpawner
{
    void UpdateActualEffects(IReadOnlyList<UnitEffectConfig> effects);
}
