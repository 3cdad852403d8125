namespace Vortane.Core.Battle.Client.Activity.UI;

/// <summary>An entry that also counts something.</summary>
public sealed class UIActivityProgressivePanelItem : UIActivityPanelItem
{
    [field: Authored, Fill(From.Own | From.Children)] public UIActivityProgress Progress { get; set; } = null!;
}
