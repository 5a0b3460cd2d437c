Console.WriteLine("Wumbles");
