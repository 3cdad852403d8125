namespace Vortane.Core.Battle.Shared;

/// <summary>What a barrel does to one kind of target.</summary>
public sealed class BarrelDamageParams
{
    [field: Authored] public UnitFilterParams FilterParams { get; private set; } = new();

    [field: Authored] public BarrelDamageSource? DamageSource { get; private set; }
}
