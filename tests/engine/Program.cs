using Engine.Tests;

// The second process of tests that need two: the test starts this assembly with the name of the role to play.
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
