namespace Vortane.Core.Battle.Client.FX;

/// <summary>The short effects of a battle.</summary>
public interface IFxRoster;
