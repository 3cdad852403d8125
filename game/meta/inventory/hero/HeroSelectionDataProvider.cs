/*
 * Loads and saves the selected hero's identifier under one key; a missing value does not reach
 * callers as null.
 */
namespace Vortane.Meta.Features.Inventory.Hero;

public sealed class HeroSelectionDataProvider(IOnlineData data)
{
    public const string DataKey = "SelectedHero";

    public async Task<string> GetSelectedHeroAsync() => await data.LoadOrSetAsideAsync<string>(DataKey) ?? "";

    public Task SetSelectedHeroAsync(string heroId) => data.SaveAsync(DataKey, heroId);
}
