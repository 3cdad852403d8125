namespace Corestone.Runtime;

/// <summary>Asks for a value anew only when so much time has passed. Counted from 0, so at first it holds the default.</summary>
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
