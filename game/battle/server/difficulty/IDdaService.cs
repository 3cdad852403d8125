namespace Vortane.Core.Battle.Server.Systems.DDA;

/// <summary>Something that is harder or easier with the number of players.</summary>
public interface IDdaService
{
    void OnRegistered();
    void OnUnregistered();
    void SetLevel(int level);
}
