namespace Vortane.Core.Features.Pointing;

/// <summary>A pool for each kind of pointer.</summary>
public interface IReadOnlyUIPointerPoolRepository : IReadOnlyPoolRepository<UIPointerType, UIPointerBase>;
