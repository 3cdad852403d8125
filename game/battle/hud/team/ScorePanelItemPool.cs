/*
 * Supplies the pool's base class with copies of one authored template, made through the injected
 * factory; destroying a card destroys its whole scene object, not just the component.
 */
namespace Vortane.Core.UI.Hud.Score;

/// <summary>Cards of one look.</summary>
public sealed class ScorePanelItemPool : ScenePoolComponent<TeammatePanel>
{
    [Authored] private TeammatePanel _template = null!;

    private ITemplateFactory _templateFactory = null!;

    [Inject]
    public void ComponentConstructor(ITemplateFactory templateFactory) => _templateFactory = templateFactory;

    protected override SceneObject GetTemplate() => _template.SceneObject;

    protected override TeammatePanel CreateObject(SceneObject template) => _templateFactory.Instantiate<TeammatePanel>(template);

    protected override void DestroyObject(TeammatePanel poolObject) => poolObject.SceneObject.Destroy();
}
