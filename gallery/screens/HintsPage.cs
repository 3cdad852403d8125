/*
 * Fills a centred column with copies of small templates, then asks the game's services for a
 * tooltip, a toast and the hint before an advertisement. The services show these on the game's
 * canvas and not inside the page, so they do not vanish with it; Leave hides the tooltip and the
 * hint.
 */
using Engine;
using Vortane.Core.Scripts.UI.InterstitialHint;
using Vortane.Core.UI;
using Vortane.Core.UI.Toasters;

namespace Gallery;

/// <summary>Short messages: a tooltip, toasts, the warning before an advertisement; and badges, tabs and buttons with two looks.</summary>
public sealed class HintsPage : GamePage
{
    public override string Title => "Hints";

    protected override void Show(UiRect page)
    {
        var services = page.World.Container;
        // Below the game's own canvas, which shows the hints.
        page.SceneObject.Get<Canvas>()!.Order = 0;
        page.AddPanel("veil").TakesPointer = false;
        var column = page.AddColumn("l");
        // Both anchors are in the centre, so the size below is the whole size of the column and
        // not a difference to the page.
        column.Rect.AnchorMin = column.Rect.AnchorMax = new(0.5f);
        column.Rect.SizeDelta = new(900, 400);
        var tabs = column.Rect.AddRow("s");
        foreach (var term in (string[])["Menu/Play", "Common/Close", "Common/TryAgain"])
        {
            var tab = services.Copy(page.World.Content.LoadNow<SceneObject>("widgets/tab"), tabs.Rect);
            // Only the first of the three tabs is on, which shows both looks side by side.
            tab.Add<SampleToggle>().SetActive(term == "Menu/Play");
            // Inactive texts are included, because the text of a look that is switched off would
            // otherwise keep the term of the template.
            foreach (var text in tab.GetAllBelow<LocalText>(inactive: true))
                text.Term = term;
        }

        var button = services.Copy(page.World.Content.LoadNow<SceneObject>("widgets/button"), column.Rect);
        button.Get<LocalText>()!.Term = "Common/TryAgain";
        // The badge becomes a child of the button, so it is placed relative to it and not as
        // another entry of the column.
        services.Copy(page.World.Content.LoadNow<SceneObject>("widgets/notifier"), button.Transform);
        var looks = services.Copy(page.World.Content.LoadNow<SceneObject>("widgets/two-looks"), column.Rect);
        looks.Find("Enabled")!.Get<LocalText>()!.Term = "Common/Close";
        // The tooltip needs a rectangle to point at, so it comes after the copy of the two looks.
        services.Resolve<ITooltipService>().Show(new Words("Kettle", "Takes a while to cool down. After that it is as hot as before."), new Target((UiRect)looks.Transform));
        services.Resolve<IToastService>().Show("Not enough energy");
        services.Resolve<IInterstitialHintService>().ShowHint(20, null);
    }

    protected override void Leave(World world)
    {
        ((UITooltipService)world.Container.Resolve<ITooltipService>()).Hide();
        world.Container.Resolve<IInterstitialHintService>().HideHint();
    }

    private sealed class SampleToggle : Vortane.Core.UI.Tab.Toggle<string>;

    private sealed record Words(string Title, string Description) : ITooltipData;

    private sealed record Target(UiRect TargetRect) : ITooltipTarget
    {
        public TooltipSideType Side => TooltipSideType.Bottom;
        public float FramePivot => 0.5f;
        /// <summary>
        /// The middle of the target's lower edge, which matches the side above.
        /// </summary>
        public System.Numerics.Vector2 TargetPivot => new(0.5f, 0);
    }
}
