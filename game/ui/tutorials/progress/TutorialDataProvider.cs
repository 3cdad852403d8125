namespace Vortane.Core;

public sealed class TutorialDataProvider(IOnlineData data)
{
    public const string DataKey = "Tutorial";

    /// <summary>Null for a new player.</summary>
    public Task<TutorialEntity?> GetAsync() => data.LoadOrSetAsideAsync<TutorialEntity>(DataKey);

    public Task SetAsync(TutorialEntity entity) => data.SaveAsync(DataKey, entity);
}
