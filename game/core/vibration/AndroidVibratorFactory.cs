namespace Vortane.Infrastructure;

public static class AndroidVibratorFactory
{
    /// <summary>From this API level on, phones play effects with a strength.</summary>
    private const int EffectsLevel = 26;

    public static IVibrator Create() => AndroidHelper.SdkVersion switch
    {
        AndroidHelper.BadSdkVersion => new HandheldVibrator(),
        < EffectsLevel => new AndroidVibratorSDK26Less(),
        _ => new AndroidVibratorSDK26Greater(new AndroidVibrationEffectFactory()),
    };
}
