/*
 * Holds the nickname state that PlayerService fills and hands out through the read-only interface.
 */
namespace Vortane.Meta.Features.Player;

/// <inheritdoc/>
public sealed class PlayerNicknameModel : IPlayerNicknameModel
{
    public string Nickname { get; set; } = "";
    public bool WasChanged { get; set; }
    public IPrice EditPrice { get; set; } = null!;
}
