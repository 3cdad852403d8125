namespace Vortane.Core;

/// <summary>Makes the battle mode that a mission asks for.</summary>
public sealed class ServerBattleModeFactory(Container container)
{
    public IServerBattleMode Create(BattleModeConfig config) => config is SurvivalModeConfig survival
        ? container.Create<ServerSurvivalMode>(survival)
        : throw new NotImplementedException($"ServerBattleMode for '{config.GetType().Name}' not implemented");
}
