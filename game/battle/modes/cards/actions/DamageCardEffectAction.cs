/*
 * Filters hits for the actions derived from it: a hit counts only if its type equals DamageType
 * and its critical flag satisfies IsCritical.
 */
namespace Vortane.Core.Features.Cards.Shared;

/// <summary>Reacts to hits of one kind.</summary>
public abstract class DamageCardEffectAction : CardEffectAction
{
    [field: Authored] public BoolFlag IsCritical { get; init; }

    [field: Authored] public DamageType DamageType { get; init; }

    public bool IsFor(in DamageEventData data) => data.Type == DamageType && IsCritical.IsEqual(data.IsCritical);
}
