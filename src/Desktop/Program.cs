Console.WriteLine("Cardwise");
