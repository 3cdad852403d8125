using Bench;

// dotnet run -c Release --project bench -- NAME
switch (args.FirstOrDefault())
{
    case "content":
        ContentReading.Run();
        break;
    case "copying":
        TemplateCopying.Run();
        break;
    case "delivery":
        ReliableDelivery.Run();
        break;
    case "full-server":
        FullServer.Run();
        break;
    case "hud":
        BattleHud.Run();
        break;
    case "objects":
        ObservedObjects.Run();
        break;
    case "physics":
        PhysicsStep.Run();
        break;
    default:
        Console.WriteLine("Say what to measure: content, copying, delivery, full-server, hud, objects, physics");
        break;
}
