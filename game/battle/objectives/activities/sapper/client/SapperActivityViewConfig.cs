/*
 * Holds the authored templates, colour and goal for showing areas, and finds the sprite and the
 * bar index of an area by its id. Both lookups share one dictionary, which is built from the
 * authored array on first use.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

public sealed class SapperActivityViewConfig
    : ActivityViewConfig<UIActivityPanelItem, UIActivityGoal>, IAreaDataProvider<Sprite>, IAreaDataProvider<string>, INormalised
{
    [Authored] private IdRelatedData[] _idRelatedData = [];

    /// <summary>
    /// Null until the first lookup and not rebuilt afterwards, so a later change to the array would
    /// not be seen.
    /// </summary>
    private Dictionary<string, IdRelatedData>? _idRelatedDataMap;

    [field: Authored] public CapturableAreaView AreaViewTemplate { get; private set; } = null!;

    [field: Authored] public UISapperActivityAreaProgressBar AreaProgressBarTemplate { get; private set; } = null!;

    /// <summary>The colour of the pointers to the areas.</summary>
    [field: Authored] public Color MarkerColor { get; private set; }

    /// <summary>Counts the captured areas in the panel.</summary>
    [field: Authored("uiCaptureMinesGoalTemplate")] public UIActivityProgressiveGoal UICaptureMinesGoalTemplate { get; private set; } = null!;

    [field: Authored] public ActivityGoal CaptureMinesGoal { get; private set; }

    private Dictionary<string, IdRelatedData> IdRelatedDataMap => _idRelatedDataMap ??= _idRelatedData.ToDictionary(data => data.Id);

    /// <summary>
    /// Implemented explicitly, because the two Get methods differ only in their return type. An id
    /// without an entry throws.
    /// </summary>
    Sprite IAreaDataProvider<Sprite>.Get(string areaId) => IdRelatedDataMap[areaId].Sprite;

    string IAreaDataProvider<string>.Get(string areaId) => IdRelatedDataMap[areaId].BarIndex;

    void INormalised.Normalise(string address)
    {
        // The loop throws at its first group: for the ids a, b, a it names a, which occurs twice.
        foreach (var same in _idRelatedData.GroupBy(data => data.Id).Where(group => group.Count() > 1))
            throw new InvalidOperationException($"Id '{same.Key}' duplicate found.");
    }

    /// <summary>What distinguishes an area from the others.</summary>
    /// <param name="Sprite">On its pointer.</param>
    /// <param name="BarIndex">On its bar.</param>
    public readonly record struct IdRelatedData([field: Authored] string Id, [field: Authored] Sprite Sprite, [field: Authored] string BarIndex);
}
