/*
 * Fixes the generic toggle group to string ids, here languages.
 */
namespace Vortane.Core.UI.Screens.Main;

public sealed class UILanguageToggleGroup : ToggleGroup<string>;
