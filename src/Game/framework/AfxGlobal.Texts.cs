using System.Globalization;

namespace Game;

/// <summary>Numbers as the player reads them; the point is the decimal mark in every language.</summary>
public static partial class AfxGlobal
{
    const string Suffixes = "KMBCDEFG";

    static string _Text(string format, params object[] values) => string.Format(CultureInfo.InvariantCulture, format, values);

    public static string PriceToString(float price, bool includePlusSymbol, bool includeMinusSymbol, bool includeComma)
    {
        if (price == 0 || float.IsNaN(price)) return "$0.0";
        string sign = price < 0 && includeMinusSymbol ? "-" : price > 0 && includePlusSymbol ? "+" : "";
        price = MathF.Abs(price);
        return sign + _Text(includeComma && price > 999 ? "${0:#,###,###.##}" : "${0:0.##}", price);
    }

    public static string MoneyToString(float money) => _MoneyToString(money);
    public static string NumberToString(float num) => _MoneyToString(num);
    public static string MoneyRateToString(float money) => _MoneyToString(money);

    /// <summary>Whole numbers up to 99999, then thousands, millions and so on with two decimals.</summary>
    static string _MoneyToString(float money)
    {
        if ((int)MathF.Min(money, 100000) <= 99999) return _Text("{0}", (long)money);
        int step = 0;
        for (money /= 1000; money > 999 && step < Suffixes.Length - 1; step++) money /= 1000;
        return _Text("{0:0.##}", money) + Suffixes[step];
    }

    public static string NumberToPercent(float val, int pointCount) => pointCount switch
    {
        > 1 => _Text("{0:N2} %", val * 100),
        1 => _Text("{0:N1} %", val * 100),
        _ => _Text("{0} %", (int)(val * 100)),
    };

    public static string WeightToString(float weight)
    {
        const float PoundsPerTon = 2205;
        if (weight <= 99999) return _Text("{0} lb", (int)weight);
        float tons = weight / PoundsPerTon;
        return tons <= 99999 ? _Text("{0} t", (int)tons) : _Text("{0} kt", (int)(tons / 1000));
    }

    /// <summary>A part of a second shows as the next whole one.</summary>
    static TimeSpan _WholeSeconds(double t) => TimeSpan.FromSeconds(t + 0.99);

    public static string TimeToString(double t, bool includeHour, bool includeMinute)
    {
        var time = _WholeSeconds(t);
        if (includeHour) return _Text("{0:D2}:{1:D2}:{2:D2}", (int)time.TotalHours, time.Minutes, time.Seconds);
        return includeMinute ? _Text("{0:D2}:{1:D2}", (int)time.TotalMinutes, time.Seconds) : _Text("{0:D2}", (int)time.TotalSeconds);
    }

    public static string TimeToStringHourMin(double t)
    {
        var time = _WholeSeconds(t);
        return _Text("{0:D2}:{1:D2}", (int)time.TotalHours, time.Minutes);
    }

    public static string LevelNumberToLevelText(int number) => _Text("LEVEL {0}", number);
    public static string LevelNumberToChapterText(int number) => _Text("CHAPTER {0}", number);
    public static string LevelNumberToShortLevelText(int number) => _Text("LVL.{0}", number);
    public static string WeaponPartLevelToString(int level, bool isSmall) => _Text(isSmall ? "Lv.{0}" : "LV.{0}", level);

    /// <summary>The digits of a price before and behind the point, without trailing zeros, for displays with single digits.</summary>
    public static void SpliteFloatToDigits(float val, List<int>? integerPart, List<int>? fractionalPart, int round)
    {
        if (integerPart is null || fractionalPart is null) return;
        integerPart.Clear();
        fractionalPart.Clear();
        int whole = (int)val, cents = (int)MathF.Round((val - whole) * 100);
        if (cents == 100) (whole, cents) = (whole + 1, 0);
        if (whole != 0) _AddDigits(whole, integerPart);
        if (cents == 0) return;
        _AddDigits(cents, fractionalPart);
        int width = round < 10 ? 0 : round.ToString(CultureInfo.InvariantCulture).Length - 1;
        while (fractionalPart.Count < width) fractionalPart.Insert(0, 0);
        while (fractionalPart[^1] == 0) fractionalPart.RemoveAt(fractionalPart.Count - 1);
    }

    static void _AddDigits(int number, List<int> digits)
    {
        foreach (char digit in Math.Abs(number).ToString(CultureInfo.InvariantCulture)) digits.Add(digit - '0');
    }
}
