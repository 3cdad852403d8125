namespace Vortane.Core.Network.Client.Observing;

/// <summary>
/// The emotion that a unit shows at the moment. It ends when its time is over, when it is withdrawn, when another one
/// replaces it, and when a downed hero gets up.
/// </summary>
internal sealed class ShownEmotion : IDisposable
{
    private readonly Subscriptions _subscriptions = new();
    private readonly UnitNetwork _unit;
    private readonly Action<UnitEmotionConfig?> _show;
    private CancellationTokenSource? _end;

    /// <param name="show">Called with null at the end of each emotion.</param>
    public ShownEmotion(UnitNetwork unit, Action<UnitEmotionConfig?> show)
    {
        (_unit, _show) = (unit, show);
        var (emotion, state) = (unit.Emotion, unit.UnitNetworkState);
        _subscriptions.Add<Action<uint, UnitEmotionConfig>>((_, config) => Start(config), on => emotion.ApplyEmotion += on, off => emotion.ApplyEmotion -= off);
        _subscriptions.Add<Action<uint>>(_ => End(), on => emotion.ClearEmotion += on, off => emotion.ClearEmotion -= off);
        _subscriptions.Add<Action<UnitNetworkState>>(_ => End(), on => state.Raised += on, off => state.Raised -= off);
    }

    public void Dispose()
    {
        _end?.Cancel();
        _subscriptions.Dispose();
    }

    private void Start(UnitEmotionConfig config)
    {
        _end?.Cancel();
        _end = _unit.After(config.ShowDuration, End);
        _show(config);
    }

    private void End()
    {
        _end?.Cancel();
        _show(null);
    }
}
