namespace Vortane.Services.Auth;

public interface IPlayerIdStorage
{
    /// <summary>None until a player has signed in on this device.</summary>
    string? PlayerId { get; }
}
