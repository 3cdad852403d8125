/*
 * Offers a developer one editable modification and two callable methods that pass it to the unit's
 * networked modifications. Without that component the methods change nothing.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>For developers: changes the numbers of the unit on the same object by hand.</summary>
public sealed class UnitPropertyModificationsDebugComponent : SceneComponent
{
    [Authored, Fill(From.Own)] private UnitNetworkPropertyModifications? _modifications;

    [field: Authored] public UnitPropertyModification Modification { get; set; }

    /// <summary>
    /// Null without the component; otherwise a lazy sequence that reads the repository on each
    /// enumeration.
    /// </summary>
    public IEnumerable<UnitPropertyModification>? ActiveModifications =>
        _modifications?.Modifications.Properties.SelectMany(_modifications.Modifications.GetModifications);

    /// <summary>
    /// An empty modification would change no value, so it is refused with a warning.
    /// </summary>
    [Callable]
    public void AddModification()
    {
        if (Modification.Operation == UnitPropertyOp.None)
            World.Log.Warning($"Modification with operation '{Modification.Operation}' cannot be added.");
        else
            _modifications?.AddModification(Modification);
    }

    [Callable]
    public void RemoveModification() => _modifications?.RemoveModification(Modification);
}
