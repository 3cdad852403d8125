using Bench;

// dotnet run -c Release --project bench -- NAME
switch (args.FirstOrDefault())
{
    case "delivery":
        ReliableDelivery.Run();
        break;
    case "objects":
        ObservedObjects.Run();
        break;
    case "full-server":
        FullServer.Run();
        break;
    case "hud":
        BattleHud.Run();
        break;
    case "physics":
        PhysicsStep.Run();
        break;
    default:
        Console.WriteLine("Say what to measure: delivery, full-server, hud, objects, physics");
        break;
}
