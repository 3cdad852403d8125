namespace Engine;

/// <summary>Has a colour and an alpha that clips can move.</summary>
public interface IClipLook
{
    void SetClipColor(Vector3 color);
    void SetClipAlpha(float alpha);
}
