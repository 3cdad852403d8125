using Engine.Tests;

// The other process of tests that need two: such a test starts this assembly with the part that it has to play.
switch (args)
{
    case ["save", var path]:
        SavingProcess.Save(path);
        break;
    case ["buy", var path]:
        SavingProcess.Buy(path);
        break;
    case ["watch", var port]:
        return OtherProcessTests.RunClient(int.Parse(port));
    default:
        Console.Error.WriteLine("These are tests: run them with dotnet test.");
        break;
}

return 0;
