namespace Vortane.Core.Battle.Shared.Unit.Reanimation;

/// <summary>The progress of a downed hero towards getting up. Each side counts it itself, so that it moves evenly.</summary>
public sealed class ReanimationProgressComponent : Component, IProgress
{
    private Routine? _routine;
    private float _ratio;

    /// <summary>The hero can get up.</summary>
    public event Action? Completed;

    public event Action? Restored;
    public event Action? Changed;

    public float Ratio
    {
        get => _ratio;
        set
        {
            if (value == _ratio)
                return;
            _ratio = Math.Clamp(value, 0, 1);
            Changed?.Invoke();
        }
    }

    public bool IsIncreased { get; set; }

    /// <param name="speed">The share of the whole progress a second.</param>
    public void StartIncreasingProgress(float speed) => Start(1, speed);

    /// <inheritdoc cref="StartIncreasingProgress"/>
    public void StartDecreasingProgress(float speed) => Start(0, speed);

    public void StopProgress()
    {
        _routine?.Stop();
        _routine = null;
    }

    public void Reset()
    {
        StopProgress();
        Ratio = 0;
    }

    private void Start(float target, float speed)
    {
        StopProgress();
        _routine = this.Run(token => Move(target, speed, token));
    }

    private async Task Move(float target, float speed, CancellationToken token)
    {
        IsIncreased = Ratio < target;
        while (Math.Abs(Ratio - target) > speed * World.Clock.Delta)
        {
            await Wait.NextFrame(token);
            Ratio += (IsIncreased ? speed : -speed) * World.Clock.Delta;
        }

        if (IsIncreased)
            Completed?.Invoke();
        else
            Restored?.Invoke();
    }
}
