namespace Vortane.Infrastructure;

/// <summary>Counts how often the client was started, so that a first start can be told from later ones.</summary>
public sealed class ClientMetaDataService(ILocalDataProvider localDataProvider)
{
    private const string ClientMetaDataKey = "ClientMetaData";

    private readonly ILocalDataProvider _localDataProvider = localDataProvider;

    public void TrackClientStart()
    {
        var data = Load();
        if (data.StartsCount < long.MaxValue)
            data.StartsCount++;
        _localDataProvider.Set(ClientMetaDataKey, data);
    }

    public IClientMetaData GetData() => Load();

    private ClientMetaData Load() => _localDataProvider.Get<ClientMetaData>(ClientMetaDataKey) ?? new ClientMetaData();
}
