using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Draws the background, where there is nothing solid.</summary>
internal sealed class Sky : IDisposable
{
    private readonly ShaderProgram _shader = new("sky.vert", "sky.frag");

    // The shader knows the corners by itself, but OpenGL draws nothing without an array.
    private readonly uint _array = Rlgl.LoadVertexArray();

    public void Draw(in View view, in Light light)
    {
        _shader.Use();
        _shader.Set("forward", view.Forward);
        _shader.Set("right", view.Right * view.Opening.X);
        _shader.Set("up", view.Up * view.Opening.Y);
        _shader.Set("horizon", light.Sky);
        _shader.Set("zenith", light.Zenith);
        _shader.Set("sunDirection", light.Direction);
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        _shader.Dispose();
        Rlgl.UnloadVertexArray(_array);
    }
}
