namespace Engine;

/// <summary>An invisible area that receives pointers.</summary>
public sealed class HitArea() : Graphic(takesPointer: true)
{
    protected internal override void Draw(CanvasDrawList list) { }
}
