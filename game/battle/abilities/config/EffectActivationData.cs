namespace Vortane.Core.Battle.Impact.Effect;

/// <summary>The delay between the cast and the moment an effect strikes.</summary>
public sealed class EffectActivationData
{
    [Authored] private float _delay;
    [Authored] private Curve _delayByDistance = new();

    public enum ActivationType
    {
        Instantly = 0,
        Delayed = 1,
        DelayedByDistance = 2,
    }

    [field: Authored] public ActivationType Type { get; init; }

    /// <summary>Seconds.</summary>
    public float Delay => IsDelayUsed ? _delay : 0;

    /// <summary>The delay in seconds, depending on the distance in metres.</summary>
    public Curve DelayByDistance => IsDelayByDistanceUsed ? _delayByDistance : new();

    public bool IsDelayUsed => Type == ActivationType.Delayed;

    public bool IsDelayByDistanceUsed => Type == ActivationType.DelayedByDistance;
}
