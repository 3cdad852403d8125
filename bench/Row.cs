namespace Bench;

/// <summary>A measured value and its upper limit.</summary>
internal readonly record struct Row(string What, double Value, double Most, string Unit)
{
    public override string ToString() => $"| {What} | {Value:0.###}{Unit} | {Most:0.###}{Unit} |{(Value > Most ? " missed |" : " |")}";
}
