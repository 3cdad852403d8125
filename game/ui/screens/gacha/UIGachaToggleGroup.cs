/*
 * Groups the tabs' toggles, so that one can be selected by gacha id.
 */
namespace Vortane.Core.UI.Screens.Gacha;

public sealed class UIGachaToggleGroup : ToggleGroup<string>;
