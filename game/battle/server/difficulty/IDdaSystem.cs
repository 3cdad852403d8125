namespace Vortane.Core.Battle.Server.Systems.DDA;

/// <summary>Tells its services how many players there are.</summary>
public interface IDdaSystem
{
    int DifficultyLevel { get; }

    void RegisterService(IDdaService service);
    void UnregisterService(IDdaService service);
}
