namespace Engine;

/// <summary>
/// Lays a hand on what the other hand carries, at its child "Grip". Clips are shared by bodies and things of all
/// sizes and can only bring the hand near; where they keep it away (a throw, a cheer) it stays free.
/// </summary>
public sealed class SecondHand : SceneComponent
{
    /// <summary>Its parent is the forearm, which bends about x; the parent of that is the upper arm.</summary>
    [Authored] private Transform _hand = null!;

    /// <summary>What is carried hangs below it.</summary>
    [Authored] private Transform _carrier = null!;

    /// <summary>In lengths of an arm: up to the first distance the hand lies on the grip, from the second on it stays free.</summary>
    private const float Near = 0.45f, Far = 0.85f;

    protected override void LateFrame()
    {
        if (Grip() is not { } grip || _hand.Parent is not { Parent: { } arm } forearm)
            return;
        var (shoulder, elbow, hand, goal) = (arm.Position, forearm.Position, _hand.Position, grip.Position);
        var (upper, lower) = (Vector3.Distance(shoulder, elbow), Vector3.Distance(elbow, hand));
        // A body that grows out of nothing has no arms yet.
        if (upper + lower < 1e-4f)
            return;
        var share = Math.Clamp((Far - Vector3.Distance(hand, goal) / (upper + lower)) / (Far - Near), 0, 1);
        if (share == 0)
            return;
        goal = Vector3.Lerp(hand, goal, share * share * (3 - 2 * share));

        // The elbow gives the distance, then the shoulder the direction. A stretched arm is never quite straight.
        var reach = Math.Clamp(Vector3.Distance(shoulder, goal), MathF.Abs(upper - lower) + (upper + lower) * 0.01f, (upper + lower) * 0.995f);
        var bend = MathF.Acos(Math.Clamp((reach * reach - upper * upper - lower * lower) / (2 * upper * lower), -1, 1));
        forearm.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -bend);
        arm.Rotation = Quaternion.Normalize(Turn(_hand.Position - shoulder, goal - shoulder) * arm.Rotation);
    }

    private Transform? Grip()
    {
        for (var i = 0; i < _carrier.ChildCount; i++)
        {
            if (_carrier.Child(i) is { SceneObject.ActiveInScene: true } carried && carried.Find("Grip") is { } grip)
                return grip;
        }

        return null;
    }

    /// <summary>The shortest turn from one direction to another.</summary>
    private static Quaternion Turn(Vector3 from, Vector3 to)
    {
        var axis = Vector3.Cross(from, to);
        return axis.LengthSquared() < 1e-10f
            ? Quaternion.Identity
            : Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), Angles.Between(from, to) * MathF.PI / 180);
    }
}
