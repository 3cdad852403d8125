namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <summary>What has to be escorted.</summary>
public sealed class Cart : SceneComponent
{
    [field: Authored, Fill(From.Own)] public PathMovementBehaviour MovementBehaviour { get; set; } = null!;

    [field: Authored] public RailCartView View { get; set; } = null!;
}
