using Engine;

namespace Gallery;

/// <summary>All parts of a form, from their templates.</summary>
public sealed class FormPage : GamePage
{
    public override string Title => "Form";

    protected override void Show(UiRect page) => page.World.Container.Copy(page.World.Content.LoadNow<SceneObject>("screens/parts/form"), page);
}
