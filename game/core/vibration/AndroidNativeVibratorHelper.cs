/*
 * Asks Android's vibrator service through the bridge and keeps the answers in a slot of the
 * current world, so another world asks again.
 */
namespace Vortane.Infrastructure;

/// <summary>The vibrator service of an Android phone and its abilities. Each is queried once.</summary>
public static class AndroidNativeVibratorHelper
{
    public static object Vibrator => Known.Vibrator ??= AndroidHelper.Bridge.Call(AndroidHelper.CurrentActivity, "getSystemService", "vibrator")
        ?? throw new InvalidOperationException("The phone has no vibrator service.");

    /// <summary>
    /// Null means not asked yet, so a false answer is kept too.
    /// </summary>
    public static bool HasVibrator => Known.HasVibrator ??= Ask("hasVibrator");

    public static bool HasAmplitudeControl => Known.HasAmplitudeControl ??= Ask("hasAmplitudeControl");

    private static Answers Known => World.Current.Slot<Answers>();

    /// <summary>
    /// Anything but a true result, null included, counts as no; a missing service throws in
    /// Vibrator instead.
    /// </summary>
    private static bool Ask(string question) => AndroidHelper.Bridge.Call(Vibrator, question) is true;

    private sealed class Answers
    {
        public object? Vibrator;
        public bool? HasVibrator;
        public bool? HasAmplitudeControl;
    }
}
