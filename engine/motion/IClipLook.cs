namespace Engine;

/// <summary>A component with a colour and an alpha that clips can change.</summary>
public interface IClipLook
{
    void SetClipColor(Vector3 color);
    void SetClipAlpha(float alpha);
}
