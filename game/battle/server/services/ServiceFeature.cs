namespace Vortane.Core;

/// <summary>Who deals damage, heals and kills.</summary>
public sealed class ServiceFeature : BattleFeature
{
    public override void BindShared(BattleInstaller battle) => battle.Container.Bind<ServerKillService>().ToSelf().Single();
}
