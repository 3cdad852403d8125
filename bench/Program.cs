using Bench;

// dotnet run -c Release --project bench -- NAME
switch (args.FirstOrDefault())
{
    case "delivery":
        ReliableDelivery.Run();
        break;
    case "physics":
        PhysicsStep.Run();
        break;
    default:
        Console.WriteLine("Say what to measure: delivery, physics");
        break;
}
