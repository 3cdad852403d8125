namespace Vortane.Core;

/// <summary>
/// The lesson about shooting: a marker is above the nearest robot until the player has killed any robot and faces the
/// marked one.
/// </summary>
public sealed class ShootTutorialStep : BattleTutorialStep
{
    /// <summary>
    /// In seconds: a good player has killed the first robot before the marker is read; then it moves on to the next
    /// one.
    /// </summary>
    private const float ReadingTime = 3;

    /// <summary>Degrees to each side in which a hero fires for sure.</summary>
    private const float SightAngle = 35;

    [Authored] private SceneObject _targetMarkerTemplate = null!;

    private IDamageService _damageService = null!;
    private IReceiveExpService _receiveExpService = null!;
    private IReadOnlyObjectCollection<uint, UnitNetwork> _unitCollection = null!;
    private UnitNetwork? _targetUnit;
    private SceneObject? _targetMarker;
    private bool _killedEnemy;
    private float _shownSeconds;

    private UnitNetwork? Hero => World.Network.Client.Player is { } own && _unitCollection.TryGet(own.NetId, out var hero) ? hero : null;

    [Inject]
    public void ComponentConstructor(IDamageService damageService, IReadOnlyObjectCollection<uint, UnitNetwork> unitCollection) =>
        (_damageService, _unitCollection) = (damageService, unitCollection);

    [Inject]
    public void ComponentConstructor(IReceiveExpService receiveExpService) => _receiveExpService = receiveExpService;

    protected override async Task Teach(CancellationToken token)
    {
        SetStageStarted();
        Subscriptions.Add<Action<DiedEventData>>(OnDied, on => _damageService.Died += on, off => _damageService.Died -= off);
        // In another player's battle only the server knows who has killed a robot. The client sees it by the experience
        // that it gets.
        Subscriptions.Add<Action<ExpEventData>>(OnExpReceived, on => _receiveExpService.Received += on, off => _receiveExpService.Received -= off);
        await WaitUntilMainThread(IsOver, token);
    }

    protected override void Release()
    {
        base.Release();
        _targetMarker.OrNull()?.Destroy();
    }

    private bool IsOver()
    {
        // Checked in each frame: a robot exists before its view does, and its view may be given to another robot afterwards.
        if (_targetUnit is not { IsDestroyedOrDead: false })
            MarkNearest();
        if (_targetUnit is not null)
            _shownSeconds += World.Clock.Delta;
        return _killedEnemy && _shownSeconds >= ReadingTime && (_targetUnit is null || Faces(_targetUnit));
    }

    private bool Faces(UnitNetwork robot) =>
        Hero is { } hero && MathF.Abs(Angles.Signed(Vector3.Transform(Vector3.UnitZ, hero.Transform.Rotation), robot.Position - hero.Position, Vector3.UnitY)) < SightAngle;

    private void OnDied(DiedEventData data) =>
        _killedEnemy |= _unitCollection.TryGet(data.DiedId, out var died) && died.UnitType == BattleUnitType.Bot
            && _unitCollection.TryGet(data.KillerId, out var killer) && killer == Hero;

    private void OnExpReceived(ExpEventData data) => _killedEnemy |= data.ReceiverId == Hero?.NetId;

    private void MarkNearest()
    {
        _targetUnit = IsBattleOver ? null : FindNearest();
        if (_targetUnit?.View is not { } view)
        {
            _targetMarker.OrNull()?.Destroy();
            return;
        }

        _targetMarker = _targetMarker.OrNull() ?? World.Copy(_targetMarkerTemplate);
        _targetMarker.SetParent(view.MessagesContainer.SceneObject, keepWorld: false);
        _targetMarker.Transform.LocalScale = Vector3.One;
    }

    private UnitNetwork? FindNearest()
    {
        if (Hero is not { } hero)
            return null;
        UnitNetwork? nearest = null;
        var shortest = float.PositiveInfinity;
        foreach (var unit in _unitCollection)
        {
            if (unit.IsDestroyedOrDead || unit.UnitType != BattleUnitType.Bot || unit.View.OrNull() is not { } view || !IsInPicture(view.MessagesContainer))
                continue;
            var distance = Vector3.Distance(unit.Transform.Position, hero.Transform.Position);
            if (distance < shortest)
                (nearest, shortest) = (unit, distance);
        }

        return nearest;
    }

    /// <summary>
    /// Whether the robot is on the screen, with room for the marker above. The lesson never asks for robots farther away.
    /// </summary>
    private bool IsInPicture(Transform head) => World.Cameras.Main?.ToViewport(head.Position) is { X: > 0.05f and < 0.95f, Y: > 0 and < 0.9f, Z: > 0 };
}
