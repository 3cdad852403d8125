namespace Vortane.Core;

/// <summary>Raises a control above the overlay of the lessons, so that only this control can be pressed.</summary>
public static class TutorialUtils
{
    public const int SortingOrder = 13;

    public static void AddToOverTutorialLayer(SceneObject sceneObject)
    {
        var canvas = sceneObject.Get<Canvas>() ?? sceneObject.Add<Canvas>();
        canvas.OverridesOrder = true;
        canvas.Order = SortingOrder;
        if (sceneObject.Get<PointerCatcher>() is null)
            sceneObject.Add<PointerCatcher>();
    }

    public static void RemoveFromOverTutorialLayer(SceneObject sceneObject)
    {
        sceneObject.Get<PointerCatcher>().Destroy();
        sceneObject.Get<Canvas>().Destroy();
    }
}
