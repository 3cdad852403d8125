namespace Vortane.Core.Features.Pointing;

/// <summary>What one kind of pointer shows.</summary>
public interface IUIPointerData;
