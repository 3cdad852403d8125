namespace Engine;

/// <summary>Takes pointers and is not seen.</summary>
public sealed class HitArea() : Graphic(takesPointer: true)
{
    protected internal override void Draw(CanvasDrawList list) { }
}
