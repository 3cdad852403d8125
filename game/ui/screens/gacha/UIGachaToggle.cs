/*
 * Fixes the toggle's id type to string, for gacha ids.
 */
namespace Vortane.Core.UI.Screens.Gacha;

public sealed class UIGachaToggle : Toggle<string>;
