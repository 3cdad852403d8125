namespace Vortane.Core.Services;

/// <summary>Only for the server.</summary>
public interface IReanimationService
{
    /// <summary>With the unit's network identifier.</summary>
    event Action<uint>? Reanimated;

    /// <summary>Revives a downed hero with a part of its health.</summary>
    void Reanimate(IReanimated reanimated);

    /// <summary>Lets all downed players get up without help.</summary>
    void SelfReanimateAllPlayers();
}
