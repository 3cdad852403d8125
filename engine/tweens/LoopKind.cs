namespace Engine;

public enum LoopKind
{
    /// <summary>Each round starts from the beginning.</summary>
    Restart,

    /// <summary>Every second round runs backwards: two rounds are once out and back.</summary>
    ThereAndBack,
}
