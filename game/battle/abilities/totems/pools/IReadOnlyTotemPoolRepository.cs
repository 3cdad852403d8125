namespace Vortane.Core.Network.Shared;

/// <summary>The pools of totems by the asset id of their template.</summary>
public interface IReadOnlyTotemPoolRepository : IReadOnlyPoolRepository<uint, Totem>;
