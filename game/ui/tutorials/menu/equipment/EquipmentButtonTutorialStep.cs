namespace Vortane.Core;

/// <summary>
/// Leads to the heroes screen when there is an item to put on. The overlay stays:
/// <see cref="EquipmentTabTutorialStep"/> has to follow.
/// </summary>
public sealed class EquipmentButtonTutorialStep : EmptySlotTutorialStep
{
    [Authored] private Term _tipTerm;

    protected override Task Execute(CancellationToken token) => LeadToHeroes(_tipTerm, token);
}
