/*
 * Looks up each collider that enters among the units, and gives a unit hostile to the source a new
 * state for each configured effect. Leaving the box does nothing, so it takes no effect back.
 */
namespace Vortane.Core.Battle.Server.Systems.UnitEffect;

/// <summary>Gives effects to the enemies who walk into its box, anew each time.</summary>
public sealed class UnitBulletAreaTrigger : SceneComponent, ITriggerReports
{
    private UnitEffectConfig[] _effects = [];
    private IReadOnlyObjectCollection<Collider, UnitNetwork> _units = null!;
    private UnitEffectStateFactory _factory = null!;
    private UnitNetwork _sourceUnit = null!;

    /// <summary>
    /// Must run before the box collider is added, so that the fields are set when the first entry
    /// is reported.
    /// </summary>
    public void Init(
        UnitEffectConfig[] effects, IReadOnlyObjectCollection<Collider, UnitNetwork> units, UnitEffectStateFactory factory, UnitNetwork sourceUnit)
    {
        _effects = effects;
        _units = units;
        _factory = factory;
        _sourceUnit = sourceUnit;
    }

    void ITriggerReports.TriggerEntered(Collider other)
    {
        // Ignores colliders that belong to no unit, and everyone once the source unit is gone.
        if (!_sourceUnit.Exists() || !_units.TryGet(other, out var unit) || unit.IsFriendly(_sourceUnit))
            return;
        foreach (var effect in _effects)
            unit.ServerAddUnitEffect(_factory.Create(effect, _sourceUnit.Identity));
    }

    void ITriggerReports.TriggerLeft(Collider other)
    {
    }
}
