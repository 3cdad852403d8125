namespace Vortane.Core.Battle.Shared.Unit.Reanimation;

/// <summary>How a downed hero is helped up, for who shows it.</summary>
public interface IReanimationMechanic
{
    SceneEvent Enabled { get; }
    SceneEvent Disabled { get; }
    SceneEvent Completed { get; }
    SceneEvent Restored { get; }
    SceneEvent Activated { get; }
    SceneEvent Deactivated { get; }

    /// <summary>Somebody helps, or nobody has to.</summary>
    bool IsActive { get; }

    bool IsEnabled { get; }
    Transform PointerPoint { get; }
    IAreaOfInterest AreaOfInterest { get; }
    IProgress Progress { get; }

    /// <summary>On the server: the hero comes back by himself.</summary>
    void SetSelfReanimation();
}
