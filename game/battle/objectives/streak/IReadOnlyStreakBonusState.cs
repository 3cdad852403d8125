namespace Vortane.Core.Battle;

public interface IReadOnlyStreakBonusState
{
    event Action<IReadOnlyStreakBonusState>? StatusChanged;
    event Action<IReadOnlyStreakBonusState>? Initialized;

    ISharedStreakBonus CoreObject { get; }
    string ConfigId { get; }

    /// <summary>The robot that died last.</summary>
    uint SourceId { get; }

    /// <summary>0 while it is not collected.</summary>
    uint CollectorId { get; }

    StreakBonusStatus Status { get; }
    bool IsInitialized { get; }

    /// <summary>Completed when it is initialised, cancelled when it is destroyed before.</summary>
    Task InitializationTask { get; }
}
