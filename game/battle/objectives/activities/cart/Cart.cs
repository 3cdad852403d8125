namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <summary>The object that has to be escorted.</summary>
public sealed class Cart : SceneComponent
{
    [field: Authored, Fill(From.Own)] public PathMovementBehaviour MovementBehaviour { get; set; } = null!;

    [field: Authored] public RailCartView View { get; set; } = null!;
}
