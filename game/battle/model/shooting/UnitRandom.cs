namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Random numbers from a shuffled table that all sides share, so that they see the same bullets.</summary>
public sealed class UnitRandom(UnitRandomConfig config)
{
    private int _tick;

    public UnitRandomConfig Config { get; } = config;

    /// <summary>The next draw: from 0 up to, but not including, 1.</summary>
    public float Value => Config.Get(++_tick) / (float)Config.Max;

    public float Range(float min, float max) => (max - min) * Value + min;

    public void Sync(int tick) => _tick = tick;

    /// <summary>Turns a direction a little about each axis, mostly by much less than the angle. Takes three draws.</summary>
    public Vector3 RandomizeBulletDirection(Vector3 direction, float angle)
    {
        var x = NextNearZero();
        var y = NextNearZero();
        var z = NextNearZero();
        return Vector3.Transform(direction, Angles.FromEuler(new Vector3(x, y, z) * angle));
    }

    private float NextNearZero()
    {
        var value = 2 * Value - 1;
        return value * Math.Abs(value);
    }
}
