namespace Vortane.Core;

/// <summary>Makes the player put on the item whose card the last step has opened.</summary>
public sealed class EquipmentItemInfoTutorialStep : EmptySlotTutorialStep
{
    protected override Task Execute(CancellationToken token)
    {
        SetStageStarted();
        return LeadToEquipping(token);
    }
}
