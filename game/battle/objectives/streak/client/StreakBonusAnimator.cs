/*
 * Builds the tweens that StreakBonusClientModule plays. Init has to come first, because both Play
 * methods read the settings and throw without them. All three effects start hidden: the idle one
 * appears when the drop ends, the other two when the bonus is collected.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>Lets a bonus jump to its place, and shrink away when it is taken.</summary>
public sealed class StreakBonusAnimator : SceneComponent
{
    /// <summary>The object itself unless it is set.</summary>
    [Authored] private Transform? _model;

    [Authored] private SceneObject _idleVfx = null!;

    // These two are detached from the bonus and remove themselves.
    [Authored] private SceneObject _collectVfx = null!;
    [Authored] private SceneObject _collectorVfx = null!;

    private StreakBonusViewSettings? _settings;

    private StreakBonusViewSettings Settings => _settings ?? throw new ArgumentNullException(nameof(_settings));

    public void Init(StreakBonusViewSettings settings) => _settings = settings;

    public Tween PlayDrop(Vector3 fromWorldPosition, TimeSpan duration)
    {
        var settings = Settings;
        var model = _model ?? Transform;
        // The model's current local position is the goal, so it is read before the model is moved
        // to where the jump starts.
        var end = model.LocalPosition;
        model.LocalPosition = model.PointToLocal(fromWorldPosition);
        var power = World.Random.Range(settings.DropHeight.Min, settings.DropHeight.Max);
        return model.JumpTo(end, power, duration.TotalSeconds).Eased(settings.DropEase).OnEnd(() => _idleVfx.Active = true);
    }

    public Tween PlayCollect(Transform collector)
    {
        var settings = Settings;
        // Without keepWorld the effect takes its place relative to the collector. If that is gone,
        // the module passes its own transform and the effect stays with the module.
        _collectorVfx.SetParent(collector.SceneObject, keepWorld: false);
        _collectorVfx.Active = true;
        // With keepWorld this effect stays where the bonus was, and being detached it is neither
        // shrunk nor destroyed with it.
        _collectVfx.SetParent(null, keepWorld: true);
        _collectVfx.Active = true;
        _idleVfx.Active = false;
        // InOutBack first swings the other way, so the bonus grows a little before it shrinks.
        return Transform.ScaleTo(0, settings.CollectDuration.TotalSeconds).Eased(Ease.InOutBack);
    }

    protected override void WhenCreated() => _idleVfx.Active = _collectVfx.Active = _collectorVfx.Active = false;
}
