namespace Vortane.Core.Battle.Client.Vibration;

/// <summary>Knows how the device vibrates for one kind of event.</summary>
public interface IEventVibrationStorage<in T>
{
    bool TryGetVibrationParameters(T occurred, [NotNullWhen(true)] out VibrationParameters? parameters);
}
