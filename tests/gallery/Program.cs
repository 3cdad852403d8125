Console.WriteLine("Vortane");
