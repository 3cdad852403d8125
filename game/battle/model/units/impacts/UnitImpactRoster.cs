/*
 * Groups the ability slots of a unit: three fixed ones and a list with one slot for each button.
 * An empty slot is an object whose Config is null, so code may index the list by button, while
 * AllImpacts leaves empty slots out. Normalise pads the list, and Clone copies it at its present
 * length.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc cref="IReadOnlyUnitImpactRoster"/>
public sealed class UnitImpactRoster : IReadOnlyUnitImpactRoster, ICloneable<UnitImpactRoster>, INormalised
{
    /// <summary>One for each button.</summary>
    public const int MinAbilitiesCount = 2;

    [field: Authored] public UnitDeathImpactData Death { get; init; } = new();

    [field: Authored] public UnitSpecialImpactData Special { get; init; } = new();

    [field: Authored] public UnitUltimateImpactData Ultimate { get; init; } = new();

    [field: Authored] public List<UnitAbilityImpactData> Abilities { get; init; } = new(MinAbilitiesCount);

    /// <summary>
    /// Evaluated afresh at each enumeration, so a slot filled or emptied since then is seen.
    /// Changing the Abilities list during the loop makes it throw.
    /// </summary>
    public IEnumerable<UnitImpactData> AllImpacts
    {
        get
        {
            if (Death.Config is not null)
                yield return Death;
            if (Special.Config is not null)
                yield return Special;
            if (Ultimate.Config is not null)
                yield return Ultimate;
            foreach (var ability in Abilities)
            {
                if (ability.Config is not null)
                    yield return ability;
            }
        }
    }

    IReadOnlyUnitImpactData IReadOnlyUnitImpactRoster.Death => Death;

    IReadOnlyUnitImpactData IReadOnlyUnitImpactRoster.Special => Special;

    IReadOnlyUnitImpactData IReadOnlyUnitImpactRoster.Ultimate => Ultimate;

    /// <summary>
    /// A view of the same list, not a copy: later changes show through it.
    /// </summary>
    IReadOnlyList<IReadOnlyUnitImpactData> IReadOnlyUnitImpactRoster.Abilities => Abilities;

    IEnumerable<IReadOnlyUnitImpactData> IReadOnlyUnitImpactRoster.AllImpacts => AllImpacts;

    /// <summary>
    /// The slots are new, so changing one leaves the other roster alone.
    /// </summary>
    public UnitImpactRoster Clone() => new()
    {
        Death = Death.Clone(),
        Special = Special.Clone(),
        Ultimate = Ultimate.Clone(),
        Abilities = Abilities.ConvertAll(ability => ability.Clone()),
    };

    void INormalised.Normalise(string address)
    {
        // A list with one ability gets one empty slot; longer lists are not cut.
        while (Abilities.Count < MinAbilitiesCount)
            Abilities.Add(new());
    }
}
