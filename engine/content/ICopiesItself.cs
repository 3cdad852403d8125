namespace Engine;

/// <summary>An authored value that holds references in a form of its own and knows how to carry them into a copy.</summary>
public interface ICopiesItself
{
    object CopyInto(CopyMap map);
}
