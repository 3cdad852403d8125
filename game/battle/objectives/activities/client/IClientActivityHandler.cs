namespace Vortane.Core.Battle.Client.Activity;

/// <summary>Shows one task from its creation until it is disposed. It follows the task's state itself.</summary>
public interface IClientActivityHandler : IDisposable;
