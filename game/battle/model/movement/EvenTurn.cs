namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Lets a unit be seen turning evenly. Clients only learn ten times a second where others look and aim, and would see them
/// jerk.
/// </summary>
public sealed class EvenTurn(World world)
{
    /// <summary>Degrees a second.</summary>
    private float _speed;

    /// <summary>In degrees.</summary>
    public float Yaw { get; private set; }

    public void Set(float yaw) => (Yaw, _speed) = (yaw, 0);

    /// <summary>Called once a frame. It arrives there when the next yaw is due.</summary>
    public void Follow(float yaw)
    {
        var left = Angles.Difference(Yaw, yaw);
        _speed = Math.Max(_speed, Math.Abs(left) / world.Network.FlowInterval);
        var way = _speed * world.Clock.Delta;
        if (Math.Abs(left) <= way)
            Set(yaw);
        else
            Yaw += MathF.CopySign(way, left);
    }
}
