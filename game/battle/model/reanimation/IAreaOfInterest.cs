/*
 * Lets listeners follow who enters and leaves an area.
 */
namespace Vortane.Core.Battle.Shared;

public interface IAreaOfInterest
{
    SceneEvent<UnitNetwork> VisitorRegistered { get; }
    SceneEvent<UnitNetwork> VisitorUnregistered { get; }
}
