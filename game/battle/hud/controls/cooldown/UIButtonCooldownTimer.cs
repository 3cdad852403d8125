/*
 * Writes the inherited remaining time as text whenever the base class receives data, and blanks it
 * on clearing.
 */
using System.Globalization;

namespace Vortane.Core.UI.Input.Reload;

/// <summary>The seconds that are left.</summary>
public sealed class UIButtonCooldownTimer : UICooldownComponent
{
    [Authored, Fill(From.Own | From.Children)] private Text _timerText = null!;

    /// <summary>
    /// The invariant culture keeps the decimal point: 2.5 seconds read "2.50".
    /// </summary>
    protected override void OnDataUpdated() => _timerText.Content = Remains.TotalSeconds.ToString("F2", CultureInfo.InvariantCulture);

    protected override void OnDataCleared() => _timerText.Content = "";
}
