namespace Engine;

/// <summary>A low-poly model that content puts together from simple shapes, each with a colour of its own.</summary>
public sealed class ShapeMesh : Mesh, INormalised
{
    [Authored] private Shape[] _shapes = [];

    /// <summary>For renderers that bring their shapes themselves.</summary>
    internal static Mesh Of(Shape[] shapes) => AddAll(shapes).Build();

    void INormalised.Normalise(string address) => AddAll(_shapes).WriteTo(this);

    private static MeshBuilder AddAll(Shape[] shapes)
    {
        var builder = new MeshBuilder();
        foreach (var shape in shapes)
            shape.AddTo(builder);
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

        /// <summary>Adds a second one, mirrored to the other side.</summary>
        [Authored] private bool _mirrored;

        internal void AddTo(MeshBuilder builder)
        {
            builder.Color = _color;
            Add(builder, _position, _rotation);
            if (_mirrored)
                Add(builder, _position with { X = -_position.X }, new Vector3(_rotation.X, -_rotation.Y, -_rotation.Z));
        }

        private void Add(MeshBuilder builder, Vector3 position, Vector3 rotation)
        {
            builder.Place = Matrix4x4.CreateFromQuaternion(Angles.FromEuler(rotation)) * Matrix4x4.CreateTranslation(position);
            switch (_form)
            {
                case Form.Box: builder.Box(_size, _bevel, _taper); break;
                case Form.Prism: builder.Prism(_size, _sides, _taper); break;
                case Form.Ball: builder.Ball(_size, Math.Max(_sides / 2, 2)); break;
                case Form.Ring: builder.Ring(_size.X / 2, _size.Z / 2, _sides); break;
            }
        }
    }
}
