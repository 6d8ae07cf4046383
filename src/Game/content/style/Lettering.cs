using System.Numerics;
using Engine;

namespace Game;

/// <summary>Round letters for signs, bent from a thick bar like neon tubes.</summary>
static class Lettering
{
    // Strokes as points on a net of 5 by 7, "xy" each; a blank begins a new stroke.
    static readonly Dictionary<char, string> strokes = new()
    {
        ['A'] = "0004152635444340 0343", ['B'] = "00063645443303 3342413000", ['C'] = "4536160501103041",
        ['D'] = "000626454130 3000", ['E'] = "46060040 0343", ['F'] = "460600 0333",
        ['G'] = "4536160501103041 414323", ['H'] = "0006 4046 0343", ['I'] = "0006", ['J'] = "4641301001",
        ['K'] = "0006 4603 0340", ['L'] = "060040", ['M'] = "0006234640", ['N'] = "00064046",
        ['O'] = "100105163645413010", ['P'] = "0006364543 4333 3303", ['R'] = "000636454433 3303 2340",
        ['S'] = "453616050413334241301001", ['T'] = "0646 2620", ['U'] = "060110304146", ['V'] = "062046",
        ['W'] = "0610233046", ['Y'] = "062346 2320", ['Z'] = "06460040",
    };

    /// <summary>Writes on an upright plane that is seen from -z, centred at x, standing on y.</summary>
    public static MeshBuilder Write(this MeshBuilder m, string text, float x, float y, float z, float height, float thickness = 0.075f)
    {
        float unit = height / 6, step = unit * 5.5f;
        float width = 0;
        foreach (char letter in text) width += Advance(letter);
        float left = x - (width - unit * 1.5f) / 2;
        foreach (char letter in text)
        {
            if (strokes.TryGetValue(letter, out var lines))
                foreach (var line in lines.Split(' '))
                    for (int i = 2; i < line.Length; i += 2) m.Bar(Point(line, i - 2), Point(line, i), height * thickness, 5);
            left += Advance(letter);
        }
        return m;

        Vector3 Point(string line, int i) => new(left + (line[i] - '0') * unit, y + (line[i + 1] - '0') * unit, z);
        float Advance(char letter) => letter switch { ' ' => step * 0.6f, 'I' => unit * 2, _ => step + unit * 0.35f };
    }
}
