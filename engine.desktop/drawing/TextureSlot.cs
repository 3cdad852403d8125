namespace Engine.Desktop;

/// <summary>
/// Where a shader finds a texture. What is bound stays until the next one comes, so each kind has a place of its own:
/// after a canvas in the scene, glass would be covered in letters instead of shadows.
/// </summary>
internal enum TextureSlot
{
    Picture,
    Letters,
    Shadows,
    Mask,
}
