namespace Vortane.Meta.Features.Player;

public interface IPlayerNicknameModel
{
    string Nickname { get; }

    /// <summary>The next change costs the price.</summary>
    bool WasChanged { get; }

    IPrice EditPrice { get; }
}
