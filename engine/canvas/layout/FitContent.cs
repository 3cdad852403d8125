namespace Engine;

/// <summary>Gives its rectangle the size that its text or its layout would like. Below a group the group does it.</summary>
public sealed class FitContent : SceneComponent
{
    [Authored] private bool _width;
    [Authored] private bool _height;

    public bool Width
    {
        get => _width;
        set
        {
            _width = value;
            Transform.TreeChanged();
        }
    }

    public bool Height
    {
        get => _height;
        set
        {
            _height = value;
            Transform.TreeChanged();
        }
    }
}
