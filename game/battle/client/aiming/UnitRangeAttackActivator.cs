/*
 * Chooses a target in each fixed step, turns the aim to it and tells the input whether to shoot.
 * FixedStep filters the list of near targets into _candidates, from which both the aim and the
 * marks are taken, so it has to be rebuilt before either. Mark then brings _selections in line
 * with the candidates, and TryAim decides about the shot. Init comes first, and the marks are
 * disposed of with the component.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>
/// Aims and shoots automatically, while the player only turns: at the best target within the weapon's angle. All
/// possible targets are marked.
/// </summary>
public sealed class UnitRangeAttackActivator : SceneComponent
{
    private readonly Dictionary<UnitNetwork, UnitViewVFX> _selections = [];
    private readonly List<IAimTarget> _candidates = [];
    private readonly List<UnitNetwork> _removeList = [];
    private UnitNetwork _unit = null!;
    private AimTargetFinder _aimTargetFinder = null!;
    /// <summary>
    /// The caller's own list, not a copy: what the caller adds or removes later counts from the
    /// next step.
    /// </summary>
    private IReadOnlyList<IAimTarget> _closestAimTargets = [];
    private UnitViewVFX? _selectionVFX;
    private IAimTarget? _aimTarget;

    private UnitNetworkInput Input => _unit.UnitNetworkInput;

    /// <param name="selectionVfx">The mark under each possible target.</param>
    public void Init(UnitNetwork unit, AimTargetFinder aimTargetFinder, IReadOnlyList<IAimTarget> closestTargets, UnitViewVFX? selectionVfx)
    {
        _unit = unit;
        _aimTargetFinder = aimTargetFinder;
        _closestAimTargets = closestTargets;
        _selectionVFX = selectionVfx;
    }

    protected override void FixedStep()
    {
        if (!_unit.Exists())
            return;
        // A dead unit ends up with no candidates, so Mark below takes all its marks away.
        _candidates.Clear();
        // A downed hero can't shoot.
        for (var i = 0; i < _closestAimTargets.Count && !_unit.IsDestroyedOrDead; i++)
        {
            if (_aimTargetFinder.CanAimAt(_unit, _closestAimTargets[i]))
                _candidates.Add(_closestAimTargets[i]);
        }

        // While the unit can't attack, the last target is kept, but TryAim returns false and the
        // shooting stops.
        if (_unit.CanRangeAttack)
        {
            _aimTargetFinder.TryGetAimTargetFromAimTargets(_unit, _candidates, out _aimTarget);
            _unit.UnitNetworkState.Target = _aimTarget?.Identity;
        }

        Mark();
        Input.SetShooting(TryAim());
    }

    protected override void WhenDestroyed()
    {
        foreach (var selection in _selections.Values)
            Unmark(selection);
        _selections.Clear();
    }

    private static void Unmark(UnitViewVFX selection)
    {
        if (selection.Exists())
            selection.Dispose();
    }

    /// <summary>True when the unit already looks at the target.</summary>
    private bool TryAim()
    {
        if (!_unit.CanRangeAttack || _aimTarget.IsNullDestroyedOrDead())
            return false;
        // The aim is set even if the result is false, so it already points at the target while the
        // unit is still turning.
        Input.SetAimDirection((_aimTarget.FocusPoint - _unit.ShootPoint).Normalized());
        return ShootingHelper.IsShooterLookToFocusPoint(_unit, Input.YRotation, _aimTarget.FocusPoint);
    }

    private void Mark()
    {
        if (_selectionVFX is null)
            return;
        foreach (var unit in _selections.Keys)
        {
            // A unit that has changed its config has another view too.
            if (!unit.Exists() || !_candidates.Contains(unit) || !_selections[unit].Exists())
                _removeList.Add(unit);
        }

        // Removal waits until the loop over the keys has ended, so that the dictionary doesn't
        // change while it is enumerated.
        foreach (var unit in _removeList)
        {
            Unmark(_selections[unit]);
            _selections.Remove(unit);
        }

        _removeList.Clear();
        foreach (var candidate in _candidates)
        {
            // Targets that are not units, or have no view, can be shot at but get no mark.
            if (candidate is not UnitNetwork { View: { } view } unit || _selections.ContainsKey(unit))
                continue;
            var selection = World.Copy(_selectionVFX, view.Transform);
            selection.Init(null, view);
            _selections.Add(unit, selection);
        }
    }
}
