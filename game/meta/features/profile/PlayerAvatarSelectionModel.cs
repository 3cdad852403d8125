namespace Vortane.Meta.Features.Player;

/// <summary>Which avatar the player shows.</summary>
public sealed class PlayerAvatarSelectionModel : SelectionModel
{
    public string AvatarId
    {
        get => Id;
        set => Id = value;
    }
}
