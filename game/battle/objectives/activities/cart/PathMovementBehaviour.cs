namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <summary>Moves its object along a path, and back. Its front always looks towards the end of the path.</summary>
public sealed class PathMovementBehaviour : SceneComponent
{
    private const float ReachDistance = 0.001f;

    private Routine? _movementRoutine;
    private int _currentWaypointIndex;
    private MovementDirection _direction;

    [field: Authored] public SceneEvent PathCompleted { get; private set; } = new();

    /// <summary>With the index of the point. While the object is back at the first one, it is raised in every frame.</summary>
    [field: Authored] public SceneEvent<int> WaypointReached { get; private set; } = new();

    [field: Authored] public MovementPath Path { get; private set; } = null!;

    public float MovementSpeed { get; set; }

    /// <summary>Degrees a second.</summary>
    public float RotationSpeed { get; set; }

    public IReadOnlyList<Transform> Waypoints => Path.Waypoints;

    public Vector3 TargetPosition => Waypoints[_currentWaypointIndex].Position;

    /// <summary>A change takes effect at once, wherever the object is.</summary>
    public MovementDirection Direction
    {
        get => _direction;
        set
        {
            if (_direction == value)
                return;
            _direction = value;
            StepWaypoint();
        }
    }

    public void StartPathMovement()
    {
        if (_movementRoutine is not { IsRunning: true } && Waypoints.Count > 0)
            _movementRoutine = this.Run(Move);
    }

    public void StopPathMovement() => _movementRoutine?.Stop();

    /// <summary>Puts the object on the first point, looking at the second.</summary>
    public void ResetPathMovement()
    {
        StopPathMovement();
        _currentWaypointIndex = 0;
        if (Waypoints.Count > 0)
            Transform.Position = Waypoints[0].Position;
        if (Waypoints.Count > 1)
            Transform.Rotation = Angles.LookRotation(Waypoints[1].Position - Waypoints[0].Position, Transform.Rotation);
    }

    private async Task Move(CancellationToken token)
    {
        while (true)
        {
            await Wait.NextFrame(token);
            if (Vector3.Distance(Transform.Position, TargetPosition) > ReachDistance)
            {
                Transform.Position = Transform.Position.MoveTowards(TargetPosition, MovementSpeed * World.Clock.Delta);
                Turn();
                continue;
            }

            WaypointReached.Invoke(_currentWaypointIndex);
            if (_currentWaypointIndex == Waypoints.Count - 1)
                break;
            StepWaypoint();
        }

        // A listener may start the object again.
        _movementRoutine = null;
        PathCompleted.Invoke();
    }

    private void Turn()
    {
        var way = TargetPosition - Transform.Position;
        var facing = Angles.LookRotation(_direction == MovementDirection.Forward ? way : -way, Transform.Rotation);
        Transform.Rotation = Transform.Rotation.RotateTowards(facing, RotationSpeed * World.Clock.Delta);
    }

    private void StepWaypoint() =>
        _currentWaypointIndex = Math.Clamp(_currentWaypointIndex + (_direction == MovementDirection.Forward ? 1 : -1), 0, Math.Max(Waypoints.Count - 1, 0));
}
