/*
 * Holds the count that ClientMetaDataService raises, from 0 to 1 at the first start.
 */
namespace Vortane.Infrastructure;

/// <inheritdoc/>
public sealed class ClientMetaData : IClientMetaData
{
    public long StartsCount { get; set; }
}
