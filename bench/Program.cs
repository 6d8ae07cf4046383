Console.WriteLine($"{Environment.MachineName}: nothing to measure yet");
