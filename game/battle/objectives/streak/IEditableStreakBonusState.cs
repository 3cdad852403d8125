namespace Vortane.Core.Battle;

/// <summary>For the server.</summary>
public interface IEditableStreakBonusState : IReadOnlyStreakBonusState
{
    void Init(uint sourceId, string configId);
    void SetExpired();
    void SetCollected(uint collectorId);
}
