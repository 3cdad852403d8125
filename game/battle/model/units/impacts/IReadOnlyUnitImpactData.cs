namespace Vortane.Core.Battle;

/// <summary>A place for an ability, and how one unit uses what stands in it.</summary>
public interface IReadOnlyUnitImpactData
{
    /// <summary>Null: the place is empty.</summary>
    ImpactConfig? Config { get; }

    UnitImpactData.DelayType DelayVariant { get; }
    TimeSpan Delay { get; }
    TimeSpan Cooldown { get; }
}
