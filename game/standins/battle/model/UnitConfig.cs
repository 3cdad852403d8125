namespace Vortane.Core;

/// <summary>A kind of unit: what it looks like and how it moves.</summary>
public sealed class UnitConfig : ScriptableConfig
{
    [Authored] private string _title = "";
    [Authored] private SceneObject _view = null!;
    [Authored] private float _speed = 5;

    public string Title => _title;
    public SceneObject View => _view;
    public float Speed => _speed;
}
