/*
 * Reports the effect as ready for release when its AutoDestroyComponent's time is over.
 */
namespace Vortane.Core.Battle.Client.FX;

/// <summary>An effect that lasts for a set time.</summary>
public sealed class AutoDestroyFx : Fx
{
    [Authored, Fill(From.Own)] private AutoDestroyComponent _autoDestroyComponent = null!;

    protected override void WhenCreated()
    {
        _autoDestroyComponent.Init();
        // The end has to arrive as an event, so policy and listener are set before Enable.
        _autoDestroyComponent.DestroyComponent.Policy = DestroyComponent.DestroyPolicy.SendEvent;
        _autoDestroyComponent.DestroyComponent.Destroyed.Add(InvokeReadyForRelease);
        _autoDestroyComponent.Enable();
    }

    protected override void WhenDestroyed() => _autoDestroyComponent.DestroyComponent?.Destroyed.Remove(InvokeReadyForRelease);
}
