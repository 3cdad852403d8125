namespace Engine.Tests;

/// <summary>Started on its own, the assembly is the other process of a test; the test runner does not come by here.</summary>
internal static class Program
{
    private static int Main(string[] arguments) => arguments is [OtherProcessTests.ClientArgument, var port]
        ? OtherProcessTests.RunClient(int.Parse(port))
        : throw new ArgumentException("This program holds tests. Run them with: dotnet test");
}
