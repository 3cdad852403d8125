namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>The kinds of targets of abilities.</summary>
public enum ImpactTargetType
{
    None = 0,
    Unit = 1,
    Barrel = 2,
    Trap = 3,
    Totem = 4,
}
