/*
 * Only Many uses the stored count and delay; Once reads as one repeat without delay.
 */
namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>How often an effect happens.</summary>
public sealed class EffectRepeatsData : INormalised
{
    [Authored] private RepeatType _type;
    [Authored] private int _repeatsCount;
    [Authored] private float _repeatDelay;

    public enum RepeatType
    {
        Once = 0,
        Many = 1,
    }

    public int RepeatsCount => _type == RepeatType.Many ? _repeatsCount : 1;

    public TimeSpan RepeatDelay => _type == RepeatType.Many ? _repeatDelay.ToTimeSpan() : TimeSpan.Zero;

    void INormalised.Normalise(string address)
    {
        // The check reads the property, not the field, so Once passes even with a stored count of
        // 0, while Many with 0 throws.
        if (RepeatsCount < 1)
            throw new InvalidOperationException("happens 0 times. Give it a repeatsCount of at least 1.");
    }
}
