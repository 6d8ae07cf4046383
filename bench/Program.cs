Console.WriteLine(Environment.MachineName);
CityGround.Run();
Saving.Run();
