namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>A marking on the ground that can be read and listened to, but not changed.</summary>
public interface IReadOnlyAffectZone
{
    SceneEvent Activated { get; }
    SceneEvent Completed { get; }
    SceneEvent Canceled { get; }

    bool IsActive { get; }
}
