namespace Vortane.Core;

/// <summary>To the heroes, when there is something to put on. The veil stays: <see cref="EquipmentTabTutorialStep"/> has to follow.</summary>
public sealed class EquipmentButtonTutorialStep : EmptySlotTutorialStep
{
    [Authored] private Term _tipTerm;

    protected override Task Execute(CancellationToken token) => LeadToHeroes(_tipTerm, token);
}
