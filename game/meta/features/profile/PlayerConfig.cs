namespace Vortane.Meta.Features.Player;

public sealed class PlayerConfig : Asset
{
    [field: Authored] public PlayerNicknameConfig NicknameConfig { get; init; } = null!;

    [field: Authored] public PlayerAvatarConfig[] Avatars { get; init; } = [];
}

public sealed class PlayerNicknameConfig
{
    /// <summary>The first change is free.</summary>
    [field: Authored] public Price EditPrice { get; init; } = null!;

    /// <summary>Asked in this order.</summary>
    [field: Authored] public PlayerNicknameValidator[] Validators { get; init; } = [];
}
