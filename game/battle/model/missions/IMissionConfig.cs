namespace Vortane.Core;

/// <summary>What a battle is played on and with.</summary>
public interface IMissionConfig : IConfig
{
    Term Name { get; }
    Term BriefingName { get; }
    Term BriefingDescription { get; }
    MissionType Type { get; }

    /// <summary>Loaded in this order.</summary>
    IReadOnlyList<ISceneData> Scenes { get; }

    /// <summary>The most clients that a battle admits; 0 admits nobody.</summary>
    int PlayersLimit { get; }

    bool IsTutorial { get; }
    TutorialRunner? TutorialRunnerTemplate { get; }
    bool IsCampaign { get; }
    int GearScore { get; }
    BattleModeConfig BattleMode { get; }

    /// <summary>Who fills the places that no player takes.</summary>
    AllyBotRoster? AllyBotsRoster { get; }

    IMissionScoresConfig ScoresConfig { get; }
}
