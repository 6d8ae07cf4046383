Console.WriteLine(Environment.MachineName);
CityGround.Run();
Frames.Run();
BusinessDay.Run();
Saving.Run();
