namespace Engine;

/// <summary>A low-poly model that content puts together from simple shapes, each with a colour of its own.</summary>
public sealed class ShapeMesh : Mesh, INormalised
{
    [Authored] private Shape[] _shapes = [];

    /// <summary>Creates the mesh of a renderer with shapes of its own.</summary>
    internal static Mesh Of(Shape[] shapes) => Write(shapes, new Mesh());

    void INormalised.Normalise(string address) => Write(_shapes, this);

    private static Mesh Write(Shape[] shapes, Mesh mesh)
    {
        if (Array.Exists(shapes, shape => shape.HasSmallBevel))
            mesh.Coarse = Build(shapes, withSmallBevels: false).Build();
        return Build(shapes, withSmallBevels: true).WriteTo(mesh);
    }

    private static MeshBuilder Build(Shape[] shapes, bool withSmallBevels)
    {
        var builder = new MeshBuilder();
        foreach (var shape in shapes)
            shape.AddTo(builder, withSmallBevels);
        return builder;
    }

    public enum Form
    {
        Box,
        Prism,
        Ball,
        Ring,
    }

    public sealed class Shape
    {
        [Authored] private Form _form;
        [Authored] private Vector3 _position;
        [Authored] private Vector3 _rotation;
        [Authored] private Vector3 _size = Vector3.One;
        [Authored] private Color _color = Color.White;
        [Authored] private float _bevel;
        [Authored] private float _taper = 1;
        [Authored] private int _sides = 8;

        /// <summary>Whether to add a mirrored copy on the other side.</summary>
        [Authored] private bool _mirrored;

        /// <summary>Such a bevel can't be seen from a distance, but quadruples the number of corners.</summary>
        internal bool HasSmallBevel => _form == Form.Box && _bevel is > 0 and < 0.065f;

        internal void AddTo(MeshBuilder builder, bool withSmallBevels)
        {
            var bevel = withSmallBevels || !HasSmallBevel ? _bevel : 0;
            builder.Color = _color;
            Add(builder, _position, _rotation, bevel);
            if (_mirrored)
                Add(builder, _position with { X = -_position.X }, new Vector3(_rotation.X, -_rotation.Y, -_rotation.Z), bevel);
        }

        private void Add(MeshBuilder builder, Vector3 position, Vector3 rotation, float bevel)
        {
            builder.Place = Matrix4x4.CreateFromQuaternion(Angles.FromEuler(rotation)) * Matrix4x4.CreateTranslation(position);
            switch (_form)
            {
                case Form.Box: builder.Box(_size, bevel, _taper); break;
                case Form.Prism: builder.Prism(_size, _sides, _taper); break;
                case Form.Ball: builder.Ball(_size, Math.Max(_sides / 2, 2)); break;
                case Form.Ring: builder.Ring(_size.X / 2, _size.Z / 2, _sides); break;
            }
        }
    }
}
