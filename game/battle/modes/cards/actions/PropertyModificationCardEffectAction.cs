namespace Vortane.Core.Features.Cards.Shared;

/// <summary>Changes a number of the unit for as long as it has the card.</summary>
public sealed class PropertyModificationCardEffectAction : CardEffectAction
{
    [field: Authored] public UnitPropertyModification Modification { get; init; }
}
