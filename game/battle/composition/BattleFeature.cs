namespace Vortane.Core;

/// <summary>
/// One feature of a battle, such as the mines, with everything that it adds to each side. Every battle runs the
/// features pass by pass, each pass in the order of <see cref="BattleFeatures"/>. One object serves all battles of the
/// program, so it has no state of its own: what it makes is stored in the container or in the side that it is given.
/// </summary>
public abstract class BattleFeature
{
    /// <summary>Binds what both sides use. The battle's scene is still inactive.</summary>
    public virtual void BindShared(BattleInstaller battle) { }

    public virtual void BindServer(BattleInstaller battle) { }

    /// <summary>Creates the objects that work on the server during the whole battle, after all bindings.</summary>
    public virtual void StartServer(ServerBattleLogic server) { }

    public virtual void BindClient(BattleInstaller battle) { }

    /// <summary>Creates the observers that turn the battle's state into visuals and sounds, after all bindings.</summary>
    public virtual void RegisterObservers(ClientBattleLogic client) { }

    /// <summary>Creates the spawners that react to new objects of the server, after all observers.</summary>
    public virtual void RegisterSpawners(ClientBattleLogic client) { }

    /// <summary>Creates everything else that works on the client, just before the player joins.</summary>
    public virtual void StartClient(ClientBattleLogic client) { }
}
