Console.WriteLine(Environment.MachineName);
CityGround.Run();
Frames.Run();
PhonePages.Run();
BusinessDay.Run();
Saving.Run();
