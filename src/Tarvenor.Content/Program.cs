Console.WriteLine("Tarvenor.Content");
