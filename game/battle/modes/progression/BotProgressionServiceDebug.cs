namespace Vortane.Core.Features.BotProgression.Server;

/// <summary>Lets a developer make the robots of a running battle grow.</summary>
public sealed class BotProgressionServiceDebug : SceneComponent
{
    private BotProgressionService? _progressionService;

    public BotProgressionPatternConfig? Pattern
    {
        get => _progressionService?.Pattern;
        set
        {
            if (_progressionService is not null)
                _progressionService.Pattern = value;
        }
    }

    [Inject]
    public void ComponentConstructor(BotProgressionService? progressionService = null) => _progressionService = progressionService;

    public void ExecutePatternOfWave(int waveIndex) => _progressionService?.ExecutePatternOfWave(waveIndex);

    public void HandleBlock(BotProgressionPatternBlock block) => _progressionService?.AddPatternBlock(block);
}
