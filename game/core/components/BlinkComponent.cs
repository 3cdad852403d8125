namespace Vortane.Infrastructure;

/// <summary>Shows and hides a renderer in turn while it is enabled, and leaves it as it was.</summary>
public sealed class BlinkComponent : Component
{
    /// <summary>The first one on the object or below unless it is set.</summary>
    [Authored] private Renderer? _renderer;

    /// <summary>Changes a second; with 0 it changes in every frame.</summary>
    [Authored] private float _frequency = 7;

    private Routine? _routine;
    private bool _rendererEnabledCache;

    private Renderer Renderer => _renderer ??= GetBelow<Renderer>(inactive: true)
        ?? throw new InvalidOperationException($"{this} needs a renderer on its object or below.");

    protected override void OnEnabled()
    {
        StopBlinking();
        _rendererEnabledCache = Renderer.SwitchedOn;
        _routine = this.Run(Blink);
    }

    protected override void OnDisabled() => StopBlinking();

    private void StopBlinking()
    {
        if (_routine is null)
            return;
        _routine.Stop();
        _routine = null;
        Renderer.SwitchedOn = _rendererEnabledCache;
    }

    private async Task Blink(CancellationToken token)
    {
        var pause = _frequency > 0 ? 1 / _frequency : 0;
        while (true)
        {
            Renderer.SwitchedOn = !Renderer.SwitchedOn;
            await Wait.Seconds(pause, token);
        }
    }
}
