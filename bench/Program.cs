Console.WriteLine(Environment.MachineName);
CityGround.Run();
Frames.Run();
Saving.Run();
