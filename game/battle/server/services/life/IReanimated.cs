/*
 * Gives ReanimationService the health to rewrite and the identifier to announce.
 */
namespace Vortane.Core.Services;

public interface IReanimated : INetworkIdentifiable
{
    IHealth State { get; }
}
