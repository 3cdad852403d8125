namespace Vortane.Meta.Features.Player;

public sealed class PlayerNicknameConfig
{
    /// <summary>The first change is free.</summary>
    [field: Authored] public Price EditPrice { get; init; } = null!;

    /// <summary>Checked in this order.</summary>
    [field: Authored] public PlayerNicknameValidator[] Validators { get; init; } = [];
}
