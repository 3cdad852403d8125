/*
 * Makes the areas on an object and its children readable as a list and by Id, and rejects sets in
 * which two areas share an Id.
 */
using System.Collections;

namespace Vortane.Core.Battle.Shared.Activity.Activities.SapperActivity;

/// <summary>The areas of a task.</summary>
public sealed class CapturableAreaRoster : SceneComponent, IReadOnlyList<CapturableArea>, INormalised
{
    [Authored, Fill(From.Own | From.Children)] private CapturableArea[] _areas = null!;

    public int Count => _areas.Length;

    public CapturableArea this[int index] => _areas[index];

    /// <summary>
    /// Returns the first match, which is the only one as long as the Ids are unique; Normalise
    /// checks that.
    /// </summary>
    public bool TryGetById(string id, [NotNullWhen(true)] out CapturableArea? area) => (area = Array.Find(_areas, area => area.Id == id)) is not null;

    /// <summary>
    /// The cast is needed because an array's own GetEnumerator returns the untyped enumerator.
    /// </summary>
    public IEnumerator<CapturableArea> GetEnumerator() => ((IEnumerable<CapturableArea>)_areas).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    void INormalised.Normalise(string address)
    {
        if (_areas.GroupBy(area => area.Id).FirstOrDefault(group => group.Count() > 1) is { } same)
            throw new InvalidOperationException($"Capturable area Id '{same.Key}' duplication found.");
    }
}
