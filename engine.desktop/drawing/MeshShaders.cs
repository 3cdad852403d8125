namespace Engine.Desktop;

/// <summary>The shaders for meshes, with and without a texture.</summary>
internal sealed class MeshShaders(bool hasSoftShadows) : IDisposable
{
    private readonly ShaderProgram _plain = new("solid.vert", "solid.frag", hasSoftShadows ? "SOFT" : "HARD");
    private readonly ShaderProgram _textured = new("solid.vert", "solid.frag", hasSoftShadows ? "SOFT" : "HARD", "TEXTURED");

    public ShaderProgram For(uint texture) => texture == 0 ? _plain : _textured;

    /// <summary>Sets the view, the light and the shadows.</summary>
    /// <param name="sun">The view of the sun, in which the shadows were drawn.</param>
    /// <param name="texel">The width of a texel of the shadow map, in metres.</param>
    public void SetLight(in View view, in Light light, ShadowMap shadows, in Matrix4x4 sun, float texel)
    {
        SetLight(_textured, view, light, shadows, sun, texel);
        SetLight(_plain, view, light, shadows, sun, texel);
    }

    public void Dispose()
    {
        _plain.Dispose();
        _textured.Dispose();
    }

    private void SetLight(ShaderProgram shader, in View view, in Light light, ShadowMap shadows, in Matrix4x4 sun, float texel)
    {
        shader.Use();
        shader.Set("viewProjection", view.Projection);
        shader.Set("shadowProjection", sun);
        shader.Set("sunDirection", light.Direction);
        shader.Set("sunColor", light.Color);
        shader.Set("ambient", light.Ambient);
        shader.Set("sky", light.Sky);
        shader.Set("fog", light.Fog);
        shader.Set("eye", view.Eye);
        shader.Set("shadowStep", light.HasShadows ? 1f / shadows.Size : 0);
        // The radius of the shadow filter. Within it, a surface must not cast a shadow on itself.
        shader.Set("shadowReach", texel * (hasSoftShadows ? 2.2f : 1.5f));
        shader.SetTexture("shadowMap", TextureSlot.Shadows, shadows.Texture);
    }
}
