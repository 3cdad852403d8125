namespace Vortane.Meta.Features.Player;

/// <summary>A picture that the player can show, once he has its hero.</summary>
public sealed class PlayerAvatarConfig : ScriptableConfig
{
    [field: Authored] public Sprite Icon { get; init; } = null!;

    [field: Authored] public HeroItemConfig Hero { get; init; } = null!;
}
