namespace Vortane.Core;

/// <summary>The settings of a battle: its scenes, players and bots.</summary>
public interface IMissionConfig : IConfig
{
    Term Name { get; }
    Term BriefingName { get; }
    Term BriefingDescription { get; }
    MissionType Type { get; }

    /// <summary>Loaded in this order.</summary>
    IReadOnlyList<ISceneData> Scenes { get; }

    /// <summary>The most clients that a battle admits; 0 admits none.</summary>
    int PlayersLimit { get; }

    bool IsTutorial { get; }
    TutorialRunner? TutorialRunnerTemplate { get; }
    bool IsCampaign { get; }
    int GearScore { get; }
    BattleModeConfig BattleMode { get; }

    /// <summary>The bots that fill the places that no player takes.</summary>
    AllyBotRoster? AllyBotsRoster { get; }

    IMissionScoresConfig ScoresConfig { get; }
}
