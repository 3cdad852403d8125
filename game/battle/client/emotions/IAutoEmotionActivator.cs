namespace Vortane.Core.Battle.Client;

/// <summary>Makes the local player's hero show an emotion automatically, until it is disposed.</summary>
public interface IAutoEmotionActivator : IDisposable;
