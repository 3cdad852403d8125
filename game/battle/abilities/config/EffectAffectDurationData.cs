/*
 * The type decides which stored values count: the properties give zero for those that belong to
 * another type, so readers needn't check it first.
 */
namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>How long a change of health takes.</summary>
public sealed class EffectAffectDurationData : INormalised
{
    [Authored] private float _duration;
    [Authored] private int _repeatCount;
    [Authored] private float _repeatCooldown;

    public enum DurationType
    {
        Instantly = 0,
        ContinuousFor = 1,
        RepeatableFor = 2,
    }

    [field: Authored] public DurationType Type { get; init; }

    public TimeSpan Duration => IsDurationUsed ? _duration.ToTimeSpan() : TimeSpan.Zero;

    public float RepeatCount => IsRepeatableUsed ? _repeatCount : 0;

    public TimeSpan RepeatCooldown => IsRepeatableUsed ? _repeatCooldown.ToTimeSpan() : TimeSpan.Zero;

    public bool IsDurationUsed => Type == DurationType.ContinuousFor;

    public bool IsRepeatableUsed => Type == DurationType.RepeatableFor;

    void INormalised.Normalise(string address)
    {
        // Each type is checked only for its own value: ContinuousFor with a duration of 2 passes
        // even if the repeat count is 0, while RepeatableFor with that count throws. Instantly
        // passes without a check.
        if (IsDurationUsed && _duration <= 0 || IsRepeatableUsed && _repeatCount < 1)
            throw new InvalidOperationException($"changes nothing. Give it a {(IsDurationUsed ? "duration above 0" : "repeatCount of at least 1")}.");
    }
}
