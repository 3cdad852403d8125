namespace Vortane.Core.Services;

/// <summary>Both operations are the server's.</summary>
public interface IReanimationService
{
    /// <summary>With the unit's network identifier.</summary>
    event Action<uint>? Reanimated;

    /// <summary>Brings a downed hero back with a part of his health.</summary>
    void Reanimate(IReanimated reanimated);

    /// <summary>Lets all downed players come back without help.</summary>
    void SelfReanimateAllPlayers();
}
