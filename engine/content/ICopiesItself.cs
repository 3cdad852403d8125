namespace Engine;

/// <summary>An authored value that contains references in its own form, and therefore copies itself.</summary>
public interface ICopiesItself
{
    object CopyInto(CopyMap map);
}
