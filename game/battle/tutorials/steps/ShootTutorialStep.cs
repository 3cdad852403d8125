namespace Vortane.Core;

/// <summary>Shooting: a mark hangs over the nearest robot until the player has felled one, whichever.</summary>
public sealed class ShootTutorialStep : BattleTutorialStep
{
    [Authored] private SceneObject _targetMarkerTemplate = null!;

    private IDamageService _damageService = null!;
    private IReadOnlyObjectCollection<uint, UnitNetwork> _unitCollection = null!;
    private UnitNetwork? _targetUnit;
    private SceneObject? _targetMarker;
    private bool _killedEnemy;

    private UnitNetwork? Hero => World.Network.Client.Player is { } own && _unitCollection.TryGet(own.NetId, out var hero) ? hero : null;

    [Inject]
    public void ComponentConstructor(IDamageService damageService, IReadOnlyObjectCollection<uint, UnitNetwork> unitCollection) =>
        (_damageService, _unitCollection) = (damageService, unitCollection);

    protected override async Task Teach(CancellationToken token)
    {
        SetStageStarted();
        Subscriptions.Add<Action<DiedEventData>>(OnDied, on => _damageService.Died += on, off => _damageService.Died -= off);
        Subscriptions.Add<Action<UnitNetwork>>(_ => TrySetTargetUnit(), on => _unitCollection.Added += on, off => _unitCollection.Added -= off);
        Subscriptions.Add<Action<UnitNetwork>>(OnUnitRemoved, on => _unitCollection.Removed += on, off => _unitCollection.Removed -= off);
        TrySetTargetUnit();
        await WaitUntilMainThread(() => _killedEnemy, token);
    }

    protected override void Release()
    {
        base.Release();
        _targetMarker.OrNull()?.Destroy();
    }

    private void OnDied(DiedEventData data)
    {
        if (_unitCollection.TryGet(data.DiedId, out var died) && _unitCollection.TryGet(data.KillerId, out var killer) && died.UnitType == BattleUnitType.Bot && killer == Hero)
            _killedEnemy = true;
        else
            TrySetTargetUnit();
    }

    private void OnUnitRemoved(UnitNetwork unit)
    {
        if (unit == _targetUnit)
            _targetUnit = null;
        TrySetTargetUnit();
    }

    private void TrySetTargetUnit()
    {
        if (_targetUnit is { IsDestroyedOrDead: false })
            return;
        _targetUnit = FindTargetUnit();
        if (_targetUnit?.View is not { } view)
            return;
        _targetMarker = _targetMarker.OrNull() ?? World.Copy(_targetMarkerTemplate);
        _targetMarker.SetParent(view.MessagesContainer.SceneObject, keepWorld: false);
        _targetMarker.Transform.LocalScale = Vector3.One;
    }

    private UnitNetwork? FindTargetUnit() => Hero is not { } hero
        ? null
        : _unitCollection.Where(unit => !unit.IsDestroyedOrDead && unit.UnitType == BattleUnitType.Bot && unit.View.Exists())
            .MinBy(unit => Vector3.Distance(unit.Transform.Position, hero.Transform.Position));
}
