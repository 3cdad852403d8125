namespace Vortane.Core.Network.Server;

/// <summary>
/// Plants the mines of a battle. An exploded mine is removed from the battle's collections, though it can still be
/// seen.
/// </summary>
public sealed class MineHandleFacade : BattleObjectHandleFacade<IMine>
{
    private readonly MineFactory _factory;

    public MineHandleFacade(ObjectCollectionRepository<IMine> mineCollections, MineFactory factory, IObjectCommandReceiver<MineConfig> commands)
        : base(mineCollections)
    {
        _factory = factory;
        Answer(commands, CreateMine);
    }

    /// <param name="unitIdentity">The unit that planted it; null for a mine without an owner.</param>
    public void CreateMine(MineConfig mineConfig, NetObject? unitIdentity, Vector3 position)
    {
        var mine = _factory.Create(mineConfig.Template, position);
        mine.State.HostUnitId = unitIdentity.OrNull()?.NetId ?? 0;
        mine.State.Config = mineConfig;
        Handle(mine, life => life.Add(OnExploded, on => mine.Exploded += on, off => mine.Exploded -= off));

        void OnExploded() => RemoveFromCollections(mine);
    }
}
