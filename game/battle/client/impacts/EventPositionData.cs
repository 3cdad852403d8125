namespace Vortane.Core.Battle.Client.Unit.Impact;

public sealed class EventPositionData
{
    [Authored] private Vector3 _relativePosition;

    public enum PositionType
    {
        /// <summary>Where it is.</summary>
        ObjectDefault = 0,

        /// <summary>Where the unit is seen.</summary>
        Source = 1,

        /// <summary>Where the event is.</summary>
        Target = 2,

        /// <summary>So far from the unit, as the unit looks.</summary>
        Relative = 3,
    }

    [field: Authored] public PositionType Type { get; init; }

    public Vector3 RelativePosition => IsPositionCustom ? _relativePosition : Vector3.Zero;

    public bool IsPositionCustom => Type == PositionType.Relative;
}
