namespace Engine.Desktop;

/// <summary>
/// A property of the machine that is needed in every frame, but slow to determine. It is only determined once a second.
/// </summary>
internal sealed class Remembered<T>(Func<T> ask)
{
    private const long Lifetime = 1000;

    private long _askedAt = -Lifetime;
    private T _answer = default!;

    public T Value
    {
        get
        {
            if (Environment.TickCount64 - _askedAt >= Lifetime)
                (_askedAt, _answer) = (Environment.TickCount64, ask());
            return _answer;
        }
    }
}
