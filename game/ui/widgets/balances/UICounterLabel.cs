namespace Vortane.Core.UI;

/// <summary>A translated text with a number in it.</summary>
public sealed class UICounterLabel : SceneComponent
{
    [Authored] private LocalText _countParamsManager = null!;
    [Authored] private string _countParameterName = null!;

    public void SetCount(long count) => _countParamsManager.Set(_countParameterName, count.ToString());
}
