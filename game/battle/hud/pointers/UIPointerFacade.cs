namespace Vortane.Core.Features.Pointing;

/// <summary>Creates the pointers to objects of the battle, one for each.</summary>
public sealed class UIPointerFacade(IReadOnlyUIPointerPoolRepository poolRepository, UIPointerTargetTransformCollection collection, UIPointerViewport viewport)
{
    /// <summary>Returns the target's existing pointer, whatever its type, or a new one.</summary>
    public UIPointerBase CreatePointer(Transform target, UIPointerType type)
    {
        if (collection.TryGet(target, out var pointer))
            return pointer;
        pointer = poolRepository[type].Get();
        collection.Add(target, pointer);
        viewport.AddPointer(pointer, target);
        return pointer;
    }

    /// <summary>Creates the target's pointer, or changes what it shows.</summary>
    public void CreatePointer(Transform target, UIPointerData data, UIPointerType type = UIPointerType.Default) =>
        ((UIPointer)CreatePointer(target, type)).Data = data;

    public void RemovePointer(Transform target)
    {
        if (!collection.TryGet(target, out var pointer))
            return;
        collection.Remove(target);
        // At the end of a battle the interface or the pools may have been destroyed first.
        if (!pointer.Exists() || !poolRepository.Contains(pointer.Type))
            return;
        viewport.RemovePointer(pointer);
        poolRepository[pointer.Type].Release(pointer);
    }
}
