namespace Vortane.Core;

/// <summary>Slows the game down and shortens its fixed steps by the same factor, so that movements stay smooth.</summary>
public static class TimeScaleHelper
{
    private const float SlowTimeScale = 0.001f;
    private const float NormalStep = 0.03f;
    private const float ShortestStep = 0.001f;

    /// <summary>Smaller changes are ignored.</summary>
    private const float Tolerance = 0.02f;

    public static event Action? TimeScaleChanged
    {
        add => Current.Changed += value;
        remove => Current.Changed -= value;
    }

    /// <summary>Turns slowed time back into normal time.</summary>
    public static float MultiplierToNormalTimeScale
    {
        get => Current.Multiplier;
        set => Current.Multiplier = value;
    }

    private static State Current => World.Current.Slot<State>();

    public static void SetSlowTimeScale(bool enable)
    {
        MultiplierToNormalTimeScale = enable ? 1 / SlowTimeScale : 1;
        ChangeTimeScale(enable ? SlowTimeScale : 1);
    }

    public static void ChangeTimeScale(float newValue)
    {
        var clock = World.Current.Clock;
        if (MathF.Abs(clock.Scale - newValue) <= Tolerance)
            return;
        clock.Scale = newValue;
        clock.FixedStep = Math.Clamp(newValue * NormalStep, ShortestStep, NormalStep);
        Current.Changed?.Invoke();
    }

    private sealed class State
    {
        public Action? Changed;
        public float Multiplier = 1;
    }
}
