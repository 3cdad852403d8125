namespace Vortane.Core;

public sealed class DelayTutorialStep : TutorialStep
{
    /// <summary>Seconds.</summary>
    [Authored] private float _delay;

    protected override async Task Execute(CancellationToken token) => await Wait.Seconds(_delay, token);
}
