namespace Vortane.Core.Network.Server;

/// <summary>Plants the mines of a battle. One that has exploded is no mine any more, though it can still be seen.</summary>
public sealed class MineHandleFacade : BattleObjectHandleFacade<IMine>
{
    private readonly MineFactory _factory;

    public MineHandleFacade(ObjectCollectionRepository<IMine> mineCollections, MineFactory factory, IObjectCommandReceiver<MineConfig> commands)
        : base(mineCollections)
    {
        _factory = factory;
        Answer(commands, CreateMine);
    }

    /// <param name="unitIdentity">Whose mine it is; none for nobody's.</param>
    public void CreateMine(MineConfig mineConfig, NetObject? unitIdentity, Vector3 position)
    {
        var mine = _factory.Create(mineConfig.Template, position);
        mine.State.HostUnitId = unitIdentity.OrNull()?.NetId ?? 0;
        mine.State.Config = mineConfig;
        Handle(mine, life => life.Add(OnExploded, on => mine.Exploded += on, off => mine.Exploded -= off));

        void OnExploded() => RemoveFromCollections(mine);
    }
}
