namespace Vortane.Meta.Features.Player;

public interface IPlayerNicknameModel
{
    string Nickname { get; }

    /// <summary>The next change costs the price.</summary>
    bool WasChanged { get; }

    IPrice EditPrice { get; }
}

/// <inheritdoc/>
public sealed class PlayerNicknameModel : IPlayerNicknameModel
{
    public string Nickname { get; set; } = "";
    public bool WasChanged { get; set; }
    public IPrice EditPrice { get; set; } = null!;
}
