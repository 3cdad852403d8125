namespace Vortane.Core.Battle.Client;

/// <summary>The ring that shows a unit's zones.</summary>
/// <param name="BlendShapes">One for each zone.</param>
public sealed record DamageZoneMesh(Mesh SharedMesh, IReadOnlyList<DamageZoneBlendShape> BlendShapes);
