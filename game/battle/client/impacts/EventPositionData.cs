namespace Vortane.Core.Battle.Client.Unit.Impact;

public sealed class EventPositionData
{
    [Authored] private Vector3 _relativePosition;

    public enum PositionType
    {
        /// <summary>The object's own position.</summary>
        ObjectDefault = 0,

        /// <summary>The position of the unit's view.</summary>
        Source = 1,

        /// <summary>The position of the event.</summary>
        Target = 2,

        /// <summary>At an offset from the unit, relative to its rotation.</summary>
        Relative = 3,
    }

    [field: Authored] public PositionType Type { get; init; }

    public Vector3 RelativePosition => IsPositionCustom ? _relativePosition : Vector3.Zero;

    public bool IsPositionCustom => Type == PositionType.Relative;
}
