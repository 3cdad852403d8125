/*
 * Holds open screens in a list whose last entry is the top. ShowAsync loads the template named by
 * the class's attribute, creates the screen in the container and covers the former top. Hide,
 * HideAll and HideAllExcept share RemoveAt, which uncovers nothing; ShowPrevious removes the top
 * and uncovers the next.
 */
using System.Reflection;

namespace Vortane.Core.UI;

/// <inheritdoc cref="IUIService"/>
public sealed class UIService(UiRect screenContainer, PointerCatcher graphicRaycaster, ITemplateFactory templateFactory, World world) : IUIService
{
    private readonly UiRect _screenContainer = screenContainer;
    private readonly PointerCatcher _graphicRaycaster = graphicRaycaster;
    private readonly ITemplateFactory _templateFactory = templateFactory;
    private readonly List<IUIScreen> _screensStack = [];

    /// <summary>The number of screens that are being loaded; touches are accepted again when the last one is ready.</summary>
    private int _loading;

    public event Action<IUIScreen>? ScreenShown;
    public event Action<IUIScreen>? ScreenHidden;

    public IUIScreen? ActiveScreen => _screensStack.Count > 0 ? _screensStack[^1] : null;

    public string? LastSeenScreenName { get; private set; }

    public async Task<T> ShowAsync<T>() where T : UIScreen
    {
        var covered = ActiveScreen;
        if (covered is T same)
        {
            Activate(same, true);
            ScreenShown?.Invoke(same);
            return same;
        }

        T screen;
        // With two loads at once the counter goes to 2; the first to finish leaves 1 and touches
        // stay off, the second leaves 0 and they return. The finally block keeps this right when a
        // load fails.
        _loading++;
        _graphicRaycaster.SwitchedOn = false;
        try
        {
            screen = await InstantiateScreenAsync<T>();
            // Only after loading, so the old screen stays visible meanwhile, and also if loading
            // throws.
            Activate(covered, false);
            _screensStack.Add(screen);
            Activate(screen, true);
            LastSeenScreenName = screen.SceneObject.Name;
        }
        finally
        {
            _loading--;
            _graphicRaycaster.SwitchedOn = _loading == 0;
        }

        ScreenShown?.Invoke(screen);
        return screen;
    }

    public void Hide<T>() where T : UIScreen
    {
        var index = _screensStack.FindLastIndex(screen => screen is T);
        if (index >= 0)
            RemoveAt(index);
    }

    public void HideAll()
    {
        while (_screensStack.Count > 0)
            RemoveAt(_screensStack.Count - 1);
    }

    public void HideAllExcept<T>() where T : UIScreen
    {
        for (var i = _screensStack.Count - 1; i >= 0; i--)
        {
            // A ScreenHidden handler may remove further screens, so the index is checked again.
            if (i < _screensStack.Count && _screensStack[i] is not T)
                RemoveAt(i);
        }
    }

    public void ShowPrevious()
    {
        if (_screensStack.Count < 2)
            return;
        var top = _screensStack[^1];
        // The top may have been destroyed elsewhere; it then leaves the stack without an event.
        if (top.SceneObject is { } shown)
        {
            ScreenHidden?.Invoke(top);
            shown.Destroy();
        }

        _screensStack.Remove(top);
        if (ActiveScreen is not { SceneObject: { } below } uncovered)
            return;
        // Brings it in front of the other children of the container.
        below.Transform.ToLastSibling();
        below.Active = true;
        ScreenShown?.Invoke(uncovered);
        LastSeenScreenName = below.Name;
    }

    private async Task<T> InstantiateScreenAsync<T>() where T : UIScreen
    {
        var template = await LoadAsync(typeof(T));
        return _templateFactory.Instantiate<T>(template, _screenContainer);
    }

    private Task<SceneObject> LoadAsync(Type screenType) =>
        world.Content.Load<SceneObject>(GetTemplateAttr(screenType).TemplateAddress);

    private static UIScreenTemplateAttribute GetTemplateAttr(Type screenType) =>
        screenType.GetCustomAttribute<UIScreenTemplateAttribute>(inherit: false)
        ?? throw new InvalidOperationException($"Screen {screenType.Name} has no UIScreenTemplateAttribute");

    private void RemoveAt(int index)
    {
        var screen = _screensStack[index];
        // Precedes Destroy because UIScreenFade moves its content out of the screen in this event.
        ScreenHidden?.Invoke(screen);
        screen.SceneObject.Destroy();
        // Searches for the screen instead of using the index, which a handler may have made
        // outdated.
        _screensStack.Remove(screen);
    }

    private static void Activate(IUIScreen? screen, bool isActive)
    {
        if (screen?.SceneObject is { } shown)
            shown.Active = isActive;
    }
}
