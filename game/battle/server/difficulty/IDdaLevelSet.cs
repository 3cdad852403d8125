namespace Vortane.Core.Battle.Server.Systems.DDA;

/// <summary>Values for one level of difficulty, which is the number of players.</summary>
public interface IDdaLevelSet
{
    int DdaLevel { get; }
}
