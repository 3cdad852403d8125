namespace Vortane.Core;

/// <summary>
/// One thing of a battle, such as the mines, with all that it adds to each side. Every battle runs the features pass
/// by pass, each pass in the order of <see cref="BattleFeatures"/>. One feature serves all battles of the program, so
/// it keeps nothing itself: what it makes belongs into the container or to the side that it is handed.
/// </summary>
public abstract class BattleFeature
{
    /// <summary>Binds what both sides use. The battle's scene still sleeps.</summary>
    public virtual void BindShared(BattleInstaller battle) { }

    public virtual void BindServer(BattleInstaller battle) { }

    /// <summary>Makes what works on the server through the whole battle, when all of its bindings stand.</summary>
    public virtual void StartServer(ServerBattleLogic server) { }

    public virtual void BindClient(BattleInstaller battle) { }

    /// <summary>Makes what turns the battle's state into pictures, sounds and figures, when all bindings stand.</summary>
    public virtual void RegisterObservers(ClientBattleLogic client) { }

    /// <summary>Makes what answers when the server spawns something, when all observers watch.</summary>
    public virtual void RegisterSpawners(ClientBattleLogic client) { }

    /// <summary>Makes what else works on the client, just before the player joins.</summary>
    public virtual void StartClient(ClientBattleLogic client) { }
}
