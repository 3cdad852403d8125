namespace Vortane.Meta.Features.Player;

/// <summary>A picture that players can choose as soon as they have its hero.</summary>
public sealed class PlayerAvatarConfig : ScriptableConfig
{
    [field: Authored] public Sprite Icon { get; init; } = null!;

    [field: Authored] public HeroItemConfig Hero { get; init; } = null!;
}
