namespace Vortane.Core.Features.BotProgression.Server;

/// <summary>Lets a developer make the robots of a running battle grow. Elsewhere it does nothing.</summary>
public sealed class BotProgressionServiceDebug : SceneComponent
{
    private Container _container = null!;

    public BotProgressionPatternConfig? Pattern
    {
        get => Service?.Pattern;
        set
        {
            if (Service is { } service)
                service.Pattern = value;
        }
    }

    /// <summary>The server's services are created after the scene.</summary>
    private BotProgressionService? Service => _container.TryResolve<BotProgressionService>();

    [Inject]
    public void ComponentConstructor(Container container) => _container = container;

    public void ExecutePatternOfWave(int waveIndex) => Service?.ExecutePatternOfWave(waveIndex);

    public void HandleBlock(BotProgressionPatternBlock block) => Service?.AddPatternBlock(block);
}
