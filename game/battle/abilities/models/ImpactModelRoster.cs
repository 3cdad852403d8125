/*
 * Builds one model for each ability from the unit's properties and serves the same instances
 * through a client and a server interface. The models read the unit's state live, so they follow
 * cooldowns and casts without being rebuilt.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>All abilities of one unit, created again whenever its config changes.</summary>
public sealed class ImpactModelRoster : IClientImpactModelRoster, IServerImpactModelRoster, IDisposable
{
    public ImpactModelRoster(UnitNetwork unit)
    {
        var (state, impactState) = (unit.UnitNetworkState, unit.ImpactState);
        // The unit must have its properties before a roster is made; an early call throws here
        // instead of leaving a roster without abilities.
        var impacts = state.PropertiesProvider?.Impacts
            ?? throw new InvalidOperationException($"{unit} has no properties yet; its abilities come with them.");
        Death = new(state, impactState, impacts.Death);
        // The ultimate alone also needs the action state, because it may not start during another
        // action.
        Ultimate = new(state, impactState, impacts.Ultimate, unit.UnitActionState);
        Special = new(state, impactState, impacts.Special);
        Abilities = [.. impacts.Abilities.Select(data => new AbilityImpactModel(state, impactState, data))];
        // Must come after the assignments above, whose models it collects. With four ability slots
        // it holds seven models, the abilities last.
        AllImpacts = [Death, Special, Ultimate, .. Abilities];
    }

    public DeathImpactModel Death { get; }
    public SpecialImpactModel Special { get; }
    public UltimateImpactModel Ultimate { get; }

    /// <summary>One for each slot, empty ones too.</summary>
    public IReadOnlyList<AbilityImpactModel> Abilities { get; }

    public IReadOnlyList<ImpactModel> AllImpacts { get; }

    IClientImpactModel IClientImpactModelRoster.Death => Death;
    IClientImpactModel IClientImpactModelRoster.Special => Special;
    IClientImpactModel IClientImpactModelRoster.Ultimate => Ultimate;
    /// <summary>
    /// No copy is made: IReadOnlyList is covariant, so a list of AbilityImpactModel also serves as
    /// a list of the interface.
    /// </summary>
    IReadOnlyList<IClientImpactModel> IClientImpactModelRoster.Abilities => Abilities;
    IEnumerable<IClientImpactModel> IClientImpactModelRoster.AllImpacts => AllImpacts;
    IServerImpactModel IServerImpactModelRoster.Death => Death;
    IServerImpactModel IServerImpactModelRoster.Special => Special;
    IServerImpactModel IServerImpactModelRoster.Ultimate => Ultimate;
    IReadOnlyList<IServerImpactModel> IServerImpactModelRoster.Abilities => Abilities;
    IEnumerable<IServerImpactModel> IServerImpactModelRoster.AllImpacts => AllImpacts;

    public void Dispose()
    {
        // AllImpacts holds each model once, so none is disposed twice.
        foreach (var impact in AllImpacts)
            impact.Dispose();
    }
}
