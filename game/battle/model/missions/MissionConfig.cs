/*
 * Holds the authored data of one mission and serves it through IMissionConfig, so that
 * LoadMissionAsync can load its scenes knowing only the interface. Scenes and scores are stored as
 * concrete types and exposed as interfaces; the tutorial flag is derived from the template.
 */
namespace Vortane.Core;

/// <inheritdoc/>
public sealed class MissionConfig : ScriptableConfig, IMissionConfig
{
    [Authored] private SceneData[] _scenes = [];

    [field: Authored] public new Term Name { get; init; }

    [field: Authored] public Term BriefingName { get; init; }

    [field: Authored] public Term BriefingDescription { get; init; }

    [field: Authored] public Sprite Icon { get; init; } = null!;

    /// <summary>A mission with such a template is the tutorial.</summary>
    [field: Authored] public TutorialRunner? TutorialRunnerTemplate { get; init; }

    [field: Authored] public bool IsCampaign { get; init; } = true;

    [field: Authored("kind")] public MissionType Type { get; init; } = MissionType.Multiplayer;

    /// <summary>
    /// Stays 0 unless authored, and then no client is admitted.
    /// </summary>
    [field: Authored] public int PlayersLimit { get; init; }

    [field: Authored] public AllyBotRoster? AllyBotsRoster { get; init; }

    [field: Authored] public MissionScoresConfig ScoresConfig { get; init; } = null!;

    [field: Authored] public BattleModeConfig BattleMode { get; init; } = null!;

    /// <summary>How well equipped a player should be.</summary>
    [field: Authored] public int GearScore { get; init; }

    public IReadOnlyList<ISceneData> Scenes => _scenes;

    public bool IsTutorial => TutorialRunnerTemplate is not null;

    /// <summary>
    /// An interface property must be matched by its exact type, so the concretely typed one needs
    /// this forwarder.
    /// </summary>
    IMissionScoresConfig IMissionConfig.ScoresConfig => ScoresConfig;
}
