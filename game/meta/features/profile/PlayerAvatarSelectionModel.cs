namespace Vortane.Meta.Features.Player;

/// <summary>Which avatar the player shows.</summary>
public sealed class PlayerAvatarSelectionModel : IChangeable
{
    private string _avatarId = "";

    public bool IsDirty { get; set; }

    /// <summary>Empty when there is none.</summary>
    public string AvatarId
    {
        get => _avatarId;
        set
        {
            if (_avatarId == value)
                return;
            _avatarId = value;
            IsDirty = true;
        }
    }

    /// <summary>What has been loaded is no change.</summary>
    public void Init(string avatarId) => _avatarId = avatarId;
}
