using System.Text;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A shader from the resources of this assembly, whose values are set by name.</summary>
internal sealed unsafe class ShaderProgram : IDisposable
{
    private readonly Dictionary<string, int> _places = [];
    private readonly uint _id;

    /// <param name="defines">Words that switch parts of the code on.</param>
    public ShaderProgram(string vertex, string fragment, params ReadOnlySpan<string> defines)
    {
        fixed (byte* vertexCode = Read(vertex, defines), fragmentCode = Read(fragment, defines))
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

    public void SetTexture(string name, TextureSlot slot, uint texture)
    {
        var number = (int)slot;
        Rlgl.ActiveTextureSlot(number);
        Rlgl.EnableTexture(texture);
        Rlgl.SetUniform(Place(name), &number, (int)ShaderUniformDataType.Int, 1);
        // Whatever is uploaded next lands in the active slot. A picture is bound anew before each use.
        if (slot != TextureSlot.Picture)
            Rlgl.ActiveTextureSlot((int)TextureSlot.Picture);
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

    private static byte[] Read(string name, ReadOnlySpan<string> defines)
    {
        using var stream = new StreamReader(typeof(ShaderProgram).Assembly.GetManifestResourceStream(name)!);
        // The version has to stay the first line.
        var code = new StringBuilder().AppendLine(stream.ReadLine());
        foreach (var word in defines)
            code.Append("#define ").AppendLine(word);
        return Encoding.UTF8.GetBytes(code.Append(stream.ReadToEnd()).Append('\0').ToString());
    }
}
