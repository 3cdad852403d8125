namespace Vortane.Core.UI.Screens;

/// <summary>Marks the way to the workshop while there is something to merge.</summary>
public sealed class UIEquipmentMergeNotifierController : UIConditionalNotifierController
{
    private EquipmentMergeService _mergeService = null!;

    protected override bool HasNews => _mergeService.HasPotentialMerge();

    [Inject]
    public void Constructor(TickableJobService tickService, EquipmentMergeService mergeService)
    {
        Constructor(tickService);
        _mergeService = mergeService;
    }
}
