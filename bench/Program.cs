// Without words everything is measured; a word picks one part.
(string Name, Action Run)[] parts =
[
    ("hour", FirstHour.Run), ("ground", CityGround.Run), ("frames", Frames.Run), ("effects", Effects.Run), ("phone", PhonePages.Run), ("day", BusinessDay.Run), ("saving", Saving.Run),
];
Console.WriteLine(Environment.MachineName);
foreach (var (name, run) in parts)
    if (args.Length == 0 || args.Contains(name)) run();
