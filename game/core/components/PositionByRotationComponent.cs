/*
 * Blends authored positions by how close the object's current rotation is to each state's
 * rotation. Each frame searches the states twice, the second time without the first winner, and
 * interpolates by the two squared distances. Nothing is kept between frames, so changes of
 * rotation or states take effect in the next one.
 */
namespace Vortane.Infrastructure;

/// <summary>
/// Places its object depending on its rotation: between the two places whose rotations are nearest to it. Angles are
/// compared as numbers, so 359 degrees are far from 0.
/// </summary>
public sealed class PositionByRotationComponent : Component
{
    [Authored] private Space _positionSpace;
    [Authored] private Space _rotationSpace;
    [Authored] private StateConfig[] _states = [];

    protected override void Frame()
    {
        if (_states.Length == 0)
            return;
        var rotation = _rotationSpace switch
        {
            Space.World => Transform.EulerAngles,
            Space.Self => Transform.LocalEulerAngles,
            _ => throw new ArgumentOutOfRangeException(nameof(_rotationSpace), _rotationSpace, null),
        };
        var first = FindClosest(rotation);
        // With a single state this search finds nothing and returns that same state at
        // float.MaxValue, so both ends of the blend are equal and the object sits at its position.
        var second = FindClosest(rotation, first.Index);
        // The weights are squared distances, which favours the nearer state: 10 and 20 degrees
        // away give 100 / (100 + 400) = 0.2, not a third.
        var sum = first.SqrMagnitude + second.SqrMagnitude;
        // When two states have exactly the object's rotation, the first one is used.
        var ratio = sum > 0 ? first.SqrMagnitude / sum : 0;
        var position = Vector3.Lerp(first.State.Position, second.State.Position, ratio);
        switch (_positionSpace)
        {
            case Space.World:
                Transform.Position = position;
                break;
            case Space.Self:
                Transform.LocalPosition = position;
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(_positionSpace), _positionSpace, null);
        }
    }

    private FoundRotationDTO FindClosest(Vector3 rotation, int excludedIndex = -1)
    {
        // The fallback reads the first state, so callers must rule out an empty array. The strict
        // comparison below keeps the earlier of two equally near states.
        var found = new FoundRotationDTO { State = _states[0], SqrMagnitude = float.MaxValue };
        for (var i = 0; i < _states.Length; i++)
        {
            var sqrMagnitude = Vector3.DistanceSquared(_states[i].Rotation, rotation);
            if (i != excludedIndex && sqrMagnitude < found.SqrMagnitude)
                found = new FoundRotationDTO { Index = i, State = _states[i], SqrMagnitude = sqrMagnitude };
        }

        return found;
    }

    public sealed class StateConfig
    {
        [Authored] public Vector3 Rotation;
        [Authored] public Vector3 Position;
    }

    private struct FoundRotationDTO
    {
        public int Index;
        public StateConfig State;
        public float SqrMagnitude;
    }
}
