/*
 * Lets authored data choose whether an event takes the object's own rotation or the unit's.
 */
namespace Vortane.Core.Battle.Client.Unit.Impact;

public sealed class EventRotationData
{
    public enum RotationType
    {
        ObjectDefault = 0,

        /// <summary>The unit's rotation.</summary>
        Source = 1,
    }

    [field: Authored] public RotationType Type { get; init; }
}
