namespace Vortane.Core.Battle;

public interface IReadOnlyStreakBonusState
{
    event Action<IReadOnlyStreakBonusState>? StatusChanged;
    event Action<IReadOnlyStreakBonusState>? Initialized;

    ISharedStreakBonus CoreObject { get; }
    string ConfigId { get; }

    /// <summary>The robot that fell last.</summary>
    uint SourceId { get; }

    /// <summary>0 before somebody has it.</summary>
    uint CollectorId { get; }

    StreakBonusStatus Status { get; }
    bool IsInitialized { get; }

    /// <summary>Ends when it is initialised, or cancelled when it is destroyed before.</summary>
    Task InitializationTask { get; }
}
