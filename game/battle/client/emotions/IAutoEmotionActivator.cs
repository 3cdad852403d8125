namespace Vortane.Core.Battle.Client;

/// <summary>Lets the own hero show an emotion by herself, until it is disposed.</summary>
public interface IAutoEmotionActivator : IDisposable;
