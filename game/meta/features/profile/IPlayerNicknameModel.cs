namespace Vortane.Meta.Features.Player;

public interface IPlayerNicknameModel
{
    string Nickname { get; }

    /// <summary>Whether the free change was used, so that the next one costs the price.</summary>
    bool WasChanged { get; }

    IPrice EditPrice { get; }
}
