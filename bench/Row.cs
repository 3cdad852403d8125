namespace Bench;

/// <summary>What was measured, and the most that it may be.</summary>
internal readonly record struct Row(string What, double Value, double Most, string Unit)
{
    public override string ToString() => $"| {What} | {Value:0.###}{Unit} | {Most:0.###}{Unit} |{(Value > Most ? " missed |" : " |")}";
}
