namespace Vortane.Core;

/// <summary>Puts on what the card before has opened.</summary>
public sealed class EquipmentItemInfoTutorialStep : EmptySlotTutorialStep
{
    protected override Task Execute(CancellationToken token)
    {
        SetStageStarted();
        return LeadToEquipping(token);
    }
}
