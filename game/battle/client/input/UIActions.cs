/*
 * Finds the menu actions in an input map and pairs them with the methods of IUIActions. The base
 * class calls Subscribe for each object that it newly adds, and keeps the resulting subscriptions
 * so that it can end them.
 */
namespace Vortane.Core.Systems.Input;

/// <summary>The controls of menus by name.</summary>
public sealed class UIActions(InputMap map) : ActionMapView<IUIActions>(map)
{
    public InputAction Navigate { get; } = map["Navigate"];
    public InputAction Submit { get; } = map["Submit"];
    public InputAction Cancel { get; } = map["Cancel"];
    public InputAction Point { get; } = map["Point"];
    public InputAction Click { get; } = map["Click"];
    public InputAction ScrollWheel { get; } = map["ScrollWheel"];
    public InputAction MiddleClick { get; } = map["MiddleClick"];
    public InputAction RightClick { get; } = map["RightClick"];

    /// <summary>
    /// A new action needs a property, an interface method and a line here. The 8 lines make 24
    /// subscriptions for one object.
    /// </summary>
    protected override void Subscribe(IUIActions instance, Action<InputAction, Action<ActionContext>> subscribe)
    {
        subscribe(Navigate, instance.OnNavigate);
        subscribe(Submit, instance.OnSubmit);
        subscribe(Cancel, instance.OnCancel);
        subscribe(Point, instance.OnPoint);
        subscribe(Click, instance.OnClick);
        subscribe(ScrollWheel, instance.OnScrollWheel);
        subscribe(MiddleClick, instance.OnMiddleClick);
        subscribe(RightClick, instance.OnRightClick);
    }
}
