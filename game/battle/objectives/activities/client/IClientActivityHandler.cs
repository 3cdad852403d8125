namespace Vortane.Core.Battle.Client.Activity;

/// <summary>Shows one task, from when it is made until it is disposed. It follows the task's state by itself.</summary>
public interface IClientActivityHandler : IDisposable;
