/*
 * Turns two authored terms into the tooltip's texts, converting them anew at every read.
 */
namespace Vortane.Core.UI;

/// <inheritdoc/>
public sealed class UITooltipData : SceneComponent, ITooltipData
{
    [Authored] private Term _title = "";
    [Authored] private Term _description = "";

    public string Title => _title.ToString();
    public string Description => _description.ToString();
}
