using System.Numerics;

namespace Engine;

/// <summary>
/// A long vertical list that has only as many rows as can be seen. The provider makes a row for an entry, by copying a
/// template or taking one that came back, and fills it.
/// </summary>
public sealed class RecyclingList : Component
{
    readonly Dictionary<int, (string Template, SceneObject Row)> shown = [];
    readonly Dictionary<string, Stack<SceneObject>> spare = [];
    readonly List<int> leaving = [];
    Func<int, (string Template, float Height)> describe = static _ => ("", 100);
    Action<int, SceneObject>? fill;
    float[] tops = [0];
    bool isRefreshing, wantsRefresh;

    public ScrollView? View { get; set; }
    public float Gap { get; set; } = 8;
    public float Margin { get; set; }
    public int Count => tops.Length - 1;

    SceneObject Content => View!.Content!;

    /// <summary>Sets the list up; it may still be hidden or without a size.</summary>
    /// <param name="describe">The template and the height of an entry's row.</param>
    /// <param name="fill">Writes an entry into a row.</param>
    public void SetUp(int count, Func<int, (string Template, float Height)> describe, Action<int, SceneObject> fill)
    {
        PutAllAway();
        (this.describe, this.fill) = (describe, fill);
        View!.OnMoved = Refresh;
        SetCount(count, resetsPosition: true);
    }

    /// <summary>The entries have changed. Those that stay in view keep their row and are written anew.</summary>
    public void SetCount(int count, bool resetsPosition = false)
    {
        leaving.Clear();
        foreach (var (entry, (template, row)) in shown)
            if (entry >= count || describe(entry).Template != template || !row.IsAlive()) leaving.Add(entry);
        foreach (int entry in leaving) PutAway(entry);

        tops = new float[count + 1];
        tops[0] = Margin;
        for (int i = 0; i < count; i++) tops[i + 1] = tops[i] + describe(i).Height + Gap;
        var content = Content.Rectangle!;
        content.SizeDelta = content.SizeDelta with { Y = tops[count] - (count > 0 ? Gap : 0) + Margin };
        foreach (var (entry, (_, row)) in shown) Place(entry, row);
        RedrawShown();
        if (resetsPosition) View!.GlideTo(Vector2.Zero, 0);
        Refresh();
    }

    /// <summary>Writes the rows that can be seen anew; at the end of the frame when a row asks for it while it is written.</summary>
    public void RedrawShown()
    {
        wantsRefresh = isRefreshing;
        if (isRefreshing) return;
        foreach (var (entry, (_, row)) in shown.ToArray())
            if (RowOf(entry) == row) Fill(entry, row);
    }

    public SceneObject? RowOf(int entry) => shown.GetValueOrDefault(entry).Row;

    /// <summary>Brings an entry to the top, as far as the list reaches.</summary>
    /// <param name="above">So much of what comes before it stays in view.</param>
    /// <param name="seconds">0 is at once.</param>
    public void ScrollTo(int entry, float above = 0, float seconds = 0)
    {
        View!.GlideTo(new(0, tops[Math.Clamp(entry, 0, Count)] - Margin - above), seconds);
        Refresh();
    }

    protected internal override void OnEnable() => Refresh();
    protected internal override void OnRectangleResized() => Refresh();

    protected internal override void OnLateFrame()
    {
        if (!wantsRefresh) return;
        Refresh();
        RedrawShown();
    }

    void Refresh()
    {
        wantsRefresh |= isRefreshing;
        if (isRefreshing || fill is null || !Object.IsActive) return;
        float from = View!.Moved.Y, to = from + Object.Rectangle!.Size.Y;
        leaving.Clear();
        foreach (int entry in shown.Keys)
            if (tops[entry + 1] < from || tops[entry] > to) leaving.Add(entry);
        foreach (int entry in leaving) PutAway(entry);

        int first = Array.BinarySearch(tops, from);
        if (first < 0) first = Math.Max(~first - 1, 0);
        for (int entry = first; entry < Count && tops[entry] < to; entry++)
            if (!shown.ContainsKey(entry)) Show(entry);
    }

    void Show(int entry)
    {
        string template = describe(entry).Template;
        if (!spare.TryGetValue(template, out var free)) spare[template] = free = new();
        if (!free.TryPop(out var row))
        {
            row = Templates.Copy(template, Content);
            if (row is null) return;
        }
        row.SetActive(true);
        shown[entry] = (template, row);
        Place(entry, row);
        Fill(entry, row);
    }

    void Place(int entry, SceneObject row)
    {
        var area = row.Rectangle!;
        (area.AnchorLow, area.AnchorHigh, area.Pivot) = (new(0, 1), new(1, 1), new(0.5f, 1));
        area.SizeDelta = new(-2 * Margin, tops[entry + 1] - tops[entry] - Gap);
        area.Offset = new(0, -tops[entry]);
    }

    /// <summary>A row that can't be written leaves the others alone.</summary>
    void Fill(int entry, SceneObject row)
    {
        isRefreshing = true;
        try { fill?.Invoke(entry, row); }
        catch (Exception error) { Log.Caught(error, $"row {entry} of {Object.Name}"); }
        finally { isRefreshing = false; }
    }

    void PutAway(int entry)
    {
        shown.Remove(entry, out var gone);
        var (template, row) = gone;
        if (!row.IsAlive()) return;
        row.SetActive(false);
        spare[template].Push(row);
    }

    void PutAllAway()
    {
        leaving.Clear();
        leaving.AddRange(shown.Keys);
        foreach (int entry in leaving) PutAway(entry);
    }
}
