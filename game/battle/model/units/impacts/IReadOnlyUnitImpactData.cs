namespace Vortane.Core.Battle;

/// <summary>A slot for an ability, and how one unit uses the ability in it.</summary>
public interface IReadOnlyUnitImpactData
{
    /// <summary>Null if the slot is empty.</summary>
    ImpactConfig? Config { get; }

    UnitImpactData.DelayType DelayVariant { get; }
    TimeSpan Delay { get; }
    TimeSpan Cooldown { get; }
}
