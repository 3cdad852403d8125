/*
 * Binds the validator factory, the score factory that depends on it and the calculator that
 * depends on that, as single instances for the client.
 */
namespace Vortane.Core;

/// <summary>Additional goals of a mission, besides winning it.</summary>
public sealed class MissionScoreFeature : BattleFeature
{
    public override void BindClient(BattleInstaller battle)
    {
        battle.Container.Bind<ScoreConditionValidatorFactory>().ToBoth().Single();
        battle.Container.Bind<MissionScoreFactory>().ToBoth().Single();
        battle.Container.Bind<MissionScoresCalculator>().ToBoth().Single();
    }
}
