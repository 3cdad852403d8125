using System.Text;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A shader out of this assembly's resources, with its values by name.</summary>
internal sealed unsafe class ShaderProgram : IDisposable
{
    private readonly Dictionary<string, int> _places = [];
    private readonly uint _id;

    public ShaderProgram(string vertex, string fragment)
    {
        fixed (byte* vertexCode = Read(vertex), fragmentCode = Read(fragment))
            _id = Rlgl.LoadShaderCode((sbyte*)vertexCode, (sbyte*)fragmentCode);
        if (_id == 0 || _id == Rlgl.GetShaderIdDefault())
            throw new InvalidOperationException($"The graphics driver refuses the shader {vertex} with {fragment}; it needs OpenGL 3.3.");
    }

    public void Use() => Rlgl.EnableShader(_id);

    public void Set(string name, float value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Float, 1);

    public void Set(string name, Vector2 value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Vec2, 1);

    public void Set(string name, Vector3 value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Vec3, 1);

    public void Set(string name, Vector4 value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Vec4, 1);

    /// <summary>For "matrix * column" in the shader.</summary>
    public void Set(string name, in Matrix4x4 value) => Rlgl.SetUniformMatrix(Place(name), Matrix4x4.Transpose(value));

    /// <summary>Binds a texture to a slot of its own for this value.</summary>
    public void SetTexture(string name, int slot, uint texture)
    {
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
        Rlgl.SetUniform(Place(name), &slot, (int)ShaderUniformDataType.Int, 1);
    }

    public void Dispose() => Rlgl.UnloadShaderProgram(_id);

    private int Place(string name)
    {
        if (_places.TryGetValue(name, out var place))
            return place;
        fixed (byte* text = Encoding.UTF8.GetBytes(name + '\0'))
            place = Rlgl.GetLocationUniform(_id, (sbyte*)text);
        return _places[name] = place;
    }

    private static byte[] Read(string name)
    {
        using var stream = typeof(ShaderProgram).Assembly.GetManifestResourceStream(name)!;
        var code = new byte[stream.Length + 1];
        stream.ReadExactly(code, 0, code.Length - 1);
        return code;
    }
}
