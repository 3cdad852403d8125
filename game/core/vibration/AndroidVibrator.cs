namespace Vortane.Infrastructure;

/// <summary>Vibrates through the service of an Android phone.</summary>
public abstract class AndroidVibrator : IVibrator
{
    protected object Vibrator { get; } = AndroidNativeVibratorHelper.Vibrator;

    public abstract IVibration Vibrate(int durationMs);

    public abstract IVibration Vibrate(int durationMs, byte intensity);

    public abstract IVibration Vibrate(IVibrationPattern pattern);

    public virtual void Cancel() => AndroidHelper.Bridge.Call(Vibrator, "cancel");

    protected AndroidVibration CreateDefaultVibration() => new(Cancel);

    /// <summary>Passes a length or an effect to the service.</summary>
    protected AndroidVibration Play(object what)
    {
        AndroidHelper.Bridge.Call(Vibrator, "vibrate", what);
        return CreateDefaultVibration();
    }
}
