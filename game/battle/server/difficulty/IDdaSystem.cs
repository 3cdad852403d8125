namespace Vortane.Core.Battle.Server.Systems.DDA;

/// <summary>Informs its services about the number of players.</summary>
public interface IDdaSystem
{
    int DifficultyLevel { get; }

    void RegisterService(IDdaService service);
    void UnregisterService(IDdaService service);
}
