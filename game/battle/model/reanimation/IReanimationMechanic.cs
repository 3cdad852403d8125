namespace Vortane.Core.Battle.Shared.Unit.Reanimation;

/// <summary>How a downed hero is helped up, for the interface.</summary>
public interface IReanimationMechanic
{
    SceneEvent Enabled { get; }
    SceneEvent Disabled { get; }
    SceneEvent Completed { get; }
    SceneEvent Restored { get; }
    SceneEvent Activated { get; }
    SceneEvent Deactivated { get; }

    /// <summary>A friend is helping, or the hero gets up without help.</summary>
    bool IsActive { get; }

    bool IsEnabled { get; }
    Transform PointerPoint { get; }
    IAreaOfInterest AreaOfInterest { get; }
    IProgress Progress { get; }

    /// <summary>On the server: the hero gets up without help.</summary>
    void SetSelfReanimation();
}
