Console.WriteLine("Tarvenor.Game");
