namespace Engine;

/// <summary>Gives its rectangle the preferred size of its text or layout. Within a layout group, the group does this.</summary>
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
