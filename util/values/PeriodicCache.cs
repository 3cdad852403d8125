namespace Corestone.Runtime;

/// <summary>
/// Stores a value, and reads it again only when it is requested after the period has passed. The first period begins at
/// time 0; until it has passed, the value is the type's default.
/// </summary>
public sealed class PeriodicCache<TValue>
{
    private readonly Func<TValue> _actualValueGetter;
    private readonly float _updatePeriodSec;
    private TValue? _value;
    private float _lastUpdateTimeSec;

    public PeriodicCache(Func<TValue> actualValueGetter, float updatePeriodSec)
    {
        ArgumentNullException.ThrowIfNull(actualValueGetter);
        ArgumentOutOfRangeException.ThrowIfNegative(updatePeriodSec);
        _actualValueGetter = actualValueGetter;
        _updatePeriodSec = updatePeriodSec;
    }

    public TValue? GetValue(float currentTimeSec)
    {
        if (currentTimeSec - _lastUpdateTimeSec > _updatePeriodSec)
        {
            _value = _actualValueGetter();
            _lastUpdateTimeSec = currentTimeSec;
        }

        return _value;
    }
}
