namespace Vortane.Core.UI.Screens;

/// <summary>A badge on the way to the workshop while there are items to merge.</summary>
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
