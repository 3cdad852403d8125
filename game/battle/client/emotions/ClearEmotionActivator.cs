/*
 * Polls the unit's state in each frame and clears its emotion once per life, until Dispose stops
 * the routine.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>Removes the emotion when the hero gets up.</summary>
public sealed class ClearEmotionActivator : IAutoEmotionActivator
{
    private readonly UnitNetwork _unit;
    private readonly Routine _waitingAlive;
    /// <summary>
    /// Starts false, so a unit that is alive at the first check is cleared once too.
    /// </summary>
    private bool _isCleared;

    public ClearEmotionActivator(UnitNetwork unit)
    {
        _unit = unit;
        _waitingAlive = unit.Run(Watch);
    }

    public void Dispose() => _waitingAlive.Stop();

    private async Task Watch(CancellationToken token)
    {
        while (true)
        {
            if (_unit.CurrentBehaviourState == BehaviourState.Dead)
            {
                // Arms the next clearing, which happens once the unit is no longer dead.
                _isCleared = false;
            }
            else if (!_isCleared)
            {
                _unit.Emotion.InvokeClearEmotion(_unit.NetId);
                _isCleared = true;
            }

            await Wait.NextFrame(token);
        }
    }
}
