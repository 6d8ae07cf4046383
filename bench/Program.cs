Console.WriteLine(Environment.MachineName);
CityGround.Run();
