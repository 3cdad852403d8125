/*
 * Shows the configured emotion when the unit reports a caught area, at most once per cooldown,
 * until Dispose unsubscribes.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>Shows an emotion when the hero enters an area that the team has to hold.</summary>
public sealed class HoldPointEmotionActivator : IAutoEmotionActivator
{
    private readonly UnitNetwork _unit;
    private readonly AutoEmotionData _autoEmotionData;
    private double _lastTime;

    public HoldPointEmotionActivator(UnitNetwork unit, AutoEmotionData autoEmotionData)
    {
        (_unit, _autoEmotionData) = (unit, autoEmotionData);
        unit.OnCaughtArea += OnCaughtArea;
    }

    public void Dispose() => _unit.OnCaughtArea -= OnCaughtArea;

    private void OnCaughtArea()
    {
        var now = _unit.World.Clock.Now;
        // Ignored reports don't restart the cooldown: at 10 s, after a showing at 20, one at 25 is
        // dropped and one at 31 shows.
        if (now - _lastTime < _autoEmotionData.Cooldown)
            return;
        _unit.Emotion.InvokeEmotion(_unit.NetId, _autoEmotionData.Config);
        _lastTime = now;
    }
}
