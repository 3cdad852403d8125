namespace Vortane.Core;

/// <summary>What can be reached in a mission besides winning it.</summary>
public sealed class MissionScoreFeature : BattleFeature
{
    public override void BindClient(BattleInstaller battle)
    {
        battle.Container.Bind<ScoreConditionValidatorFactory>().ToBoth().Single();
        battle.Container.Bind<MissionScoreFactory>().ToBoth().Single();
        battle.Container.Bind<MissionScoresCalculator>().ToBoth().Single();
    }
}
