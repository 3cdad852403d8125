/*
 * Turns link commands into running spawners through the base class, which learns from FinishedOf
 * which event marks the end. Start passes the spawner to itself as master, so a spawner that is
 * not an IMasterLinkSpawner fails at the cast.
 */
namespace Vortane.Core.Network.Server;

/// <inheritdoc/>
public sealed class LinkFacade(ITemplateFactory templateFactory, IReadOnlyObjectCollection<uint, UnitNetwork> units, IObjectCommandReceiver<ILinkSpawner> commands)
    : UnitSpawnerFacade<ILinkSpawner>(templateFactory, units, commands)
{
    public void CreateLink(ILinkSpawner template, NetObject? targetIdentity, Vector3 position) => Create(template, targetIdentity, position);

    protected override SceneEvent FinishedOf(ILinkSpawner spawner) => spawner.Finished;

    /// <summary>Starts the spawner as the root of its tree.</summary>
    protected override void Start(ILinkSpawner spawner, UnitNetwork unit) => spawner.StartEffect(unit, (IMasterLinkSpawner)spawner).Forget();
}
