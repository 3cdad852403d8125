namespace Vortane.Core.Battle;

/// <summary>The state of a streak's bonus, as the server writes it.</summary>
public interface IEditableStreakBonusState : IReadOnlyStreakBonusState
{
    void Init(uint sourceId, string configId);
    void SetExpired();
    void SetCollected(uint collectorId);
}
