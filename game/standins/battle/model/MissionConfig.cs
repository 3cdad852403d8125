/*
 * Describes one battle: its kind, player limit, mode, scenes and optional scoring and tutorial.
 * MissionConfig holds the authored values, and battle code can read them through IMissionConfig,
 * which leaves out the title and picture meant for the menu. Nothing here checks or changes the
 * values after they are authored.
 */
namespace Vortane.Core;

public enum MissionType
{
    Singleplayer = 1,
    Multiplayer = 2,
}

public interface IMissionConfig : IConfig
{
    MissionType Type { get; }

    /// <summary>The most clients that a battle admits; 0 admits nobody.</summary>
    int PlayersLimit { get; }

    bool IsTutorial { get; }
    ScriptableConfig BattleMode { get; }
    IMissionScoresConfig? ScoresConfig { get; }
    TutorialRunner? TutorialRunnerTemplate { get; }
    IReadOnlyList<ISceneData> Scenes { get; }
}

public sealed class MissionConfig : ScriptableConfig, IMissionConfig
{
    /// <summary>The name's term, for the menu.</summary>
    [Authored] private string _title = "";

    /// <summary>The place, for the menu.</summary>
    [Authored] private Sprite _picture = null!;

    [Authored("kind")] private MissionType _type = MissionType.Singleplayer;
    /// <summary>
    /// Fits the default kind: a mission left as authored by default is single-player and admits one
    /// client.
    /// </summary>
    [Authored] private int _playersLimit = 1;
    [Authored] private bool _isTutorial;
    [Authored] private ScriptableConfig _battleMode = null!;
    [Authored] private MissionScoresConfig? _scoresConfig;
    [Authored] private TutorialRunner? _tutorialRunnerTemplate;
    [Authored] private SceneData[] _scenes = [];

    public string Title => _title;
    public Sprite Picture => _picture;
    public MissionType Type => _type;
    public int PlayersLimit => _playersLimit;
    public bool IsTutorial => _isTutorial;
    public ScriptableConfig BattleMode => _battleMode;
    public IMissionScoresConfig? ScoresConfig => _scoresConfig;
    public TutorialRunner? TutorialRunnerTemplate => _tutorialRunnerTemplate;
    /// <summary>
    /// Hands out the authored array itself as a read-only list, not a copy; with nothing authored
    /// it is empty, not null.
    /// </summary>
    public IReadOnlyList<ISceneData> Scenes => _scenes;
}
