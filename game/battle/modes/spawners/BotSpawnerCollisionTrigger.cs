namespace Vortane.Core.Features.BotSpawn.Obsolete;

/// <summary>Sets a trigger off whenever a unit comes in, and at once for units that are there already.</summary>
public sealed class BotSpawnerCollisionTrigger : SceneComponent
{
    [Authored, Fill(From.Own | From.Children)] private ObjectCatcher _catcher = null!;
    [Authored, Fill(From.Own | From.Children)] private BotSpawnerTrigger _botSpawnerTrigger = null!;

    public void OnCaught(Collider caught) => _botSpawnerTrigger.Trigger();

    [Callable]
    public void OnCaught() => _botSpawnerTrigger.Trigger();

    protected override void WhenEnabled()
    {
        _catcher.Caught.Add(OnCaught);
        if (_catcher.Objects.Count > 0)
            OnCaught();
    }

    protected override void WhenDisabled() => _catcher.Caught.Remove(OnCaught);
}
