namespace Vortane.Core.Battle.Client;

/// <summary>Checks in every frame whether there is a reason to show its emotion, and pauses after each time.</summary>
public abstract class RepeatedEmotionActivator : IAutoEmotionActivator
{
    private readonly UnitNetwork _unit;
    private readonly AutoEmotionData _autoEmotionData;
    private readonly Routine _watching;

    protected RepeatedEmotionActivator(UnitNetwork unit, AutoEmotionData autoEmotionData)
    {
        (_unit, _autoEmotionData) = (unit, autoEmotionData);
        _watching = unit.Run(Watch);
    }

    public void Dispose() => _watching.Stop();

    protected abstract bool IsNeeded(UnitNetworkState state);

    private async Task Watch(CancellationToken token)
    {
        while (true)
        {
            // Not in the constructor: the derived class is not initialised then.
            await Wait.NextFrame(token);
            if (!IsNeeded(_unit.UnitNetworkState))
                continue;
            _unit.Emotion.InvokeEmotion(_unit.NetId, _autoEmotionData.Config);
            await Wait.Seconds(_autoEmotionData.Cooldown, token);
        }
    }
}
