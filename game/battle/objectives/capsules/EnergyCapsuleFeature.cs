namespace Vortane.Core;

/// <summary>Energy that robots and barrels leave behind.</summary>
public sealed class EnergyCapsuleFeature : BattleFeature
{
    public override void RegisterSpawners(ClientBattleLogic client) => client.RegisterSpawner<EnergyCapsuleSpawner>();
}
