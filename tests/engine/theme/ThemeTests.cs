/*
 * Checks the built-in theme in two ways: its names must lead to something, and button text must
 * stand out from its panel. The names are read from the theme's own authored fields, so a new
 * entry is tested without a change here. Looking a name up is itself the test, because a wrong one
 * throws.
 */
using System.Collections;

namespace Engine.Tests;

public sealed class ThemeTests
{
    private static readonly Theme Theme = Theme.BuiltIn;

    /// <summary>The names of one kind of entry, such as "panels".</summary>
    private static IEnumerable<string> Names(string key) =>
        ((IDictionary)AuthoredType.Of(typeof(Theme)).Fields.Single(field => field.Key == key).Get(Theme)!).Keys.Cast<string>();

    [Fact]
    public void EveryNameInTheThemeLeadsSomewhere()
    {
        foreach (var name in Names("colors"))
            Theme.ColorOf(name);
        foreach (var name in Names("panels"))
            Theme.Panel(name);
        foreach (var name in Names("texts"))
            Theme.ColorOf(Theme.Text(name).Color);
        Assert.Equal(0.5f, Theme.ColorOf("accent 50%").A);
        Assert.Throws<KeyNotFoundException>(() => Theme.ColorOf("acent"));
    }

    [Fact]
    public void ButtonsCanBeRead()
    {
        foreach (var name in Names("buttons"))
        {
            var look = Theme.Button(name);
            foreach (var state in (ButtonLook.State[])[look.Normal, look.Pressed, look.Disabled, look.Waiting])
            {
                var panel = Theme.Panel(state.Panel);
                var text = Theme.ColorOf(state.Color);
                // Disabled and waiting buttons are exempt, and behind a see-through fill the
                // contrast depends on what lies below it.
                if (state == look.Disabled || state == look.Waiting || panel.Fill.A < 1)
                    continue;
                foreach (var fill in (Color[])[panel.Fill, panel.FillBelow ?? panel.Fill])
                    Assert.True(Contrast(text, fill) >= 4.5, $"{name} on {state.Panel}: {Contrast(text, fill):0.0}");
            }
        }
    }

    /// <summary>
    /// The WCAG contrast ratio: black on white gives (1 + 0.05) / (0 + 0.05) = 21, equal colours
    /// give 1, and the order of the arguments does not matter.
    /// </summary>
    private static double Contrast(Color a, Color b)
    {
        var (lighter, darker) = (Math.Max(Light(a), Light(b)), Math.Min(Light(a), Light(b)));
        return (lighter + 0.05) / (darker + 0.05);

        static double Light(Color color) => 0.2126 * Linear(color.R) + 0.7152 * Linear(color.G) + 0.0722 * Linear(color.B);
        static double Linear(double part) => part <= 0.04 ? part / 12.92 : Math.Pow((part + 0.055) / 1.055, 2.4);
    }
}
