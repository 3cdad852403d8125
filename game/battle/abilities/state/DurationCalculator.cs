namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>How long the parts of an ability take, for the server that runs them and the clients that show them.</summary>
public sealed class DurationCalculator
{
    /// <summary>The time from the cast until the effect strikes at a position.</summary>
    public TimeSpan CalcEffectDelay(EffectActivationData activationData, Vector3 sourcePosition, Vector3 targetPosition) => (activationData.Type switch
    {
        EffectActivationData.ActivationType.Instantly => 0,
        EffectActivationData.ActivationType.Delayed => activationData.Delay,
        EffectActivationData.ActivationType.DelayedByDistance => activationData.DelayByDistance.At(Vector3.Distance(sourcePosition, targetPosition)),
        _ => throw new ArgumentOutOfRangeException(nameof(EffectActivationData.ActivationType), activationData.Type, null),
    }).ToTimeSpan();

    /// <summary>How long a change of health takes.</summary>
    public TimeSpan CalcEffectDuration(EffectAffectDurationData durationData) => durationData.Type switch
    {
        EffectAffectDurationData.DurationType.Instantly => TimeSpan.Zero,
        EffectAffectDurationData.DurationType.ContinuousFor => durationData.Duration,
        EffectAffectDurationData.DurationType.RepeatableFor => durationData.RepeatCooldown * durationData.RepeatCount,
        _ => throw new ArgumentOutOfRangeException(nameof(EffectAffectDurationData.DurationType), durationData.Type, null),
    };
}
