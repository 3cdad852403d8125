namespace Vortane.Core.UI;

/// <summary>A bar with segments that show how often a value can be used, such as stamina for dodges.</summary>
public sealed class SegmentedBar : SceneComponent
{
    [Authored] private CheckBox _segmentTemplate = null!;
    [Authored] private Transform _segmentParent = null!;
    [Authored, Fill(From.Own)] private NetworkPlayerObjectComponent _networkComponent = null!;

    private readonly List<CheckBox> _segments = [];
    private float _segmentValue;

    /// <summary>Shows the bar only to the player it belongs to.</summary>
    public NetworkPlayerObjectComponent NetworkComponent => _networkComponent;

    /// <summary>Called for each unit that the bar is given to.</summary>
    public void Init(float maxValue, float segmentValue)
    {
        _segmentValue = segmentValue;
        var count = (int)MathF.Round(maxValue / segmentValue, MidpointRounding.ToEven);
        for (var i = _segments.Count; i < count; i++)
            _segments.Add(World.Copy(_segmentTemplate, _segmentParent));
        for (var i = 0; i < _segments.Count; i++)
            _segments[i].SceneObject.Active = i < count;
    }

    public void SetCurrentValue(float currentValue)
    {
        var full = currentValue / _segmentValue;
        var count = float.IsFinite(full) ? (int)full : 0;
        for (var i = 0; i < _segments.Count; i++)
            _segments[i].SetSilently(i < count);
    }

    protected override void WhenCreated()
    {
        if (_segmentTemplate.Transform.Parent is not null)
            _segmentTemplate.SceneObject.Active = false;
    }
}
