namespace Vortane.Core.Battle.Client.Unit.Impact.Prediction.AffectArea;

/// <summary>An area whose mesh is built from its size.</summary>
public abstract class ProceduralMeshPredictionView : AffectAreaPredictionView
{
    [Authored, Fill(From.Own)] protected MeshRenderer MeshFilter = null!;

    protected Mesh Mesh { get; } = new();

    protected override void WhenCreated()
    {
        MeshFilter.Mesh = Mesh;
        base.WhenCreated();
    }
}
