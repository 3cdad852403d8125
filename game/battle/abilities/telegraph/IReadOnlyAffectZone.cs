namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>A marking on the ground to look at and listen to.</summary>
public interface IReadOnlyAffectZone
{
    SceneEvent Activated { get; }
    SceneEvent Completed { get; }
    SceneEvent Canceled { get; }

    bool IsActive { get; }
}
