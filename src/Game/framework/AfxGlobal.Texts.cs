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

    /// <summary>Whole numbers up to 99999, then thousands, millions and so on with two decimals.</summary>
    static string _MoneyToString(float money)
    {
        if ((int)MathF.Min(money, 100000) <= 99999) return _Text("{0}", (long)money);
        int step = 0;
        for (money /= 1000; money > 999 && step < Suffixes.Length - 1; step++) money /= 1000;
        return _Text("{0:0.##}", money) + Suffixes[step];
    }

    /// <summary>A part of a second shows as the next whole one.</summary>
    static TimeSpan _WholeSeconds(double t) => TimeSpan.FromSeconds(t + 0.99);

    public static string TimeToString(double t, bool includeHour, bool includeMinute)
    {
        var time = _WholeSeconds(t);
        if (includeHour) return _Text("{0:D2}:{1:D2}:{2:D2}", (int)time.TotalHours, time.Minutes, time.Seconds);
        return includeMinute ? _Text("{0:D2}:{1:D2}", (int)time.TotalMinutes, time.Seconds) : _Text("{0:D2}", (int)time.TotalSeconds);
    }

    public static string LevelNumberToLevelText(int number) => _Text("LEVEL {0}", number);
}
