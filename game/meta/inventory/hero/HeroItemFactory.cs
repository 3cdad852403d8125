namespace Vortane.Meta.Features.Inventory.Hero;

public sealed class HeroItemFactory
{
    private IReadOnlyDictionary<string, HeroItemConfig> _heroConfigs = new Dictionary<string, HeroItemConfig>();

    public void Init(IReadOnlyDictionary<string, HeroItemConfig> heroConfigs) => _heroConfigs = heroConfigs;

    public HeroItemModel Create(string id, string configId, int level) => new(id, _heroConfigs[configId], level);

    /// <summary>Creates a hero with a new identifier, also to show one that the player doesn't own.</summary>
    public HeroItemModel Create(string configId, int level) => Create(Guid.NewGuid().ToString(), configId, level);
}
